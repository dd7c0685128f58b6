/*
 * Lists pictures one below another and reports the index of the one pressed. Rows draw through
 * `ErrorResilientImage`, which brings its own fallback for an absent address or a failed load. The
 * starting position goes through `getSafeInitialIndex` together with the images before it reaches
 * the list.
 */
import type { ReactElement } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { getSafeInitialIndex } from '@/utils/images';

import { List } from '../layout/List';
import { ErrorResilientImage } from './ErrorResilientImage';

interface GalleryImage {
  /**
   * Both levels are optional; a row without an address shows the fallback picture and can still be
   * pressed.
   */
  source?: { uri?: string };
}

interface ItemProps {
  item: GalleryImage;
  index: number;
  onImagePress: (index: number) => void;
}

const VerticalImageGalleryItem = ({ item, index, onImagePress }: ItemProps) => (
  <Pressable
    testID={`vertical_gallery_image_touchable_${index}`}
    role="button"
    accessibilityLabel={`Photo ${index + 1}`}
    onPress={() => onImagePress(index)}
    style={styles.row}
  >
    <ErrorResilientImage
      testID={`vertical_gallery_image_${index}`}
      source={item.source?.uri}
      contentFit="cover"
      priority="high"
      style={styles.picture}
    />
  </Pressable>
);

/**
 * A distance, not a number of rows: at a width of 390 a row is 260 high plus a margin of 5, so 500
 * covers just under two rows.
 */
const DRAWN_AHEAD = 500;

interface Props {
  /**
   * Rows are keyed by position, so the same address may occur twice; after an insertion at the
   * front, each existing key stands for a different picture.
   */
  images: readonly GalleryImage[];
  onImagePress: (index: number) => void;
  /** The picture to start at. */
  activeIndex?: number;
  footerContent?: ReactElement | null;
}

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

/**
 * The aspect ratio fixes a row's height from its width, so rows do not jump when their pictures
 * arrive.
 */
const styles = StyleSheet.create({
  row: { width: '100%', aspectRatio: 1.5, marginBottom: 5 },
  picture: { flex: 1 },
  container: { flex: 1 },
  content: { paddingBottom: 120 },
});
