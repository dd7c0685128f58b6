/*
 * Shows the web site's selling page in the app and tells it how the user got there and whether
 * they sell here already. The address is held back until the user's listings are known or two
 * seconds have passed, and is then built once and kept in state. Once the page has loaded, changes
 * of entry or fs reach it through a script call. Leaving the screen with an account fetches the
 * listings again, which can in turn change fs.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Header } from '@/components/layout/Header';
import { SitePage } from '@/components/layout/SitePage';
import { CF_HEADER_KEYS } from '@/constants/http';
import { ScreenLayout } from '@/containers/ScreenLayout/ScreenLayout';
import { useIsOverdue } from '@/lib/useIsOverdue';
import { navigate, SCREENS, TAB_NAMES } from '@/navigation';
import { AboveKeyboard } from '@/platform/keyboard';
import { setting } from '@/platform/settings';
import type { WebPageHandle } from '@/platform/webPage';
import { getIsFsboSeller, useUserListingsQuery } from '@/queries/ownListings';
import { useHasAccount } from '@/store/hooks';
import { logWebViewOpen } from '@/utils/analytics';
import { LOGGER } from '@/utils/logging';

import {
  buildFsboAttributionUpdateCall,
  buildFsboWebViewUrl,
  decodeFsboEnvUrl,
  FSBO_ATTRIBUTION_BRIDGE_SCRIPT,
  isValidUrl,
  type Attribution,
} from './sellPageAddress';

/** Lets the app in where the site is behind an access gateway. */
const HEADERS = Object.fromEntries(
  Object.entries(CF_HEADER_KEYS).flatMap(([name, key]) => {
    // A header whose setting has no value is left out entirely, because flatMap drops the empty
    // array. This runs once when the module loads, so a setting changed later is not picked up.
    const value = setting(name as keyof typeof CF_HEADER_KEYS);
    return value ? [[key, value]] : [];
  }),
);

/** Longer than that the page does not wait to know whether the user sells here already. */
const LONGEST_WAIT_MS = 2000;

const useFsboSellerQueryParam = () => {
  const hasAccount = useHasAccount();
  const { data, isPending, refetch } = useUserListingsQuery(hasAccount);
  // A pending query counts only with an account, so a signed-out user never waits for it.
  const isAwaited = hasAccount && isPending;
  const isOverdue = useIsOverdue(isAwaited, LONGEST_WAIT_MS);

  // The effect below returns the unsubscribe function from addListener, so the listener goes when
  // the account does.
  const navigation = useNavigation();
  // A boat may have been listed on the page.
  useEffect(
    () => (hasAccount ? navigation.addListener('blur', () => void refetch()) : undefined),
    [hasAccount, navigation, refetch],
  );

  // If the wait runs out first, the address is built with the fs of that moment, and an answer
  // that changes it later travels by script.
  return {
    fs: getIsFsboSeller(data) ? ('1' as const) : ('0' as const),
    isReady: !isAwaited || isOverdue,
  };
};

/**
 * Falls back in two steps: a setting that cannot be decoded is used as it stands, and an address
 * that cannot take the parameters is returned without them. Both failures are logged instead of
 * being thrown into the render that calls this.
 */
const buildAddress = (attribution: Attribution): string => {
  let address = setting('FSBO_WEB_URL');
  try {
    address = decodeFsboEnvUrl(address);
  } catch (error) {
    LOGGER.error('[WebFSBO] URL decoding error:', error);
  }
  try {
    return buildFsboWebViewUrl(address, attribution);
  } catch (error) {
    LOGGER.error('[WebFSBO] URL query params error:', error);
    return address;
  }
};

/**
 * Gives SitePage its answer for a URL: "tel:1", for example, is logged and gets false.
 */
const mayOpen = (url: string): boolean => {
  if (isValidUrl(url)) return true;
  LOGGER.warn('[WebFSBO] Blocked invalid URL:', url);
  return false;
};

type SellRoute = RouteProp<Record<string, { sourceTab?: string; entry?: string } | undefined>>;

/** The web site's page for selling a boat. */
export const WebFSBO = () => {
  // The route may carry no params at all, hence the empty object. The back button then leads to
  // the Home tab, and entry stays undefined.
  const { sourceTab = TAB_NAMES.HOME, entry } = useRoute<SellRoute>().params ?? {};
  const { fs, isReady } = useFsboSellerQueryParam();
  const page = useRef<WebPageHandle>(null);
  // Undefined means "not built yet". The state is set during render, which React allows only under
  // a condition that ends the repetition: the next render finds a string here and skips the build.
  const [address, setAddress] = useState<string>();
  const [isLoaded, setIsLoaded] = useState(false);

  // Built only once: later changes reach the page by an injected script, without a reload.
  if (isReady && address === undefined) setAddress(buildAddress({ entry, fs }));

  // The address is set once, so the opening is logged once. A failure to log is swallowed so that
  // it cannot disturb the page.
  useEffect(() => {
    if (address) logWebViewOpen('fsbo', address).catch(() => {});
  }, [address]);

  // Also runs when the load ends, to catch a change that came after the address was built. If the
  // address went out with fs=0 after 2 seconds, the listings arrived at 3 and the load ended at 4,
  // the call at 4 brings fs=1.
  useEffect(() => {
    if (isLoaded) page.current?.run(buildFsboAttributionUpdateCall({ entry, fs }));
  }, [entry, fs, isLoaded]);

  return (
    <ScreenLayout>
      <AboveKeyboard testID="webview_wrapper" style={styles.page}>
        <Header
          title="Sell My Boat"
          onBack={() => navigate(SCREENS.MAIN_TABS, { screen: sourceTab })}
        />
        <SitePage
          ref={page}
          testID="webview"
          address={address}
          headers={HEADERS}
          injectedScript={FSBO_ATTRIBUTION_BRIDGE_SCRIPT}
          isPrivate
          onNavigate={mayOpen}
          onLoadEnd={() => setIsLoaded(true)}
          onError={(error) => LOGGER.error('[WebFSBO] WebView error:', error)}
          onHttpError={(error) => LOGGER.error('[WebFSBO] WebView HTTP error:', error)}
        />
      </AboveKeyboard>
    </ScreenLayout>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
