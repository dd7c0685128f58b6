/*
 * Draws chips, which are small pressable boxes with an icon, a text or both, and a list that lays
 * them out. A chip's `variant` and `selected` are reduced to one key of `STATES`, which gives the
 * surface, border and text colours. `ChipList` wraps its children onto new rows unless it is
 * `vertical`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type TextProps, type ViewProps } from 'react-native';

import { mvs, primaryTheme } from '../theme';
import { Pressable, type SellerPressableProps } from './Pressable';
import { Text } from './Text';

const { colors, sizes } = primaryTheme;

export const defaultChipHitSlop = { top: 4, bottom: 4, left: 4, right: 4 };

/**
 * Shared by `standard` and `light`, which differ only once the chip is selected.
 */
const plain = {
  surface: colors.surface.primary,
  border: colors.border.secondary,
  text: colors.text.primary,
};
const STATES = {
  standard: plain,
  light: plain,
  selected: {
    surface: colors.action.surface,
    border: colors.border.brand,
    text: colors.border.brand,
  },
  'light-selected': {
    surface: colors.surface.primary,
    border: colors.text.tertiary,
    text: colors.text.tertiary,
  },
};
type ChipState = keyof typeof STATES;

/**
 * The variant decides only between the light and the normal family, and `selected` decides the
 * rest. So `light-selected` with `selected` false gives `light`, and `standard` with `selected`
 * true gives `selected`.
 */
const getChipState = (variant: ChipState, selected: boolean): ChipState => {
  const isLight = variant.startsWith('light');
  if (selected) return isLight ? 'light-selected' : 'selected';
  return isLight ? 'light' : 'standard';
};

interface ChipListProps extends ViewProps {
  gap?: number;
  vertical?: boolean;
}

export const ChipList = ({
  gap = sizes.spacing.ms8,
  vertical = false,
  style,
  ...props
}: ChipListProps) => (
  <View {...props} style={[vertical ? styles.column : styles.wrapping, { gap }, style]} />
);

interface ChipItemProps extends Omit<
  SellerPressableProps,
  'children' | 'colors' | 'containerStyle'
> {
  text?: string;
  icon?: ReactNode;
  variant?: ChipState;
  selected?: boolean;
  contentContainerStyle?: ViewProps['style'];
  pressableContainerStyle?: ViewProps['style'];
  textStyle?: TextProps['style'];
}

/**
 * Only default colours are handed to `Pressable`, so a disabled chip keeps its look. `Pressable`
 * applies them after the container style, which therefore cannot change the background or the
 * border colour.
 */
export const ChipItem = ({
  text,
  icon,
  variant = 'standard',
  selected = false,
  hitSlop = defaultChipHitSlop,
  contentContainerStyle,
  pressableContainerStyle,
  textStyle,
  ...props
}: ChipItemProps) => {
  const look = STATES[getChipState(variant, selected)];
  // An empty text counts as none. With neither text nor icon this is false, and the normal padding
  // stays.
  const isIconOnly = !text && Boolean(icon);
  return (
    <Pressable
      {...props}
      hitSlop={hitSlop}
      colors={{ surface: { default: look.surface }, border: { default: look.border } }}
      containerStyle={[styles.chip, isIconOnly && styles.iconOnly, pressableContainerStyle]}
    >
      <View style={[styles.content, contentContainerStyle]}>
        {icon}
        {!!text && (
          <Text.Body variant="smallDefault" style={[{ color: look.text }, textStyle]}>
            {text}
          </Text.Body>
        )}
      </View>
    </Pressable>
  );
};

/**
 * `iconOnly` must follow `chip` in the style list, because it sets the padding back to 0; its 40
 * by 40 box with the radius of 100 makes a circle.
 */
const styles = StyleSheet.create({
  column: { flexDirection: 'column' },
  wrapping: { flexDirection: 'row', flexWrap: 'wrap' },
  chip: {
    borderRadius: 100,
    borderWidth: sizes.border.width.s1,
    paddingHorizontal: sizes.spacing.ms12,
    paddingVertical: mvs(5.5),
  },
  iconOnly: {
    width: 40,
    height: 40,
    paddingHorizontal: 0,
    paddingVertical: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: sizes.spacing.ms4,
  },
});
