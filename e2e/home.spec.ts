/*
 * Tests the home page and the searches that start from it, against a sandbox server whose answers
 * can be made to fail, wait or change. The usual path is to store a guest or an account, open the
 * app with a position, act on the page, and then compare both the screen and the requests that
 * were sent. Failures and held answers are set up before the step that triggers the request, since
 * a rule added later would miss it. Several tests count requests, because a repeated search would
 * look the same on screen.
 */
import type { Page, Route } from '@playwright/test';

import { type App, barTab, expect, test } from './app.ts';
import { storeAccount, storeGuest } from './storedAccount.ts';

const SEARCH = '/app/mobile/search/boat';
const PROMPT = '/quaymart-tpp/ai-provider/search/text';
/**
 * A position passed in the shape of the browser's geolocation result.
 */
const MIAMI = { coords: { latitude: 25.77, longitude: -80.19 }, timestamp: Date.now() };

const home = (page: Page) => page.getByTestId('home_view');
const openSearch = (page: Page) => home(page).getByTestId('search_input_pressable').click();
const input = (page: Page) => page.getByTestId('search_boats');
const results = (page: Page) => page.getByTestId('results_title');
const carousel = (page: Page, name: string) => page.getByTestId(name);
const backHome = (page: Page) => barTab(page, 'Home').filter({ visible: true }).click();

/**
 * The given values are spread last, so a test can override the defaults, for example with a denied
 * permission. The guest flag is taken out first and does not reach the app.
 */
async function openHome(app: App, { isGuest = true, ...values }: Record<string, unknown> = {}) {
  await (isGuest ? storeGuest(app) : storeAccount(app));
  await app.open({ 'permissions.location': 'granted', position: MIAMI, ...values });
  await expect(home(app.page)).toBeVisible();
}

/** The last search that a field was part of. */
async function lastSearchWith(app: App, field: string) {
  // Searches without the field are left out of the count as well. If none has it, the count is 0
  // and both other values are undefined.
  const found = (await app.requests(SEARCH))
    .map(({ query, body }) => ({ fields: new URLSearchParams(query), body }))
    .filter(({ fields }) => fields.has(field));
  return { count: found.length, fields: found.at(-1)?.fields, body: found.at(-1)?.body };
}

