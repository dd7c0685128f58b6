/*
 * Lays out the login card and swaps its contents between a spinner and the current page's heading,
 * form and footer. The page, its history and the shared e-mail live in useLoginPage, while the
 * busy flag and its message come from the store. A form reports the next page through
 * handleSubmit, which reaches toggleForm if that form is still mounted; the new page then returns
 * as props. Because the page state is held above the swapped part, it outlives both the spinner
 * and a change of form.
 */
import { useEffect, useRef } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';

import { CardWrapper } from '@/components/layout/CardWrapper';
import { Text } from '@/components/texts/Text';
import { LoginHeader } from '@/containers/Landing/LoginHeader';
import { LoginSocial } from '@/containers/Landing/LoginSocial';
import { AboveKeyboard } from '@/platform/keyboard';
import { useAppSelector } from '@/store/hooks';
import { useAuth } from '@/store/session';
import { legacyColors } from '@/theme';

import { Footer } from './Footer';
import { ChangePasswordForm } from './forms/ChangePasswordForm';
import { ForgotPasswordForm } from './forms/ForgotPasswordForm';
import { LogInForm } from './forms/LogInForm';
import { SignUpForm } from './forms/SignUpForm';
import { Success } from './forms/Success';
import { VerificationScreen } from './forms/VerificationScreen';
import type { SharedEmail } from './inputs/EmailInput';
import { Message } from './Message';
import { LANDING_PAGES, LOGIN_PAGE_CONFIG, PAGE_TYPES, type PageType } from './pages';
import { useLoginPage, type LoginPageOptions } from './useLoginPage';

interface FormControllerProps {
  page: PageType;
  isModal: boolean;
  toggleForm: (next: PageType) => void;
  /**
   * Passed through untouched to the change-password form, which takes null to mean that the
   * position is not known yet.
   */
  footerPosition: number | null;
  /** The page before this one; none at the start. */
  former?: PageType;
  sharedEmail: SharedEmail;
}

/** The form of one visit to a page. */
const FormController = ({
  page,
  isModal,
  toggleForm,
  footerPosition,
  former,
  sharedEmail,
}: FormControllerProps) => {
  // May be null, hence the optional call in the cleanup below.
  const auth = useAuth();
  const isShown = useRef(false);
  useEffect(() => {
    // Set on each run of the effect, since the cleanup also runs when auth changes while the same
    // form stays on screen.
    isShown.current = true;
    return () => {
      // Cleared before the sign-in is left, so an answer set off by that call already finds the
      // form gone.
      isShown.current = false;
      // Cancel a pending sign-in, except on landing pages: a hosted sign-in may unmount those.
      if (!LANDING_PAGES.includes(page)) auth?.leaveSignIn();
    };
  }, [auth, page]);
  // Ignore a response that arrives after the user has left the page.
  const handleSubmit = (next: PageType) => {
    if (isShown.current) toggleForm(next);
  };

  switch (page) {
    case PAGE_TYPES.LANDING:
    case PAGE_TYPES.SIMPLE_LANDING:
      return <LoginSocial handleEmail={() => handleSubmit(PAGE_TYPES.LOGIN)} />;
    // Coming from VERIFY makes isConfirmed true and the form opens with a notice; coming from
    // CREATE makes it false and the form opens plain.
    case PAGE_TYPES.LOGIN:
      return (
        <LogInForm
          handleSubmit={handleSubmit}
          sharedEmail={sharedEmail}
          isConfirmed={former === PAGE_TYPES.VERIFY}
        />
      );
    case PAGE_TYPES.CREATE:
      return <SignUpForm handleSubmit={handleSubmit} sharedEmail={sharedEmail} />;
    case PAGE_TYPES.VERIFY:
      return <VerificationScreen handleSubmit={handleSubmit} />;
    case PAGE_TYPES.FORGOT_PASSWORD:
      return <ForgotPasswordForm handleSubmit={handleSubmit} sharedEmail={sharedEmail} />;
    case PAGE_TYPES.CHANGE_PASSWORD:
      return (
        <ChangePasswordForm
          handleSubmit={handleSubmit}
          isModal={isModal}
          footerWrapperPosition={footerPosition}
        />
      );
    // Pages without a case above are shown by Success, which tells them apart by type.
    default:
      return <Success type={page} handleSubmit={handleSubmit} />;
  }
};

/** The card in which an account is opened, confirmed and signed in to. */
export const LoginControl = (options: LoginPageOptions) => {
  const { isModal = false } = options;
  // Visit and page together form the key of the form below. A new key unmounts the old form, which
  // runs its cleanup, and mounts one with fresh state, even when the same page is opened twice in
  // a row. What must survive that, such as sharedEmail, has to come from here.
  const { page, visit, former, sharedEmail, ...stack } = useLoginPage(options);
  // While this is true the form is unmounted, not hidden: text held in its own state is lost, and
  // its cleanup runs as if the user had left the page.
  const isWorking = useAppSelector(({ auth }) => auth.isWorking);
  const message = useAppSelector(({ auth }) => auth.message);

  return (
    <AboveKeyboard testID="login_control_container" style={styles.page}>
      <ScrollView
        style={isModal && styles.inModal}
        bounces={false}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, !isModal && styles.contentOnPage]}
      >
        {!isModal && <LoginHeader />}
        <CardWrapper
          onLayout={stack.handleOnLayout}
          style={[styles.card, isModal && styles.modalCard]}
        >
          {!isModal && <View style={styles.backdrop} />}
          {isWorking ? (
            <View style={styles.loader}>
              {message !== '' && <Text>{message}</Text>}
              <ActivityIndicator size="large" color={legacyColors.accent} />
            </View>
          ) : (
            <>
              <Message
                content={LOGIN_PAGE_CONFIG[page].message}
                handleBackPress={stack.handleBackPress}
                handleClose={stack.closeModal}
              />
              <FormController
                key={`${visit} ${page}`}
                page={page}
                former={former}
                sharedEmail={sharedEmail}
                isModal={isModal}
                toggleForm={stack.toggleForm}
                footerPosition={stack.footerPosition}
              />
              <Footer page={page} {...stack} />
            </>
          )}
        </CardWrapper>
      </ScrollView>
    </AboveKeyboard>
  );
};

/**
 * The card's hidden overflow clips the backdrop to the rounded corners. The backdrop fills the
 * card outside the modal and lets touches through.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center' },
  inModal: { flexGrow: 0 },
  content: { gap: 24, paddingVertical: 24 },
  contentOnPage: { paddingTop: 40 },
  card: {
    alignItems: 'stretch',
    minHeight: 250,
    marginHorizontal: 20,
    padding: 20,
    borderRadius: 16,
    backgroundColor: legacyColors.loginBackgroundColor,
    overflow: 'hidden',
  },
  modalCard: { backgroundColor: 'rgba(255, 255, 255, 0.95)' },
  backdrop: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'none',
    backgroundColor: legacyColors.loginBackgroundColor,
  },
  loader: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 15 },
});
