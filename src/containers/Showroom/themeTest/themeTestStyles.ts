/*
 * Builds the style sheet of the theme samples from a theme object. It is a function, so that
 * components can pass it to useStyles and get colours, gaps and borders from the theme.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@/theme';

/**
 * Each token box leaves out the property it demonstrates: spacingBox has no width, radiusBox no
 * borderRadius and borderBox no borderWidth, since ThemeSamples adds them inline. The strip
 * centres a box of 40 in a height of 60, which leaves 10 above and below. In input, the typography
 * is spread first so that the colour set after it wins.
 */
export const createStyles = ({ colors, spacing, radius, borderWidth, typography }: Theme) =>
  StyleSheet.create({
    content: { padding: spacing.xl, gap: spacing.md },
    sample: { gap: spacing.xs },
    tokens: {
      gap: spacing.md,
      marginTop: spacing.xl,
      paddingTop: spacing.xl,
      borderTopWidth: borderWidth.sm,
      borderTopColor: colors.basic.border.secondary,
    },
    strip: {
      minHeight: 60,
      justifyContent: 'center',
      backgroundColor: colors.basic.surface.secondary,
    },
    spacingBox: { height: 40, backgroundColor: colors.basic.action.primary },
    radiusBox: { width: 120, height: 120, backgroundColor: colors.status.error.surface },
    borderBox: {
      width: 60,
      height: 60,
      borderColor: colors.basic.action.primary,
      backgroundColor: colors.basic.surface.secondary,
    },
    profile: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
    input: {
      ...typography.bodyDefault,
      paddingHorizontal: spacing.md,
      paddingVertical: spacing.sm,
      borderWidth: borderWidth.sm,
      borderRadius: radius.md,
      borderColor: colors.basic.border.secondary,
      color: colors.basic.text.secondary,
    },
  });
