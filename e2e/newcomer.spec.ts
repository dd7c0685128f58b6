/*
 * Leads a newcomer from the onboarding questions through the guest entry to a message to a seller.
 * It opens the sandbox's address directly instead of using the `app` fixture, so it starts and
 * closes a sandbox of its own.
 */
import { NEW_PHONE } from '../sandbox/newPhone.ts';
import { startSandbox } from '../sandbox/server.ts';
import { expect, test } from './app.ts';
import { writeToSeller } from './boats.ts';

const BERLIN = { latitude: 52.52, longitude: 13.4 };

test.use({ permissions: ['geolocation'], geolocation: BERLIN });

test('whoever opens the app by hand meets its questions, and boats nearby wherever they are', async ({
  page,
}) => {
  const sandbox = await startSandbox({ generated: 0, startValues: NEW_PHONE });
  await page.goto(sandbox.url);
  await page.getByTestId('onboarding_option_Yes').click();
  await page.getByTestId('use_my_location_button').click();
  // The browser reports Berlin, yet the place found is Miami: the app's position does not follow
  // the browser's here.
  await expect(page.getByText('Miami, FL')).toBeVisible();
  await page.getByTestId('onboarding_zip_location_submit_button').click();
  await expect(page.getByText('3 of 4')).toBeVisible();
  // The header button passes over the third question without an answer.
  await page.getByTestId('header_action_button').click();
  await page.getByTestId('onboarding_option_Maybe').click();

  await page.getByTestId('guest_button').click();
  await page.getByText('Sea Ray 2019').click();
  await writeToSeller(page, 'Gus Guest', 'gus@test.example');
  await page.getByTestId('contact_seller_button').click();
  await expect(page.getByText('Do you own a boat?')).toBeVisible();
  await sandbox.close();
});
