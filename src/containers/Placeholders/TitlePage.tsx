/*
 * Draws a logo with the title below it, both centred on a page that fills its parent; the title is
 * its only input and nothing reacts to touch.
 */
import { StyleSheet, View } from 'react-native';

import { icons } from '@/shared/components/icons';
import { legacyColors, ThemedText } from '@/theme';

/** A page that has nothing but its title yet. */
export const TitlePage = ({ title }: { title: string }) => (
  <View style={styles.page}>
    <icons.QMLogoSystemMessage />
    <ThemedText variant="pageTitle">{title}</ThemedText>
  </View>
);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    backgroundColor: legacyColors.main,
  },
});
