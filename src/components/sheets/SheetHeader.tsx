/*
 * Draws the top row of a sheet: the title and, on the right, one control that is either a text or
 * a close icon. Both forms call the same handler, and the caller decides what it does; a sheet
 * passes the action set by its content, or else its own closing.
 */
import { StyleSheet, TouchableOpacity, View, type TextProps, type ViewProps } from 'react-native';

import { legacyColors, ThemedText, useStyles, useTheme, type Theme } from '@/theme';

import { icons } from '../icons';

interface SheetHeaderProps {
  title?: string;
  /**
   * An empty text counts as none and gives the icon. The icon has no words, so it gets the label
   * Close, while a text speaks for itself.
   */
  buttonTitle?: string;
  handleClose: () => void;
  headerStyle?: ViewProps['style'];
  headerTitleTextStyle?: TextProps['style'];
}

export const SheetHeader = ({
  title,
  buttonTitle,
  handleClose,
  headerStyle,
  headerTitleTextStyle,
}: SheetHeaderProps) => {
  const { colors } = useTheme();
  const styles = useStyles(createStyles);
  return (
    <View style={[styles.row, headerStyle]}>
      <ThemedText
        role="heading"
        variant="pageTitle"
        color={colors.basic.text.secondary}
        style={[styles.title, headerTitleTextStyle]}
      >
        {title}
      </ThemedText>
      <TouchableOpacity
        testID="bottom_sheet_close_button"
        accessibilityRole="button"
        accessibilityLabel={buttonTitle ? undefined : 'Close'}
        onPress={handleClose}
        hitSlop={15}
      >
        {buttonTitle ? (
          <ThemedText variant="bodyDefault" color={colors.link.text.default}>
            {buttonTitle}
          </ThemedText>
        ) : (
          <icons.CloseButtonIcon size={18} fill={legacyColors.grey} />
        )}
      </TouchableOpacity>
    </View>
  );
};

/**
 * The title takes all the free width, which keeps the control at the right edge even when there is
 * no title.
 */
const createStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.md,
      minHeight: 56,
      paddingHorizontal: spacing.md,
    },
    title: { flex: 1, lineHeight: 22 },
  });
