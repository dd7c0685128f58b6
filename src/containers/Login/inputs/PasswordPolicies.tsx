/*
 * Lists the password rules that apply and draws each as a status line, in error while its
 * condition fails. The rules come from the shared validation module, so the list and the final
 * check judge a password alike.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { StatusMessage } from '@/components/messages/StatusMessage';

import { applicablePolicies, defaultPasswordPolicies } from './validatePassword';

interface Props {
  password: string;
  /**
   * While this is empty, the rule about matching is left out of the list.
   */
  confirmPassword?: string;
  passwordSafetyPolicies?: typeof defaultPasswordPolicies;
  messageStyle?: ViewProps['style'];
  /**
   * Works apart from the matching rule: it compares even with an empty confirmation, so "abc"
   * against "" shows the message.
   */
  showMismatchMessage?: boolean;
}

/** The rules for a password, each marked as kept or broken while the user types. */
export const PasswordPolicies = ({
  password,
  confirmPassword = '',
  passwordSafetyPolicies = defaultPasswordPolicies,
  messageStyle,
  showMismatchMessage = false,
}: Props) => (
  <View style={styles.list}>
    {applicablePolicies(passwordSafetyPolicies, confirmPassword !== '').map(
      ({ label, condition }, index) => {
        const isKept = condition(password, confirmPassword);
        return (
          <View key={label} accessible aria-checked={isKept}>
            <StatusMessage
              show
              testID={`password_policy_${index}`}
              message={label}
              error={!isKept}
              style={messageStyle}
            />
          </View>
        );
      },
    )}
    {showMismatchMessage && password !== confirmPassword && (
      <StatusMessage show error message="Passwords do not match" style={messageStyle} />
    )}
  </View>
);

const styles = StyleSheet.create({ list: { gap: 6 } });
