/*
 * Styles and an icon colour for a pressable row with a line along its bottom edge; `title` takes
 * its colour from `iconColor`, so the two change together.
 */
import { StyleSheet } from 'react-native';

import { borderWidth, primitiveColors, semanticColors, spacing, typography } from '@/theme';

export const iconColor = primitiveColors.neutral[950];

/**
 * In `text` the typography spread comes first, so the entries after it win.
 */
export const styles = StyleSheet.create({
  container: {
    justifyContent: 'center',
    paddingVertical: spacing.md,
    borderBottomWidth: borderWidth.sm,
    borderBottomColor: semanticColors.basic.border.secondary,
  },
  pressable: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  text: { ...typography.sectionTitle, flex: 1, color: semanticColors.basic.text.primary },
  title: { flexGrow: 1, flexShrink: 1, marginRight: spacing.sm, color: iconColor },
});
