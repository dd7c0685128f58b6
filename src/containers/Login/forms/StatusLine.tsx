import { StyleSheet, View } from 'react-native';

import { StatusMessage } from '@/components/messages/StatusMessage';
import { reportFailure } from '@/lib/reportFailure';
import { SignInError } from '@/platform/signIn';

/** The line in which a form tells how a request went. */
interface FormStatus {
  show: boolean;
  error: boolean;
  message: string;
}

export const defaultStatus: FormStatus = { show: false, error: false, message: '' };
export const told = (message: string): FormStatus => ({ show: true, error: false, message });
export const failedWith = (message: string): FormStatus => ({ show: true, error: true, message });

/** The sign-in service words its refusals for the user. */
export const messageOf = (failure: unknown): string => SignInError.from(failure).message;

export const refused = (failure: unknown): FormStatus => failedWith(messageOf(failure));

export const recordFailure = (failure: unknown): void => {
  const { code, name, message } = SignInError.from(failure);
  reportFailure(JSON.stringify({ code, name, message }), failure);
};

/** Keeps the room for one line free, so that nothing moves when there is something to tell. */
export const StatusLine = ({ testID, ...status }: FormStatus & { testID: string }) => (
  <View role="alert" style={styles.line}>
    <StatusMessage testID={testID} accessibilityLiveRegion="polite" {...status} />
  </View>
);

const styles = StyleSheet.create({
  line: { justifyContent: 'center', minHeight: 18, marginVertical: 8 },
});
