/*
 * Takes a numeric code through one invisible text field and shows it digit by digit in a row of
 * boxes. The caller owns the code: typing and pressing both go out through `onChange`, and the
 * boxes redraw from the `value` that comes back.
 */
import { useRef, type ComponentRef } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';

import { SingleDigitInput } from './SingleDigitInput';

export interface CodeInputProps {
  length?: number;
  value: string;
  onChange: (code: string) => void;
}

/** One box a digit over a hidden field: a press on any box starts anew. */
export const CodeInput = ({ length = 6, value, onChange }: CodeInputProps) => {
  const field = useRef<ComponentRef<typeof TextInput>>(null);

  const handleChange = (code: string) => {
    onChange(code);
    // A full code gives up the focus: with length 6, the sixth character does it, after `onChange`
    // has been called.
    if (code.length === length) field.current?.blur();
  };

  const handlePress = () => {
    onChange('');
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
        accessibilityLabel="Code Input"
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
 * The field is one point high and transparent, so it stays mounted and can take focus while only
 * the boxes show.
 */
const styles = StyleSheet.create({
  container: { alignSelf: 'stretch' },
  row: { flexDirection: 'row', justifyContent: 'space-evenly' },
  field: { height: 1, margin: 0, padding: 0, borderWidth: 0, fontSize: 1, opacity: 0 },
});
