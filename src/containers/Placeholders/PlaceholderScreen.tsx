import { StyleSheet, View } from 'react-native';

import { ScreenLayout } from '@/containers/ScreenLayout/ScreenLayout';
import { icons } from '@/shared/components/icons';
import { Header } from '@/shared/components/layout/Header';
import { legacyColors, ThemedText } from '@/theme';

/** Stands for a tab that is still to come. */
export const PlaceholderPage = ({ title }: { title: string }) => (
  <View style={styles.page}>
    <icons.QMLogoSystemMessage />
    <ThemedText variant="pageTitle">{title}</ThemedText>
  </View>
);

/** Stands for a screen that is still to come. */
export const PlaceholderScreen = ({ title }: { title: string }) => (
  <ScreenLayout>
    <Header title={title} capitaliseTitle={false} titleOnly />
    <PlaceholderPage title={title} />
  </ScreenLayout>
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
