/*
 * Shows a code as a row of boxes while a single invisible text field takes the typing. The parent
 * holds the code: typed text leaves through `onChange` and returns as `value`, from which each box
 * picks the character at its own index. The boxes reach the hidden field through a ref, which is
 * how a press can bring up the keyboard.
 */
import { useRef, type ComponentRef } from 'react';
import { StyleSheet, TextInput, TouchableOpacity, View } from 'react-native';

import { legacyColors } from '@/theme';

import { Text } from '../texts/Text';

interface SingleDigitInputProps {
  /** The whole code. */
  value: string;
  index: number;
  handlePress: () => void;
}

/**
 * An index past the end of `value` gives undefined, and a space is drawn in its place so that the
 * box keeps a line of text. With `12` typed, the box at index 2 shows that space.
 */
const SingleDigitInput = ({ value, index, handlePress }: SingleDigitInputProps) => (
  <TouchableOpacity
    testID={`code_input_digit_${index}`}
    accessibilityRole="button"
    accessibilityLabel={`Digit ${index + 1}`}
    accessibilityValue={{ text: value[index] }}
    hitSlop={{ top: 3, bottom: 3, left: 9, right: 9 }}
    onPress={handlePress}
    style={styles.box}
  >
    <Text style={styles.digit}>{value[index] ?? ' '}</Text>
  </TouchableOpacity>
);

interface CodeInputProps {
  length?: number;
  value: string;
  onChange: (code: string) => void;
}

/** One box per digit over a hidden text field. Pressing any box clears the code. */
export const CodeInput = ({ length = 6, value, onChange }: CodeInputProps) => {
  const field = useRef<ComponentRef<typeof TextInput>>(null);

  // Blurring on the last character closes the keyboard, at the sixth one by default. Shorter text
  // leaves the field focused.
  const handleChange = (code: string) => {
    onChange(code);
    if (code.length === length) field.current?.blur();
  };

  const handlePress = () => {
    onChange('');
    // Blur first: after the back key hid the keyboard, `focus()` alone does not bring it back.
    field.current?.blur();
    field.current?.focus();
  };

  return (
    <View style={styles.container}>
      <View style={styles.row}>
        {Array.from({ length }, (_, index) => (
          <SingleDigitInput key={index} value={value} index={index} handlePress={handlePress} />
        ))}
      </View>
      <TextInput
        ref={field}
        testID="code_input"
        accessibilityLabel="Code"
        value={value}
        onChangeText={handleChange}
        keyboardType="numeric"
        maxLength={length}
        caretHidden
        style={styles.field}
      />
    </View>
  );
};

/**
 * The hidden field keeps a height of 1 and stays mounted, because it must still be able to take
 * focus and text.
 */
const styles = StyleSheet.create({
  box: {
    width: 30,
    alignItems: 'center',
    borderBottomWidth: 2,
    borderBottomColor: legacyColors.black,
  },
  digit: {
    fontSize: 30,
    lineHeight: 40,
    fontWeight: '500',
  },
  container: { alignSelf: 'stretch' },
  row: { flexDirection: 'row', justifyContent: 'space-evenly' },
  field: { height: 1, margin: 0, padding: 0, borderWidth: 0, fontSize: 1, opacity: 0 },
});
