/*
 * Shared look of the question components; `ChoiceQuestion` picks `row` or `column` by its `layout`
 * value, so those names matter.
 */
import { StyleSheet } from 'react-native';

import { legacyColors } from '@/theme';

export const questionStyles = StyleSheet.create({
  block: { marginBottom: 32 },
  question: {
    marginBottom: 16,
    color: legacyColors.color.darkText,
    fontSize: 16,
    fontWeight: '600',
    lineHeight: 24,
  },
  row: { flexDirection: 'row', gap: 12 },
  column: { gap: 12 },
});
