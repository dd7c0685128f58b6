/*
 * Draws an error as a button: the message, with the action text below it, and the whole box takes
 * the press. The message also goes to the crash reports, from an effect that runs after each
 * render and not only on mounting. The caller decides through `handlePress` what a press does;
 * nothing here hides the button afterwards.
 */
import { useEffect } from 'react';
import { StyleSheet, TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native';

import { crashReports } from '@/platform/crashReports';
import { legacyColors } from '@/theme';

import { DecorativeText } from '../texts/DecorativeText';

interface Props {
  message: string;
  /** What a press does, for example "Try Again?". */
  actionText?: string;
  handlePress: () => void;
  style?: StyleProp<ViewStyle>;
}

export const ErrorButton = ({ message, actionText = '', handlePress, style }: Props) => {
  // Without dependencies: a failure that stays on screen leaves a line at every drawing.
  useEffect(() => {
    // The result is not awaited, so logging never holds up the drawing.
    void crashReports.log(message);
  });

  // The caller's `style` follows the box style and so overrides it.
  return (
    <TouchableOpacity
      testID="error_button"
      accessibilityRole="button"
      accessibilityLabel={`${message} ErrorButton`}
      activeOpacity={0.8}
      onPress={handlePress}
      style={[styles.box, style]}
    >
      <DecorativeText style={styles.text}>{message}</DecorativeText>
      <DecorativeText style={styles.text}>{actionText}</DecorativeText>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  box: {
    alignSelf: 'stretch',
    alignItems: 'center',
    marginVertical: 5,
    marginHorizontal: '10%',
    paddingVertical: 5,
    paddingHorizontal: 20,
    borderRadius: 8,
    backgroundColor: legacyColors.error2,
  },
  text: {
    alignSelf: 'stretch',
    textAlign: 'center',
    color: legacyColors.card,
    fontSize: 15,
  },
});
