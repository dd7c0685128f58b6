/*
 * Checks that usage events follow the user's consent. The first test switches all purposes off,
 * restarts, does things that would be tracked and expects silence, then switches them on and
 * expects the calls without another restart. The second compares the times of the consent prompt
 * and the first marketing event. Both read calls recorded inside the page, so the record is
 * cleared after a switch.
 */
import type { Page } from '@playwright/test';

import { type App, barTab, expect, test } from './app.ts';
import { openBoat, openResults, showResults, writeToSeller } from './boats.ts';

/** The calls that send usage data to outside services; crash reports are not among them. */
const EVENTS = [
  'firebase.logEvent',
  'firebase.startHttpMetric',
  'iterable.trackEvent',
  'facebook.logEvent',
  'branch.logStandardEvent',
];

/**
 * Names the services that were called, in the order of EVENTS and not of the calls, so the result
 * can be compared with EVENTS itself.
 */
const told = async (app: App) => {
  const calls = await Promise.all(EVENTS.map((name) => app.calls(name)));
  return EVENTS.filter((_, index) => calls[index]!.length > 0);
};

const search = (page: Page) => barTab(page, 'Search');

/** Switches every purpose in the account's consent management, and comes back to the results. */
const setPurposes = async (app: App, isOn: boolean) => {
  const { page } = app;
  await barTab(page, 'My Boats').click();
  await page.getByTestId('my_profile').click();
  await page.getByRole('button', { name: 'Consent Management' }).click();
  const dialog = page.getByRole('dialog', { name: 'Privacy preferences' });
  const switches = dialog.getByRole('switch');
  // all() does not wait for elements, so the three switches must be there before it lists them.
  await expect(switches).toHaveCount(3);
  // setChecked clicks only a switch that is not yet in the wanted state, so the starting state
  // does not matter.
  for (const purpose of await switches.all()) await purpose.setChecked(isOn);
  await dialog.getByText('Save').click();
  await expect(dialog).toHaveCount(0);
  await app.emit('back');
  await search(page).click();
  // Forgets calls made before or during the switching, which would otherwise count against the new
  // choice.
  await page.evaluate(() => window.quaymartTest.clear());
};

test('who refuses is not tracked, after a restart neither, and who agrees again is at once', async ({
  app,
  page,
}) => {
  await openResults(app, { isGuest: false });
  const like = (boat: string) =>
    page
      .getByTestId('results_view')
      .getByRole('button', { name: `Like ${boat}` })
      .click();
  await setPurposes(app, false);
  // The refusal has to outlive the page's memory, so it is tested on a freshly loaded app.
  await page.reload();
  await showResults(app);
  await like('2019 Sea Ray Sundancer 320');
  await openBoat(page, 'Boston Whaler Montauk 170');
  await writeToSeller(page, 'Bella Buyer');
  await page.getByTestId('contact_seller_button').click();
  await expect(page.getByTestId('success_toast')).toBeVisible();
  // Proves that the message really went out, so the empty list below does not come from nothing
  // having happened.
  expect(await app.requests('/app/lead')).toHaveLength(1);
  expect(await told(app)).toEqual([]);

  await app.emit('back');
  await app.emit('back');
  await setPurposes(app, true);
  await like('2016 Grady White Express 330');
  // The calls come in one after another, so the list is read until it is complete.
  await expect.poll(() => told(app)).toEqual(EVENTS);
});

test('where a law wants it, a new user is asked before the first marketing event', async ({
  app,
  page,
}) => {
  await app.open({ consent: { regulation: 'gdpr', collect: true } });
  await expect(page.getByRole('dialog', { name: 'Your privacy' })).toBeVisible();
  // Makes sure that an event exists before the first one is taken from the list below.
  await expect.poll(() => app.calls('iterable.trackEvent')).not.toHaveLength(0);
  const [asked] = await app.calls('didomi.setUpInterface');
  const [sent] = await app.calls('iterable.trackEvent');
  // Equal times pass, since both calls can fall within the same millisecond.
  expect(asked!.time).toBeLessThanOrEqual(sent!.time);
});
