/*
 * Draws a pressable label that gets a raised background while active. It holds no state: whoever
 * renders it decides which pill is active, and a surrounding `PillBar` can hand down the active
 * styles.
 */
import {
  StyleSheet,
  TouchableOpacity,
  type TextProps,
  type TouchableOpacityProps,
  type ViewProps,
} from 'react-native';

import { Text } from '@/components/texts/Text';
import { useStyles, type Theme } from '@/theme';

/**
 * Other touchable props are spread after the defaults, so a caller may override `testID`,
 * `hitSlop` or `activeOpacity`. `style` is merged instead.
 */
export interface PillProps extends Omit<TouchableOpacityProps, 'children'> {
  /**
   * Also the source of the test ID: "For Sale" gives "for sale_pill", with the space kept.
   */
  label?: string;
  active?: boolean;
  /**
   * Comes last in the style list, so while the pill is active it wins over `style`.
   */
  activePillContainerStyle?: ViewProps['style'];
  activePillTextStyle?: TextProps['style'];
}

/** One choice of a pill bar. */
export const Pill = ({
  label = '',
  active = false,
  style,
  activePillContainerStyle,
  activePillTextStyle,
  ...touchable
}: PillProps) => {
  const styles = useStyles(createStyles);
  return (
    <TouchableOpacity
      testID={`${label.toLowerCase()}_pill`}
      accessibilityRole="button"
      aria-selected={active}
      activeOpacity={0.6}
      hitSlop={4}
      {...touchable}
      style={[styles.pill, style, active && [styles.active, activePillContainerStyle]]}
    >
      <Text
        numberOfLines={1}
        maxFontSizeMultiplier={1.2}
        style={[styles.text, active && activePillTextStyle]}
      >
        {label}
      </Text>
    </TouchableOpacity>
  );
};

const createStyles = ({ colors, typography, radius }: Theme) =>
  StyleSheet.create({
    pill: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: radius['2xl'],
    },
    active: {
      backgroundColor: colors.basic.surface.primary,
      boxShadow: '0 1px 4px rgba(0, 0, 0, 0.2)',
    },
    text: { ...typography.smallDefault, color: colors.basic.text.primary },
  });
