/*
 * Checks that likes and searches kept in local storage for a guest are sent to the account and
 * then removed, even when one request fails. The old data is planted before the app's scripts run,
 * the first start moves what it can, and a reload moves the rest.
 */
import { type App, barTab, expect, test } from './app.ts';
import { storeAccount } from './storedAccount.ts';

const PREFIX = '40316e8b-a94b-414f-9db0-af1deb347985:';
const SEARCHES = '/secured/user/saved/searches';

/**
 * Gives the likes first and the searches second, with null for a key that is gone.
 */
const left = (app: App) =>
  app.page.evaluate(
    (prefix) => ['likes', 'search'].map((name) => localStorage.getItem(prefix + name)),
    PREFIX,
  );
const saved = async (app: App) =>
  (await app.requests(SEARCHES)).filter(({ method, status }) => method === 'POST' && status < 300);

test('what an earlier version kept for a guest moves to the account, once', async ({
  app,
  page,
}) => {
  await storeAccount(app);
  await page.addInitScript((prefix) => {
    // Init scripts run again on reload. The session flag survives it, so the old data is not
    // planted a second time.
    if (sessionStorage.getItem('isOldDataThere')) return;
    sessionStorage.setItem('isOldDataThere', 'true');
    const searches = ['Bay', 'Lake', 'Sea'].map((name) => ({
      type: 'boats',
      name,
      savedDate: '2020-05-01T00:00:00.000Z',
      search: { path: 'make=Sea+Ray' },
    }));
    localStorage.setItem(`${prefix}likes`, '[{"id":1004}]');
    localStorage.setItem(`${prefix}search`, JSON.stringify(searches));
  }, PREFIX);
  // One of the three saves fails once: two arrive, and the failed search has to stay in storage.
  await app.control('POST', 'rules', { method: 'POST', path: SEARCHES, status: 500, times: 1 });
  await app.open();
  await expect.poll(() => saved(app)).toHaveLength(2);
  await expect.poll(async () => (await left(app))[0]).toBeNull();
  await expect.poll(async () => JSON.parse((await left(app))[1]!)).toHaveLength(1);

  await page.reload();
  await expect.poll(() => left(app)).toEqual([null, null]);
  // Three in total, not five: the reload sent just the search that was left.
  expect(await saved(app)).toHaveLength(3);
  await barTab(page, 'My Boats').click();
  await page.getByTestId('tab_save_button').click();
  for (const name of ['Bay', 'Lake', 'Sea']) {
    await expect(page.getByText(name, { exact: true }).first()).toBeVisible();
  }
});
