import {
  dismissAuthSession,
  getCustomTabsSupportingBrowsersAsync,
  openAuthSessionAsync,
  openBrowserAsync,
  type WebBrowserAuthSessionResult,
} from 'expo-web-browser';

import type { BrowserOptions, BrowserResult, InAppBrowser } from './types';

const settings = (options: BrowserOptions = {}) => ({
  showTitle: options.showTitle,
  enableBarCollapsing: options.enableUrlBarHiding,
  enableDefaultShareMenuItem: options.enableDefaultShare,
  showInRecents: options.showInRecents,
  preferEphemeralSession: options.ephemeralWebSession,
  dismissButtonStyle: options.dismissButtonStyle,
});

const result = (ended: WebBrowserAuthSessionResult): BrowserResult =>
  ended.type === 'success'
    ? { type: 'success', url: ended.url }
    : { type: ended.type === 'dismiss' ? 'dismiss' : 'cancel' };

export const inAppBrowser: InAppBrowser = {
  isAvailable: async () =>
    (await getCustomTabsSupportingBrowsersAsync()).browserPackages.length > 0,
  open: async (url, options) => result(await openBrowserAsync(url, settings(options))),
  openAuthSession: async (url, redirectUrl, options) =>
    result(await openAuthSessionAsync(url, redirectUrl, settings(options))),
  close: async () => dismissAuthSession(),
};
export type * from './types';