test('a guest finds types and boats near by, and what was looked at last', async ({
  app,
  page,
}) => {
  await openHome(app);
  await expect(carousel(page, 'boats_near_you_carousel')).toBeVisible();
  await expect(page.getByTestId('recently_saved_search')).toHaveCount(0);
  await expect(page.getByTestId('liked_boats')).toHaveCount(0);
  await expect(page.getByText('Boat Trailers')).toHaveCount(0);
  // Pictures of 80 points are asked for in their size.
  const widths = async () =>
    (await app.requests(/\/img\/types\//)).map(({ query }) => new URLSearchParams(query).get('w'));
  // 80 points at three pixels each make 240, and the three entries mean that each picture was
  // asked for once.
  await expect.poll(widths).toEqual(['240', '240', '240']);

  await page.getByRole('button', { name: 'EXPLORE', exact: true }).click();
  await app.closeByBackKey(page.getByTestId('search-page-modal'));
  // A price may come as a number.
  const priceAsNumber = async (route: Route) => {
    // The real answer is fetched and just its price replaced, so the rest of the boat page works
    // as usual.
    const boat = await (await route.fetch()).json();
    await route.fulfill({ json: { ...boat, price: 98500 } });
  };
  // The route serves one request. The one after the reload gets the server's own price, which is
  // how the test tells a fresh answer from a remembered one.
  await page.route('**/app/mobile/v3/boat/*', priceAsNumber, { times: 1 });
  await page.getByTestId('boats_near_you_card').first().click();
  await expect(page.getByText('Payment Calculator')).toBeAttached();
  await app.emit('back');
  const price = page.getByTestId('recently_viewed_boats_boat_price');
  await expect(price).toHaveText('$98,500');
  // After a start its price is asked for again.
  await page.reload();
  await expect(price).toHaveText('$125,000');
});

// The denied permission replaces the default grant, so the page has to offer its button, and one
// press opens exactly one link.
test('without a position the home page says how to get one', async ({ app, page }) => {
  await openHome(app, { 'permissions.location': 'denied' });
  await page.getByRole('button', { name: 'ENABLE LOCATION', exact: true }).click();
  const opened = (await app.calls('device.links')).filter(({ op }) => op === 'links.open');
  expect(opened.map(({ args }) => args[0])).toEqual([`${app.sandbox.url}/help/location/`]);
});

test('what could not be loaded is tried again by a press, or by coming back', async ({
  app,
  page,
}) => {
  // The two failures are recovered from in different ways below: the boat types by their button,
  // the liked boats by leaving Home and returning.
  await app.control('POST', 'rules', { path: '/app/mobile/home', status: 500 });
  await app.control('POST', 'rules', { path: '/secured/user/liked/boats', status: 500 });
  await openHome(app, { isGuest: false });
  await expect(page.getByText('Your liked boats could not be loaded.')).toBeVisible();
  await page.getByText('Boat types could not be loaded.').waitFor();
  // The rules have to go before the press, or the second attempt would fail like the first.
  await app.control('DELETE', 'rules');
  await page.getByTestId('browse_by_type').getByTestId('try_again_button').click();
  await expect(page.getByText('Sailboats')).toBeVisible();

  await barTab(page, 'Search').click();
  await expect(results(page)).toBeVisible();
  await backHome(page);
  await expect(page.getByTestId('liked_boats')).toBeVisible();
});

test('a newer feed that fails, or lacks its types, takes no boats away', async ({ app, page }) => {
  const HOME = '/app/mobile/home';
  // The first request of a start has no position yet. Its answer is the last to arrive.
  const withoutPosition = /\/app\/mobile\/home\?(?!.*\blat=)/;
  const answer = await app.holdBack(withoutPosition);
  // The wait is set up before the app opens, so the response cannot be missed once it is released.
  const late = page.waitForResponse(withoutPosition);
  await openHome(app);
  const near = carousel(page, 'boats_near_you_carousel');
  await expect(near).toBeVisible();
  // By now the boats near the position are on screen. The older answer must not replace them when
  // it comes in late.
  answer();
  await late;
  await page.getByText('view more').click();
  await expect(page.getByText('Small Boats')).toBeVisible();
  // The feed's "Boat Reviews" entry has neither a type nor a class, so it gets no tile.
  await expect(page.getByText('Boat Reviews')).toHaveCount(0);

  // A new position alone is not enough here: the app is sent to the background and back so that it
  // asks for the feed again.
  const moveTo = async (latitude: number) => {
    await page.evaluate((coords) => window.quaymartTest!.set('position', { coords }), {
      latitude,
      longitude: -80.2,
    });
    await app.emit('appState', 'background');
    await app.emit('appState', 'active');
  };
  await app.control('POST', 'rules', { path: HOME, status: 500, body: {} });
  await moveTo(26.5);
  // Seeing the new latitude in the last request proves that the failing request was really made.
  await expect.poll(async () => (await app.requests(HOME)).at(-1)?.query).toContain('lat=26.5');
  // Nothing on screen marks the failure, so the test allows it two seconds to do harm before
  // looking.
  await page.waitForTimeout(2000);
  await expect(near).toBeVisible();
  await expect(page.getByText('Small Boats')).toBeVisible();

  await app.control('DELETE', 'rules');
  // This feed succeeds but carries nothing except the boats, so the types are missing without an
  // error.
  await page.route(`**${HOME}?*`, async (route) => {
    const { boatsNearYou } = await (await route.fetch()).json();
    await route.fulfill({ json: { boatsNearYou } });
  });
  await moveTo(27.2);
  // The types fall back to their loader while the boats stay, so the two parts must not depend on
  // each other.
  await expect(page.getByTestId('browse_by_type').getByTestId('loader')).toBeVisible();
  await expect(near).toBeVisible();
});

test('a boat opened from Home stands there at once with what its card knew', async ({
  app,
  page,
}) => {
  await openHome(app);
  const details = page.getByTestId('boat-details-header-wrapper');
  const openCard = async (list: string) => {
    // The details request is held before the card is pressed. Whatever the page shows until the
    // release can therefore come from the card alone.
    const release = await app.holdBack('**/app/mobile/v3/boat/*');
    const card = page.getByTestId(`${list}_card`).first();
    const price = await card.getByTestId(`${list}_boat_price`).innerText();
    await card.click();
    await expect(details).toContainText(price);
    await expect(page.getByTestId('vertical_gallery_image_0')).toBeVisible();
    return release;
  };
  const answer = await openCard('boats_near_you');
  answer();
  await expect(page.getByText('Payment Calculator')).toBeAttached();
  // After a reload nothing is left in memory, and a card in the recently viewed list must still be
  // enough to fill the page. The checks inside the helper suffice, so this answer is not released.
  await page.reload();
  await openCard('recently_viewed_boats');
});

test('a saved search runs with its place and its seats', async ({ app, page }) => {
  await openHome(app, { isGuest: false });
  await expect(page.getByText('Recently Saved Search (4)')).toBeVisible();
  await expect(carousel(page, 'boats_i_like_carousel')).toBeVisible();

  await page.getByTestId('saved_search_button').click();
  // Typed in capitals to show that the filter ignores case: "Bay boats" stays and "Near me" goes.
  await page.getByTestId('dropdown_search_input').fill('BAY');
  await expect(page.getByText('Near me')).toHaveCount(0);
  await page.getByText('Bay boats').click();
  await expect(results(page)).toBeVisible();

  const { fields, body } = await lastSearchWith(app, 'zip');
  // The app does know a position, but the saved place must win: the search carries a zip and no
  // latitude.
  expect(fields?.get('zip')).toBe('33101');
  expect(fields?.has('lat')).toBe(false);
  // The seats travel in the request body, not in the query like the zip.
  expect(body).toEqual({ safety: { seatingCapacity: { gt: 4 } } });
});

test('a make is searched by a few letters; a type afterwards forgets it', async ({ app, page }) => {
  await openHome(app);
  await openSearch(page);
  // A lone space must not count as a search term, so the popular brands stay.
  await page.keyboard.type(' ');
  await expect(page.getByText('Popular Brands')).toBeVisible();
  await page.keyboard.type('sea');
  // Two quick clicks on the option must still lead to one search, which the count below checks.
  await page.getByTestId('sea_ray_option').dblclick();
  await expect(results(page)).toHaveText('2 results');
  const { count, fields } = await lastSearchWith(app, 'multiFacetedMakeModel');
  expect(count).toBe(1);
  expect(fields?.get('multiFacetedMakeModel')).toBe('["sea-ray"]');

  await backHome(page);
  await page.getByTestId('pontoons_button').click();
  // The poll waits for the request to be logged; the fields are read afterwards, once it is
  // certain that there is one.
  await expect
    .poll(() => lastSearchWith(app, 'multiFacetedBoatTypeClass'))
    .toMatchObject({ count: 1 });
  const type = await lastSearchWith(app, 'multiFacetedBoatTypeClass');
  expect(type.fields?.get('multiFacetedBoatTypeClass')).toBe('["power",["power-pontoon"]]');
  // Without this check a make left over from the first search could silently narrow the boats of
  // the chosen type.
  expect(type.fields?.has('multiFacetedMakeModel')).toBe(false);
});

test('leaving the search by the back key changes nothing; its × resets the search', async ({
  app,
  page,
}) => {
  await openHome(app);
  await openSearch(page);
  await page.getByTestId('scout_option').click();
  await expect(results(page)).toBeVisible();
  await backHome(page);
  await openSearch(page);
  await expect(input(page)).toHaveValue('Scout');
  // This text is typed but not chosen. After the back event the results must still show Scout, the
  // make that was last searched.
  await input(page).fill('gra');
  await app.emit('back');
  await expect(input(page)).toHaveCount(0);
  await expect(page.getByTestId('search_boat_makes')).toHaveValue('Scout');

  await openSearch(page);
  // Pressing × takes effect at once, unlike typing. The keyboard then writes without another
  // click, so the field must have kept its focus, and after the back event it is empty: "gra" is
  // dropped, but the reset stays.
  await page.getByTestId('search_text_input_right_action_button').click();
  await page.keyboard.type('gra');
  await expect(input(page)).toHaveValue('gra');
  await app.emit('back');
  await expect(input(page)).toHaveCount(0);
  await expect(page.getByTestId('search_boat_makes')).toHaveValue('');
});

test('a sentence is asked about once and becomes one search', async ({ app, page }) => {
  // Remote config values are strings, hence 'true' in quotes.
  await openHome(app, { remoteConfig: { enableNlpSearch: 'true' } });
  await openSearch(page);
  await input(page).fill('pontoon under 50k with twin outboard');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Twin Outboard')).toBeVisible();
  await expect(results(page)).toBeVisible();

  // One question and one boat search: the sentence must not first run as a plain search and then
  // again with its parts.
  expect(await app.requests(PROMPT)).toHaveLength(1);
  const { count, fields } = await lastSearchWith(app, 'price');
  expect(count).toBe(1);
  // "Under 50k" becomes a range with no lower end, -50000, and "twin" becomes 2 engines. Other
  // fields in the query are allowed.
  expect(Object.fromEntries(fields ?? [])).toMatchObject({
    price: '-50000',
    engine: 'outboard',
    numberOfEngines: '2',
    multiFacetedBoatTypeClass: '["power",["power-pontoon"]]',
  });
});

test('who types before the makes are known still has the popular ones', async ({ app, page }) => {
  await openHome(app, { remoteConfig: { enableNlpSearch: 'true' } });
  // Holding back the boat search before the page opens keeps the list of makes unknown while the
  // test types.
  const answer = await app.holdBack(`**${SEARCH}*`);
  await openSearch(page);
  await input(page).fill('cobalt');
  await expect(page.getByTestId('cobalt_option')).toBeVisible();
  await expect(page.getByText('Popular Brands')).toBeVisible();
  answer();
  // Once the makes arrive, the popular list gives way to the matches, and Cobalt has to remain
  // among them.
  await expect(page.getByText('Popular Brands')).toHaveCount(0);
  await expect(page.getByTestId('cobalt_option')).toBeVisible();
});

test('a sentence that gets no answer ends in a notice', async ({ app, page }) => {
  // The rule fails every question about a sentence, so the search has to end without one.
  await app.control('POST', 'rules', { path: PROMPT, status: 500, body: {} });
  await openHome(app, { remoteConfig: { enableNlpSearch: 'true' } });
  await openSearch(page);
  await input(page).fill('something that floats');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Something went wrong. Please try again.')).toBeVisible();
  await expect(results(page)).toHaveText('16 results');

  // The boats are those of the search before: the sentence found none of them.
  const events = (await app.calls('firebase')).map(({ args }) => args);
  // The event's name comes first and its details second; the latest one belongs to the sentence.
  const told = events.findLast(([name]) => name === 'site_search')![1];
  expect(told).toMatchObject({ keyword: 'something that floats' });
  // Reporting 16 here would credit the failed sentence with boats it did not find.
  expect(told).not.toHaveProperty('result_count');
  // Views of the results page are counted by their location, and the failed sentence must not add
  // a second one.
  const isView = ([name, view]: unknown[]) =>
    name === 'page_view' && (view as { page_location: string }).page_location === 'results';
  expect(events.filter(isView)).toHaveLength(1);
});
