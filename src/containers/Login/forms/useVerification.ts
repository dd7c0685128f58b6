/*
 * Holds the state and the two requests of account confirmation for a form to draw. Both requests
 * go through one runner, which sets the loading flag and turns a failure into an error in the
 * status. It knows nothing of pages, so a failure does not lead elsewhere.
 */
import { useState } from 'react';

import { showToast, TOAST_MESSAGES, ToastTypes } from '@/shared/lib/toast';
import { useOneAtATime } from '@/shared/lib/useOneAtATime';
import type { AuthOperations } from '@/store/session';
import { trackSignup } from '@/utils/marketing';

import { CODE_LENGTH, CODE_SENT, defaultStatus, failedWith, messageOf, told } from './status';

/** Confirms a new account with the code from its e-mail. */
export const useVerification = (email: string, auth: AuthOperations) => {
  const [code, setCode] = useState('');
  const [status, setStatus] = useState(defaultStatus);
  const [loading, setLoading] = useState(false);

  const ask = useOneAtATime(async (request: () => Promise<void>) => {
    setLoading(true);
    try {
      await request();
    } catch (failure) {
      setStatus(failedWith(messageOf(failure)));
    }
    setLoading(false);
  });

  const handleVerify = async () => {
    // Five characters stop here, before the loading flag is set; six go on to the service.
    if (code.length < CODE_LENGTH) {
      setStatus(failedWith('Code format is invalid'));
      return;
    }
    await ask(async () => {
      setStatus(defaultStatus);
      await auth.verifyUser(email, code);
      showToast({
        type: ToastTypes.GENERIC_SUCCESS,
        text1: TOAST_MESSAGES.SUCCESSFULLY_VERIFIED_SIGNED_IN,
        position: 'bottom',
      });
      // Runs on its own: a rejection is swallowed, so it cannot reach the runner's catch and
      // replace the success with an error.
      trackSignup().catch(() => {});
    });
  };

  const handleResendCode = () =>
    ask(async () => {
      await auth.resendConfirmationCode(email);
      setStatus(told(CODE_SENT));
    });

  return { code, setCode, status, loading, handleVerify, handleResendCode };
};
