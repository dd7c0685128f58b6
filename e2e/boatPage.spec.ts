/*
 * Drives the page of a single boat in a browser: how it opens from a result card, fills from its
 * details request, copes with failed answers, moves as a sheet and works out a payment. Every test
 * starts on the results list and opens a boat from its card or by name. Results are judged on
 * screen, in the sandbox's log of requests and in the recorded calls to outside services. A rule
 * or a hold that should shape a boat's first answer has to be in place before the tap that opens
 * it.
 */
import type { Page } from '@playwright/test';

import { type App, expect, test } from './app.ts';
import { putFinger } from './finger.ts';
import { findBoat, openBoat, openResults } from './boats.ts';
import { tapTwice } from './touch.ts';

/**
 * Counts detail requests in the sandbox's log. The anchors and `\d+` keep out longer paths and ids
 * that aren't numbers.
 */
const DETAILS = /^\/app\/mobile\/v3\/boat\/\d+$/;
/**
 * Serves both as the path of a sandbox rule and, with `**` in front, as a Playwright pattern that
 * has to match the whole address.
 */
const ANY_BOAT = '/app/mobile/v3/boat/*';
const MINUTE = 60_000;

const sheet = (page: Page) => page.getByTestId('boat_details_handle');
const body = (page: Page) => page.getByTestId('pullover_view');
/**
 * Measured from the top of the viewport, so a smaller value means a higher sheet. Without a
 * visible handle there is no box and this throws, so wait for the page first.
 */
const topOf = async (page: Page) => (await sheet(page).boundingBox())!.y;
const scrolled = (page: Page) => body(page).evaluate((element) => element.scrollTop);

const openFirstBoat = ({ page }: App) => page.getByTestId('boat_result_card_0').click();

test.beforeEach(async ({ app }) => {
  await openResults(app, { isGuest: false, remoteConfig: { enableBrandAmp: 'true' } });
});

test('a boat shows at once what its card knew, and is asked for once', async ({ app, page }) => {
  const title = await page
    .getByTestId('boat_result_card_0')
    .getByText(/^20\d\d /)
    .textContent();
  // Set before the tap, so the page has nothing but the card's values until `answer()` lets the
  // request go.
  const answer = await app.holdBack(`**${ANY_BOAT}`);
  await openFirstBoat(app);
  await expect(page.getByTestId('boat-details-header-wrapper')).toContainText(title!);
  await expect(page.getByTestId('vertical_gallery_image_0')).toBeVisible();
  // This heading comes only with the details, so other tests here wait for it as the sign that
  // they have arrived.
  await expect(page.getByText('Payment Calculator')).toHaveCount(0);
  // Sharing and sending are disabled until the details bring the link and the seller's questions.
  const share = page.getByTestId('share_button');
  await expect(share).toBeDisabled();
  await page.getByTestId('message_button').click();
  await expect(page.getByTestId('contact_seller_button')).toBeDisabled();
  await app.emit('back');

  answer();
  await expect(page.getByText('Payment Calculator')).toBeAttached();
  await share.click();
  await expect(page.getByText(/I found on Quaymart! http/)).toBeVisible();
  await page.getByRole('button', { name: 'Copy' }).click();
  await expect(page.getByTestId('boat-details-header-wrapper')).toContainText('/mo');
  await expect(page.getByTestId('boat_details_loading')).toHaveCount(0);

  await page.getByTestId('boat_details_screen').getByTestId('back_button').click();
  await expect(page.getByTestId('boat_details_screen')).toHaveCount(0);
  await openFirstBoat(app);
  await expect(page.getByTestId('boat-details-header-wrapper')).toBeVisible();
  // Counted over both openings: the second one must be served from what the first one loaded.
  expect(await app.requests(DETAILS)).toHaveLength(1);

  // Views are counted per opening, not per request: two openings make two events from one request.
  const views = (await app.calls('firebase')).filter(({ args }) => args[0] === 'view_item');
  expect(views).toHaveLength(2);
});

