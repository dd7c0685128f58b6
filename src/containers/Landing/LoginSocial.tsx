/*
 * Shows the sign-in buttons for accounts and starts the matching way in. Provider buttons share
 * one handler that passes the provider's name to the session, while the email button calls the
 * handler given by the parent. A failed provider sign-in is reported and also shown to the user as
 * a toast.
 */
import Apple from 'lucide-react-native/icons/apple';
import Mail from 'lucide-react-native/icons/mail';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View, type TextProps, type ViewProps } from 'react-native';

import { Text } from '@/components/texts/Text';
import { PROVIDERS } from '@/constants/providers';
import {
  ACCESSIBILITY_ROLES,
  LANDING_SCREEN_LABELS,
  LANDING_SCREEN_TEST_IDS,
} from '@/constants/texts';
import { reportFailure } from '@/lib/reportFailure';
import { showToast, TOAST_MESSAGES, ToastTypes } from '@/lib/toast';
import { useOneAtATime } from '@/lib/useOneAtATime';
import { useAuth, type AuthOperations } from '@/store/session';
import { legacyColors } from '@/theme';

import { GoogleMark } from './GoogleMark';

/** Apple's sign-in is not offered on Android. */
const supportsAppleAuth = (): boolean => false;

/** Opens a provider's hosted page. The outcome reaches the session by itself. */
const useSocialSignIn = (auth: AuthOperations | null) =>
  useOneAtATime(async (provider: string) => {
    try {
      // Resolves at once when there is no session object, so the press then has no effect and
      // shows no error.
      await auth?.socialSignIn(provider);
    } catch (error) {
      // The report carries the original error as well as the text; the toast after it gives the
      // user a general message without those details.
      reportFailure(`Error occurred during social sign in: ${error}`, error);
      showToast({ type: ToastTypes.GENERIC_ERROR, text1: TOAST_MESSAGES.SIGN_IN_REFUSED });
    }
  });

/**
 * Icon and testID are required here, and the two styles only add to the button's own look.
 */
interface LoginButtonProps {
  title: string;
  onPress: () => void;
  icon: ReactNode;
  testID: string;
  style?: ViewProps['style'];
  titleStyle?: TextProps['style'];
}

/**
 * The given props come first, so the role and style set here cannot be overridden by them. Later
 * styles win: the Google button changes only the border colour and keeps the white background, the
 * height and the radius.
 */
const LoginButton = ({ title, icon, style, titleStyle, ...touchable }: LoginButtonProps) => (
  <TouchableOpacity
    {...touchable}
    accessibilityRole={ACCESSIBILITY_ROLES.BUTTON}
    style={[styles.button, style]}
  >
    {icon}
    <Text style={[styles.title, titleStyle]}>{title}</Text>
  </TouchableOpacity>
);

const { color } = legacyColors;

/** The ways in with an account. */
export const LoginSocial = ({ handleEmail }: { handleEmail: () => void }) => {
  // One wrapped handler serves all provider buttons, so they share a single run instead of having
  // one each.
  const socialSignIn = useSocialSignIn(useAuth());

  return (
    <View style={styles.column}>
      {supportsAppleAuth() && (
        <LoginButton
          testID={LANDING_SCREEN_TEST_IDS.APPLE_SIGN_IN_BUTTON}
          title={LANDING_SCREEN_LABELS.SIGNIN_WITH_APPLE}
          icon={<Apple size={20} color={color.white} />}
          onPress={() => socialSignIn(PROVIDERS.APPLE)}
          style={styles.apple}
          titleStyle={styles.appleTitle}
        />
      )}
      <LoginButton
        testID={LANDING_SCREEN_TEST_IDS.GOOGLE_BUTTON}
        title={LANDING_SCREEN_LABELS.SIGNIN_WITH_GOOGLE}
        icon={<GoogleMark />}
        onPress={() => socialSignIn(PROVIDERS.GOOGLE)}
        style={styles.google}
      />
      <LoginButton
        testID={LANDING_SCREEN_TEST_IDS.EMAIL_BUTTON}
        title={LANDING_SCREEN_LABELS.SIGNIN_WITH_EMAIL}
        icon={<Mail size={20} color={color.text} />}
        onPress={handleEmail}
      />
    </View>
  );
};

/**
 * minHeight lets a button grow beyond 48 when large system fonts need it, and flexShrink lets a
 * long title wrap beside its icon instead of pushing past the edge.
 */
const styles = StyleSheet.create({
  column: { alignSelf: 'stretch', gap: 10, paddingVertical: 20 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    minHeight: 48,
    borderWidth: 1,
    borderColor: color.gray1,
    borderRadius: 25,
    backgroundColor: color.white,
  },
  google: { borderColor: color.text },
  apple: { borderColor: color.text, backgroundColor: color.text },
  title: {
    flexShrink: 1,
    fontSize: 17,
    fontWeight: '700',
  },
  appleTitle: { color: color.white },
});
