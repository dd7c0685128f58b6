/*
 * Lays out a label that takes the free width, with a checkbox after it. The tick belongs to the
 * caller and passes through `enabled` and `onToggle`. Since the box is hidden from screen readers,
 * the element around it has to carry the checkbox role and the checked state.
 */
import { StyleSheet, View, type TextProps, type ViewProps } from 'react-native';

import { CheckBox } from '@/components/inputs/CheckBox';
import { FlexRow } from '@/components/layout/FlexRow';
import { Text } from '@/components/texts/Text';
import { useStyles, type Theme } from '@/theme';

/** A label and its box. For a screen reader, the row around them is the checkbox. */
interface Props {
  label: string;
  enabled?: boolean;
  disabled?: boolean;
  onToggle?: () => void;
  style?: ViewProps['style'];
  /**
   * Applied after the ticked style, so a colour or weight given here also overrides the look of a
   * ticked label.
   */
  labelStyle?: TextProps['style'];
}

export const LabeledCheckBox = ({
  label,
  enabled = false,
  disabled,
  onToggle,
  style,
  labelStyle,
}: Props) => {
  const styles = useStyles(createStyles);
  return (
    <FlexRow style={[styles.row, style]}>
      <Text numberOfLines={3} style={[styles.label, enabled && styles.ticked, labelStyle]}>
        {label}
      </Text>
      <View aria-hidden>
        <CheckBox id={label} enabled={enabled} disabled={disabled} onToggle={onToggle} />
      </View>
    </FlexRow>
  );
};

const createStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    row: { flex: 1, gap: spacing.s12 },
    label: {
      flex: 1,
      fontSize: 15,
      color: colors.basic.text.primary,
    },
    ticked: { fontWeight: '700', color: colors.basic.action.primary },
  });
