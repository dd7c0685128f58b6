/*
 * Draws an in-app browser as a modal, with a bar on top and the page in an iframe below. It keeps
 * no state: it reports a press on the close button and the addresses it can read, and its parent
 * decides when the session ends.
 */
import { Modal, Pressable, StyleSheet, Text, View } from 'react-native';

interface Props {
  /**
   * The page to load first. The bar keeps showing this host, without path or query, even after the
   * frame has moved on.
   */
  url: string;
  showTitle: boolean;
  onClose: () => void;
  /** Called with the address of each same-origin page that loads. */
  onAddress: (address: string) => void;
}

/** Null for a page of another origin. */
const readAddress = (frame: HTMLIFrameElement) => {
  // Browsers throw when a script reads the location of a frame from another origin, which is
  // normal while a sign-in page is open.
  try {
    return frame.contentWindow?.location.href ?? null;
  } catch {
    return null;
  }
};

export const BrowserSheet = ({ url, showTitle, onClose, onAddress }: Props) => (
  <Modal animationType="slide" onRequestClose={onClose}>
    <View style={styles.bar}>
      <Pressable role="button" aria-label="Close browser" style={styles.close} onPress={onClose}>
        <Text style={styles.cross}>✕</Text>
      </Pressable>
      <View style={styles.names}>
        {showTitle && <Text style={styles.title}>Web page</Text>}
        <Text style={styles.address} numberOfLines={1}>
          {url.replace(/^https?:\/\/([^/?#]+).*$/, '$1')}
        </Text>
      </View>
    </View>
    {typeof document !== 'undefined' && (
      <iframe
        title="In-app browser"
        src={url}
        style={{ flex: 1, border: 0, background: '#fff' }}
        onLoad={({ currentTarget }) => {
          // Runs again after each page load in the frame, which is how a return from the sign-in
          // is noticed.
          const address = readAddress(currentTarget);
          if (address) onAddress(address);
        }}
      />
    )}
  </Modal>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 56,
    paddingRight: 16,
    borderBottomWidth: 1,
    borderBottomColor: '#D9DFE5',
    backgroundColor: '#FFFFFF',
  },
  close: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
  cross: { fontSize: 18, color: '#3E4C59' },
  names: { flex: 1 },
  title: { fontFamily: 'Roboto', fontWeight: '500', fontSize: 16, color: '#1B2733' },
  address: { fontFamily: 'Roboto', fontSize: 13, color: '#52616F' },
});
