/*
 * Asks for a reset code to be sent to an address and moves on to the page where the code is
 * entered. The e-mail field reports its problems into the same message that failed requests use,
 * so one status line serves both.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { TapButton } from '@/components/buttons/TapButton';
import { useOneAtATime } from '@/lib/useOneAtATime';
import { pageAfterRefusal, useAuth } from '@/store/session';
import { FIREBASE_EVENTS, sendEvent } from '@/utils/analytics';

import { EmailInput, useEmailField, type SharedEmail } from '../inputs/EmailInput';
import { PAGE_TYPES, type PageType } from '../pages';
import { defaultStatus, failedWith, messageOf, recordFailure, StatusLine } from './StatusLine';

interface Props {
  handleSubmit: (next: PageType) => void;
  sharedEmail: SharedEmail;
}

export const ForgotPasswordForm = ({ handleSubmit, sharedEmail }: Props) => {
  const auth = useAuth()!;
  const [message, setMessage] = useState<string | null>(null);
  const [isLoading, setIsLoading] = useState(false);
  const { email, check, field } = useEmailField(setMessage, sharedEmail);

  const submit = useOneAtATime(async () => {
    // Stops before the busy state and the analytics event, so a rejected address counts as no
    // submission.
    if (!check()) return;
    setIsLoading(true);
    sendEvent(FIREBASE_EVENTS.FORGOT_PASSWORD_SUBMIT);
    try {
      await auth.forgotPassword(email.current);
      handleSubmit(PAGE_TYPES.CHANGE_PASSWORD);
    } catch (failure) {
      // Some refusals have a page of their own. Those lead there without an error text or a
      // recorded failure; the others are shown here and the button is freed for another try.
      const next = pageAfterRefusal((failure as { code?: string }).code);
      if (next) {
        handleSubmit(next);
        return;
      }
      setMessage(messageOf(failure));
      setIsLoading(false);
      recordFailure(failure);
    }
  });

  return (
    <View>
      <EmailInput {...field} returnKeyType="go" returnKeyLabel="go" onSubmitEditing={submit} />
      <StatusLine testID="email_error" {...(message ? failedWith(message) : defaultStatus)} />
      <TapButton text="Reset" disabled={isLoading} isLoading={isLoading} handlePress={submit} />
    </View>
  );
};
