/*
 * Shows an exclamation mark in a coloured disc with a message beside it. The outer row is rendered
 * even when `show` is off, so its test ID and the caller's `style` stay in place while the
 * contents come and go.
 */
import { StyleSheet, View, type TextProps, type ViewProps } from 'react-native';

import { legacyColors } from '@/theme';

import { Text } from '../texts/Text';

interface Props {
  /**
   * When left out, it counts as false and the row stays empty.
   */
  show?: boolean;
  message?: string;
  style?: ViewProps['style'];
  textStyle?: TextProps['style'];
  /** Replaces the red of the mark. */
  imageTintColor?: string;
}

export const Errors = ({ show, message, style, textStyle, imageTintColor }: Props) => (
  <View testID="error_container" style={[styles.row, style]}>
    {show && (
      <>
        <View style={[styles.mark, imageTintColor ? { backgroundColor: imageTintColor } : null]}>
          <Text allowFontScaling={false} style={styles.exclamation}>
            !
          </Text>
        </View>
        <Text accessibilityLiveRegion="polite" style={[styles.message, textStyle]}>
          {message}
        </Text>
      </>
    )}
  </View>
);

/**
 * The radius of 8.5 is half of 17, which makes the mark a circle. Its line height is also 17, to
 * centre the sign, and font scaling is off there because the circle does not grow with the text.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', backgroundColor: legacyColors.card },
  mark: {
    width: 17,
    height: 17,
    marginRight: 10,
    borderRadius: 8.5,
    backgroundColor: legacyColors.color.error,
  },
  exclamation: {
    color: legacyColors.color.white,
    fontSize: 12,
    fontWeight: 'bold',
    lineHeight: 17,
    textAlign: 'center',
  },
  message: {
    flexShrink: 1,
    paddingRight: 10,
    color: legacyColors.title.color,
    fontSize: 14,
    textAlign: 'left',
  },
});
