/*
 * Shows one legal text from the web below a fixed title, inside the app's common screen layout.
 * The address is read from the settings on each render, and an empty one leaves the header
 * standing alone without a page.
 */
import { StyleSheet, View } from 'react-native';

import { Header } from '@/components/layout/Header';
import { SitePage } from '@/components/layout/SitePage';
import { ScreenLayout } from '@/containers/ScreenLayout/ScreenLayout';
import { setting } from '@/platform/settings';

const LegalScreen = ({ title, url }: { title: string; url: string }) => (
  <ScreenLayout>
    <View style={styles.page}>
      <Header title={title} atStart />
      {url !== '' && <SitePage testID="legal_page" address={url} />}
    </View>
  </ScreenLayout>
);

export const PrivacyPolicy = () => (
  <LegalScreen title="Privacy Policy" url={setting('PRIVACY_URL')} />
);

export const TermsAndConditions = () => (
  <LegalScreen title="Terms & Conditions" url={setting('TERMS_URL')} />
);

const styles = StyleSheet.create({ page: { flex: 1 } });
