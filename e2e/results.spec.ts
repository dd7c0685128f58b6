/*
 * Tests the list of search results: its order and paging, how it renews itself after hours away,
 * and what it does when requests fail, come late or find no network. `scrollTo` carries many of
 * the tests, as it moves down the list and at the same time checks that no card changes or shifts.
 * The sandbox's record of requests tells which pages were loaded, while rules and routes shape the
 * answers. Time passes by moving the page's clock, not by waiting.
 */
import type { Locator, Page } from '@playwright/test';

import { type App, barTab, expect, test } from './app.ts';
import { openBoat, openResults } from './boats.ts';

const SEARCH = '/app/mobile/search/boat';
/**
 * Pixels between the bottom of one card and the top of the next.
 */
const GAP = 8;

const card = (page: Page, index: number) => page.getByTestId(`boat_result_card_${index}`);
const countOf = (page: Page) => page.getByTestId('results_title');

/**
 * The positions count from the top of the list's content, not of the screen, so they stay equal
 * while the list scrolls: 600 on screen at scroll 350 and 250 at scroll 700 are both 950.
 */
type PassedCard = { boat: string | null; top: number; bottom: number };

/** Scrolls on until the locator is seen; tells which boats were passed, and where they stood. */
async function scrollTo(page: Page, goal: Locator) {
  const passed: PassedCard[] = [];
  // Each try scrolls 350 pixels further, until the goal is in view. A card that has changed fails
  // the try as well, so a lasting change ends in the test's timeout.
  await expect(async () => {
    const seen = await page.getByTestId('results_view').evaluate(async (list) => {
      list.scrollBy(0, 350);
      // The first callback runs before the scrolled frame is painted, the second one a frame
      // later, when the list has had time to draw.
      await new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn)));
      // A rectangle's sides are getters on its prototype, which a spread would miss; toJSON()
      // makes them plain properties. Cards wholly outside the window are dropped.
      return [...list.querySelectorAll<HTMLElement>('[data-testid^="boat_result_card_"]')]
        .map((one) => ({ one, ...one.getBoundingClientRect().toJSON() }))
        .filter(({ top, bottom }) => bottom > 0 && top < innerHeight)
        .map(({ one, top, bottom }) => ({
          index: Number(one.dataset.testid!.split('_').at(-1)),
          boat: one.textContent,
          top: Math.round(top + list.scrollTop),
          bottom: Math.round(bottom + list.scrollTop),
        }));
    });
    for (const { index, ...card } of seen) {
      // A card seen for the first time is compared with itself and passes; from then on it must
      // equal what was noted.
      expect(card, `card ${index} stays what and where it is`).toEqual(passed[index] ?? card);
      passed[index] = card;
    }
    // One quick look is enough, since toPass does the waiting.
    await expect(goal).toBeInViewport({ timeout: 1 });
  }).toPass({ intervals: [20] });
  return passed;
}

/**
 * Counts from the last time the record was cleared, in the order of the requests.
 */
const pagesAskedFor = async (app: App) =>
  (await app.requests(SEARCH)).map(({ query }) => new URLSearchParams(query).get('page'));

