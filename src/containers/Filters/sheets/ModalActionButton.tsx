/*
 * Draws one pressable row of a sheet: an icon, a title that takes up the free width, and an arrow
 * at the end. The row holds no state, so the effect of a press is entirely the caller's `onPress`.
 * A disabled row ignores presses and is dimmed as well, with a paler title.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';

import { icons } from '@/components/icons';
import { Text } from '@/components/texts/Text';
import { useStyles, type Theme } from '@/theme';

interface Props {
  title: string;
  icon: ReactNode;
  onPress: () => void;
  disabled?: boolean;
  /**
   * Defaults to true; the delete row of the saved search sheet passes false.
   */
  showArrow?: boolean;
  testID?: string;
}

/** One of the things that a sheet offers to do. */
export const ModalActionButton = ({
  title,
  icon,
  onPress,
  disabled = false,
  showArrow = true,
  testID,
}: Props) => {
  const styles = useStyles(createStyles);
  return (
    <TouchableOpacity
      testID={testID}
      accessibilityRole="button"
      activeOpacity={0.7}
      disabled={disabled}
      onPress={onPress}
      style={[styles.row, disabled && styles.disabled]}
    >
      {icon}
      <Text style={[styles.title, disabled && styles.disabledTitle]}>{title}</Text>
      {showArrow && <icons.RightArrowIcon width={8} height={14} />}
    </TouchableOpacity>
  );
};

/**
 * `flex: 1` on the title is what pushes the arrow to the far edge.
 */
const createStyles = ({ colors, typography, spacing, borderWidth }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.s12,
      minHeight: 56,
      borderTopWidth: borderWidth.sm,
      borderTopColor: colors.basic.border.secondary,
    },
    disabled: { opacity: 0.6 },
    title: { ...typography.bodyDefault, flex: 1, color: colors.basic.text.primary },
    disabledTitle: { color: colors.basic.text.tertiary },
  });
