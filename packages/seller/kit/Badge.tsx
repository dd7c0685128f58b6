/*
 * Draws an optional count, an optional icon and a text in one row, all in a single colour. The
 * `type` selects both icon and colour from `KINDS`; without a type there is no icon and the colour
 * is the theme's default. A count of 0 is still drawn, since only `undefined` leaves it out.
 */
import { StyleSheet, View, type TextProps, type ViewProps } from 'react-native';

import { primaryTheme } from '../theme';
import { Icon } from './Icon';
import { icons } from './icons';
import { Text } from './Text';

const { colors, sizes } = primaryTheme;

export interface BadgeProps extends Pick<TextProps, 'accessibilityLiveRegion'> {
  type?: 'error' | 'locked';
  text: string;
  /** A count before the icon. */
  value?: number;
  style?: ViewProps['style'];
}

/**
 * The colours are keys of `colors.icon`, and `as const` keeps them literal so that they can index
 * it.
 */
const KINDS = {
  error: { icon: icons.TriangleAlert, color: 'negative' },
  locked: { icon: icons.LockKeyhole, color: 'secondary' },
} as const;

/** A small coloured line: a count, an icon, a text. */
export const Badge = ({ type, text, value, style, accessibilityLiveRegion }: BadgeProps) => {
  const kind = type && KINDS[type];
  // The text and the count use the icon colour too.
  const color = colors.icon[kind?.color ?? 'default'];
  return (
    <View style={[styles.badge, style]}>
      {value !== undefined && (
        <Text.Body variant="smallLabel" color={color}>
          {value}
        </Text.Body>
      )}
      {kind && (
        <View style={styles.icon}>
          <Icon icon={kind.icon} color={color} size={sizes.spacing.ms20} />
        </View>
      )}
      <Text.Body
        variant="smallLabel"
        color={color}
        accessibilityLiveRegion={accessibilityLiveRegion}
      >
        {text}
      </Text.Body>
    </View>
  );
};

const styles = StyleSheet.create({
  badge: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing.ms4 },
  icon: { marginRight: sizes.spacing.ms4 },
});
