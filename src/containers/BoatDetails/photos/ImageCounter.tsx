/*
 * Shows the position of the selected photo as white text, reading "1 of 1" when the caller gives
 * neither number.
 */
import { StyleSheet, Text } from 'react-native';

import { legacyColors } from '@/theme';

interface Props {
  /** Counted from 1. */
  selectedIndex?: number;
  total?: number;
}

export const ImageCounter = ({ selectedIndex = 1, total = 1 }: Props) => (
  <Text testID="fullscren_gallery_image_counter" style={styles.text}>
    {`${selectedIndex} of ${total}`}
  </Text>
);

const styles = StyleSheet.create({
  text: { color: 'white', fontFamily: legacyColors.title.family, fontSize: 16 },
});
