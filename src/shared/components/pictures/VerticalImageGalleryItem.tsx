/*
 * Draws one gallery row, a pressable picture that falls back to the placeholder when its address
 * is absent or fails to load.
 */
import { Pressable, StyleSheet } from 'react-native';

import { ErrorResilientImage } from './ErrorResilientImage';

export interface GalleryImage {
  source?: { uri?: string };
}

interface Props {
  item: GalleryImage;
  /**
   * Counted from zero for the callback and test ids; the spoken label adds one, so index 0 reads
   * "Photo 1".
   */
  index: number;
  onImagePress: (index: number) => void;
}

export const VerticalImageGalleryItem = ({ item, index, onImagePress }: Props) => (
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
      style={styles.picture}
    />
  </Pressable>
);

/**
 * The ratio fixes the height before the picture loads: a row 300 wide is 200 high.
 */
const styles = StyleSheet.create({
  row: { width: '100%', aspectRatio: 1.5, marginBottom: 5 },
  picture: { flex: 1 },
});
