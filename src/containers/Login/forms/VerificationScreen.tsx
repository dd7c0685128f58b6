import { StyleSheet, Text, View } from 'react-native';

import { TapButton } from '@/shared/components/buttons/TapButton';
import { CodeInput } from '@/shared/components/inputs/CodeInput';
import { useAppSelector } from '@/store/hooks';
import { useAuth } from '@/store/session';
import { legacyColors } from '@/theme';

import { formText } from './formText';
import { ResendRow } from './ResendRow';
import { CODE_LENGTH } from './status';
import { StatusLine } from './StatusLine';
import { useVerification } from './useVerification';

export const VerificationScreen = () => {
  const email = useAppSelector(({ auth }) => auth.user.email);
  const { code, setCode, status, loading, handleVerify, handleResendCode } = useVerification(
    email,
    useAuth()!,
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
