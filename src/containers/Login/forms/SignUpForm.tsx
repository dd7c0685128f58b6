/*
 * Opens an account and leads on to its verification. The address is checked by the shared e-mail
 * field and the password by the same policy that the list below the field displays. Failures of
 * the request and problems with the address share one message. The sign-up is reported to
 * analytics and marketing just when the operation answers with a true value.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TapButton } from '@/components/buttons/TapButton';
import type { TextField } from '@/components/inputs/LoginTextInput';
import { PasswordInput } from '@/components/inputs/PasswordInput';
import { Text } from '@/components/texts/Text';
import { PROVIDERS } from '@/constants/providers';
import { useOneAtATime } from '@/lib/useOneAtATime';
import { useAuth } from '@/store/session';
import { DETAILED_PAGE, FIREBASE_EVENTS, sendEvent } from '@/utils/analytics';
import { branchEvents } from '@/utils/marketing/branchEvents';

import { EmailInput, useEmailField, type SharedEmail } from '../inputs/EmailInput';
import { PasswordPolicies } from '../inputs/PasswordPolicies';
import { validatePassword } from '../inputs/validatePassword';
import { PAGE_TYPES, type PageType } from '../pages';
import { formText } from './formText';
import { defaultStatus, failedWith, messageOf, StatusLine } from './StatusLine';

const PASSWORD_REQUIREMENTS = 'Your password must contain:';

/**
 * Tells two services of the same sign-up, so it must run once per created account.
 */
const reportSignUp = () => {
  sendEvent(FIREBASE_EVENTS.SIGN_UP, {
    detailed_page_name: DETAILED_PAGE.SIGNUP_SCREEN,
    method: PROVIDERS.EMAIL,
  });
  branchEvents.completeRegistrationEvent();
};

interface Props {
  handleSubmit: (next: PageType) => void;
  sharedEmail: SharedEmail;
}

export const SignUpForm = ({ handleSubmit, sharedEmail }: Props) => {
  const auth = useAuth()!;
  const passwordField = useRef<TextField>(null);
  const [password, setPassword] = useState('');
  // Null while the field is being edited, so a half-typed password is not marked wrong; the
  // verdict comes when editing ends.
  const [isPasswordValid, setIsPasswordValid] = useState<boolean | null>(null);
  const [message, setMessage] = useState<string | null>(null);
  const [isLoading, setIsLoading] = useState(false);
  const { email, check, field } = useEmailField(setMessage, sharedEmail);

  const submit = useOneAtATime(async () => {
    // Validates the current text and not the stored verdict, which may still be null when the
    // button is pressed during editing. The address comes first, and a failed check there skips
    // the password test.
    if (!check() || !validatePassword(password)) return;
    setIsLoading(true);
    try {
      // A false answer raises no error: the form stays, shows no new message and reports nothing.
      if (await auth.signUp(email.current, password)) {
        // The page changes before the reports are sent, so they do not hold up the user.
        handleSubmit(PAGE_TYPES.VERIFY);
        reportSignUp();
      }
    } catch (failure) {
      setMessage(messageOf(failure));
    }
    // Runs after each outcome, including a false answer, so the form can be sent again.
    setIsLoading(false);
  });

  return (
    <View>
      <EmailInput {...field} onSubmitEditing={() => passwordField.current?.focus()} />
      <PasswordInput
        ref={passwordField}
        autoComplete="new-password"
        isValid={isPasswordValid}
        onChangeText={setPassword}
        onFocus={() => setIsPasswordValid(null)}
        onEndEditing={() => setIsPasswordValid(validatePassword(password))}
        onSubmitEditing={submit}
      />
      <StatusLine testID="email_error" {...(message ? failedWith(message) : defaultStatus)} />
      <Text style={formText.requirements}>{PASSWORD_REQUIREMENTS}</Text>
      <PasswordPolicies password={password} />
      <TapButton text="Continue" isLoading={isLoading} handlePress={submit} style={styles.button} />
    </View>
  );
};

const styles = StyleSheet.create({ button: { marginTop: 20 } });
