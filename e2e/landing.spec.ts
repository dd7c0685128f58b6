/*
 * Covers the ways through the landing page: in as a guest, in by email, and back again from the
 * pages it leads to. Each test opens the app without storing an account first, so the landing page
 * is what it meets.
 */
import { expect, test } from './app.ts';

test('a newcomer looks around as a guest, and the app remembers', async ({ app, page }) => {
  await app.open();
  await expect(page.getByTestId('landing_container')).toBeVisible();
  await expect(page.getByTestId('login-panel')).toBeVisible();
  // Both presses of the double click together may cause one login, which the count below checks.
  await page.getByTestId('guest_button').dblclick();

  await expect(page.getByTestId('navigation-bar')).toBeVisible();
  await expect(page.getByTestId('login-panel')).toHaveCount(0);
  const logins = (await app.calls('firebase')).filter(({ args }) => args[0] === 'login');
  expect(logins).toHaveLength(1);

  // A reload clears the page's memory, so the guest can be recognised only by what was stored.
  await page.reload();
  await expect(page.getByTestId('navigation-bar')).toBeVisible();
  await expect(page.getByTestId('landing_container')).toHaveCount(0);
  // A guest has no account, so nothing under the secured routes may have been asked for, neither
  // before nor after the reload.
  expect(await app.requests(/^\/secured\//)).toEqual([]);
});

test('who cannot be signed in, for the phone keeps nothing, hears of it', async ({ app, page }) => {
  await app.open();
  await expect(page.getByTestId('guest_button')).toBeVisible();
  // Makes writing to the phone's secure store fail until it is called with `false`. The failure
  // therefore meets both the guest and the email sign-in.
  const refuse = (isOn: boolean) =>
    page.evaluate((on) => window.quaymartTest!.fail('device.secureStore.setItem', on), isOn);
  await refuse(true);
  await page.getByTestId('guest_button').click();
  await expect(page.getByText('Your phone could not save the sign-in.')).toBeVisible();

  await page.getByTestId('email_button').click();
  await page.getByTestId('email_input').fill('bella.buyer@test.example');
  await page.getByTestId('password_input').fill('Passw0rd1');
  await page.getByTestId('continue_button').click();
  await expect(page.getByTestId('code_error')).toBeVisible();
  // The form keeps its entries after the failure, so pressing the button again is enough once the
  // store works.
  await refuse(false);
  await page.getByTestId('continue_button').click();
  await expect(page.getByTestId('navigation-bar')).toBeVisible();
});

test('the terms and the sign-in page lead back to the landing page', async ({ app, page }) => {
  await app.open();
  await page.getByTestId('terms_button').click();
  await expect(page.getByText('Terms & Conditions')).toBeVisible();
  await app.emit('back');

  await page.getByTestId('email_button').click();
  await page.getByText('Sign Up').click();
  await expect(page.getByText('Your password must contain:')).toBeVisible();
  // Back from signing up leads to the sign-in form first, not straight to the landing page.
  await app.emit('back');
  await expect(page.getByText('Forgot Password?')).toBeVisible();
  await page.getByTestId('back-login-modal-button').click();
  await expect(page.getByTestId('guest_button')).toBeVisible();
  await expect(page.getByTestId('login_control_container')).toHaveCount(0);
});
