/*
 * Checks that a page under the web site's base address goes to the in-app browser, while another
 * address goes to the system.
 */
import { Linking } from 'react-native';

import { inAppBrowser } from '@/platform/inAppBrowser';
import { setting } from '@/platform/settings';

import { links } from './index';

test("a page of the web site opens in a browser, not in the app that takes in the site's links", async () => {
  const openInApp = jest.spyOn(inAppBrowser, 'open').mockResolvedValue({ type: 'cancel' });
  const openBySystem = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  const ownPage = `${setting('WEB_SITE_BASE_URL')}/myboats/`;
  await links.open(ownPage);
  await links.open('tel:5550101234');
  expect(openInApp).toHaveBeenCalledWith(ownPage);
  // Comparing the whole list of calls also proves that the site's page did not reach the system.
  expect(openBySystem.mock.calls).toEqual([['tel:5550101234']]);
});
