import { useRef, useState } from 'react';

import { LoginTextInput, type LoginTextInputProps } from '@/components/inputs/LoginTextInput';
import { validateEmail } from '@/utils/contactDetails';

const MESSAGES = {
  EMAIL_REQUIRED: 'Email is required',
  EMAIL_INVALID: 'Email format is invalid',
} as const;

/** The e-mail address shared by all sign-in forms, so that the user types it only once. */
export interface SharedEmail {
  known: string;
  remember: (email: string) => void;
}

/** An e-mail field that tells its form what is wrong with the address, or null when it is right. */
export const useEmailField = (
  tell: (problem: string | null) => void,
  { known, remember }: SharedEmail,
) => {
  // Typing does not draw the form anew.
  const email = useRef(known);
  const [isValid, setIsValid] = useState<boolean | null>(null);

  const check = (): boolean => {
    if (email.current === '') {
      tell(MESSAGES.EMAIL_REQUIRED);
      return false;
    }
    const isRight = validateEmail(email.current);
    setIsValid(isRight);
    tell(isRight ? null : MESSAGES.EMAIL_INVALID);
    return isRight;
  };

  return {
    email,
    check,
    field: {
      isValid,
      defaultValue: known,
      onChangeText: (text: string) => {
        // Keyboards put a blank after an address that they complete.
        email.current = text.trim();
        remember(email.current);
      },
      onFocus: () => setIsValid(null),
      onEndEditing: () => void check(),
    },
  };
};

const DEFAULT_EMAIL_INPUT_PROPS = {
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
