import { useEffect } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { crashReports } from '@/platform/crashReports';
import { legacyColors } from '@/theme';

import { TapButton } from '../buttons/TapButton';
import { Text } from '../texts/Text';

interface Props {
  message: string;
  /** What a press does, for example "Try Again?". */
  actionText: string;
  handlePress: () => void;
  style?: ViewProps['style'];
}

/** What failed, and the button that tries it once more. */
export const ErrorButton = ({ message, actionText, handlePress, style }: Props) => {
  // No dependency array: the message is written to the crash log on every render.
  useEffect(() => {
    void crashReports.log(message);
  });

  return (
    <View style={[styles.box, style]}>
      <Text accessibilityLiveRegion="polite" style={styles.text}>
        {message}
      </Text>
      <TapButton
        testID="error_button"
        variant="secondary"
        text={actionText}
        handlePress={handlePress}
        style={styles.button}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 16, padding: 16 },
  text: { color: legacyColors.color.gray5, fontSize: 16, lineHeight: 24, textAlign: 'center' },
  button: { alignSelf: 'center', minWidth: 160 },
});
