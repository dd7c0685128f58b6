/*
 * Builds the scrollable login panel: an introduction, the account sign-ins, the guest link and the
 * terms. Email and terms lead to other screens, while the guest link signs in directly through the
 * session. The caller supplies the spacing through style, since the panel does not know how far it
 * is pushed below the screen's edge.
 */
import { ScrollView, StyleSheet, TouchableOpacity, View, type ViewProps } from 'react-native';

import { Text } from '@/components/texts/Text';
import {
  ACCESSIBILITY_ROLES,
  LANDING_SCREEN_LABELS,
  LANDING_SCREEN_TEST_IDS,
} from '@/constants/texts';
import { reportFailure } from '@/lib/reportFailure';
import { useOneAtATime } from '@/lib/useOneAtATime';
import { navigate, SCREENS } from '@/navigation';
import { useAuth } from '@/store/session';
import { legacyColors } from '@/theme';

import { LoginSocial } from './LoginSocial';

const { TITLE, SUBTITLE_1, SUBTITLE_2, SUBTITLE_3 } = LANDING_SCREEN_LABELS;

/**
 * Each subtitle serves as its own React key, so the three texts must differ from one another.
 */
const TextIntro = () => (
  <View style={styles.intro}>
    <Text role="heading" style={styles.introTitle}>
      {TITLE}
    </Text>
    {[SUBTITLE_1, SUBTITLE_2, SUBTITLE_3].map((line) => (
      <Text key={line} style={styles.introLine}>
        {line}
      </Text>
    ))}
  </View>
);

/**
 * Gives the guest link its handler. The promise is awaited inside the one-at-a-time wrapper, so
 * the run lasts until the sign-in has succeeded or failed.
 */
const useGuestSignIn = () => {
  const auth = useAuth();

  return useOneAtATime(async () => {
    try {
      // Without a session object the call is skipped and the run ends with no error and no
      // sign-in.
      await auth?.guestIn();
    } catch (error) {
      // The failure is reported but not thrown on, so the run ends normally; no message is shown
      // to the user here.
      reportFailure(`Error occurred during guest sign in: ${error}`, error);
    }
  });
};

/**
 * Takes the handler as a prop and holds no sign-in logic. The lines on both sides of the word
 * stretch equally to fill the row.
 */
const GuestLogin = ({ guestIn }: { guestIn: () => void }) => (
  <>
    <View style={styles.divider}>
      <View style={styles.rule} />
      <Text style={styles.or}>{LANDING_SCREEN_LABELS.OR_TEXT}</Text>
      <View style={styles.rule} />
    </View>
    <TouchableOpacity
      testID={LANDING_SCREEN_TEST_IDS.GUEST_BUTTON}
      accessibilityRole={ACCESSIBILITY_ROLES.BUTTON}
      hitSlop={16}
      onPress={guestIn}
      style={styles.guest}
    >
      <Text style={styles.guestLink}>{LANDING_SCREEN_LABELS.CONTINUE_AS_GUEST}</Text>
    </TouchableOpacity>
  </>
);

/**
 * Only the second text is touchable; hitSlop widens its touch area by 16 on each side because the
 * text itself is small.
 */
const Terms = ({ handlePress }: { handlePress: () => void }) => (
  <View style={styles.terms}>
    <Text style={styles.termsText}>{LANDING_SCREEN_LABELS.FOOTER_TEXT}</Text>
    <TouchableOpacity
      testID={LANDING_SCREEN_TEST_IDS.TERMS_BUTTON}
      accessibilityRole={ACCESSIBILITY_ROLES.BUTTON}
      hitSlop={16}
      onPress={handlePress}
    >
      <Text style={[styles.termsText, styles.termsLink]}>{LANDING_SCREEN_LABELS.TERMS_TEXT}</Text>
    </TouchableOpacity>
  </View>
);

/** What an account is good for, and all the ways in. */
export const LoginPanel = ({ style }: { style: ViewProps['style'] }) => {
  const guestIn = useGuestSignIn();

  // The caller's style goes on the scrolled content, so its bottom padding scrolls along with it.
  // A paddingBottom given there overrides the general 20: LandingPage, with a bottom inset of 34,
  // passes 50 + 34 = 84.
  return (
    <ScrollView testID="login-panel" contentContainerStyle={[styles.panel, style]}>
      <View style={styles.backdrop} />
      <TextIntro />
      <LoginSocial handleEmail={() => navigate(SCREENS.LOGIN)} />
      <GuestLogin guestIn={guestIn} />
      <Terms handlePress={() => navigate(SCREENS.TERMS)} />
    </ScrollView>
  );
};

/**
 * The backdrop is positioned absolutely, so it takes no room in the column, and as the first child
 * it lies behind the texts and buttons. It ignores touches.
 */
const styles = StyleSheet.create({
  panel: {
    width: '100%',
    alignItems: 'center',
    padding: 20,
  },
  backdrop: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'none',
    backgroundColor: legacyColors.loginBackgroundColor,
  },
  intro: { alignSelf: 'stretch', gap: 4 },
  introTitle: { marginBottom: 4, fontSize: 20, fontWeight: '700' },
  introLine: { paddingLeft: 10, fontSize: 16 },
  divider: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', gap: 10 },
  rule: { flex: 1, height: 1, backgroundColor: legacyColors.color.gray2 },
  or: { fontSize: 14 },
  guest: { marginTop: 20 },
  guestLink: { fontSize: 16, fontWeight: '400', textDecorationLine: 'underline' },
  terms: { alignItems: 'center', marginTop: 20, gap: 2 },
  termsText: {
    fontSize: 14,
    textAlign: 'center',
  },
  termsLink: { textDecorationLine: 'underline' },
});
