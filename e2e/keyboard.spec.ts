/*
 * Checks, for one form after another, that a field low on the page can still be seen once the
 * on-screen keyboard is open. Each test turns the keyboard on when it opens the app, finds its own
 * way to a form and ends in `typeInto`, which does the measuring. That helper needs a field that
 * can be scrolled to the lower half of the window and a keyboard that does not cover it yet.
 */
import type { Locator, Page } from '@playwright/test';

import { barTab, expect, test } from './app.ts';
import { openResults, writeToSeller } from './boats.ts';
import { storeAccount } from './storedAccount.ts';

const keyboard = (page: Page) => page.getByTestId('keyboard');

/** Presses a field where the keyboard is about to be, and types into it where it then is. */
const typeInto = async (page: Page, field: Locator, text: string) => {
  // The keyboard is taken to be 300 high, so in a window of 600 its upper edge lies at 300. The
  // field must reach below that line before the tap and end above it afterwards.
  const top = page.viewportSize()!.height - 300;
  await field.evaluate((element) => {
    // Above the buttons that some pages keep at their lower end.
    element.style.scrollMarginBottom = '140px';
    // The field's lower edge comes to rest 140px above the end of the scrolling area if the page
    // scrolls that far: at about 460 of 600, still below the line at 300.
    element.scrollIntoView({ block: 'end' });
  });
  // The position is read once and then tapped by coordinates, so the page has to be at rest by
  // now.
  await page.waitForTimeout(500);
  const { x, y, width, height } = (await field.boundingBox())!;
  // A field that is above the keyboard anyway would pass without the app doing anything, so such a
  // start counts as a failure.
  expect(y + height).toBeGreaterThan(top);
  // A tap through the locator could scroll the field first and undo the position that was just set
  // up.
  await page.touchscreen.tap(x + width / 2, y + height / 2);
  await expect(keyboard(page)).toBeVisible();

  // Looks up what is drawn 4px above the middle of the field's lower edge. If something covers
  // that point, or it lies outside the window, the result is `Infinity` and the poll goes on: a
  // bare edge at 280 passes, a covered one at 280 does not.
  const lowestSeenPoint = () =>
    field.evaluate((element) => {
      const { left, width, bottom } = element.getBoundingClientRect();
      const isSeen = element.contains(document.elementFromPoint(left + width / 2, bottom - 4));
      return isSeen ? bottom : Infinity;
    });
  // The extra pixel allows for fractions: an edge at 300.5 still passes.
  await expect.poll(lowestSeenPoint).toBeLessThan(top + 1);
  // Selecting everything first makes the text replace what the field already holds. The keys go to
  // whatever has the focus, so the tap must have given it to the field.
  await page.keyboard.press('ControlOrMeta+A');
  await page.keyboard.type(text);
};

// On a small phone the keyboard covers half of the window.
test.use({ viewport: { width: 360, height: 600 } });

test('the lowest field of the filters stays in sight', async ({ app, page }) => {
  await openResults(app, { keyboard: true });
  await page.getByTestId('results_filter_button').click();
  for (const section of ['length', 'year', 'price']) {
    await page.getByTestId(`${section}_dropdown_button`).click();
  }
  await typeInto(page, page.getByTestId('price_input_high'), '90000');
  await expect(page.getByTestId('price_input_high')).toHaveValue('$90,000');
  await page.getByRole('button', { name: 'Close', exact: true }).click();

  await page.getByTestId('results_save_button').click();
  await expect(keyboard(page)).toBeVisible();
  // The dialog for the name opens with the keyboard already up. The back key has to close the
  // keyboard alone and leave the dialog, so that `typeInto` can start from a field that is not
  // covered yet.
  await app.emit('back');
  await expect(keyboard(page)).toHaveCount(0);
  await typeInto(page, page.getByTestId('name_input'), 'Bay boats');
});

test('the lowest field of the loan calculator stays in sight', async ({ app, page }) => {
  await openResults(app, { keyboard: true });
  await page.getByTestId('boat_result_card_0').click();
  const handle = page.getByTestId('boat_details_handle');
  // The press raises the sheet until its handle is at 15% of the window, which is 90 of 600; the
  // poll below accepts a difference of less than half a pixel.
  await handle.click();
  // Its content scrolls once the sheet is at rest; boats that come later move what is below them.
  await expect.poll(async () => (await handle.boundingBox())!.y).toBeCloseTo(600 * 0.15, 0);
  await page.waitForLoadState('networkidle');
  await page.waitForTimeout(300);
  await typeInto(page, page.getByTestId('interest_rate_input'), '5');
});

