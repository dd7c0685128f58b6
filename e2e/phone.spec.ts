/*
 * Covers what a phone adds to a web page: the on-screen keyboard, the back key, room for a finger
 * and enlarged texts. The last test changes the text sizes in the page and then measures whether
 * texts still fit their boxes.
 */
import type { Locator, Page } from '@playwright/test';

import { expect, test } from './app.ts';
import { openResults } from './boats.ts';

test('the code field gets its keyboard back after the back key', async ({ app, page }) => {
  await app.open({ keyboard: true });
  await page.getByTestId('email_button').click();
  await page.getByTestId('email_input').fill('una.pending@test.example');
  await page.getByTestId('password_input').fill('Passw0rd1');
  await page.getByTestId('password_input').press('Enter');
  const keyboard = page.getByTestId('keyboard');
  const firstDigit = page.getByRole('button', { name: 'Digit 1' });
  await firstDigit.click();
  await expect(keyboard).toBeVisible();
  await app.emit('back');
  await expect(keyboard).toHaveCount(0);
  // The same digit is pressed again, so the keyboard has to return even if the focus never left
  // the field.
  await firstDigit.click();
  await expect(keyboard).toBeVisible();
});

test('the back key closes a sheet that is still sliding in', async ({ app, page }) => {
  await openResults(app);
  // Everything happens in one call inside the page, because round trips from the test could miss
  // the short slide. The watcher starts before the click, looks once per frame and stops
  // rescheduling itself when the sheet is there.
  await page.evaluate(() => {
    const pressBack = () => {
      // A web modal handles the back key only once it has role=dialog.
      if (document.querySelector('[role=dialog] [data-testid=bottom_sheet_modal]')) {
        setTimeout(() => window.quaymartTest.emit('back'), 50);
      } else requestAnimationFrame(pressBack);
    };
    pressBack();
    document.querySelector<HTMLElement>('[data-testid=results_sort_button]')!.click();
  });
  await expect(page.getByTestId('bottom_sheet_modal')).toHaveCount(0);
  await expect(page.getByTestId('boat_result_card_0')).toBeVisible();
});

test('heart and payment mark have 48 points to press, and names', async ({ app, page }) => {
  await openResults(app);
  // Names match by part, so "Like 20" finds a heart whose label goes on with a model year such as
  // 2019.
  for (const name of ['Like 20', 'About the monthly payment']) {
    const { width, height } = (await page.getByRole('button', { name }).first().boundingBox())!;
    // The shorter side decides: 60 by 40 would fail.
    expect(Math.min(width, height)).toBeGreaterThanOrEqual(48);
  }
});

/** Lets the texts grow as the phone's setting does. */
const enlargeTexts = (page: Page) =>
  page.evaluate(() => {
    const texts = [...document.querySelectorAll<HTMLElement>('[dir=auto]')];
    // All sizes are read before one is changed. A text inside another can inherit its size, and
    // would otherwise grow twice: 16px to 24px, then to 36px.
    const sizes = texts.map((text) => {
      const { fontSize, lineHeight } = getComputedStyle(text);
      return [parseFloat(fontSize) * 1.5, parseFloat(lineHeight) * 1.5] as const;
    });
    texts.forEach((text, index) => {
      const [fontSize, lineHeight] = sizes[index]!;
      text.style.fontSize = `${fontSize}px`;
      // A line height of "normal" parses to NaN and is left alone, so it follows the font size.
      if (lineHeight) text.style.lineHeight = `${lineHeight}px`;
    });
  });

/** How far the texts stand out of their box. */
const overhang = (box: Locator) =>
  box.evaluate((element) => {
    // Only top and bottom are compared. A box from 100 to 140 with a text from 96 to 138 gives 4;
    // zero or less means that each text fits.
    const outer = element.getBoundingClientRect();
    return Math.max(
      ...[...element.querySelectorAll('[dir=auto]')].map((text) => {
        const inner = text.getBoundingClientRect();
        return Math.max(outer.top - inner.top, inner.bottom - outer.bottom);
      }),
    );
  });

test('large texts are not cut in tags, buttons and cards', async ({ app, page }) => {
  await openResults(app);
  await enlargeTexts(page);
  expect(await overhang(page.getByTestId('card_tag_Featured').first())).toBeLessThanOrEqual(0);

  await page.getByTestId('results_filter_button').click();
  // Only texts already in the page are enlarged, so a sheet or page that is drawn later needs
  // another call.
  await enlargeTexts(page);
  expect(await overhang(page.getByTestId('search_button'))).toBeLessThanOrEqual(0);
  await page.getByRole('button', { name: 'Close', exact: true }).click();

  await page.getByTestId('boat_result_card_1').click();
  await page.getByTestId('boat_details_handle').click();
  const card = page.getByTestId(/^boat_detail_card_/).first();
  await card.scrollIntoViewIfNeeded();
  await enlargeTexts(page);
  expect(await overhang(card)).toBeLessThanOrEqual(0);
});
