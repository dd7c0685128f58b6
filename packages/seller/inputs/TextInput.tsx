/*
 * Wraps the platform's text field in `BaseInput`, which gets the state, the icons and the
 * container style. The field tracks its own focus, and an `empty` input is shown as `active` while
 * it has it; other states are passed on unchanged. `BaseInput` gets an `onFocus` callback that
 * focuses the real field through the local ref.
 */
import {
  useImperativeHandle,
  useRef,
  useState,
  type ComponentRef,
  type ReactNode,
  type Ref,
} from 'react';
import {
  StyleSheet,
  TextInput as PlatformInput,
  type TextInputProps as PlatformInputProps,
  type TextProps,
  type ViewProps,
} from 'react-native';

import { primaryTheme } from '../theme';
import { BaseInput, type InputState } from './BaseInput';

const { colors } = primaryTheme;

type Instance = ComponentRef<typeof PlatformInput>;

export interface TextInputProps extends Omit<PlatformInputProps, 'style'> {
  ref?: Ref<Instance>;
  state?: InputState;
  containerStyle?: ViewProps['style'];
  inputStyle?: TextProps['style'];
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
}

/**
 * The remaining props are spread after `editable` and `placeholderTextColor`, so a caller can
 * replace those two. The style and the focus handlers come after the spread, because they combine
 * the caller's values with the field's own.
 */
export const TextInput = ({
  ref,
  state = 'empty',
  multiline = false,
  containerStyle,
  inputStyle,
  leftIcon,
  rightIcon,
  onFocus,
  onBlur,
  ...props
}: TextInputProps) => {
  const input = useRef<Instance>(null);
  // The component needs the ref itself, so the caller's ref is given the same instance here.
  useImperativeHandle(ref, () => input.current!);
  const [isFocused, setIsFocused] = useState(false);
  const isDisabled = state === 'disabled';
  return (
    <BaseInput
      state={state === 'empty' && isFocused ? 'active' : state}
      multiline={multiline}
      containerStyle={containerStyle}
      leftIcon={leftIcon}
      rightIcon={rightIcon}
      onFocus={() => input.current?.focus()}
    >
      <PlatformInput
        ref={input}
        editable={!isDisabled}
        multiline={multiline}
        placeholderTextColor={colors.text.tertiary}
        {...props}
        style={[
          inputTextStyles.text,
          multiline && inputTextStyles.multiline,
          isDisabled && inputTextStyles.disabled,
          inputStyle,
        ]}
        onFocus={(event) => {
          setIsFocused(true);
          // The caller's handler runs as well as the local one, not instead of it.
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setIsFocused(false);
          onBlur?.(event);
        }}
      />
    </BaseInput>
  );
};

export const inputTextStyles = StyleSheet.create({
  text: {
    flex: 1,
    minWidth: 0,
    margin: 0,
    padding: 0,
    fontFamily: 'Roboto',
    fontSize: 16,
    fontWeight: '400',
    color: colors.input.field.text.input,
  },
  multiline: { textAlignVertical: 'top', alignSelf: 'stretch', minHeight: 60 },
  disabled: { color: colors.text.tertiary },
});
