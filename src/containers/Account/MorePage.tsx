/*
 * Shows the account page as a list of rows and runs the sign-out behind the last one. Most rows
 * only navigate; the others open a mail, the consent preferences or the sign-up prompt. Sign-out
 * passes through a confirming alert before it starts, and its progress flag comes back to the last
 * row as a changed text and a disabled state. That same row invites a guest to sign in instead.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { icons } from '@/components/icons';
import { Header } from '@/components/layout/Header';
import { Text } from '@/components/texts/Text';
import { ScreenLayout } from '@/containers/ScreenLayout/ScreenLayout';
import { showToast, ToastTypes } from '@/lib/toast';
import { useOneAtATime } from '@/lib/useOneAtATime';
import { navigate, openInMyBoats, SCREENS, TAB_NAMES } from '@/navigation';
import { showAlert } from '@/platform/alerts';
import { deviceInfo } from '@/platform/deviceInfo';
import { useAppDispatch, useHasAccount, useIsGuest } from '@/store/hooks';
import { useAuth } from '@/store/session';
import { promptGuestSignup } from '@/store/slices/app';
import { legacyColors } from '@/theme';
import { FIREBASE_EVENTS, sendEvent } from '@/utils/analytics';
import { useConsent } from '@/utils/consent/ConsentProvider';
import { showFailure } from '@/utils/http';
import { disableDevice } from '@/utils/marketing';
import { handleEmail } from '@/utils/supportMail';

import { MoreCell } from './MoreCell';

/**
 * Splits sign-out in two: `askToLogout` only opens the alert, and the alert's Logout button starts
 * `logout`. The page gets the first and the progress flag, so it has no way to sign out without
 * asking.
 */
const useLogout = () => {
  // The `!` only silences the compiler. The page must be rendered where `useAuth` returns a
  // session, or this destructuring throws.
  const { signOut } = useAuth()!;
  const [isLeaving, setIsLeaving] = useState(false);
  const logout = useOneAtATime(async () => {
    setIsLeaving(true);
    try {
      // Has to come first: when it rejects, the two calls below are skipped, so the device is not
      // disabled and no log-out event is sent for a user who is still signed in.
      await signOut();
      disableDevice();
      sendEvent(FIREBASE_EVENTS.LOG_OUT);
    } catch {
      // The error ends here and is not thrown on, so the user gets a message and can press the row
      // again.
      showToast({
        type: ToastTypes.GENERIC_ERROR,
        text1: 'Unable to log out. Please check your connection and try again.',
      });
    } finally {
      // Runs after success and failure alike; otherwise a failed attempt would leave the row
      // disabled and reading "Logging out…".
      setIsLeaving(false);
    }
  });
  // Cancel has no handler, so choosing it changes nothing. The promise of `logout` can be dropped
  // with `void` because a failed sign-out is already reported inside it.
  const askToLogout = () =>
    showAlert(
      'Logout',
      'Are you sure you want to logout?',
      [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Logout', style: 'destructive', onPress: () => void logout() },
      ],
      { cancelable: false },
    );
  return { isLeaving, askToLogout };
};

/**
 * Uses nothing from the component, so it stands outside and can be passed to `catch` as it is.
 */
const showConsentFailure = (error: unknown) =>
  showFailure(error, 'Consent Management could not start. Please restart the app.');

/** The "My Account" page: profile, settings, financing and legal links, sign-out. */
export const MorePage = () => {
  const dispatch = useAppDispatch();
  // The two flags answer different questions: `hasAccount` opens the Profile row and picks its
  // hint, while `isGuest` decides what the last row says and does.
  const hasAccount = useHasAccount();
  const isGuest = useIsGuest();
  const { isLeaving, askToLogout } = useLogout();
  // Used only while the user is not a guest. If sign-out turns the user into a guest before it has
  // finished, the row already reads "Sign In/Register" but stays disabled until `isLeaving` falls.
  const logoutText = isLeaving ? 'Logging out…' : 'Logout';
  // Gives a promise that may reject. The consent row passes a rejection to `showConsentFailure`,
  // so it does not end as an unhandled one.
  const { showPreferences } = useConsent();

  // The first three rows keep the default arrow, and the grouped rows below switch it off. A
  // disabled Profile row tells screen readers through its hint that a login is required.
  return (
    <ScreenLayout>
      <View
        testID="more-page-container"
        accessibilityHint="Main settings and profile options"
        style={styles.page}
      >
        <Header title="My Account" capitaliseTitle={false} variant="newPrimary" atStart={false} />
        <ScrollView testID="more-page-content" role="list" contentContainerStyle={styles.content}>
          <MoreCell
            icon={icons.ProfileIcon}
            text="Profile"
            disabled={!hasAccount}
            onPress={() => openInMyBoats(SCREENS.EDIT_PROFILE)}
            testID="more-cell-profile"
            accessibilityHint={
              hasAccount ? 'Navigate to profile settings' : 'Login required to view profile'
            }
          />
          <MoreCell
            icon={icons.SettingsIcon}
            text="Settings"
            onPress={() => openInMyBoats(SCREENS.SETTINGS)}
            testID="more-cell-settings"
            accessibilityHint="Navigate to app settings"
          />
          <MoreCell
            icon={icons.PreQualifiedIcon}
            text="Get Pre-Qualified"
            onPress={() => navigate(SCREENS.MAIN_TABS, { screen: TAB_NAMES.FINANCE })}
            testID="more-cell-pre-qualified"
            accessibilityHint="Navigate to boat loan pre-qualification"
          />
          <View style={styles.group}>
            <MoreCell
              icon={icons.EmailIcon}
              text="Contact Tidewell"
              showArrow={false}
              onPress={() => void handleEmail('Contacting Quaymart Support')}
              testID="more-cell-contact"
              accessibilityHint="Send email to Tidewell support"
            />
            <MoreCell
              icon={icons.TermsIcon}
              text="Terms of Service"
              showArrow={false}
              onPress={() => navigate(SCREENS.TERMS)}
              testID="more-cell-terms"
              accessibilityHint="View terms of service"
            />
            <MoreCell
              icon={icons.TermsIcon}
              text="Privacy Policy"
              showArrow={false}
              onPress={() => navigate(SCREENS.PRIVACY)}
              testID="more-cell-privacy"
              accessibilityHint="View privacy policy"
            />
            <MoreCell
              icon={icons.TermsIcon}
              text="Consent Management"
              showArrow={false}
              onPress={() => void showPreferences().catch(showConsentFailure)}
              testID="more-cell-cookies"
              accessibilityHint="View cookie preferences"
            />
          </View>
          <View style={styles.group}>
            <MoreCell
              icon={icons.LogoutIcon}
              text={isGuest ? 'Sign In/Register' : logoutText}
              disabled={isLeaving}
              showArrow={false}
              onPress={isGuest ? () => dispatch(promptGuestSignup(true)) : askToLogout}
              testID="more-cell-logout"
              accessibilityHint="Sign out of your account"
            />
          </View>
          <Text style={styles.version}>App Version: {deviceInfo.appVersion}</Text>
        </ScrollView>
      </View>
    </ScreenLayout>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingBottom: 24 },
  group: { marginTop: 12 },
  version: { marginTop: 24, textAlign: 'center', fontSize: 14, color: legacyColors.color.gray5 },
});
