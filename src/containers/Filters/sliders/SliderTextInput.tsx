import { StyleSheet, TextInput, View } from 'react-native';

import { Text } from '@/components/texts/Text';
import { useDebouncedCallback } from '@/lib/useDebouncedCallback';
import { useStyles, type Theme } from '@/theme';

import { useTyping } from './typing';

const TYPING_PAUSE_MS = 500;

/** Writes a box's digits for display. */
export type InputMask = (digits: string) => string;

/** The number in what was typed, as far as it has come: "$1,250." is "1250.", "8,5" is "8.5". */
const readTyped = (typed: string, groupsThousands: boolean): string => {
  const text = typed.replaceAll(',', groupsThousands ? '' : '.').replace(/[^\d.]/g, '');
  const [whole = '', ...decimals] = text.split('.');
  return decimals.length > 0 ? `${whole}.${decimals.join('')}` : whole;
};

/** Only the whole number gets the mask: a point that was just typed stays. */
const writeMasked = (text: string, mask: InputMask): string => {
  const [whole = ''] = text.split('.');
  return mask(whole) + text.slice(whole.length);
};

interface Props {
  text: string;
  onChangeText: (digits: string) => void;
  onEndEditing: () => void;
  /** Typing has stopped for a moment, the box is not empty. */
  onPause: () => void;
  placeholder: string;
  accessibilityLabel: string;
  unit?: string;
  mask?: InputMask;
  testID: string;
}

export const SliderTextInput = ({
  text,
  onChangeText,
  onEndEditing,
  onPause,
  placeholder,
  accessibilityLabel,
  unit,
  mask,
  testID,
}: Props) => {
  const styles = useStyles(createStyles);
  const typing = useTyping(onEndEditing);
  const handlePause = useDebouncedCallback(() => {
    if (text) onPause();
  }, TYPING_PAUSE_MS);

  return (
    <View style={styles.box}>
      <TextInput
        testID={testID}
        accessibilityLabel={accessibilityLabel}
        style={styles.input}
        value={mask ? writeMasked(text, mask) : text}
        onChangeText={(typed) => {
          onChangeText(readTyped(typed, mask !== undefined));
          handlePause();
        }}
        {...typing}
        placeholder={placeholder}
        placeholderTextColor={styles.placeholder.color}
        keyboardType="numeric"
        returnKeyType="done"
        maxLength={12}
      />
      {!!unit && <Text style={styles.unit}>{unit}</Text>}
    </View>
  );
};

const createStyles = ({ colors, typography, radius, spacing, borderWidth }: Theme) =>
  StyleSheet.create({
    box: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      height: 48,
      paddingHorizontal: spacing.s12,
      borderWidth: borderWidth.sm,
      borderColor: colors.input.fieldBorder.default,
      borderRadius: radius.md,
      backgroundColor: colors.input.fieldSurface.default,
    },
    input: {
      ...typography.bodyDefault,
      flex: 1,
      minWidth: 0,
      height: '100%',
      padding: 0,
      // A line height moves the text of an input off its middle.
      lineHeight: undefined,
      textAlign: 'center',
      color: colors.input.fieldText,
    },
    placeholder: { color: colors.basic.text.tertiary },
    unit: { ...typography.smallDefault, color: colors.basic.text.tertiary },
  });
