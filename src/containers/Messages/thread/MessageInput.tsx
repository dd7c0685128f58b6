/*
 * Draws the message field and, once it holds more than blanks, a send button on top of its right
 * end. The text belongs to the caller, who passes it in and receives changes through the usual
 * field props. Both ways of submitting run through one function, and a sending message turns the
 * button's icon into a spinner.
 */
import {
  ActivityIndicator,
  Pressable,
  StyleSheet,
  TextInput,
  View,
  type TextInputProps,
  type TextStyle,
} from 'react-native';

import { icons } from '@/components/icons';
import { dismissKeyboard } from '@/platform/keyboard';
import { fonts, legacyColors } from '@/theme';

const MAX_LENGTH = 1024;

/**
 * Other field props are spread after the defaults, so a caller can replace the placeholder or the
 * length limit. Value, submit handler and style are set after the spread and stay as given here.
 */
interface Props extends Omit<TextInputProps, 'value' | 'onSubmitEditing'> {
  value: string;
  onSubmit: () => void;
  isSending?: boolean;
}

export const MessageInput = ({ value, onSubmit, isSending = false, ...field }: Props) => {
  // Leaving editable out counts as editable; only an explicit false greys the field and disables
  // the button.
  const isEditable = field.editable !== false;
  // Nothing here stops a submit while a message is being sent, so onSubmit has to ignore repeats
  // itself, as handleSendMessage does.
  const submit = () => {
    dismissKeyboard();
    onSubmit();
  };

  return (
    <View testID="message-input-container" style={styles.bar}>
      <TextInput
        placeholder="Message"
        placeholderTextColor={legacyColors.textInput.titleColor}
        accessibilityLabel="Message"
        testID="message-input"
        multiline
        maxLength={MAX_LENGTH}
        {...field}
        value={value}
        onSubmitEditing={submit}
        style={[styles.field, GROWING, !isEditable && styles.disabled]}
      />
      {value.trim() !== '' && (
        <Pressable
          testID="send-button"
          role="button"
          accessibilityLabel="Send"
          aria-busy={isSending}
          disabled={!isEditable}
          hitSlop={8}
          onPress={submit}
          style={styles.send}
        >
          {isSending ? (
            <ActivityIndicator color={legacyColors.color.secondary} />
          ) : (
            <icons.SendIcon size={24} />
          )}
        </Pressable>
      )}
    </View>
  );
};

const { textInput, border, card } = legacyColors;

/** A browser's field grows with its text only when told to. */
const GROWING = { fieldSizing: 'content' } as TextStyle;

/**
 * One line fills the minimum height exactly: 18 of text, 14 of padding and 2 of border make 34.
 * The button ends 38 inside the field's right edge (18 + 32 - 12), so the right padding of 45
 * keeps text from running under it.
 */
const styles = StyleSheet.create({
  bar: {
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderTopWidth: 1,
    borderTopColor: border,
    backgroundColor: card,
  },
  field: {
    minHeight: 34,
    maxHeight: 120,
    paddingVertical: 7,
    paddingLeft: 16,
    paddingRight: 45,
    borderWidth: 1,
    borderRadius: 17,
    borderColor: border,
    backgroundColor: textInput.background,
    color: textInput.color,
    fontFamily: fonts.primary,
    fontSize: 14,
    lineHeight: 18,
    textAlignVertical: 'center',
  },
  disabled: { backgroundColor: textInput.disabledBackground, color: textInput.disabledColor },
  send: {
    position: 'absolute',
    right: 18,
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
  },
});
