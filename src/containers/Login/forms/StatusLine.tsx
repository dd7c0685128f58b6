import { StyleSheet, View } from 'react-native';

import { StatusMessage } from '@/shared/components/messages/StatusMessage';

import type { FormStatus } from './status';

/** Keeps the room for one line free, so that nothing moves when there is something to tell. */
export const StatusLine = ({ testID, ...status }: FormStatus & { testID: string }) => (
  <View role="alert" aria-live="polite" style={styles.line}>
    <StatusMessage testID={testID} {...status} />
  </View>
);

const styles = StyleSheet.create({
  line: { justifyContent: 'center', minHeight: 18, marginVertical: 8 },
});
