/*
 * Checks where links and pushes lead when they start the app, reach it while it runs, or meet a
 * session that has ended. A link that starts the app is passed to `app.open`, while later ones are
 * sent as events with `app.emit`. In the last group the session is made to fail first, and the
 * page that was asked for has to appear after the new sign-in.
 */
import type { Page } from '@playwright/test';

import { type App, expect, test } from './app.ts';
import { signIn, storeAccount } from './storedAccount.ts';

const BELLA = 'bella.buyer@test.example';
const BOAT = 'https://www.quaymart.example/boat/sample-1002/';

const boatPage = (page: Page) => page.getByText('2021 Cobalt R8').first();
const home = (page: Page) => page.getByText('Browse By Type');
/**
 * Counts the reports of a campaign, so that a link which is announced twice can be shown to be
 * counted once.
 */
const campaigns = async (app: App) =>
  (await app.calls('firebase.logEvent')).filter(({ args }) => args[0] === 'utm_attribution');

test('the link that started the app opens its boat after the sign-in, Home behind it', async ({
  app,
  page,
}) => {
  const url = `${BOAT}?utm_source=mail&utm_campaign=spring`;
  await app.open({ launchLink: url });
  await expect(page.getByTestId('guest_button')).toBeVisible();
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  // Some text is put on the clipboard beforehand to show that opening a link leaves it as it was.
  await page.evaluate(() => navigator.clipboard.writeText('Slip 14'));
  // The link service reports the same opening once more.
  const params = { '+clicked_branch_link': false, '+non_branch_link': url };
  await app.emit('branchOpen', { uri: url, params });
  await page.getByTestId('guest_button').click();
  await expect(boatPage(page)).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('Slip 14');
  expect(await campaigns(app)).toHaveLength(1);
  // Home's feed is not requested yet: on a slow network it would delay the boat.
  expect(await app.requests('/app/mobile/home')).toEqual([]);

  // Home was not on screen before, yet back must lead to it, and its feed is requested at that
  // moment.
  await app.emit('back');
  await expect(home(page)).toBeVisible();
  await expect.poll(() => app.requests('/app/mobile/home')).toHaveLength(1);
});

test('links lead through the running app', async ({ app, page }) => {
  await storeAccount(app);
  // The app has no screen for this link, so it opens Home.
  await app.open({ launchLink: 'https://www.quaymart.example/spring-sale/' });
  await expect(home(page)).toBeVisible();

  await app.emit('link', { url: 'quaymart://results?make=Sea%20Ray' });
  await expect(page.getByText('Save Search')).toBeVisible();
  await expect(page.getByText('Sea Ray', { exact: true })).toBeVisible();
  await expect(page.getByText('Sundancer').first()).toBeVisible();

  await app.emit('link', { url: BOAT });
  await expect(boatPage(page)).toBeVisible();
  await app.emit('link', { url: 'quaymart://saved-searches' });
  await expect(page.getByRole('tab', { name: /^Saved Searches/, selected: true })).toBeVisible();
  await app.emit('link', { url: 'quaymart://my-account' });
  await expect(page.getByText('My Account').first()).toBeVisible();
  // Only the web site's own loan pages open in the in-app browser, not another host's.
  await app.emit('link', { url: 'https://loans.example/boat-loans/apply/' });
  await expect(home(page)).toBeVisible();
  expect(await app.calls('device.inAppBrowser')).toEqual([]);
  // The previous link ended on Home. Moving away first makes sure that the next arrival there is
  // caused by the next link.
  await app.emit('link', { url: 'quaymart://my-account' });
  await expect(page.getByText('My Account').first()).toBeVisible();
  // `10%2F02` decodes to `10/02`. With its slash, such an id would change the path of the request,
  // so the link opens Home instead.
  await app.emit('link', { url: 'quaymart://singlelisting/10%2F02' });
  await expect(home(page)).toBeVisible();
  // The pattern finds requests for a boat unless the path ends in exactly `1002`, the one boat
  // opened above; `v3/boat/10/02` would be found.
  expect(await app.requests(/v3\/boat\/(?!1002$)/)).toEqual([]);
});

test.describe('what one came for opens after signing in again', () => {
  const signInAgain = async (page: Page) => {
    await page.getByRole('button', { name: 'Log In' }).click();
    await page.getByTestId('email_button').click();
    await page.getByTestId('email_input').fill(BELLA);
    await page.getByTestId('password_input').fill('Passw0rd1');
    await page.getByTestId('password_input').press('Enter');
  };

  test('a link, though the session took long to end', async ({ app, page }) => {
    // The order of these steps matters. The negative lifetime is set before the account is stored,
    // so the app starts with a session that is already over, and the normal lifetime is set
    // afterwards for the new sign-in.
    await app.control('POST', 'session', { email: BELLA, lifetime: -60 });
    await storeAccount(app);
    await app.control('POST', 'session', { email: BELLA, lifetime: 3600, revoke: true });
    // The delay applies to one request, so it slows the renewal at the start and not the sign-in
    // that follows.
    await app.control('POST', 'rules', { path: '/cognito/', delay: 9000, times: 1 });
    await app.open({ launchLink: BOAT });
    // The app opens the boat without waiting for the slow token renewal.
    await expect(boatPage(page)).toBeVisible();
    await signInAgain(page);
    await expect(boatPage(page)).toBeVisible();
  });

  // Brings the app to the point where a pushed search has been refused and the user is asked to
  // log in again.
  const pressPushAfterSession = async (app: App) => {
    const { page } = app;
    await storeAccount(app);
    await app.open();
    await expect(home(page)).toBeVisible();
    // Without `times` the refusal holds until the rules are deleted. That happens once the prompt
    // is visible; if the rule stayed, the search would be refused after the new sign-in, too.
    await app.control('POST', 'rules', { path: '/app/mobile/search/boat', status: 401 });
    const url = 'https://links.quaymart.example/matches';
    await app.emit('push', { url, payload: { search_id: '7' } });
    await expect(page.getByText('Please Login Again')).toBeVisible();
    await app.control('DELETE', 'rules');
  };

  test('a push to the running app', async ({ app, page }) => {
    await pressPushAfterSession(app);
    await signInAgain(page);
    await expect(page.getByTestId('saved-search-results-list')).toBeVisible();
    // The pushed results lie on top of the saved searches, so back leads there.
    await app.emit('back');
    await expect(page.getByTestId('saved_searches_view')).toBeVisible();
  });

  test('a push, also by way of a visit as a guest', async ({ app, page }) => {
    await pressPushAfterSession(app);
    await page.getByRole('button', { name: 'Log In' }).click();
    await page.getByTestId('guest_button').click();
    // The later steps look inside this one screen, which shows that the page seen as a guest and
    // the one filled after the sign-in are the pushed one.
    const pushed = page.getByTestId('saved-search-results-screen');
    await pushed.getByTestId('do-more-card-tap-button').click();
    await signIn(page, BELLA);
    await expect(pushed.getByTestId('boat_result_card_0')).toBeVisible();
  });
});
