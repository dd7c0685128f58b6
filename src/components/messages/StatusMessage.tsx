/*
 * Shows a small icon and a message in a row, or nothing at all. The caller decides through `show`
 * and `error`, and can restyle both the row and the text.
 */
import { StyleSheet, View, type TextProps, type ViewProps } from 'react-native';

import { icons } from '../icons';
import { Text } from '../texts/Text';

interface Props extends Pick<TextProps, 'accessibilityLiveRegion'> {
  message?: string;
  /**
   * Chooses the icon only; the colour of the text is up to `textStyle`.
   */
  error?: boolean;
  show?: boolean;
  style?: ViewProps['style'];
  textStyle?: TextProps['style'];
  testID?: string;
}

export const StatusMessage = ({
  message = '',
  error = false,
  show = false,
  style,
  textStyle,
  testID,
  accessibilityLiveRegion,
}: Props) => {
  // Returning null also removes the row's `style`, so a hidden message takes no space or margin.
  if (!show) return null;
  const Mark = error ? icons.Error : icons.CheckCircle;
  return (
    <View testID={testID} style={[styles.row, style]}>
      <Mark width={16} height={16} />
      <Text accessibilityLiveRegion={accessibilityLiveRegion} style={[styles.message, textStyle]}>
        {message}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'flex-start', gap: 8 },
  message: {
    flexShrink: 1,
    letterSpacing: -0.01,
    lineHeight: 17,
    textAlign: 'left',
  },
});
