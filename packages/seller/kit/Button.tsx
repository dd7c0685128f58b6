/*
 * Builds the app's buttons on the shared `Pressable`, which handles touch, surface and border,
 * while the code here adds the icons and the label. `ButtonBase` takes its colours from the theme
 * by `variant`, and the primary, secondary and tertiary buttons only fix that variant.
 * `ButtonLink` stands apart: it has no surface or border colours and uses the link colour.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { primaryTheme } from '../theme';
import { Pressable, type SellerPressableProps } from './Pressable';
import { Text, type TextProps } from './Text';

const {
  colors: roles,
  sizes: { spacing, border, text: texts },
} = primaryTheme;

/**
 * `colors` is left out because a link has none; `ButtonProps` adds it again. An inherited `style`
 * goes to the outer touch target, `pressableContainerStyle` to the box inside it.
 */
interface LinkProps extends Omit<SellerPressableProps, 'children' | 'containerStyle' | 'colors'> {
  text: string;
  iconLeft?: ReactNode;
  iconRight?: ReactNode;
  /**
   * The style in here is applied last, so it wins over the label's own; the text variant cannot be
   * changed this way.
   */
  textProps?: TextProps;
  pressableContainerStyle?: ViewProps['style'];
  contentContainerStyle?: ViewProps['style'];
}

export interface ButtonProps extends LinkProps {
  variant: keyof typeof roles.button.text;
  /**
   * Replaces the surface and the border of the variant together. The label still takes its colour
   * from `variant`.
   */
  colors?: SellerPressableProps['colors'];
}

/**
 * Widens the touch area only above and below, so buttons side by side do not reach into each
 * other.
 */
export const defaultBaseButtonHitSlop = { top: 4, bottom: 4 };
export const defaultButtonLinkHitSlop = { top: 4, bottom: 4, left: 8, right: 8 };

/** The rounded button. */
export const ButtonBase = ({
  text,
  variant,
  disabled = false,
  iconLeft,
  iconRight,
  textProps,
  colors,
  pressableContainerStyle,
  contentContainerStyle,
  hitSlop = defaultBaseButtonHitSlop,
  ...props
}: ButtonProps) => (
  <Pressable
    {...props}
    disabled={disabled}
    hitSlop={hitSlop}
    colors={
      colors ?? { surface: roles.button.surface[variant], border: roles.button.border[variant] }
    }
    containerStyle={[styles.pressable, pressableContainerStyle]}
  >
    <View style={[styles.content, contentContainerStyle]}>
      {iconLeft}
      <Text.Body
        {...textProps}
        variant="button"
        style={[
          styles.label,
          { color: roles.button.text[variant][disabled ? 'disabled' : 'default'] },
          textProps?.style,
        ]}
      >
        {text}
      </Text.Body>
      {iconRight}
    </View>
  </Pressable>
);

/**
 * The lighter weight is placed before the caller's style, so a caller can still change it, and
 * both come after the bold of `styles.label`.
 */
export const ButtonTertiary = ({ textProps, ...props }: Omit<ButtonProps, 'variant'>) => (
  <ButtonBase
    {...props}
    variant="tertiary"
    textProps={{ ...textProps, style: [{ fontWeight: 500 }, textProps?.style] }}
  />
);

/** A button that is a text in the link colour. */
export const ButtonLink = ({
  text,
  iconLeft,
  iconRight,
  textProps,
  pressableContainerStyle,
  contentContainerStyle,
  hitSlop = defaultButtonLinkHitSlop,
  ...props
}: LinkProps) => (
  <Pressable {...props} hitSlop={hitSlop} containerStyle={[styles.link, pressableContainerStyle]}>
    <View style={[styles.content, contentContainerStyle]}>
      {iconLeft}
      <Text.Body {...textProps} variant="medium" style={[styles.linkLabel, textProps?.style]}>
        {text}
      </Text.Body>
      {iconRight}
    </View>
  </Pressable>
);

/**
 * Adds the variants to `ButtonBase` itself, so `Button` can be rendered directly with a `variant`
 * or through a member.
 */
export const Button = Object.assign(ButtonBase, {
  // The variant follows the spread, so nothing in the props can replace it.
  Primary: (props: Omit<ButtonProps, 'variant'>) => <ButtonBase {...props} variant="primary" />,
  Secondary: (props: Omit<ButtonProps, 'variant'>) => <ButtonBase {...props} variant="secondary" />,
  Link: ButtonLink,
});

const styles = StyleSheet.create({
  pressable: {
    borderRadius: border.radius.s96,
    borderWidth: border.width.s1,
    paddingHorizontal: spacing.ms24,
    paddingVertical: spacing.mvs8,
  },
  link: { paddingHorizontal: spacing.ms4 },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  linkLabel: { flexShrink: 1, color: roles.link.text.default },
  label: {
    flexShrink: 1,
    textAlign: 'center',
    fontSize: texts.font.s16,
    fontWeight: 'bold',
    lineHeight: texts.lineHeight.s24,
  },
});
