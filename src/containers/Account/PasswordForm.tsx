/*
 * Lets a signed-in user replace the password. The three texts live in one state object, and their
 * validity and the button's state are worked out from it on each render. A submit sends the
 * current and the new password; success empties the fields, while a refusal keeps them for another
 * try. The status line reports either outcome.
 */
import { useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet } from 'react-native';

import { TapButton } from '@/components/buttons/TapButton';
import { PasswordInput } from '@/components/inputs/PasswordInput';
import { Header } from '@/components/layout/Header';
import { Wrapper } from '@/components/layout/Wrapper';
import {
  defaultStatus,
  failedWith,
  recordFailure,
  refused,
  StatusLine,
  told,
} from '@/containers/Login/forms/StatusLine';
import { PasswordPolicies } from '@/containers/Login/inputs/PasswordPolicies';
import { validatePassword } from '@/containers/Login/inputs/validatePassword';
import { ScreenLayout } from '@/containers/ScreenLayout/ScreenLayout';
import { useOneAtATime } from '@/lib/useOneAtATime';
import { AboveKeyboard } from '@/platform/keyboard';
import { useAuth } from '@/store/session';
import { legacyColors } from '@/theme';
import { FIREBASE_EVENTS, sendEvent } from '@/utils/analytics';

/**
 * Applies to the current password: 7 characters keep the button disabled, 8 let it through if the
 * new password is valid and repeated. The rules for the new one are in `validatePassword`.
 */
const MIN_LENGTH = 8;
/**
 * Serves as the first state and as the cleared one after a success. Its keys are also the field
 * names that `type` accepts.
 */
const NOTHING = { current: '', next: '', repeated: '' };

/** An empty field is neither valid nor invalid: null. */
const judge = (text: string, isValid: boolean) => (text === '' ? null : isValid);

/** A new password for the account that is signed in. */
export const PasswordForm = () => {
  const { changePassword } = useAuth()!;
  const [{ current, next, repeated }, setTexts] = useState(NOTHING);
  const [status, setStatus] = useState(defaultStatus);
  // True from a successful change until the next keystroke or an empty submit. Meanwhile it hides
  // the policy list, which would otherwise judge the fields just emptied, and keeps the button
  // enabled.
  const [isDone, setIsDone] = useState(false);
  const [isRunning, setIsRunning] = useState(false);

  const isNextValid = validatePassword(next);
  // Two empty texts are equal as well, so the comparison alone proves nothing; the other two
  // conditions have to hold with it.
  const canSubmit = current.length >= MIN_LENGTH && isNextValid && repeated === next;
  // `type('next')` returns the change handler of that field. The updater form copies the latest
  // texts, so a change to one field cannot undo another made just before it. The status message
  // stays until the next submit.
  const type = (field: keyof typeof NOTHING) => (text: string) => {
    setIsDone(false);
    setTexts((texts) => ({ ...texts, [field]: text }));
  };

  const submit = useOneAtATime(async () => {
    // Reached after a success: the fields are empty, yet `isDone` still enables the button. The
    // press then shows this message and clears `isDone`, which disables the button.
    if (!current) {
      setStatus(failedWith('You need to set the current password'));
      setIsDone(false);
      return;
    }
    setIsRunning(true);
    setStatus(defaultStatus);
    sendEvent(FIREBASE_EVENTS.CHANGE_PASSWORD_REQUEST);
    try {
      // A rejection skips the three lines below, so the typed texts are not cleared.
      await changePassword(current, next);
      setStatus(told('The password was updated successfully'));
      setTexts(NOTHING);
      setIsDone(true);
    } catch (failure) {
      // The user sees the status made from the failure, while `recordFailure` receives the failure
      // itself.
      setStatus(refused(failure));
      recordFailure(failure);
    }
    // Both paths arrive here because the `catch` does not throw again. Without it the spinner
    // would never give way to the form.
    setIsRunning(false);
  });

  // While a request runs, the spinner takes the place of the whole scroll view, so nothing can be
  // typed or pressed there. The inputs are mounted anew afterwards and take their texts from the
  // state.
  return (
    <ScreenLayout>
      <Wrapper>
        <AboveKeyboard style={styles.page}>
          <Header title="Change Password" atStart={false} />
          {isRunning ? (
            <ActivityIndicator size="large" color={legacyColors.accent} style={styles.page} />
          ) : (
            <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
              <PasswordInput
                placeholder="Current Password"
                accessibilityLabel="Current Password"
                testID="current_password_input"
                returnKeyType="done"
                value={current}
                isValid={judge(current, current.length >= MIN_LENGTH)}
                onChangeText={type('current')}
              />
              <PasswordInput
                placeholder="New Password"
                accessibilityLabel="New Password"
                autoComplete="new-password"
                testID="new_password_input"
                returnKeyType="done"
                value={next}
                isValid={judge(next, isNextValid)}
                onChangeText={type('next')}
              />
              <PasswordInput
                placeholder="Confirm Password"
                accessibilityLabel="Confirm Password"
                autoComplete="new-password"
                testID="confirm_password_input"
                returnKeyType="done"
                value={repeated}
                isValid={judge(repeated, repeated === next)}
                onChangeText={type('repeated')}
              />
              <StatusLine testID="status_message" {...status} />
              {!isDone && <PasswordPolicies password={next} confirmPassword={repeated} />}
              <TapButton
                text="Reset Password"
                style={styles.button}
                disabled={!canSubmit && !isDone}
                handlePress={() => void submit()}
              />
            </ScrollView>
          )}
        </AboveKeyboard>
      </Wrapper>
    </ScreenLayout>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  form: { gap: 8, padding: 20 },
  button: { marginTop: 12 },
});
