/*
 * Hands the index it was opened with back to onClose, as this view has no way to another photo. An
 * index outside images gives no source and leaves the black frame.
 */
import { Image, Pressable, StyleSheet } from 'react-native';

import type { FullScreenImageGalleryProps } from '../types';

/** One photo across the window; a press closes it. */
export const FullScreenImageGallery = ({
  images,
  initialImageIndex,
  onClose,
}: FullScreenImageGalleryProps) => (
  <Pressable
    testID="fullscreen_image_gallery"
    style={styles.frame}
    onPress={() => onClose(initialImageIndex)}
  >
    <Image source={images[initialImageIndex]?.source} resizeMode="contain" style={styles.photo} />
  </Pressable>
);

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: 'black' },
  photo: { flex: 1 },
});
