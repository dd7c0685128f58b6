/*
 * A dropdown made of an input-like frame and a modal list. The caller owns the chosen value, and
 * only whether the list is open is kept here. A press on the frame, its inner button or a call
 * through the ref leads to the same `open`; choosing an option reports its value and closes the
 * list, while the overlay, the cancel link and the system's close request close it without a
 * report.
 */
import { useImperativeHandle, useState, type Ref } from 'react';
import {
  FlatList,
  Modal,
  Text as PlatformText,
  Pressable as Overlay,
  StyleSheet,
  View,
} from 'react-native';

import { useDevice } from '../device';
import { Button } from '../kit/Button';
import { hexToRgba } from '../kit/functions';
import { Icon } from '../kit/Icon';
import { icons } from '../kit/icons';
import { Pressable } from '../kit/Pressable';
import { Text } from '../kit/Text';
import { palette, primaryTheme } from '../theme';
import { BaseInput } from './BaseInput';
import { inputTextStyles, type TextInputProps } from './TextInput';

const { colors, sizes } = primaryTheme;
const { spacing, border, shadow } = sizes;

export interface SelectOption {
  label: string;
  /**
   * Also the key of the list row, so it has to be unique among the options.
   */
  value: string;
}

/**
 * Mirrors the focus methods of a text input, so code that focuses fields can treat a select the
 * same way.
 */
interface SelectHandle {
  open: () => void;
  close: () => void;
  focus: () => void;
  blur: () => void;
  isFocused: () => boolean;
}

interface Props extends Pick<
  TextInputProps,
  'state' | 'containerStyle' | 'inputStyle' | 'leftIcon' | 'rightIcon'
> {
  ref?: Ref<SelectHandle>;
  options: readonly SelectOption[];
  /**
   * Compared without regard to case, so "Steel" finds an option stored as "steel". If nothing
   * matches, the placeholder is shown in the pale style.
   */
  value?: string;
  /**
   * Receives the option's own spelling, which can differ in case from `value`. It is also called
   * when the current option is picked again.
   */
  onChangeText: (value: string) => void;
  placeholder?: string;
  /** What is chosen, for screen readers. */
  accessibilityLabel?: string;
  title?: string;
  cancelText?: string;
}

/** Looks like an input; a press opens its options. */
export const SelectInput = ({
  ref,
  options,
  value,
  onChangeText,
  placeholder,
  accessibilityLabel = 'Select option',
  state = 'empty',
  title = 'Select an option',
  cancelText = 'Cancel',
  inputStyle,
  ...frame
}: Props) => {
  const { dismissKeyboard } = useDevice();
  const [isOpen, setIsOpen] = useState(false);
  const isDisabled = state === 'disabled';
  // Whoever stored the value may have written it in capitals.
  const chosen = options.find((option) => option.value.toLowerCase() === value?.toLowerCase());
  // The keyboard is dismissed first so that it does not stay up with the list. With no options or
  // in the disabled state the list stays closed, even when opened through the ref.
  const open = () => {
    dismissKeyboard();
    setIsOpen(options.length > 0 && !isDisabled);
  };
  const close = () => setIsOpen(false);
  // Built anew after each render, since `open` and `isFocused` read values of that render; a
  // handle made only once would keep reporting the first `isOpen`.
  useImperativeHandle(ref, () => ({
    open,
    close,
    focus: open,
    blur: close,
    // The select has no text focus, so an open list stands for it.
    isFocused: () => isOpen,
  }));
  // `open` is given to both the frame and the button inside it: the frame catches presses on its
  // padding and side icons, the button covers the text and chevron and carries the accessibility
  // label.
  return (
    <>
      <BaseInput {...frame} state={state} onFocus={open}>
        <Pressable
          accessibilityLabel={accessibilityLabel}
          accessibilityValue={{ text: chosen?.label }}
          disabled={isDisabled}
          onPress={open}
          containerStyle={styles.row}
          style={styles.fill}
        >
          <PlatformText
            numberOfLines={1}
            style={[
              inputTextStyles.text,
              (!chosen || isDisabled) && inputTextStyles.disabled,
              inputStyle,
            ]}
          >
            {chosen?.label ?? placeholder}
          </PlatformText>
          <Icon icon={icons.ChevronDown} colorVariant="secondary" testID="input-select-chevron" />
        </Pressable>
      </BaseInput>
      <Modal visible={isOpen} transparent animationType="fade" onRequestClose={close}>
        <View style={styles.layer}>
          <Overlay
            role="button"
            accessibilityLabel="Close dropdown"
            onPress={close}
            style={styles.overlay}
          />
          <View style={styles.card}>
            <View style={styles.header}>
              <Text.Title variant="section" color={colors.text.secondary}>
                {title}
              </Text.Title>
              <Button.Link
                text={cancelText}
                accessibilityLabel="Close dropdown"
                hitSlop={14}
                onPress={close}
              />
            </View>
            <FlatList
              data={options}
              keyExtractor={(option) => option.value}
              renderItem={({ item }) => (
                <Pressable
                  accessibilityLabel={`Select ${item.label}`}
                  containerStyle={styles.option}
                  onPress={() => {
                    // The list closes whether or not the caller takes over the new value; what the
                    // input shows next depends on `value` alone.
                    onChangeText(item.value);
                    close();
                  }}
                >
                  <Text.Body variant="medium">{item.label}</Text.Body>
                </Pressable>
              )}
            />
          </View>
        </View>
      </Modal>
    </>
  );
};

/**
 * The line under the header and under each option.
 */
const rule = {
  borderBottomWidth: border.width.s1,
  borderBottomColor: colors.input.field.border.default,
};

/**
 * `overlay` fills the layer behind the card as its sibling, not its parent, so a press inside the
 * card does not reach it and close the list. The card stops at 400 wide and 80% of the layer's
 * height, and longer lists scroll within it.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center' },
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: spacing.s16 },
  overlay: { ...StyleSheet.absoluteFill, backgroundColor: hexToRgba(palette.darkBlue, 0.5) },
  card: {
    width: '100%',
    maxWidth: 400,
    maxHeight: '80%',
    borderRadius: border.radius.s8,
    backgroundColor: colors.surface.primary,
    shadowColor: colors.shadow.primary,
    shadowOffset: { width: 0, height: shadow.offset.s2 },
    shadowOpacity: shadow.opacity['s0.25'],
    shadowRadius: shadow.radius.s4,
    elevation: shadow.elevation.s4,
  },
  header: {
    ...rule,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: spacing.s16,
  },
  option: { ...rule, padding: spacing.s16 },
});
