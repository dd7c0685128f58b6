/*
 * Keeps what belongs to the code itself: its length, the notice after a resend and the row around
 * the resend button.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/texts/Text';

import { formText } from './formText';

/**
 * Sets both the size of the input and the shortest code that is sent.
 */
export const CODE_LENGTH = 6;
export const CODE_SENT = 'A new verification code has been sent to your email address';

/** The row that offers to resend the code. */
export const ResendRow = ({ children }: PropsWithChildren) => (
  <View style={styles.row}>
    <Text style={formText.plain}>Did not receive the code? </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginTop: 25 },
});
