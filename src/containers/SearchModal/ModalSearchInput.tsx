/*
 * Dresses the shared search field for the modal, with a placeholder, colours and a clear button of
 * its own. The text stays with the caller: the button only calls onClear, and the caller has to
 * empty the value.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';

import { icons } from '@/components/icons';
import { SearchField } from '@/components/inputs/SearchField';
import { useTheme } from '@/theme';

import { useSearchColors, useSearchPlaceholder } from './useSearchFieldLook';

/**
 * The two omitted props are closed to callers, so the spread of their props below cannot replace
 * the clear button.
 */
interface Props extends Omit<ComponentProps<typeof SearchField>, 'rightAccessory' | 'textColor'> {
  /** Without it the input cannot be cleared by a press. */
  onClear?: () => void;
}

export const ModalSearchInput = ({ onClear, testID = 'modal_search_input', ...input }: Props) => {
  const placeholder = useSearchPlaceholder();
  const fieldColors = useSearchColors();
  const iconColor = useTheme().colors.basic.icon.default;
  // An empty value leaves the button out, as there is nothing to clear.
  const clearButton = onClear && input.value && (
    <TouchableOpacity
      testID="search_text_input_right_action_button"
      accessibilityRole="button"
      accessibilityLabel="Clear Search"
      hitSlop={16}
      onPress={onClear}
      style={styles.clear}
    >
      <icons.CloseButtonIcon size={15} color={iconColor} />
    </TouchableOpacity>
  );
  return (
    <SearchField
      testID={testID}
      placeholder={placeholder}
      returnKeyType="search"
      autoCorrect={false}
      rightAccessory={clearButton}
      {...fieldColors}
      {...input}
    />
  );
};

/**
 * Gives the 15-point icon a larger area to press.
 */
const styles = StyleSheet.create({
  clear: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
