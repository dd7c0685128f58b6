/*
 * Sets a new password with the code from the e-mail, in two stages on one form. The code field
 * stands alone until the code has its full length; then the password fields and the button appear.
 * A success moves to the login page and shows a toast, while a failure stays here, is shown in the
 * status line and is recorded. Asking for another code runs apart from the submission and reports
 * to the same status line.
 */
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { TapButton } from '@/components/buttons/TapButton';
import { CodeInput } from '@/components/inputs/CodeInput';
import type { TextField } from '@/components/inputs/LoginTextInput';
import { PasswordInput } from '@/components/inputs/PasswordInput';
import { Text } from '@/components/texts/Text';
import { showToast, TOAST_MESSAGES, ToastTypes } from '@/lib/toast';
import { useOneAtATime } from '@/lib/useOneAtATime';
import { useAppSelector } from '@/store/hooks';
import { useAuth } from '@/store/session';

import { PasswordPolicies } from '../inputs/PasswordPolicies';
import { validatePassword } from '../inputs/validatePassword';
import { PAGE_TYPES, type PageType } from '../pages';
import { TextButton } from '../TextButton';
import { formText } from './formText';
import { defaultStatus, recordFailure, refused, StatusLine, told } from './StatusLine';
import { CODE_LENGTH, CODE_SENT, ResendRow } from './verificationCode';

/**
 * Taken off the footer's position to place the toast. With the footer at 700 on a screen 640 high,
 * the smaller value, 640, gives an offset of 510.
 */
const TOAST_ABOVE_FOOTER = 130;

interface Props {
  handleSubmit: (next: PageType) => void;
  /** Where the card's footer ends on the screen, once known. */
  footerWrapperPosition: number | null;
  isModal: boolean;
}

/** A new password for whoever has the code from the e-mail. */
export const ChangePasswordForm = ({ handleSubmit, footerWrapperPosition, isModal }: Props) => {
  // The assertion makes it a precondition that the session's operations exist before this form is
  // rendered.
  const auth = useAuth()!;
  // The address comes from the store, as this form has no field for it; both the new password and
  // the resend use it.
  const email = useAppSelector((state) => state.auth.user.email);
  const { height } = useWindowDimensions();
  const confirmField = useRef<TextField>(null);
  const [code, setCode] = useState('');
  const [password, setPassword] = useState('');
  const [confirmPassword, setConfirmPassword] = useState('');
  // Null means not judged yet. Focusing the password field returns to null, so an edited password
  // cannot be sent on an old verdict.
  const [isPasswordValid, setIsPasswordValid] = useState<boolean | null>(null);
  const [isLoading, setIsLoading] = useState(false);
  const [status, setStatus] = useState(defaultStatus);
  // Deleting a character of the code hides the password fields, but their text is held here and
  // comes back with the full code.
  const isComplete = code.length === CODE_LENGTH;
  const canSubmit = isComplete && isPasswordValid === true && confirmPassword === password;

  // Shared by both requests, so a failure is both shown and recorded in either case.
  const fail = (failure: unknown) => {
    setStatus(refused(failure));
    recordFailure(failure);
  };

  const submit = useOneAtATime(async () => {
    // Checked again because the keyboard's done key calls this directly, past the button's
    // disabled state.
    if (!canSubmit) return;
    setIsLoading(true);
    // Clears an earlier error or notice, so it does not stand beside the new attempt.
    setStatus(defaultStatus);
    try {
      await auth.forgotPasswordSubmit(email, code, password);
    } catch (failure) {
      fail(failure);
      // Reset just on failure. After a success the form is about to be replaced, and staying busy
      // keeps the button disabled until then.
      setIsLoading(false);
      return;
    }
    // If the form has been left meanwhile, the page change is ignored by the owner, but the toast
    // still tells that the password was changed.
    handleSubmit(PAGE_TYPES.LOGIN);
    showToast({
      type: ToastTypes.GENERIC_SUCCESS,
      text1: TOAST_MESSAGES.PASSWORD_CHANGED,
      position: isModal ? 'bottom' : 'top',
      // On a small screen the footer lies below the edge.
      ...(!isModal &&
        footerWrapperPosition !== null && {
          topOffset: Math.min(footerWrapperPosition, height) - TOAST_ABOVE_FOOTER,
        }),
    });
  });

  const resend = useOneAtATime(async () => {
    try {
      await auth.forgotPassword(email);
      setStatus(told(CODE_SENT));
    } catch (failure) {
      fail(failure);
    }
  });

  return (
    <View>
      <CodeInput length={CODE_LENGTH} value={code} onChange={setCode} />
      {isComplete && (
        <>
          <PasswordInput
            autoComplete="new-password"
            returnKeyType="next"
            returnKeyLabel="next"
            value={password}
            isValid={isPasswordValid}
            onChangeText={setPassword}
            onFocus={() => setIsPasswordValid(null)}
            onEndEditing={() => setIsPasswordValid(validatePassword(password))}
            onSubmitEditing={() => confirmField.current?.focus()}
          />
          <Text style={[formText.requirements, styles.requirements]}>
            Your password must contain:
          </Text>
          <PasswordPolicies password={password} confirmPassword={confirmPassword} />
          <PasswordInput
            ref={confirmField}
            autoComplete="password"
            accessibilityLabel="Confirm Password"
            placeholder="Confirm Password"
            returnKeyType="done"
            returnKeyLabel="done"
            testID="confirm_password_input"
            value={confirmPassword}
            onChangeText={setConfirmPassword}
            onSubmitEditing={submit}
          />
        </>
      )}
      <StatusLine testID="code_error" {...status} />
      {isComplete && (
        <TapButton
          text="Verify"
          isLoading={isLoading}
          disabled={isLoading || !canSubmit}
          handlePress={submit}
        />
      )}
      <ResendRow>
        <TextButton text="Resend" size="14px" testID="resend_button" onPress={resend} />
      </ResendRow>
    </View>
  );
};

const styles = StyleSheet.create({ requirements: { marginTop: 16 } });
