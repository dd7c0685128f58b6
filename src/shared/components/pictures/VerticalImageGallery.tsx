/*
 * Lists pictures below one another, starting at a chosen one and ending with an optional footer.
 * Each row reports its position in `images` through `onImagePress`, so the caller must look the
 * picture up in the same array.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { getSafeInitialIndex } from '@/utils/images';

import { List } from '../layout/List';

import { VerticalImageGalleryItem, type GalleryImage } from './VerticalImageGalleryItem';

/**
 * Handed to the list as its `drawDistance`.
 */
const DRAWN_AHEAD = 500;

interface Props {
  images: readonly GalleryImage[];
  onImagePress: (index: number) => void;
  /** The picture to start at. */
  activeIndex?: number;
  footerContent?: ReactElement | null;
}

/**
 * Keys come from the position, so pictures with equal or absent addresses still get distinct keys.
 * The start index passes through `getSafeInitialIndex` together with the pictures before the list
 * gets it.
 */
export const VerticalImageGallery = ({
  images,
  onImagePress,
  activeIndex,
  footerContent,
}: Props) => (
  <View testID="vertical_image_gallery_container" style={styles.container}>
    <List
      testID="vertical_image_gallery"
      data={images}
      renderItem={({ item, index }) => (
        <VerticalImageGalleryItem item={item} index={index} onImagePress={onImagePress} />
      )}
      keyExtractor={(_, index) => `gallery_image_${index}`}
      initialScrollIndex={getSafeInitialIndex(activeIndex, images)}
      drawDistance={DRAWN_AHEAD}
      contentContainerStyle={styles.content}
      ListFooterComponent={footerContent}
    />
  </View>
);

const styles = StyleSheet.create({
  container: { flex: 1 },
  content: { paddingBottom: 120 },
});
