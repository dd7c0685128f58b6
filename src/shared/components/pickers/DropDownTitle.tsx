/*
 * Text with a small, light default look; the caller's `style` is merged last, so it can override
 * size and colour.
 */
import { StyleSheet, type TextProps } from 'react-native';

import { Text } from '@/shared/components/texts/Text';
import { legacyColors } from '@/theme';

/** The title of older dropdown fields. */
export const DropDownTitle = ({ style, ...text }: TextProps) => (
  <Text {...text} style={[styles.title, style]} />
);

const styles = StyleSheet.create({
  title: { fontSize: 14, color: legacyColors.font.light },
});
