/*
 * Draws one radio option as a row in which box and label share a single touch target. It keeps no
 * state: `enabled` decides the mark and a press only calls `onToggle`, so the caller must update
 * the choice.
 */
import {
  StyleSheet,
  TouchableOpacity,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { legacyColors } from '@/theme';

import { Text } from '../texts/Text';
import { RadioBox } from './RadioBox';

interface Props {
  label: string;
  /** This option is the chosen one. */
  enabled?: boolean;
  onToggle?: () => void;
  /**
   * Blocks presses; no style here changes with it.
   */
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

export const LabeledRadioBox = ({
  label,
  enabled = false,
  onToggle,
  disabled,
  style,
  labelStyle,
}: Props) => (
  <TouchableOpacity
    testID="radiobox_touchable"
    accessibilityRole="radio"
    aria-checked={enabled}
    activeOpacity={0.6}
    disabled={disabled}
    onPress={onToggle}
    style={[styles.row, style]}
  >
    <RadioBox enabled={enabled} id={label} />
    <Text style={[styles.label, labelStyle]}>{label}</Text>
  </TouchableOpacity>
);

/**
 * The label's margin of -5 eats into the 15-point right padding of `RadioBox`, which leaves 10
 * points between them.
 */
const styles = StyleSheet.create({
  row: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingLeft: 15,
  },
  label: {
    flexShrink: 1,
    marginLeft: -5,
    color: legacyColors.font.light,
    fontSize: 14,
    textAlign: 'left',
  },
});
