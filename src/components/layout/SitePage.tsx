/*
 * Shows a web page and covers it with a spinner while it loads or a retry button when it fails.
 * Until an address is known, the same spinner stands in a view of the same style, so the layout
 * stays put when the page takes over.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { WebPage, type WebPageProps } from '@/platform/webPage';
import { legacyColors } from '@/theme';

import { ErrorButton } from '../messages/ErrorButton';
import { SlowNotice } from '../messages/SlowNotice';

const Waiting = () => (
  <View style={styles.cover}>
    <ActivityIndicator testID="loader" size="large" color={legacyColors.accent} />
    <SlowNotice />
  </View>
);

const Failure = ({ retry }: { retry: () => void }) => (
  <View style={styles.cover}>
    <ErrorButton message="Trouble Loading This Page." actionText="Try Again?" handlePress={retry} />
  </View>
);

/**
 * The omitted props are set here and cannot be passed in.
 */
interface Props extends Omit<WebPageProps, 'inSoftware' | 'source' | 'style'> {
  /** While undefined, a loading indicator is shown. */
  address?: string;
  /**
   * Handed over together with the address, so they have no effect while it is undefined.
   */
  headers?: Record<string, string>;
}

/** A page of the web site inside a screen. */
export const SitePage = ({ address, headers, ...page }: Props) =>
  address === undefined ? (
    <View style={styles.page}>
      <Waiting />
    </View>
  ) : (
    <WebPage
      {...page}
      source={{ uri: address, headers }}
      inSoftware
      renderLoading={() => <Waiting />}
      renderError={(retry) => <Failure retry={retry} />}
      style={styles.page}
    />
  );

const styles = StyleSheet.create({
  // A fully opaque web view crashes some phones during screen transitions.
  page: { flex: 1, opacity: 0.99 },
  cover: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    backgroundColor: legacyColors.card,
  },
});
