/*
 * Drives the boat results in a browser: chips that show and remove filters, quick filter sheets, a
 * header that scrolls away, and searches that fail, start over or come from a sentence. A test
 * first opens the results with a stored user, then acts through the locators below and reads the
 * outcome from the chips and the result count. Sandbox rules change what the server answers, so a
 * rule has to be set before the action whose request it should meet.
 */
import type { Locator, Page } from '@playwright/test';

import { barTab, expect, test } from './app.ts';
import { openResults } from './boats.ts';
import { meetsNextButton, moveFingers } from './touch.ts';
import { storeGuest } from './storedAccount.ts';

const SEARCH = '/app/mobile/search/boat';
const PROMPT = '/quaymart-tpp/ai-provider/search/text';
/**
 * openResults passes these on to app.open, since it keeps only generated and isGuest for itself.
 */
const PLAIN_WORDS = { remoteConfig: { enableNlpSearch: 'true', enableNewSearchFilters: 'true' } };

const openTab = (page: Page, name: string) => barTab(page, name).click();
const countOf = (page: Page) => page.getByTestId('results_title');
const filtersOf = (page: Page) => page.getByTestId('search-page-modal');
const chipsOf = (page: Page) => page.getByTestId('search-header').getByRole('button');
/**
 * hasText matches part of the text in any case, so several header buttons may fit; last() settles
 * on one, as a click on several matches would throw.
 */
const chip = (page: Page, name: string) => chipsOf(page).filter({ hasText: name }).last();

/** Chooses a hull material, a fuel, two classes and a make in the filters screen. */
async function chooseFilters(page: Page) {
  const press = (id: string) => page.getByTestId(`${id}_button`).click();
  const tick = (name: string) => page.getByRole('checkbox', { name, exact: true }).click();
  const apply = () => page.getByTestId('apply_filter_button').click();

  await page.getByTestId('results_filter_button').click();
  await page.getByTestId('show_hide_filters_button').click();
  await page.getByTestId('gas_pill').click();
  await press('hull_material');
  await tick('Fiberglass/Composite');
  // This applies one picker only. The results change when search_button is pressed at the end.
  await apply();
  await press('category_type');
  await press('power');
  await tick('Center Console');
  await tick('Bowrider');
  await apply();
  await press('make');
  await tick('Scout');
  await apply();
  await expect(page.getByTestId('search_button')).toBeEnabled();
  await page.getByTestId('search_button').click();
  await expect(filtersOf(page)).toHaveCount(0);
}

/**
 * Turns "2,025 results" into 2025: the comma goes, and parseInt stops at the space. Only the first
 * comma is replaced, which suits counts below a million.
 */
const numberIn = async (text: Locator) =>
  Number.parseInt((await text.innerText()).replace(',', ''), 10);

test('each filter is a chip that opens its own place and can be taken off', async ({
  app,
  page,
}) => {
  await openResults(app, { generated: 2000, ...PLAIN_WORDS });
  await chooseFilters(page);
  // The two classes share the chip "Types (2)" and count as one filter, so five choices make four.
  await expect(page.getByTestId('active_filters_count')).toHaveText('4');

  const places = {
    'Fiberglass/composite': 'Hull Material',
    Gasoline: 'Fuel Type',
    'Types (2)': 'Category & Type',
    Scout: 'Make',
  };
  for (const [title, section] of Object.entries(places)) {
    await chip(page, title).click();
    const heading = filtersOf(page).getByText(section, { exact: true });
    // The title is passed as the message, so a failure names the chip it happened on.
    await expect(heading, title).toBeInViewport();
    await filtersOf(page).getByTestId('back_button').click();
    await expect(filtersOf(page)).toHaveCount(0);
  }

  for (const title of Object.keys(places)) {
    await expect(countOf(page)).toBeVisible();
    // This number is read once and not retried, so the count has to be on screen before it.
    const before = await numberIn(countOf(page));
    const remove = page.getByRole('button', { name: `Remove ${title} filter` });
    // No other line presses the remove button, so the chip that is gone below was taken off by
    // this helper's touch.
    expect(await meetsNextButton(remove), title).toBe(false);
    await expect(chip(page, title)).toHaveCount(0);
    // The new count arrives after the chip has gone, hence the polling. It must grow strictly, so
    // a filter that excluded no boat would fail here.
    await expect.poll(() => numberIn(countOf(page)), title).toBeGreaterThan(before);
  }
  // With the filters gone all boats are back: 2000 generated ones and the 25 the sandbox has
  // anyway.
  await expect(countOf(page)).toHaveText('2,025 results');
  await expect(page.getByTestId('active_filters_count')).toHaveCount(0);
});

test('the chip of a quick filter opens its sheet', async ({ app, page }) => {
  await openResults(app);
  for (const title of ['Location', 'Condition', 'Length', 'Year', 'Price', 'Seller Type']) {
    await chip(page, title).click();
    const sheet = page.getByTestId('bottom_sheet_modal');
    await expect(sheet).toContainText(title);
    // A sheet that still moves cannot be closed.
    await page.getByTestId('bottom-tab-footer-apply').click({ trial: true });
    await app.emit('back');
    await expect(sheet).toHaveCount(0);
  }
  // Opening a sheet and going back chooses nothing, so no chip may have become removable.
  await expect(page.getByRole('button', { name: /^Remove/ })).toHaveCount(0);
});

