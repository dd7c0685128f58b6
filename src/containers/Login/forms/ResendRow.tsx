/*
 * Puts a question about a missing code beside whatever control the caller passes in, so the caller
 * keeps the resend logic.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { formText } from './formText';

/** The way to another code. */
export const ResendRow = ({ children }: PropsWithChildren) => (
  <View style={styles.row}>
    <Text style={formText.plain}>Did not receive the code? </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginTop: 25 },
});