test('a liked boat stands there at once', async ({ app, page }) => {
  const card = page.getByTestId('boat_result_card_0');
  const title = (await card.getByText(/^20\d\d /).textContent())!;
  await card.getByTestId('like_button').click();
  await expect(card.getByRole('button', { name: `Like ${title}` })).toHaveAttribute(
    'aria-selected',
    'true',
  );
  await expect.poll(() => app.requests('/secured/user/liked/boats')).not.toHaveLength(0);
  await expect
    .poll(async () => {
      const all = await app.requests('/secured/user/liked/boats');
      return all.findIndex(({ method }) => method === 'POST') < all.length - 1;
    })
    .toBe(true);

  const answer = await app.holdBack(`**${ANY_BOAT}`);
  await openFirstBoat(app);
  await expect(page.getByTestId('boat-details-header-wrapper')).toContainText(title);
  await expect(page.getByTestId('vertical_gallery_image_0')).toBeVisible();
  // Until the details arrive, values that the card lacks show a placeholder or nothing.
  await expect(page.getByTestId('engines_value')).toHaveText('Engines: …');
  await expect(page.getByTestId('loan_calculator_container')).toHaveCount(0);
  answer();
  await expect(page.getByTestId('loan_calculator_container')).toHaveCount(1);
});

/**
 * `naturalWidth` stays 0 until the browser has loaded the picture, so callers get a card whose
 * photo is really there to be reused by the boat page.
 */
const cardPhoto = async (page: Page) => {
  const picture = page.getByTestId('boat_result_card_0').locator('img').first();
  await expect
    .poll(() => picture.evaluate((img: HTMLImageElement) => img.naturalWidth))
    .not.toBe(0);
  return picture;
};

test("the card's photo stands in until the page's own is there", async ({ app, page }) => {
  const picture = await cardPhoto(page);
  const address = (await picture.getAttribute('src'))!;
  // Matches the photo size that the page asks for itself (`%3A` is an encoded colon). The card's
  // photo doesn't match and isn't held.
  const photos = await app.holdBack(/ratio=3%3A2/);
  await openFirstBoat(app);
  const photo = page.getByTestId('vertical_gallery_image_0').locator('img');
  await expect(photo.first()).toHaveAttribute('src', address);
  await expect(photo.first()).toBeVisible();
  photos();
  await expect(photo).toHaveCount(1);
  await expect(photo).toHaveAttribute('src', /ratio=3%3A2/);
});

test('a boat that is gone leads on to others, after one request', async ({ app, page }) => {
  // A 404 is final: the page must not ask again, which the single logged request below confirms.
  // The failed request for related boats must not keep the similar boats away either.
  await app.control('POST', 'rules', { path: ANY_BOAT, status: 404, body: {} });
  await app.control('POST', 'rules', { path: '/app/mobile/related/*', status: 500, times: 1 });
  await openFirstBoat(app);
  await expect(page.getByText('Sorry, this boat is no longer available.')).toBeVisible();
  await expect(page.getByTestId('similar_boats')).toBeVisible();
  expect(await app.requests(DETAILS)).toHaveLength(1);

  await page.getByTestId('error_toolbar').getByTestId('back_button').click();
  await expect(page.getByTestId('boat_result_card_0')).toBeVisible();
});

test('a boat that cannot be loaded can be asked for again', async ({ app, page }) => {
  // No rule is deleted in this test, so the retry can get through only because `times` limits the
  // failures. Until then a 500 must offer another try and not claim that the boat is gone.
  await app.control('POST', 'rules', { path: ANY_BOAT, status: 500, body: {}, times: 3 });
  await openFirstBoat(app);
  const retry = page.getByTestId('error_button');
  await expect(retry).toBeVisible();
  await expect(page.getByText('no longer available')).toHaveCount(0);

  await retry.click();
  await expect(page.getByTestId('boat-details-header-wrapper')).toBeVisible();
});

