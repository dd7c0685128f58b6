/*
 * Goes through the ways in which a boat search can begin or change: web links, written sentences,
 * picked makes, the filter window and saved searches. The outcome is read from the chips in the
 * header, the text in the search field and the number of results, and where these do not tell
 * enough, from the logged requests. Sentences are sent to `PROMPT`, whose answer a test can let
 * through, replace, refuse or hold back, which makes the time of waiting testable as well. The
 * tests start with `openResults`, except the one that has to put a rule in place before the app
 * opens.
 */
import type { Page } from '@playwright/test';

import { barTab, expect, test } from './app.ts';
import { openBoat, openResults } from './boats.ts';
import { putFinger } from './finger.ts';
import { storeAccount } from './storedAccount.ts';

const SITE = 'https://www.quaymart.example';
const PROMPT = '/quaymart-tpp/ai-provider/search/text';
const SENTENCE = 'pontoon under 50k with twin outboard';
const MIAMI = { coords: { latitude: 25.77, longitude: -80.19 }, timestamp: Date.now() };
const IN_MIAMI = { 'permissions.location': 'granted', position: MIAMI };
const PLAIN_WORDS = { remoteConfig: { enableNlpSearch: 'true' } };

const count = (page: Page) => page.getByTestId('results_title');
/**
 * Without `exact`, a name also matches as part of a longer one: "US" would fit "Remove US filter"
 * too.
 */
const chip = (page: Page, name: string) =>
  page.getByTestId('search-header').getByRole('button', { name, exact: true });
const filters = (page: Page) => page.getByTestId('search-page-modal');
const viewButton = (page: Page) => page.getByTestId('search_button');
const sheetButton = (page: Page) => page.getByTestId('bottom-tab-footer-apply');
const field = (page: Page) => page.getByTestId('results_search_bar').getByTestId('search_input');
const input = (page: Page) => page.getByTestId('search_boats');
const openField = (page: Page) =>
  page.getByTestId('results_search_bar').getByTestId('search_input_pressable').click();
/**
 * Limited to what is visible, because a click fails when its locator matches more than one
 * element.
 */
const openTab = (page: Page, name: string) => barTab(page, name).filter({ visible: true }).click();

/**
 * Returns once the search window has closed, not once the sentence is answered. Tests that look at
 * the time of waiting depend on this.
 */
const ask = async (page: Page, prompt: string) => {
  await openField(page);
  await input(page).fill(prompt);
  await input(page).press('Enter');
  await expect(input(page)).toHaveCount(0);
};

const pickSeaRay = async (page: Page) => {
  await openField(page);
  await input(page).fill('sea ray');
  await page.getByTestId('sea_ray_option').click();
  await expect(count(page)).toHaveText('3 results');
};

/** Presses the × of the search window and goes back to the results. */
const clearSearch = async (page: Page) => {
  await openField(page);
  await page.getByRole('button', { name: 'Clear Search' }).click();
  await page.getByTestId('home_search_back_button').click();
  await expect(input(page)).toHaveCount(0);
};

/** What the button promises is what the results then show. */
const applyPromised = async (page: Page, button = viewButton(page)) => {
  // Waits for a count that is not zero. The pattern has no room for a thousands separator, so the
  // searches used here must stay below such numbers.
  await expect(button).toHaveText(/View [1-9]\d* boats?/i);
  // For "View 3 boats" this takes "3", and the results must then read "3 results"; the optional
  // "s" covers "1 result".
  const [promised] = /\d+/.exec(await button.innerText())!;
  await button.click();
  await expect(button).toHaveCount(0);
  await expect(count(page)).toHaveText(new RegExp(`^${promised} results?$`));
};

