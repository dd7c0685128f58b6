/*
 * Draws the in-app browser as an overlay and turns its end into a result. The promise from `show`
 * stays pending until `end` runs: through the sheet's close button, through `close()`, or when a
 * sign-in reaches its return page.
 */
import { recorded } from '@/platform/standIn';

import { openOverlay } from '../host/overlays';
import { BrowserSheet } from './BrowserSheet';
import type { BrowserOptions, BrowserResult, InAppBrowser } from './types';

let closeOpenPage: (() => void) | undefined;

/** Maps the sign-in's return page to the app's redirect link; null for any other address. */
const asAppLink = (address: string, redirectUrl?: string) => {
  const { origin, pathname, search } = new URL(address);
  const hasReturned = origin === window.location.origin && pathname === '/return.html';
  // Keeps the query, which carries the answer: a return page opened with `?code=1` gives the
  // redirect link followed by `?code=1`. Without a redirect link, no address ends the session.
  return redirectUrl && hasReturned ? redirectUrl + search : null;
};

const show = (url: string, options: BrowserOptions = {}, redirectUrl?: string) =>
  new Promise<BrowserResult>((resolve) => {
    const close = openOverlay(() => (
      <BrowserSheet
        url={url}
        showTitle={options.showTitle ?? true}
        onClose={() => end({ type: 'cancel' })}
        onAddress={(address) => {
          const link = asAppLink(address, redirectUrl);
          if (link !== null) end({ type: 'success', url: link });
        }}
      />
    ));
    // The sheet's handlers name `end` before this line, which works because they run on later
    // events.
    const end = (result: BrowserResult) => {
      // Makes a later `close()` do nothing once the page has ended.
      closeOpenPage = undefined;
      close();
      resolve(result);
    };
    closeOpenPage = () => end({ type: 'dismiss' });
  });

/** Without a DOM (unit tests), fetches the sign-in page and reads its redirect directly. */
const follow = async (url: string, redirectUrl: string): Promise<BrowserResult> => {
  // With `manual`, fetch does not follow the redirect, so the app link can be read from the
  // `location` header.
  const page = await fetch(url, { redirect: 'manual' });
  const address = page.headers.get('location');
  return address?.startsWith(redirectUrl) ? { type: 'success', url: address } : { type: 'cancel' };
};

export const inAppBrowser: InAppBrowser = recorded('device.inAppBrowser', {
  isAvailable: async () => true,
  open: async (url: string, options?: BrowserOptions) => show(url, options),
  openAuthSession: async (url: string, redirectUrl: string, options?: BrowserOptions) =>
    typeof document === 'undefined' ? follow(url, redirectUrl) : show(url, options, redirectUrl),
  close: async () => closeOpenPage?.(),
});
