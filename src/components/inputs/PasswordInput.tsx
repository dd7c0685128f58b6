/*
 * Presets the login field for a password. The caller's props are spread last, so they can replace
 * any default, and even an explicit undefined does so.
 */
import { LoginTextInput, type LoginTextInputProps } from './LoginTextInput';

const DEFAULT_PASSWORD_INPUT_PROPS = {
  autoComplete: 'current-password',
  autoCapitalize: 'none',
  returnKeyType: 'go',
  returnKeyLabel: 'go',
  placeholder: 'Password',
  testID: 'password_input',
  secureTextEntry: true,
  accessibilityLabel: 'Password',
} as const satisfies LoginTextInputProps;

export const PasswordInput = (props: LoginTextInputProps) => (
  <LoginTextInput required {...DEFAULT_PASSWORD_INPUT_PROPS} {...props} />
);
