/*
 * Pages sideways through photos, each of which can be zoomed on its own page. A page's gesture
 * hook switches the pager's scrolling off while its photo is zoomed, so that one drag never both
 * moves the photo and turns the page. When a new photo fills the window, its index goes to the
 * parent through a ref. The parent's index is used only for the starting position; after that the
 * list's own scrolling decides what is shown.
 */
import { Image } from 'expo-image';
import { useCallback, useState, type RefObject } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View, type ListViewToken } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';

import { IMAGE_SIZES, normalizeBoatImageUrl, type ImageSourceObject } from '@/utils/images';

import { usePhotoGestures, type PhotoGestureOptions } from './usePhotoGestures';

interface ImageItemProps extends PhotoGestureOptions {
  item: ImageSourceObject;
  label: string;
}

/** One photo on a page of its own. */
const ImageItem = ({ item, label, ...options }: ImageItemProps) => {
  // The gesture is attached to the still page and the style to the photo inside it, so touches are
  // picked up over the whole page even when the photo has been moved or shrunk.
  const { gesture, photoStyle } = usePhotoGestures(options);
  const { height } = useWindowDimensions();

  return (
    <GestureDetector gesture={gesture}>
      <View
        testID="fullscreen_gallery_image_item"
        collapsable={false}
        style={[styles.page, { width: options.width, height }]}
      >
        <Animated.View style={[styles.photo, photoStyle]}>
          {/* The small picture is there already; the sharp one is kept whole for zooming. */}
          <Image
            accessibilityLabel={label}
            source={{ uri: normalizeBoatImageUrl(item.uri, IMAGE_SIZES.FULL_SCREEN) }}
            placeholder={item.source}
            contentFit="contain"
            placeholderContentFit="contain"
            allowDownscaling={false}
            cachePolicy="disk"
            style={styles.photo}
          />
        </Animated.View>
      </View>
    </GestureDetector>
  );
};

/**
 * A photo counts as viewed once it covers 95 percent of the list, which is 380 of 400 points. Two
 * photos can't both reach that, so at most one is reported, and halfway through a swipe there is
 * none.
 */
const VIEWABILITY = { viewAreaCoveragePercentThreshold: 95 };
/** The list's window size, in screens: the visible photo and one on each side. */
const KEPT_DRAWN = 3;

interface Props {
  images: readonly ImageSourceObject[];
  initialImageIndex: number;
  width: number;
  /** A ref, because the list does not allow `onViewableItemsChanged` to change. */
  handleViewableItemsChanged: RefObject<(index: number) => void>;
  handleOnClose: () => void;
}

/** A horizontal pager of photos. Only the current photo and its two neighbours stay mounted. */
export const ImageList = ({
  images,
  initialImageIndex,
  width,
  handleViewableItemsChanged,
  handleOnClose,
}: Props) => {
  // One switch for the whole list, set by whichever page is being zoomed or returned to rest.
  const [isScrollEnabled, setIsScrollEnabled] = useState(true);
  // The parent passes its current selection, which changes with each swipe. Keeping the first
  // value holds initialScrollIndex steady for as long as the list is mounted.
  const [firstIndex] = useState(initialImageIndex);

  // Kept identical between renders, since the ref in the dependency list stays the same object.
  // The latest handler is read from the ref at the time of the call.
  const onViewableItemsChanged = useCallback(
    ({ viewableItems }: { viewableItems: ListViewToken[] }) => {
      // Between two pages the list of viewable items is empty, so there is no index and the
      // previous selection stands.
      const index = viewableItems[0]?.index;
      if (typeof index === 'number') handleViewableItemsChanged.current(index);
    },
    [handleViewableItemsChanged],
  );

  // Fixed page widths let the list open at any photo without measuring the ones before it: at
  // width 400, index 2 starts at offset 800. The index in the key keeps two entries with the same
  // address apart.
  return (
    <FlatList
      testID="fullscreen_gallery_image_list"
      horizontal
      pagingEnabled
      snapToInterval={width}
      snapToAlignment="start"
      decelerationRate="fast"
      disableIntervalMomentum
      nestedScrollEnabled
      scrollEnabled={isScrollEnabled}
      showsHorizontalScrollIndicator={false}
      data={images}
      keyExtractor={({ uri }, index) => `${index}-${uri}`}
      getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
      initialScrollIndex={firstIndex}
      initialNumToRender={1}
      windowSize={KEPT_DRAWN}
      viewabilityConfig={VIEWABILITY}
      onViewableItemsChanged={onViewableItemsChanged}
      renderItem={({ item, index }) => (
        <ImageItem
          item={item}
          label={`Photo ${index + 1}`}
          width={width}
          handleOnClose={handleOnClose}
          onScrollEnabledChange={setIsScrollEnabled}
        />
      )}
      style={styles.list}
    />
  );
};

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: 'black' },
  page: { overflow: 'hidden', backgroundColor: 'black' },
  photo: { flex: 1 },
});
