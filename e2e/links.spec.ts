import type { Page } from '@playwright/test';

import { type App, expect, test } from './app.ts';
import { storeAccount } from './storedAccount.ts';

const BOAT = 'https://www.quaymart.example/boat/sample-1002/';

const boatPage = (page: Page) => page.getByText('Cobalt R8').first();
const home = (page: Page) => page.getByTestId('home_page');
const events = async (app: App, name: string) =>
  (await app.calls('firebase.logEvent')).filter(({ args }) => args[0] === name);

test('the link that started the app opens its boat after the sign-in, Home behind it', async ({
  app,
  page,
}) => {
  const url = `${BOAT}?utm_source=mail&utm_campaign=spring`;
  await app.open({ launchLink: url });
  await expect(page.getByTestId('guest_button')).toBeVisible();
  // The link service reports the same opening once more.
  await app.emit('branchOpen', {
    uri: url,
    params: { '+clicked_branch_link': false, '+non_branch_link': url },
  });
  await page.getByTestId('guest_button').click();
  await expect(boatPage(page)).toBeVisible();
  expect(await events(app, 'utm_attribution')).toHaveLength(1);

  await app.emit('back');
  await expect(boatPage(page)).toHaveCount(0);
  await expect(page.getByTestId('navigation-bar')).toBeVisible();
});

test('links lead through the running app', async ({ app, page }) => {
  await storeAccount(app);
  await app.open();
  await expect(page.getByTestId('navigation-bar')).toBeVisible();

  await app.emit('link', { url: 'quaymart://results?make=Sea%20Ray&utm_source=x' });
  await expect(page.getByText('Sea Ray').first()).toBeVisible();
  await page.screenshot({ path: '/tmp/links18-results.png' });
  const [search] = (await app.requests(/search/)).slice(-1);
  console.log(search);
});