/** Which calls of the spotlight ad were made. */
const adCalls = async (app: App) =>
  (await app.requests(/\/ads\/1103\//)).map(({ path }) => path.split('/').at(-1));

test('promoted boats come first, then every result once, page after page', async ({
  app,
  page,
}) => {
  // Triples the timeout, from two minutes to six.
  test.slow();
  await openResults(app, { generated: 75, remoteConfig: { enableAdbutler: 'true' } });
  for (const [index, text] of ['Pursuit S 288', 'Ranger Tugs R-29 CB', 'Chris-Craft'].entries()) {
    await expect(card(page, index)).toContainText(text);
    await expect(card(page, index)).toContainText('Featured');
  }
  await expect(card(page, 0)).toContainText('$239,000');
  await expect(card(page, 0)).toContainText(/Own this boat for \$[\d,]+\/mo/);
  await expect(card(page, 0)).toContainText('Stuart, FL | Harbor Sample Sales');
  await expect.poll(() => adCalls(app)).toEqual(['onreceipt', 'onviewport']);

  // The 75 generated boats join the usual 25 to make 100 results. With three promoted ones on top,
  // that is 103 cards, numbered 0 to 102, from ten pages.
  const passed = await scrollTo(page, card(page, 102));
  // As many different texts as cards means that no boat came twice.
  expect(new Set(passed.map(({ boat }) => boat)).size).toBe(103);
  // slice(1) shifts the list by one, so passed[index] is the card just above. A set that holds
  // only 8 means that every gap is the same.
  expect(new Set(passed.slice(1).map(({ top }, index) => top - passed[index]!.bottom))).toEqual(
    new Set([GAP]),
  );
  await expect(card(page, 103)).toHaveCount(0);
  expect(await pagesAskedFor(app)).toEqual(['1', '2', '3', '4', '5', '6', '7', '8', '9', '10']);

  await page.getByTestId('results_view').evaluate((list) => list.scrollTo(0, 0));
  await card(page, 1).click();
  // Card 1 is the spotlight ad. Scrolling away and back has not repeated its first two calls; the
  // press adds just the third.
  await expect.poll(() => adCalls(app)).toEqual(['onreceipt', 'onviewport', 'onclick']);
});

test('a list that is opened after a minute begins anew; coming back to one loads nothing', async ({
  app,
  page,
}) => {
  await openResults(app, { generated: 600 });
  const openType = async () => {
    await barTab(page, 'Home').click();
    await page.getByTestId('sailboats_button').click();
  };
  // Moves the page's date without firing its timers. Date.now() is the test's own clock, so calls
  // don't add up: 2 and later 4 leave the page four minutes ahead, not six.
  const letMinutesPass = (minutes: number) =>
    page.clock.setSystemTime(Date.now() + minutes * 60_000);
  await openType();
  await scrollTo(page, card(page, 15));
  await letMinutesPass(2);
  // Clears the record, so that the pages counted below are those asked for from here on.
  await app.control('DELETE', 'requests');
  await openType();
  await expect.poll(() => pagesAskedFor(app)).toEqual(['1']);
  await expect(card(page, 0)).toBeInViewport();

  // This opening comes within the minute and loads nothing; the single page counted at the end
  // covers it too.
  await openType();
  await letMinutesPass(4);
  await card(page, 0).click();
  await expect(page.getByTestId('boat-details-header-wrapper')).toBeVisible();
  await app.emit('back');
  await barTab(page, 'My Boats').click();
  await barTab(page, 'Search').click();
  await expect(card(page, 0)).toBeInViewport();
  expect(await pagesAskedFor(app)).toEqual(['1']);
});

/**
 * The clock moves while the app is in the background, so the hours have already passed when it
 * wakes. They count from the test's own time: 12 and then 24 lie twelve hours apart.
 */
const comeBackAfter = async (app: App, hours: number) => {
  await app.emit('appState', 'background');
  await app.page.clock.setSystemTime(Date.now() + hours * 3_600_000);
  await app.emit('appState', 'active');
};
const setNetwork = ({ page }: App, isThere: boolean) =>
  page.evaluate((value) => window.quaymartTest!.set('network', value), isThere);

test('in the morning an open list has the boats of now, before it goes on; in vain it keeps its own', async ({
  app,
  page,
}) => {
  await openResults(app);
  await expect(countOf(page)).toHaveText('25 results');
  // An answer that isn't asked for again: the press comes before the app's own second try.
  await app.control('POST', 'rules', { path: SEARCH, status: 404 });
  await comeBackAfter(app, 12);
  // scrollTo fails if a card changes, so this also shows that the old boats stay while renewing
  // them fails.
  await scrollTo(page, page.getByText('Try Again?'));

  await app.control('POST', 'reset', { generated: 75 });
  await page.getByText('Try Again?').click();
  await expect(countOf(page)).toHaveText('100 results');

  await app.control('POST', 'reset', { generated: 175 });
  // Search requests wait until renew() is called. That keeps the old list in place long enough to
  // reach the skeleton at its end.
  const renew = await app.holdBack(`**${SEARCH}*`);
  await comeBackAfter(app, 24);
  await scrollTo(page, page.getByTestId('loading_skeleton'));
  renew();
  await expect(countOf(page)).toHaveText('200 results');
  await expect(page.getByTestId('loading_skeleton')).not.toBeInViewport();
});

test('a phone that wakes before its network does shows the prices of now without a press', async ({
  app,
  page,
}) => {
  await openResults(app);
  await openBoat(page, '2019 Sea Ray Sundancer 320');
  const price = (text: string) => page.getByText(text, { exact: true }).locator('visible=true');
  await expect(price('$125,000').first()).toBeVisible();
  let isAwake = false;
  // Covers both the search and the boat's own page. The new price is put only into answers given
  // after the waking, so seeing it proves that a fresh request got through.
  await page.route(/\/app\/mobile\/(search|v3)\/boat/, async (route) => {
    if (!isAwake) return route.abort();
    const response = await route.fetch();
    const body = (await response.text()).replaceAll('$125,000', '$119,000');
    return route.fulfill({ response, body });
  });
  await comeBackAfter(app, 8);
  // Gives the app time to run into failed requests before the network is there.
  await page.waitForTimeout(3000);
  isAwake = true;
  await expect(price('$119,000').first()).toBeVisible();
  await app.emit('back');
  await expect(page.getByTestId('results_view').getByText('$119,000')).toBeVisible();
});

test('an old list that ends without a network goes on with it', async ({ app, page }) => {
  await openResults(app);
  // The network has to be gone before the app wakes, or the list would renew itself at once.
  await setNetwork(app, false);
  await comeBackAfter(app, 12);
  // Card 11 is the last one of the first page, so card 12 can appear only when the next page has
  // loaded.
  await scrollTo(page, card(page, 11));
  await setNetwork(app, true);
  await expect(card(page, 12)).toBeVisible();
});

test('boats are drawn while a finger still scrolls', async ({ app, page }) => {
  await openResults(app);
  await expect(card(page, 0)).toBeVisible();
  const isDrawn = await page.getByTestId('results_view').evaluate(async (list) => {
    const isThere = () => list.querySelector('[data-testid="boat_result_card_9"]') !== null;
    // Moves 20 pixels per frame without a pause, at most 4000 in all, and stops as soon as card 9
    // exists. A list that draws only at rest would never get there.
    for (let step = 0; step < 200 && !isThere(); step++) {
      list.scrollBy(0, 20);
      await new Promise(requestAnimationFrame);
    }
    return isThere();
  });
  expect(isDrawn).toBe(true);
});

test('a press on the payment tells what loan it rests on', async ({ app, page }) => {
  await openResults(app);
  await card(page, 0).getByTestId('monthly-payment-pressable').click();
  const toast = page.getByText(/based on a 240 month loan at [\d.]+ APR\.$/);
  await expect(toast).toBeInViewport();
  await page.getByTestId('close-button').click();
  await expect(toast).toHaveCount(0);
});

test('the first page that fails does not speak of more boats', async ({ app, page }) => {
  await openResults(app);
  // Set after the list has opened, so what fails is the first page of the newly sorted list.
  await app.control('POST', 'rules', { path: SEARCH, status: 500 });
  await page.getByTestId('results_sort_button').click();
  await page.getByText('Price: Low to High').click();
  await page.getByTestId('bottom-tab-footer-apply').click();
  await expect(page.getByText('Trouble Loading Boats.')).toBeVisible({ timeout: 40_000 });
});

test('a small phone shows the button of a long sheet, which says what it is about', async ({
  app,
  page,
}) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await openResults(app);
  await page.getByTestId('results_sort_button').click();
  const sheet = page.getByRole('dialog', { name: 'Sort By' });
  // A ratio of 1 wants the whole button inside the 640 pixels, not just its edge.
  await expect(sheet.getByTestId('bottom-tab-footer-apply')).toBeInViewport({ ratio: 1 });
  await page.getByText('Distance: Farthest first').click();
  await expect(sheet.getByRole('radio', { checked: true })).toHaveText('Distance: Farthest first');
});

test('a further page that fails leaves the boats and can be asked for again', async ({
  app,
  page,
}) => {
  await openResults(app);
  await expect(card(page, 0)).toBeVisible();
  await app.control('POST', 'rules', { path: SEARCH, status: 500 });
  await scrollTo(page, page.getByText('Try Again?'));
  await expect(card(page, 11)).toBeVisible();

  // The rule has to go before the press, or the new request would fail like the last.
  await app.control('DELETE', 'rules');
  await page.getByText('Try Again?').click();
  await expect(card(page, 12)).toBeVisible();
});

test('the last choice wins over a slower answer to an earlier one', async ({ app, page }) => {
  const choose = async (condition: 'new' | 'used') => {
    // The header shows "Condition" until something is chosen, then the choice itself; the pattern
    // finds it either way.
    await page
      .getByTestId('search-header')
      .getByText(/^(Condition|New|Used)$/)
      .click();
    await page.getByTestId(`${condition}_pill`).click();
    await page.getByTestId('bottom-tab-footer-apply').click();
    // Waits for the sheet to go, so that the next choice does not press on one that is still
    // closing.
    await expect(page.getByTestId('bottom_sheet_modal')).toHaveCount(0);
  };
  await openResults(app);
  await expect(countOf(page)).toHaveText('25 results');

  // The first request counts boats for the sheet; the second one is the search itself.
  let asked = 0;
  let answer = () => {};
  // A promise runs its function at once, so `answer` already resolves this promise before a
  // request can wait for it.
  const isAnswerDue = new Promise<void>((resolve) => (answer = resolve));
  await page.route(/condition=used/, async (route) => {
    asked += 1;
    if (asked > 1) await isAnswerDue;
    await route.continue();
  });
  await choose('used');
  // The skeleton shows that the search for used boats is still open when the next choice is made.
  await expect(page.getByTestId('loading_skeleton')).toBeVisible();
  await choose('new');
  await expect(card(page, 0)).toBeVisible();
  const found = await countOf(page).innerText();

  // The wait has to begin before the answer is let go, or the response could pass unnoticed.
  const late = page.waitForResponse(/condition=used/);
  answer();
  await (await late).finished();
  // Without this pause the check could pass before the late answer had a chance to change the
  // count.
  await page.waitForTimeout(200);
  await expect(countOf(page)).toHaveText(found);
  await expect(page.getByTestId('search-header')).toContainText('New');
});

test('without a network a search waits: it has not found nothing', async ({ app, page }) => {
  await openResults(app);
  await expect(countOf(page)).toHaveText('25 results');

  await barTab(page, 'Home').click();
  await expect(page.getByTestId('sailboats_button')).toBeVisible();
  await setNetwork(app, false);
  // A dispatched click, because the offline notice may already cover the button.
  await page.getByTestId('sailboats_button').dispatchEvent('click');
  await expect(page.getByTestId('loading_skeleton')).toBeVisible();
  // No title at all may show while the search waits, not even one with 0 results.
  await expect(countOf(page)).toHaveCount(0);

  await setNetwork(app, true);
  // The first digit must not be 0, so "0 results" does not match.
  await expect(countOf(page)).toHaveText(/^[1-9]\d* results$/);
});