test("a link's search is shown by chips and filters, and changed like any other", async ({
  app,
  page,
}) => {
  await openResults(app, IN_MIAMI);
  await app.emit('link', { url: `${SITE}/boats/class-power-cruiser/hulltype-deep-v/` });
  await expect(chip(page, 'Cruiser')).toBeVisible();
  // A press on a chip opens the filter window at the filter it stands for, which is why the
  // heading must be in view without scrolling.
  await chip(page, 'Deep v').click();
  await expect(filters(page).getByText('Hull Type', { exact: true })).toBeInViewport();
  await expect(filters(page).getByText('1 Selected')).toBeInViewport();
  await filters(page).getByTestId('back_button').click();

  await app.emit('link', { url: `${SITE}/boats/condition-used/` });
  await expect(chip(page, 'Cruiser')).toHaveCount(0);
  const everywhere = await count(page).innerText();
  await chip(page, 'US').click();
  await page.getByTestId('toggle_use current location').click();
  // Waits until the button shows another number than the search everywhere. Otherwise
  // `applyPromised` could read the count from before the location was changed.
  await expect(viewButton(page)).not.toContainText(everywhere.split(' ')[0]!);
  await applyPromised(page);
  await expect(count(page)).not.toHaveText(everywhere);
  await expect(chip(page, 'US')).toHaveCount(0);

  // The link searches everywhere, but later searches are still around the user. It is not written
  // like the one before, because the app ignores the same address for a second.
  await app.emit('link', { url: `${SITE}/a/boats/condition-used/` });
  await expect(count(page)).toHaveText(everywhere);
  await openTab(page, 'Home');
  await page.getByTestId('sailboats_button').click();
  await expect(chip(page, '200mi from you')).toBeVisible();
});

test('a web link searches the US: list, count and saved search, until its chip is removed', async ({
  app,
  page,
}) => {
  // Only the link's search has a year, so this leaves out the searches from before it. A request
  // without a country gives null, which the last check of this test looks for.
  const countries = async () =>
    (await app.requests('/app/mobile/search/boat'))
      .map(({ query }) => new URLSearchParams(query))
      .filter((fields) => fields.has('year'))
      .map((fields) => fields.get('country'));
  await openResults(app, { isGuest: false, ...PLAIN_WORDS });
  await app.emit('link', { url: `${SITE}/boats/year-2015-2030/` });
  await chip(page, 'US').click();
  await filters(page).getByTestId('used_pill').click();
  // Gives the searches that follow the link and the "used" pill time to be logged before their
  // countries are compared.
  await expect.poll(async () => (await countries()).length).toBeGreaterThan(2);
  await applyPromised(page);
  // A set keeps one entry for equal values, so a single request without the country would add null
  // and fail this.
  expect(new Set(await countries())).toEqual(new Set(['US']));

  await page.getByTestId('results_save_button').click();
  await page.getByTestId('name_input').fill('From a link');
  await sheetButton(page).click();
  const saved = async () =>
    (await app.requests('/secured/user/saved/searches')).find(({ method }) => method === 'POST');
  // The search is saved after the press, so the log is read again until the POST is there and its
  // body names the country.
  await expect.poll(async () => JSON.stringify((await saved())?.body)).toContain('country=US');

  await page.getByRole('button', { name: 'Remove US filter' }).click();
  await expect(chip(page, 'Location')).toBeVisible();
  await expect.poll(countries).toContain(null);
});

