/*
 * Asks for the code that confirms a new account and sends it, or requests a new one. The hook
 * holds the code, the status line and the loading flag, and the screen merely draws them.
 * Verifying and resending share one request runner, so both drive the same flag and treat a
 * refusal alike. A refusal either moves the user to another page or appears in the status line.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TapButton } from '@/components/buttons/TapButton';
import { CodeInput } from '@/components/inputs/CodeInput';
import { Text } from '@/components/texts/Text';
import { showToast, TOAST_MESSAGES, ToastTypes } from '@/lib/toast';
import { useOneAtATime } from '@/lib/useOneAtATime';
import { useAppSelector } from '@/store/hooks';
import { pageAfterRefusal, useAuth, type AuthOperations } from '@/store/session';
import { legacyColors } from '@/theme';
import { trackSignup } from '@/utils/marketing';

import type { PageType } from '../pages';

import { formText } from './formText';
import { defaultStatus, failedWith, refused, StatusLine, told } from './StatusLine';
import { CODE_LENGTH, CODE_SENT, ResendRow } from './verificationCode';

/** Confirms a new account with the code from its e-mail. */
const useVerification = (
  email: string,
  auth: AuthOperations,
  handleSubmit: (next: PageType) => void,
) => {
  const [code, setCode] = useState('');
  const [status, setStatus] = useState(defaultStatus);
  const [loading, setLoading] = useState(false);

  // The catch does not throw again, so the loading flag is cleared after a refusal as well as
  // after a success.
  const ask = useOneAtATime(async (request: () => Promise<void>) => {
    setLoading(true);
    try {
      await request();
    } catch (failure) {
      // A page chosen for the failure's code wins over the message: the status line is then left
      // as it was.
      const next = pageAfterRefusal((failure as { code?: string }).code);
      if (next) handleSubmit(next);
      else setStatus(refused(failure));
    }
    setLoading(false);
  });

  const handleVerify = async () => {
    // With a length of 6, "12345" is turned down here without a request. Just the length is
    // checked; whether the code is right is for the service to say.
    if (code.length < CODE_LENGTH) {
      setStatus(failedWith('Code format is invalid'));
      return;
    }
    await ask(async () => {
      // Removes an earlier error, which would otherwise stay visible while the new attempt runs.
      setStatus(defaultStatus);
      await auth.verifyUser(email, code);
      showToast({
        type: ToastTypes.GENERIC_SUCCESS,
        text1: TOAST_MESSAGES.SUCCESSFULLY_VERIFIED_SIGNED_IN,
        position: 'bottom',
      });
      // Not awaited and with its own catch, so a failed tracking call cannot make a successful
      // verification look refused.
      trackSignup().catch(() => {});
    });
  };

  const handleResendCode = () =>
    ask(async () => {
      // The notice is set after the request resolves; a refusal skips it and goes to the runner's
      // catch.
      await auth.resendConfirmationCode(email);
      setStatus(told(CODE_SENT));
    });

  return { code, setCode, status, loading, handleVerify, handleResendCode };
};

export const VerificationScreen = ({
  handleSubmit,
}: {
  handleSubmit: (next: PageType) => void;
}) => {
  const email = useAppSelector(({ auth }) => auth.user.email);
  const { code, setCode, status, loading, handleVerify, handleResendCode } = useVerification(
    email,
    useAuth()!,
    handleSubmit,
  );

  return (
    <View>
      <Text style={formText.address}>{email}</Text>
      <CodeInput length={CODE_LENGTH} value={code} onChange={setCode} />
      <StatusLine testID="code_error" {...status} />
      <TapButton text="Verify" isLoading={loading} handlePress={handleVerify} />
      <ResendRow>
        <TapButton
          text="Resend"
          variant="transparent"
          disabled={loading}
          handlePress={handleResendCode}
          style={styles.resend}
          textStyle={styles.link}
        />
      </ResendRow>
    </View>
  );
};

const styles = StyleSheet.create({
  resend: { alignSelf: 'center', paddingHorizontal: 4 },
  link: { color: legacyColors.grey, fontSize: 14, textDecorationLine: 'underline' },
});
