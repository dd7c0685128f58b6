import { StyleSheet, View } from 'react-native';

import { ScreenLayout } from '@/containers/ScreenLayout/ScreenLayout';
import { setting } from '@/platform/settings';
import { WebPage } from '@/platform/webPage';
import { Header } from '@/shared/components/layout/Header';

const LegalScreen = ({ title, url }: { title: string; url: string }) => (
  <ScreenLayout>
    <View style={styles.page}>
      <Header title={title} atStart />
      {url !== '' && (
        <WebPage testID="legal_page" source={{ uri: url }} inSoftware style={styles.text} />
      )}
    </View>
  </ScreenLayout>
);

export const PrivacyPolicy = () => (
  <LegalScreen title="Privacy Policy" url={setting('PRIVACY_URL')} />
);

export const TermsAndConditions = () => (
  <LegalScreen title="Terms & Conditions" url={setting('TERMS_URL')} />
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  // A fully opaque web view can crash Android while its screen moves.
  text: { flex: 1, opacity: 0.99 },
});
