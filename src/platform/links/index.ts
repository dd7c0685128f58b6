import { Linking } from 'react-native';

import { inAppBrowser } from '@/platform/inAppBrowser';
import { setting } from '@/platform/settings';

import type { Links } from './types';

/** The system would route the web site's links back to this app, so they open in a browser. */
const isOwnPage = (url: string) => url.startsWith(`${setting('WEB_SITE_BASE_URL')}/`);

export const links: Links = {
  getLaunchLink: async () => (await Linking.getInitialURL()) ?? null,
  onLink: (listener) => {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  canOpen: (url) => Linking.canOpenURL(url),
  open: async (url) => {
    if (isOwnPage(url)) await inAppBrowser.open(url);
    else await Linking.openURL(url);
  },
};
export type * from './types';
