/*
 * Draws one option of a radio group, with icon and label in a single touch target. It keeps no
 * state: a press calls `onToggle`, and the owner of the group has to set `enabled` on the chosen
 * option and clear it on the others.
 */
import { StyleSheet, TouchableOpacity, View, type TextProps, type ViewProps } from 'react-native';

import { legacyColors } from '@/theme';

import { icons } from '../icons';
import { Text } from '../texts/Text';

interface RadioBoxProps {
  enabled?: boolean;
  id?: string;
}

/**
 * The icons carry different test IDs, so a test can tell the state by which one is present.
 */
const RadioBox = ({ enabled, id = 'No Label' }: RadioBoxProps) => (
  <View style={styles.frame}>
    {enabled ? (
      <icons.RadioButtonChecked size={18} id={id} testID={`radiobox_touchable_${id}`} />
    ) : (
      <icons.EmptyRadioButton size={18} id={id} testID={`empty_radiobox_touchable_${id}`} />
    )}
  </View>
);

interface Props {
  label: string;
  /** This option is the chosen one. */
  enabled?: boolean;
  onToggle?: () => void;
  /**
   * Blocks presses but does not change the look; a caller that wants a dimmed option can pass
   * `style`.
   */
  disabled?: boolean;
  style?: ViewProps['style'];
  labelStyle?: TextProps['style'];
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
 * The label's margin of -5 takes back part of the frame's right padding of 15, which leaves 10
 * between icon and text.
 */
const styles = StyleSheet.create({
  frame: { paddingVertical: 8, paddingRight: 15 },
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
