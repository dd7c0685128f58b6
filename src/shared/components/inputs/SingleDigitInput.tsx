/*
 * Shows one character of a code in an underlined box and passes a press on to its parent.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';

import { legacyColors } from '@/theme';

import { Text } from '../texts/Text';

interface SingleDigitInputProps {
  /** The whole code. */
  value: string;
  /**
   * Position in the code, counted from zero.
   */
  index: number;
  handlePress: () => void;
}

/**
 * With the value '12', index 1 shows '2' and index 2 a space, so an unfilled box still has text to
 * draw.
 */
export const SingleDigitInput = ({ value, index, handlePress }: SingleDigitInputProps) => (
  <TouchableOpacity testID={`code_input_digit_${index}`} onPress={handlePress} style={styles.box}>
    <Text style={styles.digit}>{value[index] ?? ' '}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  box: {
    width: 30,
    alignItems: 'center',
    borderBottomWidth: 2,
    borderBottomColor: legacyColors.black,
  },
  digit: {
    fontSize: 30,
    lineHeight: 40,
    fontWeight: '500',
  },
});
