import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { semanticColors, spacing, ThemedText } from '@/theme';

/** One component or state of it, with its name above. */
export const Specimen = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View style={styles.specimen}>
    <ThemedText variant="captionInfo" color={semanticColors.basic.text.tertiary}>
      {title}
    </ThemedText>
    {children}
  </View>
);

/** A section's heading and its specimens. */
export const Section = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View style={styles.section}>
    <ThemedText variant="sectionTitle">{title}</ThemedText>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: spacing.md },
  specimen: { gap: spacing.sm },
});
