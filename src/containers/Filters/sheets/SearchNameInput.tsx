/*
 * Wraps React Native's `TextInput` in the theme's field style for typing a search name. The
 * caller's props are spread after the defaults and so replace them, while a passed `style` is
 * layered over the built-in one.
 */
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';

import { fonts, useStyles, type Theme } from '@/theme';

/** Names a saved search. */
export const SearchNameInput = ({ style, ...input }: TextInputProps) => {
  const styles = useStyles(createStyles);
  return (
    <TextInput
      accessibilityLabel="Search name"
      placeholderTextColor={styles.placeholder.color}
      returnKeyType="done"
      {...input}
      style={[styles.input, style]}
    />
  );
};

/**
 * `placeholder` is not applied as a style: its color is read out for `placeholderTextColor`, which
 * takes a plain color.
 */
const createStyles = ({ colors, radius, spacing, borderWidth }: Theme) =>
  StyleSheet.create({
    input: {
      height: 48,
      paddingHorizontal: spacing.s12,
      paddingVertical: 0,
      borderWidth: borderWidth.sm,
      borderColor: colors.input.fieldBorder.default,
      borderRadius: radius.md,
      fontFamily: fonts.primary,
      fontSize: 16,
      color: colors.input.fieldText,
    },
    placeholder: { color: colors.basic.text.tertiary },
  });
