import { LoginTextInput, type LoginTextInputProps } from './LoginTextInput';

export const DEFAULT_EMAIL_INPUT_PROPS = {
  autoComplete: 'email',
  autoCapitalize: 'none',
  returnKeyType: 'next',
  returnKeyLabel: 'next',
  keyboardType: 'email-address',
  inputMode: 'email',
  autoCorrect: false,
  placeholder: 'Email',
  testID: 'email_input',
} as const satisfies LoginTextInputProps;

export const EmailInput = (props: LoginTextInputProps) => (
  <LoginTextInput required {...DEFAULT_EMAIL_INPUT_PROPS} {...props} />
);