test('a sentence searches where its chip says, and later searches are around the user', async ({
  app,
  page,
}) => {
  await openResults(app, { ...IN_MIAMI, ...PLAIN_WORDS });
  await ask(page, 'boston whaler under 100k');
  await expect(chip(page, 'Boston Whaler')).toBeVisible();
  await expect(count(page)).toHaveText(/^[1-9]\d* results?$/);

  // The sentence names a city, but the chip shows the state and there is none for the city.
  await ask(page, 'sea ray under 50k in miami');
  await expect(chip(page, 'FL')).toBeVisible();
  await expect(chip(page, 'Miami')).toHaveCount(0);
  await openTab(page, 'Home');
  await page.getByTestId('sailboats_button').click();
  await expect(chip(page, '200mi from you')).toBeVisible();

  // The service knows more names for a place than we do, and where it is given a position, that too.
  await page.route(`**${PROMPT}*`, async (route) => {
    const { searchParams } = new URL(route.request().url());
    const isNamed = searchParams.get('prompt')!.endsWith('nyc');
    const place = isNamed ? { city: 'New York', state: 'NY' } : { city: 'Miami', state: 'FL' };
    const queryParams = isNamed || searchParams.has('lat') ? place : {};
    await route.fulfill({ json: { queryParams } });
  });
  await ask(page, 'sailboats nyc');
  await expect(chip(page, 'NY')).toBeVisible();
  // This sentence names no place. With the position sent along the answer would be Miami, FL, yet
  // the chip must still say that the search is around the user.
  await ask(page, 'used boats in great shape');
  await expect(chip(page, '200mi from you')).toBeVisible();
  // The next sentence needs the backend's own answer again, not the one made up above.
  await page.unroute(`**${PROMPT}*`);

  const nationwide = 'sailboats anywhere in the US';
  await ask(page, nationwide);
  await expect(chip(page, 'US')).toBeVisible();
  await expect(count(page)).toHaveText('3 results');
  // Adding a filter to the results of a sentence must keep the sentence in the field.
  await page.getByTestId('results_filter_button').click();
  await page.getByTestId('category_type_button').click();
  await page.getByTestId('apply_filter_button').click();
  await applyPromised(page);
  await expect(field(page)).toHaveValue(nationwide);

  // Picking a make starts a later search, so "anywhere in the US" no longer holds and the user's
  // surroundings are back.
  await openField(page);
  await input(page).fill('scout');
  await page.getByTestId('scout_option').click();
  await expect(chip(page, '200mi from you')).toBeVisible();
});

test('looking into the search field, or asking in vain, leaves the search as it was', async ({
  app,
  page,
}) => {
  await openResults(app, PLAIN_WORDS);
  await pickSeaRay(page);

  await openField(page);
  // Typed but not sent: leaving with "back" must drop these letters and keep "Sea Ray" with its
  // three results.
  await input(page).fill('gra');
  await app.emit('back');
  await expect(input(page)).toHaveCount(0);
  await expect(field(page)).toHaveValue('Sea Ray');
  await expect(count(page)).toHaveText('3 results');

  // The delay of 300 ms keeps the sentence waiting long enough to see it in the field and the save
  // button disabled, before the error brings the earlier search back.
  await app.control('POST', 'rules', { path: PROMPT, status: 500, body: {}, delay: 300 });
  await ask(page, SENTENCE);
  await expect(field(page)).toHaveValue(SENTENCE);
  await expect(page.getByTestId('results_save_button')).toBeDisabled();
  await expect(page.getByText('Something went wrong. Please try again.')).toBeVisible();
  await expect(field(page)).toHaveValue('Sea Ray');
  await expect(chip(page, 'Sea Ray')).toBeVisible();
  await expect(count(page)).toHaveText('3 results');
  await expect(page.getByTestId('results_save_button')).toBeEnabled();
  // What was written can be sent again.
  await openField(page);
  await expect(input(page)).toHaveValue(SENTENCE);
  // Lifts the refusal before the same sentence is sent again, now with success.
  await app.control('DELETE', 'rules');
  await input(page).press('Enter');
  await expect(chip(page, 'Twin Outboard')).toBeVisible();
  await expect(field(page)).toHaveValue(SENTENCE);
});

test('the × of the search window resets the search, and drops a sentence that waits', async ({
  app,
  page,
}) => {
  await openResults(app, PLAIN_WORDS);
  const everything = await count(page).innerText();
  await ask(page, SENTENCE);
  await expect(chip(page, 'Twin Outboard')).toBeVisible();
  await clearSearch(page);
  await expect(field(page)).toHaveValue('');
  await expect(chip(page, 'Twin Outboard')).toHaveCount(0);
  await expect(count(page)).toHaveText(everything);

  // The answer is not released in this test, so the sentence is still waiting when the search is
  // cleared.
  await app.holdBack(`**${PROMPT}*`);
  await ask(page, 'boston whaler under 100k');
  await clearSearch(page);
  await expect(count(page)).toHaveText(everything);
  await openField(page);
  await expect(input(page)).toHaveValue('');
});

