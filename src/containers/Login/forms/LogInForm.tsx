/*
 * Signs in with an address and a password. Problems with the address, a missing password and
 * refusals share one status line, and a refusal that has a page of its own leads there instead. A
 * success names no next page: the changed session moves the user on.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';

import { TapButton } from '@/components/buttons/TapButton';
import type { TextField } from '@/components/inputs/LoginTextInput';
import { PasswordInput } from '@/components/inputs/PasswordInput';
import { useOneAtATime } from '@/lib/useOneAtATime';
import { ACCOUNT_CONFIRMED, pageAfterRefusal, useAuth } from '@/store/session';

import { EmailInput, useEmailField, type SharedEmail } from '../inputs/EmailInput';
import type { PageType } from '../pages';
import { defaultStatus, failedWith, refused, StatusLine, told } from './StatusLine';

const PASSWORD_REQUIRED = 'Password is required';

interface Props {
  handleSubmit: (next: PageType) => void;
  sharedEmail: SharedEmail;
  /** The account has just been confirmed, and the sign-in after it has failed. */
  isConfirmed: boolean;
}

export const LogInForm = ({ handleSubmit, sharedEmail, isConfirmed }: Props) => {
  const auth = useAuth()!;
  // Kept in a ref because nothing on screen depends on it, so typing causes no render and submit
  // reads the latest text.
  const password = useRef('');
  const passwordField = useRef<TextField>(null);
  // Read once at mounting. The notice gives way to the next status and does not return while the
  // form lives.
  const [status, setStatus] = useState(isConfirmed ? told(ACCOUNT_CONFIRMED) : defaultStatus);
  const [isLoading, setIsLoading] = useState(false);
  const { email, check, field } = useEmailField(
    (problem) => setStatus(problem ? failedWith(problem) : defaultStatus),
    sharedEmail,
  );

  const submit = useOneAtATime(async () => {
    if (!check()) return;
    // Tests just for emptiness, so a single space goes to the server, which decides.
    if (password.current === '') {
      setStatus(failedWith(PASSWORD_REQUIRED));
      return;
    }
    setIsLoading(true);
    try {
      await auth.signIn(email.current, password.current);
    } catch (failure) {
      const next = pageAfterRefusal((failure as { code?: string }).code);
      if (next) {
        handleSubmit(next);
      } else {
        setStatus(refused(failure));
      }
    }
    // Reached after success, refusal and a change of page alike, so the button cannot stay busy.
    setIsLoading(false);
  });

  return (
    <View>
      <EmailInput {...field} onSubmitEditing={() => passwordField.current?.focus()} />
      <PasswordInput
        ref={passwordField}
        onChangeText={(text) => {
          password.current = text;
        }}
        onSubmitEditing={submit}
      />
      <StatusLine testID="code_error" {...status} />
      <TapButton text="Continue" isLoading={isLoading} handlePress={submit} />
    </View>
  );
};
