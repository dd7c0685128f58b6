/*
 * Lets the buyer pick a time of day from a list that folds out below a button. The choice lives in
 * the form's state under `time`, while only the open or closed state is local. A choice therefore
 * goes through the form like typed text: it is saved in the boat's draft and shown again when the
 * draft is restored.
 */
import { useState } from 'react';
import { useController, type Control } from 'react-hook-form';
import { Pressable, StyleSheet, View } from 'react-native';

import { icons } from '@/components/icons';
import { inputStyles } from '@/components/inputs/inputStyles';
import { Text } from '@/components/texts/Text';
import { legacyColors } from '@/theme';

import type { ContactFormValues } from './formSchemes';

const TITLE = 'Best time to contact';
/**
 * These words are both shown and stored, and `buildContactBody` puts them into the comments:
 * 'Morning' ends up as "Best time to contact: Morning".
 */
const OPTIONS = ['Anytime', 'Morning', 'Mid-Day', 'Evening'];

/**
 * The two test ids differ, so a test can tell from the icon whether the list is open.
 */
const renderDropdownIcon = (isOpen: boolean) =>
  isOpen ? (
    <icons.UpArrowIcon size={24} testID="up_arrow_icon" />
  ) : (
    <icons.DownArrowIcon size={24} testID="down_arrow_icon" />
  );

interface Props {
  /**
   * A literal type ties the control to this one field, whose value is a string or undefined.
   */
  name: 'time';
  control: Control<ContactFormValues>;
}

/** When the seller may call. The list opens in place, so that nothing covers the form. */
export const ContactTimeOptions = ({ name, control }: Props) => {
  // The form sets no default for `time`, so the value is undefined until the buyer chooses or a
  // draft is restored.
  const { field } = useController({ name, control });
  const [isOpen, setIsOpen] = useState(false);

  // Closes the list with the choice. No option clears the field, so a chosen time can be replaced
  // but not taken back.
  const choose = (option: string) => {
    field.onChange(option);
    setIsOpen(false);
  };

  // The title is hidden from screen readers because the button already carries it as its label.
  // `||` shows the prompt for an empty string as well as for undefined.
  return (
    <View style={inputStyles.marginBottom}>
      <Text aria-hidden style={inputStyles.title}>
        {TITLE}
      </Text>
      <View style={styles.box}>
        <Pressable
          testID="contact_time_button"
          role="combobox"
          accessibilityLabel={TITLE}
          accessibilityValue={{ text: field.value }}
          aria-expanded={isOpen}
          hitSlop={4}
          onPress={() => setIsOpen(!isOpen)}
          style={styles.button}
        >
          <Text style={[styles.text, !field.value && styles.placeholder]}>
            {field.value || 'Select a time'}
          </Text>
          {renderDropdownIcon(isOpen)}
        </Pressable>
        {isOpen &&
          OPTIONS.map((option) => (
            <Pressable
              key={option}
              role="option"
              aria-selected={option === field.value}
              onPress={() => choose(option)}
              style={({ pressed }) => [
                styles.option,
                (pressed || option === field.value) && styles.chosen,
              ]}
            >
              <Text style={styles.text}>{option}</Text>
            </Pressable>
          ))}
      </View>
    </View>
  );
};

/**
 * The options lie inside the bordered box, so opening adds four rows of 48, or 192, to its height
 * and pushes the rest of the form down. `overflow` clips the highlighted row to the rounded
 * corners.
 */
const styles = StyleSheet.create({
  box: {
    marginTop: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: legacyColors.border,
    backgroundColor: legacyColors.card,
    overflow: 'hidden',
  },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 40,
    paddingHorizontal: 15,
  },
  option: { justifyContent: 'center', height: 48, paddingHorizontal: 15 },
  chosen: { backgroundColor: legacyColors.color.lightBlueBackground },
  text: { fontSize: 14, textAlign: 'left' },
  placeholder: { color: legacyColors.textInput.titleColor },
});