test('while a sentence waits, nothing changes the search before; a make that is picked takes its place', async ({
  app,
  page,
}) => {
  await openResults(app, PLAIN_WORDS);
  await app.holdBack(`**${PROMPT}*`);
  await ask(page, SENTENCE);
  // The controls that would change the earlier search are out of reach while the sentence waits:
  // sorting is disabled, and the filter button and the chips are gone.
  await expect(page.getByTestId('results_sort_button')).toBeDisabled();
  await expect(page.getByTestId('results_filter_button')).toHaveCount(0);
  await expect(chip(page, 'Condition')).toHaveCount(0);
  await pickSeaRay(page);
  await expect(field(page)).toHaveValue('Sea Ray');
  await expect(page.getByTestId('results_save_button')).toBeEnabled();
});

test('a sentence that is answered during a visit to My Boats is the search after it', async ({
  app,
  page,
}) => {
  await openResults(app, { ...PLAIN_WORDS, isGuest: false });
  await pickSeaRay(page);
  const answer = await app.holdBack(`**${PROMPT}*`);
  await ask(page, SENTENCE);
  await openTab(page, 'My Boats');
  await expect(page.getByTestId('profile-page-container')).toBeVisible();
  // Listens before the answer is released, or the request could be over before anyone waits for
  // it. It also shows that the search runs while My Boats is still open.
  const searched = page.waitForRequest(/engine=outboard/);
  answer();
  await searched;
  await openTab(page, 'Search');
  await expect(chip(page, 'Twin Outboard')).toBeVisible();
  await expect(field(page)).toHaveValue(SENTENCE);
});

test('"View More" on a boat finds others of its make and class', async ({ app, page }) => {
  await openResults(app);
  await openBoat(page, 'Sundancer 320');
  await page.getByText('View More', { exact: true }).last().click();
  await expect(chip(page, 'Sea Ray')).toBeVisible();
  await expect(count(page)).toHaveText(/^[1-9]\d* results?$/);
});

test('half a zip code is no place', async ({ app, page }) => {
  await openResults(app);
  await chip(page, 'Location').click();
  await page.getByTestId('location_search_input').fill('331');
  // Leaving the field ends the entry. With three digits it must not become a place, so the chip
  // still says "Location" after applying.
  await page.getByTestId('location_search_input').blur();
  await applyPromised(page, sheetButton(page));
  await expect(chip(page, 'Location')).toBeVisible();
});

/**
 * The name stands in the header of a row, while the texts to be checked are beside it, so this
 * steps up to the parent element.
 */
const rowOf = (page: Page, name: string) =>
  page.getByTestId('saved-searches-carousel-header').filter({ hasText: name }).locator('xpath=..');

test('a saved search finds what was searched, from My Boats and from Home', async ({
  app,
  page,
}) => {
  await openResults(app, { isGuest: false });
  await page.getByTestId('results_filter_button').click();
  await page.getByText('View more filters').click();
  await page.getByTestId('draft_dropdown_button').click();
  // The finger is put on the middle of the thumb, since the box gives only its upper left corner
  // and its size.
  const thumb = (await page.getByTestId('draft_thumb').boundingBox())!;
  const finger = await putFinger(page, thumb.x + thumb.width / 2, thumb.y + thumb.height / 2);
  await finger.moveTo({ x: 90 });
  await finger.lift();
  // The lookahead refuses a number that begins with 25, so this waits until the draft filter has
  // changed the count: "View 25 boats" does not pass, "View 14 boats" does.
  await expect(viewButton(page)).toHaveText(/View (?!25)\d+ boats/);
  // Here this button leads to the sheet that names and saves the search. The filter window is
  // still there afterwards and is applied below.
  await page.getByTestId('cancel_button').click();
  await page.getByTestId('name_input').fill('Shallow');
  await sheetButton(page).click();
  await expect(page.getByText('Search saved.')).toBeVisible();
  await applyPromised(page);
  const first = page.getByTestId(/^boat_result_card_/).first();
  await expect(first).toBeVisible();
  const found = await count(page).innerText();

  await openTab(page, 'Home');
  await page.getByTestId('saved_search_button').click();
  await page.getByText('Shallow', { exact: true }).click();
  await expect(count(page)).toHaveText(found);
  await openTab(page, 'Home');
  await page.getByTestId('saved_search_button').click();
  await page.getByText('Near me', { exact: true }).click();
  await expect(chip(page, '100mi from you')).toBeVisible();
  await expect(count(page)).toHaveText('16 results');

  await openTab(page, 'My Boats');
  await page.getByRole('tab', { name: /^Saved Searches/ }).click();
  await expect(rowOf(page, 'Shallow')).toContainText(/Draft: Under \dft/);
  const drafts = (await app.requests('/app/mobile/search/boat')).map(({ query }) =>
    new URLSearchParams(query).get('draft'),
  );
  // Searches without a draft give null and are filtered out. One value left means that the saved
  // search asks for the same draft as the search it was made from.
  expect(new Set(drafts.filter(Boolean)).size).toBe(1);
  await expect(rowOf(page, 'Makes')).toContainText(
    'Center Console, Cruiser, Sea Ray, Boston Whaler, Cobalt',
  );
});

