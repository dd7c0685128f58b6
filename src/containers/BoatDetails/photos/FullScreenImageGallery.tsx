/*
 * Shows a boat's photos across the window with a bar of actions above them, and follows the
 * rotation of the device. The selected index lives here: the pager reports a newly visible photo,
 * which updates the counter, goes to the reporter and is handed back through onClose. The
 * orientation hook says when a turn is running, and during that time touches and viewability
 * reports are ignored. Closing by button, back key or swipe runs through one handler, which
 * restores portrait before it tells the parent.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { Like } from '@/components/boats/Like';
import { CloseButton } from '@/components/buttons/CloseButton';
import { icons } from '@/components/icons';
import { Text } from '@/components/texts/Text';
import { useBackKey } from '@/platform/backKey';
import type { NormalizedBoatDetails } from '@/utils/boats/details';
import type { ImageSourceObject } from '@/utils/images';

import { ShareButton } from '../ShareButton';
import { TopBar } from '../TopBar';
import { ImageList } from './ImageList';
import { useOrientation } from './useOrientation';

interface FullScreenImageGalleryProps {
  initialImageIndex: number;
  images: readonly ImageSourceObject[];
  /** Called with the photo last shown. */
  onClose: (index: number) => void;
  viewItemReporter: (index: number) => void;
  normalizedBoat: NormalizedBoatDetails;
  /** Missing as long as there is no address to share. */
  handleSharePress?: () => void;
  /** A message is written over the photos. */
  isCovered: boolean;
}

interface ImageCounterProps {
  /** Counted from 1. */
  selectedIndex: number;
  total: number;
}

const ImageCounter = ({ selectedIndex, total }: ImageCounterProps) => (
  <Text testID="fullscren_gallery_image_counter" style={styles.counter}>
    {`${selectedIndex} of ${total}`}
  </Text>
);

/** The photos of a boat, one at a time across the whole window. */
export const FullScreenImageGallery = ({
  initialImageIndex,
  images,
  onClose,
  viewItemReporter,
  normalizedBoat,
  handleSharePress,
  isCovered,
}: FullScreenImageGalleryProps) => {
  // Rotation and the back key are active only while this screen has focus and no message lies over
  // it.
  const isOnTop = useIsFocused() && !isCovered;
  const { width } = useWindowDimensions();
  // The prop is only the starting value; later changes to it do not move the gallery.
  const [selectedIndex, setSelectedIndex] = useState(initialImageIndex);
  const { currentOrientation, isOrientationChanging, fadeStyle, restorePortrait } =
    useOrientation(isOnTop);

  const handleViewedImage = (index: number) => {
    // The pager remounts during a rotation and may then report a photo nobody swiped to. Skipping
    // reports until the turn ends keeps the selection, and skipping the current index keeps a
    // photo from being reported twice in a row.
    if (isOrientationChanging || index === selectedIndex) return;
    setSelectedIndex(index);
    viewItemReporter(index);
  };
  // The pager needs one unchanging ref, while the handler closes over the latest selection and
  // orientation state. The effect below has no dependency list, so it puts the newest handler in
  // the ref after each render. Without it, the first render's selectedIndex would be compared for
  // ever.
  const handleViewableItemsChanged = useRef(handleViewedImage);
  useEffect(() => {
    handleViewableItemsChanged.current = handleViewedImage;
  });

  const handleOnClose = () => {
    // Asks for portrait first, so the request is made before the parent reacts to the close.
    restorePortrait();
    onClose(selectedIndex);
  };
  useBackKey(() => {
    handleOnClose();
    return true;
  }, isOnTop);

  return (
    <View testID="fullscreen_image_gallery" style={styles.frame}>
      <StatusBar animated showHideTransition="fade" barStyle="light-content" />
      <Animated.View
        style={[styles.photos, fadeStyle]}
        pointerEvents={isOrientationChanging ? 'none' : 'auto'}
      >
        <ImageList
          // Remounts on rotation, while faded out: keeps the current photo and resets the zoom.
          key={`${currentOrientation}-${width}`}
          images={images}
          initialImageIndex={selectedIndex}
          width={width}
          handleViewableItemsChanged={handleViewableItemsChanged}
          handleOnClose={handleOnClose}
        />
      </Animated.View>
      <TopBar
        isOverlayed
        color="#00000073"
        renderLeft={() => <CloseButton onClose={handleOnClose} />}
        renderTitle={() => <ImageCounter selectedIndex={selectedIndex + 1} total={images.length} />}
        renderRight={() => (
          <View style={styles.actions}>
            <Like
              boat={normalizedBoat}
              likeIterationLabel="like_button"
              isLargerHeart
              color="#FFFFFF"
              selectedColor="#FFFFFF"
              fillColor="#00000000"
              selectedFillColor="#FFFFFF"
            />
            <ShareButton hitSlop={12} onPress={handleSharePress}>
              <icons.ShareIcon size={24} color="#FFF" />
            </ShareButton>
          </View>
        )}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: 'black' },
  photos: { flex: 1 },
  actions: { flexDirection: 'row', alignItems: 'center', gap: 26 },
  counter: { color: 'white', fontSize: 16 },
});
