/*
 * Checks what happens when a push message opens the results of a saved search, and how the name,
 * filters and order of that search are changed. Before each test an account is stored and then the
 * app is opened. `open` brings a test to the list of results, and from there it works through the
 * page as a user would. What was really sent is read from the request log with `updates` or
 * `app.requests`. That log grows during a test, so a test takes its last entry or empties it
 * first.
 */
import { type App, barTab, expect, test } from './app.ts';
import { storeAccount } from './storedAccount.ts';

const SEARCH = '/app/mobile/search/boat';
/**
 * Anchored at both ends and limited to digits, so that `updates` counts requests to one saved
 * search and not those to the list of them or to a deeper path.
 */
const SAVED = /^\/secured\/user\/saved\/search\/\d+$/;
const ONE_SAVED = '/secured/user/saved/search/*';

/** A push message brings nothing but the id. */
const open = async (app: App, search_id: string) => {
  await app.emit('push', { url: 'https://links.quaymart.example/matches', payload: { search_id } });
  await expect(app.page.getByTestId('saved-search-results-list')).toBeVisible();
};
const title = ({ page }: App) =>
  page.getByTestId('saved-search-results-screen').getByTestId('header_title');
const updates = (app: App) => app.requests(SAVED);

test.beforeEach(async ({ app }) => {
  await storeAccount(app);
  await app.open();
  await expect(app.page.getByTestId('navigation-bar')).toBeVisible();
});

test('a saved search leaves the main search alone, however it is left', async ({ app, page }) => {
  await page
    .getByTestId(/^browse_by_type/)
    .getByText('Sailboats')
    .click();
  const count = page.getByTestId('results_title');
  const results = (await count.textContent())!;

  await open(app, '7');
  // The exact comparison shows that the "Sailboats" filter of the main search is not mixed into
  // this request: the seating capacity is the whole body.
  const asked = (await app.requests(SEARCH)).at(-1)!;
  expect(asked.body).toEqual({ safety: { seatingCapacity: { gt: 4 } } });
  await app.emit('back');
  await expect(page.getByTestId('profile-page-container')).toBeVisible();
  await app.emit('back');
  await barTab(page, 'Search').click();
  await expect(count).toHaveText(results);

  // The second way out: straight to the other tab, without going back through the profile page
  // first.
  await open(app, '7');
  await barTab(page, 'Search').click();
  await expect(count).toHaveText(results);
});

test('a push about new boats shows them, also over an older list', async ({ app, page }) => {
  await open(app, '7');
  // Set only after the first push, so the list that is already open is the longer one. The second
  // push has to replace it with the three records left here.
  await page.route(`**${SEARCH}*`, async (route) => {
    const answer = await (await route.fetch()).json();
    const search = { count: 3, records: answer.search.records.slice(0, 3) };
    await route.fulfill({ json: { ...answer, search } });
  });
  await page.clock.setSystemTime(Date.now() + 2 * 60_000);
  // Empties the request log, or the searches of the first push would be counted below.
  await app.control('DELETE', 'requests');
  await open(app, '7');
  const count = page.getByTestId('saved-search-results-count-sort-title');
  await expect(count).toHaveText('3 results');
  // One request for the list, one for its promoted boats.
  const asked = (await app.requests(SEARCH)).map(({ query }) => new URLSearchParams(query));
  // Sorted because the two requests may be logged in either order.
  expect(asked.map((fields) => fields.get('sponsoredSize')).sort()).toEqual(['0', '3']);
});

test('an edited search is saved once and shows at once; "Cancel" asks first', async ({
  app,
  page,
}) => {
  await open(app, '7');
  const edit = page.getByTestId('header_action_button');
  const name = page.getByTestId('saved-search-name-input');
  await edit.click();
  await name.fill('Dinghies');
  await page.getByTestId('cancel_button').click();
  await page.getByText('Keep editing').click();
  await expect(name).toHaveValue('Dinghies');
  await page.keyboard.press('Escape');
  await page.getByText('Keep editing').click();
  await page.getByTestId('cancel_button').click();
  await page.getByRole('button', { name: 'Discard Changes' }).click();
  await expect(name).toHaveCount(0);
  await expect(title(app)).toHaveText('Bay boats');
  // Neither the two cancelled attempts nor the discarded name may have sent an update.
  expect(await updates(app)).toHaveLength(0);

  await edit.click();
  // The spaces must be gone in what is sent. Only the check of the body proves it, since
  // `toHaveText` ignores white space at the ends.
  await name.fill(' Bigger boats ');
  await page.getByTestId('all_pill').click();
  await page.getByTestId('search_button').click();
  await expect(title(app)).toHaveText('Bigger boats');
  // Taking the rest apart in `more` shows that one press led to exactly one update.
  const [update, ...more] = await updates(app);
  expect(more).toEqual([]);
  expect(update!.body).toMatchObject({
    name: 'Bigger boats',
    search: expect.not.stringContaining('condition'),
    searchParams: { zip: '33101', bodyParams: { safety: { seatingCapacity: { gt: 4 } } } },
  });
  const asked = (await app.requests(SEARCH)).at(-1)!;
  expect(asked.query).not.toContain('condition');
});

test('a look into the editor leaves the list where it was', async ({ app, page }) => {
  await app.control('POST', 'reset', { generated: 600 });
  await open(app, '8');
  const list = page.getByTestId('saved-search-results-list');
  const offset = () => list.evaluate(({ scrollTop }) => scrollTop);
  await list.evaluate((element) => element.scrollBy(0, 900));
  await page.getByTestId('header_action_button').click();
  await page.getByTestId('cancel_button').click();
  // The offset is read once, without retries, so the editor has to be gone first.
  await expect(page.getByTestId('search-page-modal')).toHaveCount(0);
  expect(await offset()).toBe(900);
});

test('a change that the backend refuses is said so and taken back', async ({ app, page }) => {
  // The delay of three seconds leaves time to see the new order on the button before the refusal
  // arrives and the old order returns.
  await app.control('POST', 'rules', { path: ONE_SAVED, status: 500, delay: 3000, body: {} });
  await open(app, '8');
  const sort = page.getByTestId('saved-search-results-count-sort-sort-button');
  await sort.click();
  await page.getByText('Price: High to Low').click();
  await page.getByText('Apply').click();
  await expect(sort).toContainText('Price: High to Low');
  await expect(page.getByText('Error updating your saved search.')).toBeVisible();
  await expect(sort).toContainText('Distance: Nearest first');
});

test('around the user, another order keeps the place that was stored with the search', async ({
  app,
  page,
}) => {
  await open(app, '8');
  await page.getByTestId('saved-search-results-count-sort-sort-button').click();
  await page.getByText('Price: High to Low').click();
  await page.getByText('Apply').click();
  // The order on the button can change before the request is logged, so this waits for the update
  // before its body is read.
  await expect.poll(() => updates(app)).toHaveLength(1);
  const [update] = await updates(app);
  expect(update!.body).toMatchObject({
    searchParams: { lat: 27.2, lon: -80.25, distance: '100mi', sort: 'price-desc' },
  });

  await page.getByTestId('header_action_button').click();
  await expect(page.getByTestId('search-page-modal').getByText('100 Miles').first()).toBeVisible();
  await page.getByTestId('cancel_button').click();
  await expect(page.getByTestId('search-page-modal')).toHaveCount(0);
});
