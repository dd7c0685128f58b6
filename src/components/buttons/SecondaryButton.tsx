/*
 * Draws a text button without a frame, in capitals, and passes the press straight to the caller.
 */
import { StyleSheet, TouchableOpacity, type ViewProps } from 'react-native';

import { CenteredDecorativeText } from '../texts/DecorativeText';

interface Props {
  text: string;
  onPress: () => void;
  style?: ViewProps['style'];
}

export const SecondaryButton = ({ text, onPress, style }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={0.6}
    hitSlop={12}
    onPress={onPress}
    style={[styles.button, style]}
  >
    <CenteredDecorativeText color="#139af4" size="14px">
      {text.toUpperCase()}
    </CenteredDecorativeText>
  </TouchableOpacity>
);

/**
 * Stretching makes the full width of a column parent pressable, not just the caption.
 */
const styles = StyleSheet.create({ button: { alignSelf: 'stretch', justifyContent: 'center' } });
