/*
 * Plays through what surrounds the app's screens: the notice for a lost network, the screen for an
 * outdated version, the tab bar with its back key, and the end of an expired sign-in. Each test
 * stores an account and sets up its failures before it opens the app, because the start itself is
 * what has to cope with them. After that the tests send back events and presses, and judge by what
 * stays on screen.
 */
import type { Page } from '@playwright/test';

import { barTab, expect, test } from './app.ts';
import { storeAccount } from './storedAccount.ts';

const noticeOf = (page: Page) => page.getByTestId('no_network_connection_container');
const barOf = (page: Page) => page.getByTestId('navigation-bar');

test('without a network a stored account gets to the home tab, under the notice', async ({
  app,
  page,
}) => {
  await storeAccount(app);
  // Aborting these requests as well means that no answer can slip through while the app is told it
  // has no network.
  await page.route(/\/(app|cognito|secured|financing)\//, (route) => route.abort());
  await app.open({ network: false });

  await expect(barOf(page)).toBeVisible();
  await expect(page.getByTestId('home-text')).toHaveCSS('color', 'rgb(19, 154, 244)');
  await expect(noticeOf(page)).toBeVisible();
  await app.emit('back');
  await expect(noticeOf(page)).toBeVisible();

  // The requests must be let through before the network is reported as back, or those the app then
  // sends would still be aborted.
  await page.unrouteAll();
  await page.evaluate(() => window.quaymartTest.set('network', true));
  await expect(noticeOf(page)).toBeHidden();
  await expect(page.getByText('Please Login Again')).toBeHidden();
});

test('a version that is too old shows the update screen and nothing else', async ({
  app,
  page,
}) => {
  await storeAccount(app);
  await app.open({ remoteConfig: { appVersion: '1.0.1' } });

  await expect(page.getByTestId('UpdateNeededSplash__text1')).toBeVisible();
  await expect(barOf(page)).toHaveCount(0);
  await app.emit('back');
  await page.getByRole('button', { name: 'Go to Play Store' }).click();
  await expect(page.getByTestId('UpdateNeededSplash__text2')).toBeVisible();
  // Comparing the whole list of opened links also fails if one press opens the store twice.
  const opened = (await app.calls('device.links')).filter(({ op }) => op === 'links.open');
  expect(opened.map(({ args }) => args[0])).toEqual([
    `${app.sandbox.url}/store/apps/details?id=com.quaymart.app`,
  ]);
});

test('the tabs keep one way back: to the home tab', async ({ app, page }) => {
  await storeAccount(app);
  await app.open();
  const tab = (name: string) => barTab(page, name);
  const colorOf = (name: string) =>
    barOf(page).filter({ visible: true }).getByTestId(`${name}-text`);

  await tab('Search').click();
  await tab('Finance').click();
  await expect(colorOf('finance')).toHaveCSS('color', 'rgb(19, 154, 244)');
  // Search was visited between Home and Finance, yet one back event has to skip it and land on
  // Home.
  await app.emit('back');
  await expect(colorOf('home')).toHaveCSS('color', 'rgb(19, 154, 244)');
});

test('an expired sign-in is told once and leads back to the landing page', async ({
  app,
  page,
}) => {
  await storeAccount(app);
  await app.control('POST', 'rules', { path: '/secured/user', status: 401, body: {} });
  // Two paths answer 401, so the sign-in can fail twice during one start; the message must still
  // be there a single time.
  await app.control('POST', 'rules', { path: '/secured/user/profile', status: 401, body: {} });
  await app.open();

  await expect(page.getByText('Please Login Again')).toHaveCount(1);
  await app.emit('back');
  await page.getByRole('button', { name: 'Log In' }).click();
  await expect(page.getByText('Please Login Again')).toHaveCount(0);
  await expect(page.getByTestId('landing_container')).toBeVisible();

  // The first reload shows that the sign-out was kept. The second shows that the choice to go on
  // as a guest was kept too.
  await page.reload();
  await expect(page.getByTestId('guest_button')).toBeVisible();
  await page.getByTestId('guest_button').click();
  await expect(barOf(page)).toBeVisible();
  await page.reload();
  await expect(barOf(page)).toBeVisible();
  await expect(page.getByText('Please Login Again')).toHaveCount(0);
});
