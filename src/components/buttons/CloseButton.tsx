/*
 * Draws a cross that calls `onClose` when pressed, unless it is disabled.
 */
import { StyleSheet, TouchableOpacity, type ViewProps } from 'react-native';

import { icons } from '@/components/icons';

interface Props {
  onClose?: () => void;
  color?: string;
  disabled?: boolean;
  /**
   * Replaces the default padding of 10 rather than adding to it, so a caller that passes a style
   * must bring its own padding.
   */
  style?: ViewProps['style'];
  testID?: string;
}

export const CloseButton = ({
  onClose,
  color = 'white',
  disabled = false,
  style = styles.button,
  testID = 'fullscreen_gallery_close_button',
}: Props) => (
  <TouchableOpacity
    testID={testID}
    accessibilityRole="button"
    accessibilityLabel="Close"
    disabled={disabled}
    hitSlop={10}
    onPress={onClose}
    style={style}
  >
    <icons.CloseButtonIcon size={15} color={color} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({ button: { padding: 10 } });
