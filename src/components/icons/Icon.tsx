import { memo, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/** Centres an icon and keeps its distance to what follows. */
export const Icon = memo(function Icon({ children }: PropsWithChildren) {
  return <View style={styles.frame}>{children}</View>;
});

const styles = StyleSheet.create({
  frame: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', marginBottom: 10 },
});
