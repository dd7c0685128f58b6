/*
 * Shows the login card over the focused screen when the store asks a guest to sign up. The outer
 * component checks for a route first, because useRoute throws outside a screen and hooks cannot be
 * called conditionally.
 */
import { NavigationRouteContext, useIsFocused, useRoute } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { ToastWithConfig } from '@/components/messages/ToastWithConfig';
import { OptimisedModal } from '@/components/sheets/OptimisedModal';
import { SCREENS } from '@/navigation/pages';
import { useAppDispatch, useAppSelector, useIsGuest } from '@/store/hooks';
import { promptGuestSignup } from '@/store/slices/app';

import { LoginControl } from './LoginControl';
import { PAGE_TYPES } from './pages';

/** Opens over a framed screen when a guest is asked to sign in. */
export const LoginModal = () => useContext(NavigationRouteContext) && <GuestPrompt />;

const GuestPrompt = () => {
  const dispatch = useAppDispatch();
  const isAsked = useAppSelector(({ app }) => app.promptSignUp);
  const isGuest = useIsGuest();
  const isFocused = useIsFocused();
  // On the profile screen the simple landing page comes first, elsewhere the full one.
  const pageStart =
    useRoute().name === SCREENS.PROFILE ? PAGE_TYPES.SIMPLE_LANDING : PAGE_TYPES.LANDING;

  // Withdraws the request once the user is no longer a guest. Otherwise the flag would stay set
  // and the modal would open again on a later return to guest. Losing focus merely hides the modal
  // and keeps the request.
  useEffect(() => {
    if (isAsked && !isGuest) dispatch(promptGuestSignup(false));
  }, [isAsked, isGuest, dispatch]);

  return (
    <OptimisedModal
      testID="login-modal"
      visible={isAsked && isGuest && isFocused}
      animationType="fade"
      transparent
    >
      <View style={styles.container}>
        <LoginControl pageStart={pageStart} isModal />
      </View>
      <ToastWithConfig />
    </OptimisedModal>
  );
};

const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