test('a saved search with older names is read, and keeps all of it in another order', async ({
  app,
  page,
}) => {
  // `makesModels` and `lengths` are the older names. Read correctly, they come back in the update
  // as `multiFacetedMakeModel` with [['cobalt']] and as `length` with "20-40", while `keywords`
  // keeps its name.
  const path = 'makesModels=["cobalt"]&lengths=20-40&keywords=teak';
  const searches = [{ id: '7', type: 'boats', name: 'Older', search: { path } }];
  await storeAccount(app);
  // Set before the app opens, so that the list of saved searches it loads is this one.
  await app.control('POST', 'rules', {
    method: 'GET',
    path: '/secured/user/saved/searches',
    body: { searches },
  });
  await app.open();
  await expect(page.getByTestId('navigation-bar')).toBeVisible();
  await app.emit('push', { url: `${SITE}/x`, payload: { search_id: '7' } });
  const sort = page.getByTestId('saved-search-results-count-sort-sort-button');
  await expect(page.getByText('2 results', { exact: true })).toBeVisible();
  await sort.click();
  await page.getByText('Price: High to Low').click();
  await page.getByText('Apply').click();
  const updates = () => app.requests('/secured/user/saved/search/7');
  await expect.poll(updates).toHaveLength(1);
  // Changing the order sends the whole search, so a field that was not understood on reading would
  // be lost here.
  expect((await updates())[0]!.body).toMatchObject({
    searchParams: {
      multiFacetedMakeModel: [['cobalt']],
      length: '20-40',
      keywords: 'teak',
      sort: 'price-desc',
    },
  });
});

test('a search that was begun anew is reported as such', async ({ app, page }) => {
  await openResults(app);
  // A make that does not exist leaves the results empty, which brings up the button for starting
  // anew.
  const makes = encodeURIComponent('["no-such-make"]');
  await app.emit('link', { url: `${SITE}/boats/multiFacetedMakeModel-${makes}/` });
  await page.getByTestId('start_new_search_button').click();
  await filters(page).getByTestId('used_pill').click();
  await applyPromised(page);
  // Takes the last `site_search` event: its first argument is the name, its second holds the
  // parameters.
  const lastMethod = async () => {
    const events = (await app.calls('firebase')).filter(({ args }) => args[0] === 'site_search');
    return (events.at(-1)!.args[1] as { search_method: string }).search_method;
  };
  expect(await lastMethod()).toBe('Advanced Search');

  await openTab(page, 'Home');
  await page.getByRole('button', { name: 'EXPLORE', exact: true }).click();
  await filters(page).getByTestId('new_pill').click();
  await applyPromised(page);
  // The same window, opened from Home and not by starting anew, has to be reported under the other
  // name.
  expect(await lastMethod()).toBe('Apply Filter');
});