test('without a network the page has what its card knew, and fills when the network is back', async ({
  app,
  page,
}) => {
  await cardPhoto(page);
  // Two separate things: the test value tells the app that it is offline, and the aborted routes
  // make its requests for data and pictures really fail.
  await page.evaluate(() => window.quaymartTest.set('network', false));
  await page.route(/\/(app|img)\//, (route) => route.abort());
  await page.getByTestId('boat_result_card_0').dispatchEvent('click');
  const photo = page.getByTestId('vertical_gallery_image_0').locator('img').last();
  await expect(photo).toHaveAttribute('src', /placeholder/);
  await expect(page.getByTestId('boat-details-header-wrapper')).toContainText(/^20\d\d /);
  await expect(page.getByText('Payment Calculator')).toHaveCount(0);

  // The routes have to go before the network is reported back, or the requests that this sets off
  // would be aborted too.
  await page.unrouteAll();
  await page.evaluate(() => window.quaymartTest.set('network', true));
  await expect(page.getByText('Payment Calculator')).toBeAttached();
  await expect(photo).toHaveAttribute('src', /\/img\//);
  // Aborted requests never reach the sandbox, so its log holds just the one that succeeded.
  expect(await app.requests(DETAILS)).toHaveLength(1);
});

test('a later refresh that fails leaves the page as it is', async ({ app, page }) => {
  await openFirstBoat(app);
  await expect(page.getByTestId('boat-details-header-wrapper')).toBeVisible();

  await app.control('POST', 'rules', { path: ANY_BOAT, status: 404, body: {} });
  // Puts the page's clock 11 minutes ahead so that the loaded details count as old. Going offline
  // and back then prompts a second request, which meets the 404 rule set after the first load.
  await page.clock.setSystemTime(Date.now() + 11 * MINUTE);
  await page.evaluate(() => window.quaymartTest.set('network', false));
  await page.evaluate(() => window.quaymartTest.set('network', true));
  await expect.poll(() => app.requests(DETAILS)).toHaveLength(2);
  // The header is visible already, so the check below would pass at once. The pause gives the
  // failed answer time to do its harm first.
  await page.waitForTimeout(500);
  await expect(page.getByTestId('boat-details-header-wrapper')).toBeVisible();
});

test('the sheet follows the finger, and its content scrolls on from there', async ({
  app,
  page,
}) => {
  await openFirstBoat(app);
  await expect(page.getByTestId('boat-details-header-wrapper')).toBeVisible();
  await expect.poll(() => topOf(page)).toBeLessThan(760);
  // Being above 760 doesn't mean that the sheet has stopped. `low` is the reference for the rest
  // of the test, so it is measured only after the movement has ended.
  await page.waitForTimeout(600);
  const low = await topOf(page);

  const up = await putFinger(page, 200, 790);
  await up.moveTo({ y: 600 });
  const followed = low - (await topOf(page));
  // The finger moved 790 - 600 = 190 pixels. The sheet may lose up to 25 of them before the drag
  // is recognised, but must not overtake the finger, and the content must not scroll yet.
  expect(followed).toBeGreaterThan(165);
  expect(followed).toBeLessThanOrEqual(190);
  expect(await scrolled(page)).toBe(0);
  await up.moveTo({ y: 100 }, 20);
  const high = await topOf(page);
  // 915 * 0.15 is 137.25, and precision 0 allows a difference below 0.5. The finger has travelled
  // 690 pixels by now, while the sheet needed less than 760 - 137.25 = 622.75, so the rest of the
  // same drag scrolls the content.
  expect(high).toBeCloseTo(915 * 0.15, 0);
  const onwards = await scrolled(page);
  expect(onwards).toBeGreaterThan(60);
  await up.lift();
  await page.waitForTimeout(600);
  expect(await topOf(page)).toBeCloseTo(high, 0);
  expect(Math.abs((await scrolled(page)) - onwards)).toBeLessThan(5);

  // The content is scrolled: a drag down moves only that.
  const back = await putFinger(page, 200, 300);
  await back.moveTo({ y: 340 });
  await back.lift();
  await page.waitForTimeout(600);
  expect(await topOf(page)).toBeCloseTo(high, 0);
  expect(await scrolled(page)).toBeLessThan(onwards);

  // Only with the content at its top does a drag down move the sheet itself, as the next steps
  // expect.
  await body(page).evaluate((element) => (element.scrollTop = 0));
  await page.waitForTimeout(100);
  const down = await putFinger(page, 200, 300);
  await down.moveTo({ y: 380 });
  expect(await topOf(page)).toBeGreaterThan(high + 50);
  await down.lift();
  await expect.poll(() => topOf(page)).toBeCloseTo(low, 0);

  await sheet(page).click();
  await expect.poll(() => topOf(page)).toBeCloseTo(high, 0);
  const expansions = async () =>
    (await app.calls('firebase')).filter(({ args }) => args[0] === 'listing_details_expanded');
  // One for the long drag up and one for the tap on the handle. The drags down must not count.
  await expect.poll(expansions).toHaveLength(2);
});

test('the back key closes the message, then the page', async ({ app, page }) => {
  await openFirstBoat(app);
  await page.getByTestId('message_button').click();
  // A trial click presses nothing but waits until the overlay is visible, at rest and able to
  // receive a click, so the back key doesn't come in the middle of its opening.
  await page.getByTestId('message_overlay').click({ trial: true });
  await app.emit('back');
  await expect(page.getByTestId('message_overlay')).toHaveCount(0);
  await expect(page.getByTestId('boat_details_screen')).toBeVisible();
  await app.emit('back');
  await expect(page.getByTestId('boat_details_screen')).toHaveCount(0);
});

test('a message over the photos is written upright, then they turn again', async ({
  app,
  page,
}) => {
  // Leaves out the first recorded call, so that only locks made after it are compared.
  const locks = async () => (await app.calls('device.orientation')).slice(1);
  await openBoat(page, 'Cobalt R8');
  await page.getByTestId('vertical_gallery_image_touchable_0').click();
  await expect(page.getByTestId('fullscreen_image_gallery')).toBeVisible();
  await page.getByTestId('message_button').click();
  await page.getByTestId('message_overlay').click({ trial: true });
  await app.emit('orientation', 'landscape-left');
  // That nothing happens can't be polled for: the list is empty from the start. The pause gives a
  // wrong lock time to appear.
  await page.waitForTimeout(500);
  expect(await locks()).toEqual([]);
  await app.emit('back');
  await expect(page.getByTestId('message_overlay')).toHaveCount(0);
  await app.emit('orientation', 'landscape-left');
  await expect.poll(locks).toHaveLength(1);
});

test('back leads to the same place in the list', async ({ page }) => {
  const title = await findBoat(page, 'Catalina 315');
  // Lets the list come to rest, since the position is compared exactly after the return.
  await page.waitForTimeout(500);
  const place = await title.boundingBox();
  await title.click();
  await page.getByTestId('boat_details_screen').getByTestId('back_button').click();
  await expect(page.getByTestId('boat_details_screen')).toHaveCount(0);
  expect(await title.boundingBox()).toEqual(place);
});

test('a hostile description shows its words at once and runs nothing', async ({ page }) => {
  await openBoat(page, 'Scout 215 Dorado');
  await sheet(page).click();
  await page.getByTestId('pressable_description').click();
  const text = page.getByTestId('rich_text_description');
  // The short timeout is the "at once" of the title: the words have to be there within a second.
  await expect(text).toContainText('She was bought new in Stuart', { timeout: 1000 });
  await text.getByText('More pictures').click();
  expect(await page.evaluate(() => 'hostile' in window)).toBe(false);
  expect(await text.locator('img, script, a').count()).toBe(0);
});

// Each row holds a boat, a text its page must have and a pattern that must not occur there.
for (const [name, shown, hidden] of [
  ['Sea Ray Sundancer 320', 'Similar Boats', /Meet Your Seller|Listed By/],
  ['Cobalt R8', 'Meet Your Seller', /Listed By/],
  ['Boston Whaler Outrage 280', 'More From This Seller', /Meet Your Seller|Listed By/],
  ['Grady White Freedom 235', 'Listed By', /Meet Your Seller/],
] as const) {
  test(`the seller of a ${name}: ${shown}`, async ({ page }) => {
    await openBoat(page, name);
    // Has to come first: on a page still loading, the count of 0 below would hold without proving
    // anything.
    await expect(page.getByText(shown)).toBeAttached();
    await expect(page.getByText(hidden)).toHaveCount(0);
  });
}

test('two quick taps call once, and who comes back can call again', async ({ app, page }) => {
  await openBoat(page, 'Grady White Freedom 235');
  await sheet(page).click();
  for (const number of [
    page.getByTestId('call_button'),
    page.getByRole('link', { name: /^Call / }),
  ]) {
    await number.scrollIntoViewIfNeeded();
    await tapTwice(number);
    // Long enough for the next click to count as a new call and not as part of the double tap.
    await page.waitForTimeout(1500);
    await number.click();
  }
  const leads = (await app.calls('firebase')).filter(({ args }) => args[0] === 'phone_lead');
  // Two ways to call, each with one call for the double tap and one for the later click: 2 * 2 =
  // 4.
  expect(leads).toHaveLength(4);
  expect(await app.calls('device.links.open')).toHaveLength(4);
});

test('a dealer without other boats has none of other sellers', async ({ app, page }) => {
  // The table above expects "More From This Seller" for this same boat. With this request failing,
  // the page must fall back to similar boats and drop that heading.
  await app.control('POST', 'rules', { path: '/app/mobile/related/boats', status: 500 });
  await openBoat(page, 'Boston Whaler Outrage 280');
  await expect(page.getByText('Similar Boats')).toBeAttached();
  await expect(page.getByText('More From This Seller')).toHaveCount(0);
});

test('a boat costs the same each month on its card and on its page', async ({ page }) => {
  const card = page.getByTestId(/^boat_result_card_/).filter({ hasText: 'Montauk 170' });
  await findBoat(page, 'Boston Whaler Montauk 170');
  const payment = /\$[\d,]+\/mo/;
  const [shown] = payment.exec((await card.textContent())!)!;
  await openBoat(page, 'Boston Whaler Montauk 170');
  // Waits for the details, so that the header is compared once they are in and not while it may
  // still repeat the card's own figure.
  await expect(page.getByTestId('loan_calculator_container')).toBeAttached();
  await expect(page.getByTestId('boat-details-header-wrapper')).toContainText(shown);
});

test('an empty record is no boat', async ({ app, page }) => {
  // A successful answer without content must not be taken for the boat. The rule applies once, so
  // the details can only come from asking again.
  await app.control('POST', 'rules', { path: ANY_BOAT, status: 200, body: {}, times: 1 });
  await openFirstBoat(app);
  await expect(page.getByText('Payment Calculator')).toBeAttached();
  await expect(page.getByTestId('boat-details-header-wrapper')).toContainText(/^20\d\d /);
});

test('a boat whose details fail keeps what its card told, and can be tried again', async ({
  app,
  page,
}) => {
  // Without `times` the failure lasts until the rules are deleted below, which must happen before
  // the retry is pressed.
  await app.control('POST', 'rules', { path: ANY_BOAT, status: 500 });
  const card = page.getByTestId('boat_result_card_0').locator('img').first();
  const photo = (await card.getAttribute('src'))!;
  await openFirstBoat(app);
  const failure = page.getByTestId('boat_error_container');
  await expect(failure).toContainText('The details of this boat could not be loaded.');
  await expect(failure).toContainText(/20\d\d .*\$\d/);
  await expect(failure.locator('img').first()).toHaveAttribute('src', photo);

  await app.control('DELETE', 'rules');
  await failure.getByText('Try Again?').click();
  await expect(page.getByText('Payment Calculator')).toBeAttached();
});

test('the payment follows what is typed, key by key', async ({ page }) => {
  await openBoat(page, 'Sea Ray Sundancer 320');
  await sheet(page).click();
  const enter = async (field: string, text: string) => {
    // `fill` only empties the field. The text is then typed one key at a time, so the app also
    // handles each unfinished value on the way.
    await page.getByTestId(`${field}_input`).fill('');
    await page.getByTestId(`${field}_input`).pressSequentially(text);
  };
  await enter('purchase_price', '40000');
  await enter('loan_term_months', '180');
  // More than the bare 40,000 / 180 = 222.22 a month, so the label isn't just the price divided by
  // the term.
  await expect(page.getByTestId('text_amount_label')).toHaveText('$370.58');
  // Typing passes through "1500." and "1500.5". Neither the dot nor the last zero may be lost, and
  // the loan becomes 40,000 - 1,500.50 = 38,499.50.
  await enter('down_payment', '1500.50');
  await expect(page.getByTestId('down_payment_input')).toHaveValue('1500.50');
  await expect(page.getByTestId('loan_amount')).toHaveText('$38,499.50');
});

test('a drag with the mouse presses nothing', async ({ page }) => {
  await openBoat(page, 'Sea Ray Sundancer 320');
  // The line moves with the sheet, so its position is read only after the sheet has settled.
  await page.waitForTimeout(600);
  const line = (await page.getByTestId('monthly-payment-pressable').last().boundingBox())!;
  await page.mouse.move(line.x + 20, line.y + 8);
  await page.mouse.down();
  // Moves in ten steps, so that the page sees a drag and not a single jump. The sheet goes up with
  // it, and letting go must not count as a press on the line where it began.
  await page.mouse.move(line.x + 20, 300, { steps: 10 });
  await page.mouse.up();
  await expect.poll(() => topOf(page)).toBeCloseTo(915 * 0.15, 0);
  await expect(page.getByTestId('monthly-payment-tooltip')).toHaveCount(0);
  // Shows that the line does react to a plain click, so the missing tooltip above was due to the
  // drag.
  await page.getByTestId('monthly-payment-pressable').last().click();
  await expect(page.getByTestId('monthly-payment-tooltip')).toBeVisible();
});
