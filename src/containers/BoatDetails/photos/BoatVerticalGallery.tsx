/*
 * Chooses what the photo column shows from two flags and the number of photos. Nothing to show yet
 * gives shimmering blocks, at least one photo gives the scrolling gallery, and a finished but
 * empty listing gives a placeholder picture. The button that asks for more pictures is built once
 * and used either under a short gallery or under the placeholder. Taps go back to the parent
 * through the two handlers, so no state is kept here.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/buttons/Button';
import { WrappedShimmerPlaceholder } from '@/components/layout/WrappedShimmerPlaceholder';
import { PlaceholderImage } from '@/components/pictures/PlaceholderImage';
import { VerticalImageGallery } from '@/components/pictures/VerticalImageGallery';
import { HEADER_HEIGHT } from '@/constants/layout';
import { legacyColors } from '@/theme';
import type { ImageSourceObject } from '@/utils/images';

import { palette } from '../constants';

const BLOCKS = [0, 1, 2];
const CONTAINER = { testID: 'boat_images_loading' };

const BoatImagesLoading = () => {
  const { width } = useWindowDimensions();
  return (
    <View style={styles.loading}>
      {BLOCKS.map((block) => (
        <WrappedShimmerPlaceholder
          key={block}
          width={width}
          height={width / 1.5}
          shimmerContainerProps={CONTAINER}
        />
      ))}
    </View>
  );
};

/**
 * A finished listing with 2 photos still gets the request button; with 3 it does not.
 */
const ENOUGH_IMAGES = 3;

interface Props {
  media: readonly ImageSourceObject[];
  /** The photo that the column starts at. */
  activeIndex: number;
  isLoading: boolean;
  /** All photos are known, not only those of the listing's card. */
  isComplete: boolean;
  handleOpenFullScreenGallery: (index: number) => void;
  handleOpenRequestImageForm: () => void;
}

/** The listing's photos, one below the other behind the sheet. */
export const BoatVerticalGallery = ({
  media,
  activeIndex,
  isLoading,
  isComplete,
  handleOpenFullScreenGallery,
  handleOpenRequestImageForm,
}: Props) => {
  const { top } = useSafeAreaInsets();
  // Used by the loading and empty branches only; the gallery is given no such padding here.
  const belowBar = { paddingTop: top + HEADER_HEIGHT };
  // Having no photos counts as loading until the list is complete. Without the second condition,
  // the empty placeholder would show before the remaining photos had arrived.
  if (isLoading || (!isComplete && media.length === 0)) {
    return (
      <View style={belowBar}>
        <BoatImagesLoading />
      </View>
    );
  }

  const requestButton = (
    <Button
      text="Request more pictures"
      handlePress={handleOpenRequestImageForm}
      style={styles.button}
      textStyles={styles.buttonText}
    />
  );

  // While only the first photos are known, the footer holds the loading blocks. The request button
  // has to wait for completeness, because a count below three means nothing before that.
  return media.length > 0 ? (
    <VerticalImageGallery
      images={media}
      activeIndex={activeIndex}
      onImagePress={handleOpenFullScreenGallery}
      footerContent={
        <View style={styles.behindSheet}>
          {isComplete ? media.length < ENOUGH_IMAGES && requestButton : <BoatImagesLoading />}
        </View>
      }
    />
  ) : (
    <View style={[styles.withoutPhotos, belowBar]}>
      <PlaceholderImage />
      {requestButton}
    </View>
  );
};

const styles = StyleSheet.create({
  // The last photo can be scrolled out from behind the collapsed sheet.
  behindSheet: { paddingBottom: 120 },
  withoutPhotos: { flex: 1, backgroundColor: legacyColors.main },
  button: {
    marginTop: 10,
    marginHorizontal: 15,
    padding: 15,
    borderWidth: 1,
    borderColor: palette.darkBlue,
    borderRadius: 10,
    backgroundColor: legacyColors.card,
  },
  buttonText: { color: palette.darkBlue, fontWeight: '700' },
  loading: { gap: 5 },
});
