/*
 * Takes a newcomer through the four onboarding questions, with steps back, a skipped question and
 * a corrected place. It then compares the stored answers and reloads to see that the questions
 * don't return.
 */
import { expect, test } from './app.ts';

/**
 * Runs inside the page by way of page.evaluate, so it must not use anything from this module.
 */
const stored = () => JSON.parse(localStorage.getItem('@onboarding_state') ?? 'null');

test('a newcomer answers four questions, once', async ({ app, page }) => {
  await app.open({
    remoteConfig: { enableOnboardingScreen: 'true' },
    'permissions.location': 'granted',
    position: { coords: { latitude: 25.77, longitude: -80.19 } },
  });
  await expect(page.getByTestId('welcome_message_container')).toBeVisible();
  await expect(page.getByText('1 of 4')).toBeVisible();
  // No question comes before the first, so the back key leaves it standing.
  await app.emit('back');
  await expect(page.getByTestId('welcome_message_container')).toBeVisible();

  // Two quick presses are one answer.
  await page.getByTestId('onboarding_option_Yes').dblclick();
  await expect(page.getByText('2 of 4')).toBeVisible();
  await page.getByTestId('use_my_location_button').click();
  await expect(page.getByText('Miami, FL')).toBeVisible();
  // Four digits are no full zip code: the place found before disappears, and the submit button
  // stays away until "02108" is complete.
  await page.getByTestId('onboarding_zip_location_input').fill('0210');
  await expect(page.getByText('Miami, FL')).toHaveCount(0);
  await expect(page.getByTestId('onboarding_zip_location_submit_button')).toHaveCount(0);
  await page.getByTestId('onboarding_zip_location_input').fill('02108');
  await page.getByTestId('onboarding_zip_location_submit_button').click();

  await expect(page.getByText('3 of 4')).toBeVisible();
  await app.emit('back');
  await expect(page.getByTestId('onboarding_zip_location_input')).toHaveValue('02108');
  // The first press passes the second question and keeps its "02108". The next one skips the
  // third, which is why purchaseTimeframe is stored as an empty string.
  await page.getByTestId('header_action_button').click();
  await expect(page.getByText('3 of 4')).toBeVisible();
  await page.getByTestId('header_action_button').click();
  await expect(page.getByText('4 of 4')).toBeVisible();
  await expect(page.getByTestId('header_action_button')).toHaveCount(0);
  await page.getByTestId('onboarding_option_Maybe').click();

  await expect(page.getByTestId('guest_button')).toBeVisible();
  expect(await page.evaluate(stored)).toEqual({
    boatOwnership: 'Yes',
    boatingRegion: '02108',
    purchaseTimeframe: '',
    boatFinancing: 'Maybe',
    isCompleted: true,
  });
  await page.reload();
  await expect(page.getByTestId('guest_button')).toBeVisible();
});
