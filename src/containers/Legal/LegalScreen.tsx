import { StyleSheet, View } from 'react-native';

import { ScreenLayout } from '@/containers/ScreenLayout/ScreenLayout';
import { WebPage } from '@/platform/webPage';
import { Header } from '@/shared/components/layout/Header';

interface Props {
  title?: string;
  url?: string;
  /** Called by the close cross instead of going back. */
  onClose?: () => void;
}

export const LegalScreen = ({ title = '', url = '', onClose }: Props) => (
  <ScreenLayout>
    <View style={styles.page}>
      <Header title={title} atStart onBack={onClose} />
      {url !== '' && (
        <WebPage testID="legal_page" source={{ uri: url }} inSoftware style={styles.text} />
      )}
    </View>
  </ScreenLayout>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  // A fully opaque web view can crash Android while its screen moves.
  text: { flex: 1, opacity: 0.99 },
});
