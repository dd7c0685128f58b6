import Apple from 'lucide-react-native/icons/apple';
import Mail from 'lucide-react-native/icons/mail';
import { StyleSheet, View } from 'react-native';

import { PROVIDERS } from '@/shared/constants/providers';
import {
  LANDING_SCREEN_ACCESSIBILITY_LABELS,
  LANDING_SCREEN_LABELS,
  LANDING_SCREEN_TEST_IDS,
} from '@/shared/constants/texts';
import { useAuth } from '@/store/session';
import { legacyColors } from '@/theme';

import { GoogleMark } from './GoogleMark';
import { LoginButton } from './LoginButton';
import { supportsAppleAuth } from './supportsAppleAuth';
import { useSocialSignIn } from './useSocialSignIn';

const { color, font } = legacyColors;

/** The ways in with an account. */
export const LoginSocial = ({ handleEmail }: { handleEmail: () => void }) => {
  const socialSignIn = useSocialSignIn(useAuth());

  return (
    <View style={styles.column}>
      {supportsAppleAuth() && (
        <LoginButton
          testID={LANDING_SCREEN_TEST_IDS.APPLE_SIGN_IN_BUTTON}
          accessibilityLabel={LANDING_SCREEN_ACCESSIBILITY_LABELS.APPLE_BUTTON}
          title={LANDING_SCREEN_LABELS.SIGNIN_WITH_APPLE}
          icon={<Apple size={20} color={color.white} />}
          onPress={() => socialSignIn(PROVIDERS.APPLE)}
          style={[styles.button, styles.apple]}
          titleStyle={[styles.title, styles.appleTitle]}
        />
      )}
      <LoginButton
        testID={LANDING_SCREEN_TEST_IDS.GOOGLE_BUTTON}
        accessibilityLabel={LANDING_SCREEN_ACCESSIBILITY_LABELS.GOOGLE_BUTTON}
        title={LANDING_SCREEN_LABELS.SIGNIN_WITH_GOOGLE}
        icon={<GoogleMark />}
        onPress={() => socialSignIn(PROVIDERS.GOOGLE)}
        style={[styles.button, styles.google]}
        titleStyle={styles.title}
      />
      <LoginButton
        testID={LANDING_SCREEN_TEST_IDS.EMAIL_BUTTON}
        accessibilityLabel={LANDING_SCREEN_ACCESSIBILITY_LABELS.EMAIL_BUTTON}
        title={LANDING_SCREEN_LABELS.SIGNIN_WITH_EMAIL}
        icon={<Mail size={20} color={color.text} />}
        onPress={handleEmail}
        style={styles.button}
        titleStyle={styles.title}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  column: { alignSelf: 'stretch', gap: 10, paddingVertical: 20 },
  button: {
    minHeight: 48,
    borderWidth: 1,
    borderColor: color.gray1,
    borderRadius: 25,
    backgroundColor: color.white,
  },
  google: { borderColor: color.text },
  apple: { borderColor: color.text, backgroundColor: color.text },
  title: {
    color: color.text,
    fontFamily: font.primaryDisplayFont,
    fontSize: 17,
    fontWeight: '700',
  },
  appleTitle: { color: color.white },
});
