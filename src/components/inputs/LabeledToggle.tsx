/*
 * Puts a label and a switch at opposite ends of a row and gives the switch its theme colours. The
 * parent owns the state and has to pass a new `enabled` after `onToggle`, or the switch stays
 * where it is.
 */
import { StyleSheet, View, type TextProps, type ViewProps } from 'react-native';

import { legacyColors } from '@/theme';

import { Text } from '../texts/Text';
import { SwitchToggle } from './SwitchToggle';

/**
 * `circleColorOn` is not set, so the knob takes the switch's own default, white, in that state.
 */
const toggleConfig = {
  circleColorOff: legacyColors.color.white,
  backgroundColorOn: legacyColors.color.secondary,
  backgroundColorOff: legacyColors.color.gray2,
};

interface Props {
  label: string;
  enabled?: boolean;
  onToggle?: () => void;
  style?: ViewProps['style'];
  labelStyle?: TextProps['style'];
}

/**
 * The visible text is hidden from screen readers because the switch carries the same label, which
 * would otherwise be read twice.
 */
export const LabeledToggle = ({ label, enabled = false, onToggle, style, labelStyle }: Props) => (
  <View style={[styles.row, style]}>
    <Text aria-hidden style={[styles.label, labelStyle]}>
      {label}
    </Text>
    <SwitchToggle
      testID={`toggle_${label.toLowerCase()}`}
      accessibilityLabel={label}
      switchOn={enabled}
      onPress={onToggle}
      {...toggleConfig}
    />
  </View>
);

const styles = StyleSheet.create({
  row: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: -10,
    paddingLeft: 11,
  },
  label: {
    flexShrink: 1,
    marginRight: 5,
    color: legacyColors.dark,
    fontSize: 14,
    textAlign: 'left',
  },
});