test('the header leaves and returns with the finger', async ({ app, page }) => {
  await openResults(app, { generated: 100 });
  const header = page.getByTestId('search-header');
  const searchBar = header.getByTestId('results_search_bar');
  // Gives the y of the header's bottom in whole pixels, so that toBe can compare it exactly. The
  // top may lie above the screen, where y is negative.
  const lowerEdge = async () => {
    const { y, height } = (await header.boundingBox())!;
    return Math.round(y + height);
  };
  const drag = (from: number, to: number) =>
    moveFingers(page, [{ from: [200, from], to: [200, to] }], { hold: 100 });
  await expect(page.getByTestId('boat_result_card_0')).toBeVisible();

  await drag(700, 400);
  // Dragging up by 300 leaves 45 px of header, with the sort button but without the search bar.
  // Dragging down by 100 is enough to bring back the other 90, which makes 135.
  await expect.poll(lowerEdge).toBe(45);
  await expect(searchBar).not.toBeInViewport();
  await expect(page.getByTestId('results_sort_button')).toBeInViewport();
  await drag(400, 500);
  await expect.poll(lowerEdge).toBe(135);
  await expect(searchBar).toBeInViewport();

  // Another search begins at the top, with all of its header.
  await drag(700, 400);
  await expect(searchBar).not.toBeInViewport();
  await openTab(page, 'Home');
  await page.getByTestId('sailboats_button').click();
  await expect(searchBar).toBeInViewport();

  // So does the same one when its boats are loaded anew.
  await expect(chip(page, 'Sail')).toBeVisible();
  await expect(page.getByTestId('boat_result_card_0')).toBeVisible();
  await drag(700, 400);
  await expect(searchBar).not.toBeInViewport();
  // Sets the time two minutes ahead without firing timers. The same search then asks the server
  // again, which the wait for a response below depends on.
  await page.clock.setSystemTime(Date.now() + 2 * 60_000);
  await openTab(page, 'Home');
  // The wait starts before the click, because an answer that came in between would be missed.
  const answer = page.waitForResponse(/search\/boat/);
  await page.getByTestId('sailboats_button').click();
  await (await answer).finished();
  // It would leave within 0.6 s.
  await page.waitForTimeout(1000);
  await expect(searchBar).toBeInViewport();
});

test('a search that failed counts nothing, and a second try finds its boats', async ({
  app,
  page,
}) => {
  // Without "times" the rule holds until it is deleted, so attempts the app repeats by itself fail
  // as well.
  await app.control('POST', 'rules', { path: SEARCH, status: 500, body: {} });
  await storeGuest(app);
  await app.open();
  await openTab(page, 'Search');
  const retry = page.getByText('Try Again?');
  await expect(retry).toBeVisible();
  await expect(countOf(page)).toHaveCount(0);

  await app.control('DELETE', 'rules');
  await retry.click();
  await expect(countOf(page)).toHaveText('25 results');
});

test('a new search starts from nothing, and the one behind it stays until it is applied', async ({
  app,
  page,
}) => {
  await openResults(app);
  await chip(page, 'Condition').click();
  await page.getByTestId('used_pill').click();
  const apply = page.getByTestId('bottom-tab-footer-apply');
  // The lookahead refuses the unfiltered count: "View 25 boats" fails and "View 16 boats" would
  // pass. Waiting here also keeps the count request from using up the one-time rule set next.
  await expect(apply).toHaveText(/View (?!25)\d+ boats/i);
  await app.control('POST', 'rules', {
    path: SEARCH,
    body: { search: { count: 0, records: [] }, sponsored: { records: [] }, facets: {} },
    times: 1,
  });
  // This search gets the empty answer, and the screen without boats offers the button for a new
  // search.
  await apply.click();
  await page.getByTestId('start_new_search_button').click();

  // Returns a locator and not a boolean; the caller checks its aria-selected.
  const isChosen = (pill: string) => filtersOf(page).getByTestId(`${pill}_pill`).first();
  await expect(isChosen('all')).toHaveAttribute('aria-selected', 'true');
  await filtersOf(page).getByTestId('back_button').click();
  await expect(filtersOf(page)).toHaveCount(0);
  // The new search was left without applying it, so the old filter still stands, both here and
  // when the filters are opened again.
  await expect(chip(page, 'Used')).toBeVisible();

  await page.getByTestId('results_filter_button').click();
  await expect(isChosen('used')).toHaveAttribute('aria-selected', 'true');
});

test('a pick replaces the search, a sentence becomes chips, and the last one clears the field', async ({
  app,
  page,
}) => {
  await openResults(app, PLAIN_WORDS);
  const field = page.getByTestId('results_search_bar').getByTestId('search_input');
  const openSearch = () =>
    page.getByTestId('results_search_bar').getByTestId('search_input_pressable').click();

  await openSearch();
  await page.getByTestId('home_search_modal').getByText('Scout', { exact: true }).click();
  await expect(field).toHaveValue('Scout');
  await expect(chip(page, 'Scout')).toBeVisible();

  // Going elsewhere meanwhile loses nothing.
  await app.control('POST', 'rules', { path: PROMPT, delay: 3000 });
  await openSearch();
  await page.getByTestId('search_boats').fill('center console in Newport');
  await page.getByTestId('search_boats').press('Enter');
  // The answer to the sentence is delayed by 3 s, so both tab changes happen while it is still
  // awaited.
  await openTab(page, 'Home');
  await openTab(page, 'Search');
  await expect(chip(page, 'Newport')).toBeVisible();
  await expect(chip(page, 'Scout')).toHaveCount(0);

  await page.getByRole('button', { name: 'Remove 200mi from Newport filter' }).click();
  // The sentence stays in the field as long as one of its chips is left, and goes with the last
  // one.
  await expect(field).toHaveValue('center console in Newport');
  await page.getByRole('button', { name: 'Remove Center Console filter' }).click();
  await expect(field).toHaveValue('');
  await expect(countOf(page)).toHaveText('25 results');
});
