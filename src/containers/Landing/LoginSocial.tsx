import Apple from 'lucide-react-native/icons/apple';
import Mail from 'lucide-react-native/icons/mail';
import type { ReactNode } from 'react';
import {
  StyleSheet,
  TouchableOpacity,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { crashReports } from '@/platform/crashReports';
import { Text } from '@/shared/components/texts/Text';
import { PROVIDERS } from '@/shared/constants/providers';
import {
  ACCESSIBILITY_ROLES,
  LANDING_SCREEN_ACCESSIBILITY_LABELS,
  LANDING_SCREEN_LABELS,
  LANDING_SCREEN_TEST_IDS,
} from '@/shared/constants/texts';
import { useOneAtATime } from '@/shared/lib/useOneAtATime';
import { useAuth, type AuthOperations } from '@/store/session';
import { legacyColors } from '@/theme';

/** Apple's sign-in is not offered on Android. */
const supportsAppleAuth = (): boolean => false;

/** Opens a provider's hosted page. The outcome reaches the session by itself. */
const useSocialSignIn = (auth: AuthOperations | null) =>
  useOneAtATime(async (provider: string) => {
    try {
      await auth?.socialSignIn(provider);
    } catch (error) {
      const report = new Error(`Error occurred during social sign in: ${error}`);
      crashReports.recordError(report).catch(() => {});
    }
  });

const PARTS = [
  [
    '#4285F4',
    'M23.5 12.3c0-.8-.1-1.6-.2-2.3H12v4.5h6.5a5.5 5.5 0 0 1-2.4 3.6v3h3.9c2.2-2.1 3.5-5.1 3.5-8.8Z',
  ],
  [
    '#34A853',
    'M12 24c3.2 0 6-1.1 8-2.9l-3.9-3c-1.1.7-2.5 1.2-4.1 1.2-3.1 0-5.8-2.1-6.7-5H1.3v3.1A12 12 0 0 0 12 24Z',
  ],
  ['#FBBC05', 'M5.3 14.3a7.2 7.2 0 0 1 0-4.6V6.6h-4a12 12 0 0 0 0 10.8l4-3.1Z'],
  [
    '#EA4335',
    'M12 4.8c1.8 0 3.3.6 4.6 1.8L20 3.1A12 12 0 0 0 1.3 6.6l4 3.1c.9-2.9 3.6-4.9 6.7-4.9Z',
  ],
] as const;

const GoogleMark = () => (
  <Svg width={20} height={20} viewBox="0 0 24 24">
    {PARTS.map(([color, outline]) => (
      <Path key={color} d={outline} fill={color} />
    ))}
  </Svg>
);

interface LoginButtonProps {
  title: string;
  onPress: () => void;
  icon?: ReactNode;
  testID?: string;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

const LoginButton = ({ title, icon, style, titleStyle, ...touchable }: LoginButtonProps) => (
  <TouchableOpacity
    {...touchable}
    accessibilityRole={ACCESSIBILITY_ROLES.BUTTON}
    style={[styles.row, style]}
  >
    {icon}
    <Text style={titleStyle ?? styles.defaultTitle}>{title}</Text>
  </TouchableOpacity>
);

const { color } = legacyColors;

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
    fontSize: 17,
    fontWeight: '700',
  },
  appleTitle: { color: color.white },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  defaultTitle: {
    color: '#000',
    fontSize: 17,
    fontWeight: '500',
  },
});
