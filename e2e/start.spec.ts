/*
 * Opens the app and waits until the name Quaymart shows.
 */
import { expect, test } from './app.ts';

test('the first screen appears', async ({ app, page }) => {
  await app.open();
  await expect(page.getByText('Quaymart')).toBeVisible();
});
