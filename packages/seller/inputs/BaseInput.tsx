/*
 * Draws the box around an input and picks its border from the input's state. The box takes no
 * focus itself: a press on it calls `onFocus`, and the caller decides what to focus or open. The
 * state's look is laid over the base frame, and `containerStyle` comes last, so it can override
 * both.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type GestureResponderEvent,
  type ViewProps,
} from 'react-native';

import { mvs, primaryTheme } from '../theme';

const { colors, sizes } = primaryTheme;
const { spacing, border } = sizes;
const { field } = colors.input;

/** How an input looks; "filled" looks like "empty". */
export type InputState = 'empty' | 'filled' | 'active' | 'success' | 'error' | 'disabled';

interface Props {
  state?: InputState;
  containerStyle?: ViewProps['style'];
  multiline?: boolean;
  /** Only a single line has icons. */
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  /**
   * Called on a press, not when focus arrives, and not at all while the state is "disabled".
   */
  onFocus?: (event: GestureResponderEvent) => void;
}

/** The frame of every input; a press anywhere on it goes to the input inside. */
export const BaseInput = ({
  state = 'empty',
  containerStyle,
  multiline = false,
  leftIcon,
  rightIcon,
  onFocus,
  children,
}: PropsWithChildren<Props>) => (
  <Pressable
    accessible={false}
    focusable={false}
    disabled={state === 'disabled'}
    onPress={onFocus}
    style={[styles.frame, frames[state], multiline && styles.multiline, containerStyle]}
  >
    {!multiline && leftIcon && <View style={styles.icon}>{leftIcon}</View>}
    {children}
    {!multiline && rightIcon && <View style={styles.icon}>{rightIcon}</View>}
  </Pressable>
);

const quiet = { borderColor: field.border.default, borderWidth: border.width.s1 };
/**
 * States that need attention get the wider `s2` border, where the quiet ones have `s1`.
 */
const marked = (borderColor: string) => ({ borderColor, borderWidth: border.width.s2 });

/**
 * Exported for the rich text editors, which put these borders on their own outer box. The disabled
 * entry also sets a background, which replaces the frame's only because it is applied after it.
 */
export const frames = StyleSheet.create({
  empty: quiet,
  filled: quiet,
  active: marked(field.border.active),
  success: marked(field.border.success),
  error: marked(field.border.error),
  disabled: {
    borderColor: field.border.locked,
    borderWidth: border.width.s1,
    backgroundColor: field.surface.locked,
  },
});

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    // Grows with a large system font.
    minHeight: mvs(40),
    paddingHorizontal: spacing.ms8,
    paddingVertical: spacing.mvs4,
    borderRadius: border.radius.s4,
    backgroundColor: field.surface.default,
  },
  multiline: {
    alignItems: 'flex-start',
    minHeight: 76,
    maxHeight: 140,
    paddingVertical: spacing.mvs8,
  },
  icon: { paddingHorizontal: spacing.ms2 },
});
