import type { Page } from '@playwright/test';

import { type App, barTab, expect } from './app.ts';
import { storeAccount, storeGuest } from './storedAccount.ts';

export const showResults = async ({ page }: App) => {
  await barTab(page, 'Search').click();
  await expect(page.getByTestId('boat_result_card_0')).toBeVisible({ timeout: 30_000 });
};

interface Start {
  /** Further boats in the sandbox. */
  generated?: number;
  isGuest?: boolean;
  /** Test values, as `app.open` takes them. */
  [value: string]: unknown;
}

/** Starts the app and goes to the results. */
export const openResults = async (
  app: App,
  { generated, isGuest = true, ...values }: Start = {},
) => {
  if (generated) await app.control('POST', 'reset', { generated });
  await (isGuest ? storeGuest(app) : storeAccount(app));
  await app.open(values);
  await showResults(app);
};

/** Scrolls through the results to a boat, and stops there. */
export const findBoat = async (page: Page, name: string) => {
  const title = page
    .getByTestId(/^boat_result_card_/)
    .getByText(name)
    .locator('visible=true');
  await page.mouse.move(200, 500);
  await expect(async () => {
    // A card that a slow machine has scrolled past is still there.
    if (await title.count()) await title.scrollIntoViewIfNeeded({ timeout: 1000 });
    else await page.mouse.wheel(0, 300);
    await expect(title).toBeInViewport({ timeout: 100 });
  }).toPass({ intervals: [50] });
  return title;
};

/** Opens the message of a boat's page and says who writes. */
export const writeToSeller = async (page: Page, fullName: string, email?: string) => {
  await page.getByTestId('message_button').click();
  await page.getByTestId('fullName_input').fill(fullName);
  if (email) await page.getByTestId('email_input').fill(email);
  await page.getByTestId('phone_input').fill('5550101234');
};

export const openBoat = async (page: Page, name: string) => {
  await (await findBoat(page, name)).click();
  await expect(page.getByTestId('boat-details-header-wrapper')).toContainText(name);
};