test('the lowest field of the sign-in stays in sight', async ({ app, page }) => {
  await app.open({ keyboard: true });
  await page.getByTestId('email_button').click();
  await typeInto(page, page.getByTestId('password_input'), 'secret');
});

test('the lowest field of the sign-in over a page stays in sight', async ({ app, page }) => {
  await openResults(app, { keyboard: true });
  await page.getByTestId(/like/).first().click();
  await page.getByTestId('email_button').click();
  await typeInto(page, page.getByTestId('password_input'), 'secret');
});

test('the lowest field of a message to a seller stays in sight', async ({ app, page }) => {
  await storeAccount(app);
  await app.open({ keyboard: true });
  await barTab(page, 'Search').click();
  await page.getByTestId('boat_result_card_0').click();
  await page.getByTestId('message_button').click();
  await typeInto(page, page.getByTestId('message_overlay').locator('textarea'), 'Still for sale?');
});

test('the field of a conversation stays in sight', async ({ app, page }) => {
  await storeAccount(app);
  await app.open({ keyboard: true });
  await barTab(page, 'My Boats').click();
  await page.getByTestId('tab_inbox_button').click();
  await page.getByTestId('inbox-message').first().click();
  await typeInto(page, page.getByTestId('message-input'), 'Is it still for sale?');
});

test('a field of a seller’s own listing stays in sight', async ({ app, page }) => {
  await storeAccount(app, 'sam.seller@test.example');
  await app.open({ keyboard: true, remoteConfig: { enableFSBOInApp: 'true' } });
  await barTab(page, 'My Boats').click();
  await page.getByTestId('tab_sale_button').click();
  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  // Waits for the listing's own text, because data that arrives later could move the field or
  // overwrite what is typed.
  await expect(page.getByText('Clean boat.')).toBeVisible();
  await typeInto(page, page.getByLabel('Zip', { exact: true }), '33101');
});

test('the lowest field of the profile stays in sight', async ({ app, page }) => {
  await storeAccount(app);
  await app.open({ keyboard: true });
  await barTab(page, 'My Boats').click();
  await page.getByTestId('my_profile').click();
  await page.getByTestId('more-cell-profile').click();
  // The name shows that the profile has loaded, so the zip code is not replaced after it was
  // typed.
  await expect(page.getByTestId('first_name_input')).toHaveValue('Bella');
  await typeInto(page, page.getByTestId('zip_code_input'), '33101');
});

test('the lowest field of a saved search stays in sight', async ({ app, page }) => {
  await storeAccount(app);
  await app.open({ keyboard: true });
  // The push is meant for a running app, so the test waits until the app has drawn its navigation.
  await expect(page.getByTestId('navigation-bar')).toBeVisible();
  const push = { url: 'https://links.quaymart.example/matches', payload: { search_id: '7' } };
  await app.emit('push', push);
  await page.getByTestId('header_action_button').click();
  await page.getByTestId('price_dropdown_button').click();
  await typeInto(page, page.getByTestId('price_input_high'), '90000');
});

test('the zip code of the first questions stays in sight', async ({ app, page }) => {
  await app.open({ keyboard: true, remoteConfig: { enableOnboardingScreen: 'true' } });
  await page.getByTestId('onboarding_option_Yes').click();
  await typeInto(page, page.getByTestId('onboarding_zip_location_input'), '33101');
});

test('the free answer of the questions after a message stays in sight', async ({ app, page }) => {
  await openResults(app, {
    keyboard: true,
    remoteConfig: { enablePostLead: 'true', enableNewContactForm: 'true' },
  });
  await page.getByTestId('boat_result_card_0').click();
  await writeToSeller(page, 'Gus', 'gus@test.example');
  // A finger, unlike the mouse, leaves the keyboard and so the button in place until it is lifted.
  await page.getByTestId('contact_seller_button').tap();
  await expect(page.getByText('Request Sent')).toBeVisible();
  // Text boxes of pages that lie hidden underneath are left out, and of the visible ones the last
  // in the document is taken.
  await typeInto(page, page.getByRole('textbox').filter({ visible: true }).last(), 'Miami');
});
