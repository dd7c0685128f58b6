import {
  ActivityIndicator,
  KeyboardAvoidingView,
  ScrollView,
  StyleSheet,
  Text,
  View,
} from 'react-native';

import { LoginHeader } from '@/containers/Landing/LoginHeader';
import { CardWrapper } from '@/shared/components/layout/CardWrapper';
import { useAppSelector } from '@/store/hooks';
import { legacyColors } from '@/theme';

import { Footer } from './Footer';
import { FormController } from './FormController';
import { Message } from './Message';
import { LOGIN_PAGE_CONFIG } from './pages';
import { useLoginPage, type LoginPageOptions } from './useLoginPage';

/** The card in which an account is opened, confirmed and signed in to. */
export const LoginControl = (options: LoginPageOptions) => {
  const { isModal = false } = options;
  const { page, visit, ...stack } = useLoginPage(options);
  const isWorking = useAppSelector(({ auth }) => auth.isWorking);
  const message = useAppSelector(({ auth }) => auth.message);

  return (
    <KeyboardAvoidingView
      testID="login_control_container"
      behavior="padding"
      style={isModal ? styles.inModal : styles.onPage}
    >
      <ScrollView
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
              {message !== '' && <Text style={styles.working}>{message}</Text>}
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
                isModal={isModal}
                toggleForm={stack.toggleForm}
                footerPosition={stack.footerPosition}
              />
              <Footer page={page} {...stack} />
            </>
          )}
        </CardWrapper>
      </ScrollView>
    </KeyboardAvoidingView>
  );
};

const styles = StyleSheet.create({
  onPage: { flex: 1 },
  inModal: { flexShrink: 1 },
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
  working: { color: legacyColors.grey, fontFamily: legacyColors.font.primaryDisplayFont },
});
