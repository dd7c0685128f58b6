/*
 * Draws a small text link with a touch area larger than its letters. The size is read with
 * parseFloat, so "14px" becomes 14.
 */
import { StyleSheet, TouchableOpacity, type TextProps } from 'react-native';

import { Text } from '@/components/texts/Text';

interface Props {
  text: string;
  onPress: () => void;
  /** A length as text, for example "14px". */
  size?: string;
  /**
   * Applied last, so a fontSize given here wins over size.
   */
  style?: TextProps['style'];
  testID?: string;
}

/** An underlined link. */
export const TextButton = ({ text, onPress, size = '12px', style, testID }: Props) => (
  <TouchableOpacity
    testID={testID}
    accessibilityRole="button"
    activeOpacity={0.6}
    hitSlop={{ top: 16, bottom: 16, left: 10, right: 10 }}
    onPress={onPress}
  >
    <Text style={[styles.text, { fontSize: parseFloat(size) }, style]}>{text}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  text: {
    textDecorationLine: 'underline',
  },
});
