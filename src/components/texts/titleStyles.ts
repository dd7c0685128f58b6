/*
 * Builds the styles of the section header from the theme. Typography is spread first in each text
 * style, so the paddings and colours listed after it win.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@/theme';

/**
 * The shrinking `block` lets a long title wrap; without it the title would push the action out of
 * the row.
 */
export const createStyles = ({ typography, colors, spacing }: Theme) =>
  StyleSheet.create({
    frame: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'space-between' },
    block: { flexShrink: 1 },
    header: {
      ...typography.sectionTitle,
      paddingTop: spacing.s12,
      paddingLeft: spacing.s12,
      backgroundColor: 'transparent',
      color: colors.basic.text.primary,
      letterSpacing: 0.75,
    },
    moreSpaceBelow: { paddingBottom: spacing.md },
    subtitle: {
      ...typography.bodyDefault,
      paddingLeft: spacing.s12,
      color: colors.basic.text.secondary,
    },
    action: { justifyContent: 'center' },
    actionText: { ...typography.textLink, padding: spacing.s12, color: colors.link.text.default },
  });
