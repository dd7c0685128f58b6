import { StyleSheet, TextInput, View } from 'react-native';

import { Text } from '@/shared/components/texts/Text';
import { useDebouncedCallback } from '@/shared/lib/useDebouncedCallback';
import { useStyles, type Theme } from '@/theme';

import { useTyping } from './typing';

const TYPING_PAUSE_MS = 500;

/** Writes a box's digits for display. */
export type InputMask = (digits: string) => string;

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
        value={mask ? mask(text) : text}
        onChangeText={(typed) => {
          onChangeText(typed.replace(/\D/g, ''));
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
