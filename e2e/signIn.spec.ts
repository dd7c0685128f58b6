/*
 * Walks through signing up, signing in, confirming an account, resetting a password, Google
 * sign-in and signing in as a guest, as a user would in the browser. A test opens the app through
 * `app`, works the page by test ids and texts, and then compares what is on screen with the
 * requests that were recorded. Failures are staged through `app.control`: a rule makes chosen
 * requests fail, hang or arrive late, and has to be in place before the press that triggers them.
 * Rules given `times` run out by themselves; the others stay until they are deleted.
 */
import type { Page } from '@playwright/test';

import { type App, barTab, expect, test } from './app.ts';
import { openResults } from './boats.ts';

const BELLA = 'bella.buyer@test.example';
const SAM = 'sam.seller@test.example';
const PASSWORD = 'Passw0rd1';

/**
 * The tests wait for this bar as the sign that a sign-in went through and the form is gone.
 */
const home = (page: Page) => page.getByTestId('navigation-bar');

/**
 * Leaves the form unsent, so that a test can choose between the button, a double press and Enter.
 */
const fillIn = async (page: Page, email: string, password: string) => {
  await page.getByTestId('email_input').fill(email);
  await page.getByTestId('password_input').fill(password);
};

/**
 * Sends the form with Enter from the password field, which works on the sign-up form as well.
 * `fill` replaces earlier text, so a second call needs no clearing.
 */
const signIn = async (page: Page, email: string, password = PASSWORD) => {
  await fillIn(page, email, password);
  await page.getByTestId('password_input').press('Enter');
};

/** The sign-in service's operations so far, in order. */
const operations = async (app: App) =>
  (await app.requests('/cognito/')).map(({ headers }) => headers['x-amz-target']?.split('.')[1]);

test('a new account: weak password, good password, code, home', async ({ app, page }) => {
  await app.open({ appInstanceId: 'instance-1', iterableDeviceId: 'device-1' });
  await page.getByTestId('email_button').click();
  await page.getByText('Sign Up').click();
  await fillIn(page, 'new.sailor@test.example', 'weakpassword');
  await page.getByTestId('continue_button').click();
  // The red border is awaited first; the empty list after it then shows that the weak password was
  // refused without asking the service.
  await expect(page.getByTestId('password_input')).toHaveCSS('border-color', 'rgb(254, 0, 0)');
  expect(await operations(app)).toEqual([]);

  await page.getByTestId('password_input').fill(PASSWORD);
  // Pressed twice on purpose: the list of operations further down must still hold a single
  // `SignUp`.
  await page.getByTestId('continue_button').dblclick();
  await expect(page.getByText('new.sailor@test.example')).toBeVisible();
  // Five digits are one too few. The app refuses them by itself, so this attempt adds no
  // `ConfirmSignUp` to the list below.
  await page.getByTestId('code_input').fill('12345');
  await page.getByTestId('verify_button').click();
  await expect(page.getByTestId('code_error')).toHaveText('Code format is invalid');
  await page.getByTestId('code_input').fill('123456');
  await page.getByTestId('verify_button').dblclick();

  await expect(home(page)).toBeVisible();
  await expect(page.getByText('You have been successfully signed in.')).toBeVisible();
  // Two double presses and two refused entries leave three operations. `InitiateAuth` comes
  // without another form, because the app signs in with the password typed at sign-up.
  expect(await operations(app)).toEqual(['SignUp', 'ConfirmSignUp', 'InitiateAuth']);

  const reports = () => app.requests('/secured/user/installation');
  await expect.poll(reports).toHaveLength(1);
  await page.reload();
  await expect(home(page)).toBeVisible();
  await expect.poll(() => app.requests('/secured/user/profile')).not.toHaveLength(1);
  // Still one after the reload: starting again on the same device must not report the installation
  // a second time.
  expect(await reports()).toHaveLength(1);
});

test('who types before a slow device has caught up keeps every letter', async ({ app, page }) => {
  await app.open();
  await page.getByTestId('email_button').click();
  const email = page.getByTestId('email_input');
  // The field has to be there before the clock stops, since a screen that waits for a timer would
  // not appear afterwards.
  await expect(email).toBeVisible();
  await page.clock.install();
  // From here the page's timers fire only when the test moves the clock. The extra second keeps
  // the target ahead of the page's own time, as the clock cannot be paused in its past.
  await page.clock.pauseAt(Date.now() + 1000);
  await email.pressSequentially('bella');
  // Lets everything delayed by the first five letters happen at once. An update that wrote an
  // older text back would show up as missing letters in the final value.
  await page.clock.runFor(1000);
  // Types into whatever has the focus, without focusing the field again, so the field must also
  // have kept it.
  await page.keyboard.type('.buyer');
  await expect(email).toHaveValue('bella.buyer');
});

test('an account that is confirmed but not signed in only needs its password', async ({
  app,
  page,
}) => {
  await app.open();
  await page.getByTestId('email_button').click();
  await page.getByText('Sign Up').click();
  await signIn(page, 'new.sailor@test.example');
  // Set after the sign-up and for one use: it fails the automatic sign-in that follows the
  // confirmation, while the later press of the button gets a normal answer.
  await app.control('POST', 'rules', { target: 'InitiateAuth', times: 1, status: 400, body: {} });
  await page.getByTestId('code_input').fill('123456');
  await page.getByTestId('verify_button').click();

  await expect(page.getByTestId('code_error')).toHaveText(/account is confirmed/);
  // The address has been carried back to the form, which is why only the password is filled in
  // next.
  await expect(page.getByTestId('email_input')).toHaveValue('new.sailor@test.example');
  await page.getByTestId('password_input').fill(PASSWORD);
  await page.getByTestId('continue_button').click();
  await expect(home(page)).toBeVisible();
});

test('an account that was never confirmed is confirmed at its next sign-in', async ({
  app,
  page,
}) => {
  await app.open();
  await page.getByTestId('email_button').click();
  const una = 'una.pending@test.example';
  // Only the request for a new code is lost. The sign-in itself is answered, so the error comes
  // from the second step of the same press.
  await app.control('POST', 'rules', { target: 'ResendConfirmationCode', drop: true });
  await signIn(page, una);
  // Leaves out the first letter, so that both "Network" and "network" match.
  await expect(page.getByTestId('code_error')).toContainText('etwork');
  await app.control('DELETE', 'rules');
  // Empties the record, so that the lost request for a code does not count in `codes`.
  await app.control('DELETE', 'requests');
  await page.getByTestId('continue_button').click();
  await expect(page.getByText('An email was sent with a verification code.')).toBeVisible();
  const codes = async () =>
    (await operations(app)).filter((name) => name === 'ResendConfirmationCode').length;
  expect(await codes()).toBe(1);

  await app.emit('back');
  await page.getByText('Sign Up').click();
  // Signing up again with the waiting address asks for one more code, which takes the count from 1
  // to 2.
  await signIn(page, una);
  await page.getByTestId('code_input').fill('123456');
  expect(await codes()).toBe(2);
  await page.getByTestId('verify_button').click();
  await expect(home(page)).toBeVisible();
});

test('an account that was never confirmed is confirmed before its password is reset', async ({
  app,
  page,
}) => {
  await app.open();
  await page.getByTestId('email_button').click();
  await page.getByText('Forgot Password?').click();
  await page.getByTestId('email_input').fill('una.pending@test.example');
  await page.getByTestId('reset_button').click();
  await expect(page.getByText('An email was sent with a verification code.')).toBeVisible();
  await page.getByTestId('code_input').fill('123456');
  // No password was typed on this path, so the confirmation cannot go on to a sign-in; it ends at
  // the form with a message instead.
  await page.getByTestId('verify_button').click();

  await expect(page.getByTestId('code_error')).toHaveText(/account is confirmed/);
  await page.getByText('Forgot Password?').click();
  // The address is not typed again: the form must have kept it. The same button now leads to the
  // reset, because the account is confirmed.
  await page.getByTestId('reset_button').click();
  await expect(page.getByText('Reset Password')).toBeVisible();
});

test('a forgotten password is replaced, and the new one signs in', async ({ app, page }) => {
  await app.open();
  await page.getByTestId('email_button').click();
  // An unfinished address is carried over to the reset form as it stands, and its format is
  // checked only when the reset is asked for.
  await page.getByTestId('email_input').fill('bella');
  await page.getByText('Forgot Password?').click();
  await expect(page.getByTestId('email_input')).toHaveValue('bella');
  await page.getByTestId('reset_button').click();
  await expect(page.getByTestId('email_error')).toHaveText('Email format is invalid');
  await page.getByTestId('email_input').fill(BELLA);
  await page.getByTestId('reset_button').click();

  // Six digits pass the format check, so this code is refused only after it is sent. Before that,
  // the repeated password lacks its last letter, which must keep the button disabled.
  await page.getByTestId('code_input').fill('000000');
  await page.getByTestId('password_input').fill('NewPassw0rd');
  await page.getByTestId('confirm_password_input').fill('NewPassw0r');
  await expect(page.getByTestId('verify_button')).toBeDisabled();
  await page.getByTestId('confirm_password_input').fill('NewPassw0rd');
  await page.getByTestId('verify_button').click();
  await expect(page.getByTestId('code_error')).toBeVisible();

  // Only the code is replaced; both password fields must have survived the refused attempt.
  await page.getByTestId('code_input').fill('123456');
  await page.getByTestId('verify_button').click();
  await expect(page.getByText('Password changed. Please sign in.')).toBeVisible();
  // Uses the default, which is the old password, to show that it no longer works.
  await signIn(page, BELLA);
  await expect(page.getByTestId('code_error')).toHaveText('Incorrect username or password.');
  await signIn(page, BELLA, 'NewPassw0rd');
  await expect(home(page)).toBeVisible();
});

test('Google: closing its page changes nothing, going through it signs in', async ({
  app,
  page,
}) => {
  await app.open();
  // The day's loan rate is stored whenever it arrives.
  const device = () =>
    page.evaluate(() =>
      JSON.stringify(
        Object.entries(localStorage)
          .filter(([key]) => !key.endsWith('corvex-data-rates'))
          .sort(),
      ),
    );
  await expect(page.getByTestId('google_button')).toBeVisible();
  // The entries are sorted because `localStorage` promises no order of keys; otherwise two equal
  // states could give different texts.
  const before = await device();

  await page.getByTestId('google_button').dblclick();
  // A locator that matches two elements makes the click fail, so this also shows that the double
  // press opened a single page.
  await page.getByRole('button', { name: 'Close browser' }).click();
  await expect(page.getByTestId('login-panel')).toBeVisible();

  const hostedPage = page.frameLocator('iframe').getByText('Continue as Gil Testgoogle');
  // Tries the three steps together until they succeed, as the app may need a moment after the
  // closing before its storage is as it was and the button responds. The limit of 500 ms keeps a
  // press without effect from using up the longer default wait.
  await expect(async () => {
    expect(await device()).toBe(before);
    await page.getByTestId('google_button').click();
    await expect(hostedPage).toBeVisible({ timeout: 500 });
  }).toPass();
  await hostedPage.click();
  await expect(home(page)).toBeVisible();
});

test('after an expired sign-in nothing of the former user is left for the next', async ({
  app,
  page,
}) => {
  await app.open();
  await page.getByTestId('email_button').click();
  await signIn(page, BELLA);
  await expect(home(page)).toBeVisible();
  await expect.poll(() => app.requests('/secured/user/profile')).not.toHaveLength(0);
  // Kept for the end of the test, where no request made for Sam may carry it.
  const bellasToken = (await app.requests('/secured/user/profile'))[0]!.headers.authorization;

  await app.control('POST', 'rules', { path: '/secured/user', status: 401, times: 1 });
  // Both rules must be set before the reload that meets them. The delayed profile is meant to
  // arrive after Bella's session has ended, when it could overwrite the next user's data.
  await app.control('POST', 'rules', { path: '/secured/user/profile', delay: 3000, times: 1 });
  await page.reload();
  await expect(page.getByText('Please Login Again')).toHaveCount(1);
  await page.getByRole('button', { name: 'Log In' }).click();
  await page.getByTestId('email_button').click();
  // Bella's last requests may still have been on their way until here.
  await app.control('DELETE', 'requests');
  await signIn(page, SAM);
  await expect(home(page)).toBeVisible();
  // As long as the delay of the profile, which began earlier, so the late answer has had its
  // chance to do harm before the checks.
  await page.waitForTimeout(3000);

  await expect(page.getByText('Please Login Again')).toHaveCount(0);
  const tokens = (await app.requests(/^\/(secured|app)\//)).map(
    ({ headers }) => headers.authorization,
  );
  // Without this, an empty list would satisfy the next check and prove nothing. The search for
  // Sam's address in the storage does the same for the last one.
  expect(tokens).not.toHaveLength(0);
  expect(tokens).not.toContain(bellasToken);
  const stored = await page.evaluate(() => JSON.stringify(localStorage));
  expect(stored).toContain(SAM);
  expect(stored).not.toContain(BELLA);
});

test('without an answer the typed texts stay, and the next press signs in', async ({
  app,
  page,
}) => {
  await page.setViewportSize({ width: 412, height: 500 });
  await app.open();
  await page.getByTestId('email_button').click();
  await page.getByTestId('continue_button').click();
  await expect(page.getByTestId('code_error')).toHaveText('Email is required');

  // Has no `times`, so sign-in requests go unanswered until the rules are deleted below.
  await app.control('POST', 'rules', { path: '/cognito/', drop: true });
  await signIn(page, BELLA);
  await expect(page.getByTestId('code_error')).toContainText('etwork');
  await expect(page.getByTestId('email_input')).toHaveValue(BELLA);

  await app.control('DELETE', 'rules');
  // Nothing is typed again, so success here also proves that the password was kept, which is not
  // checked directly.
  await page.getByTestId('continue_button').click();
  await expect(home(page)).toBeVisible();
});

test('what a guest liked is liked with the sign-in, unless the prompt for it was closed', async ({
  app,
  page,
}) => {
  await openResults(app);
  const hearts = page.getByTestId('like_button');
  // Leaves out requests that only read the liked boats.
  const sent = async () =>
    (await app.requests('/secured/user/liked/boats'))
      .filter(({ method }) => method === 'POST')
      .map(({ query }) => query);

  await hearts.nth(0).click();
  // Closing the prompt gives up the first like. Only the second heart may be sent later, hence the
  // single entry `boats=1102`.
  await page.getByTestId('close-login-modal-button').click();
  await hearts.nth(1).click();
  await page.getByTestId('login-modal').getByTestId('email_button').click();
  // The space after the address is deliberate: the sign-in has to succeed in spite of it.
  await signIn(page, `${BELLA} `);

  await expect(page.getByTestId('login-modal')).toBeHidden();
  await expect.poll(sent).toEqual(['boats=1102']);
});

test('who reads the terms first still gets the like and the saved search with the sign-in', async ({
  app,
  page,
}) => {
  await openResults(app);
  const readTerms = async () => {
    await page.getByTestId('login-modal').getByText('Terms and Conditions').click();
    await page.getByTestId('close_button').click();
  };
  await page.getByTestId('like_button').first().click();
  // Leaves the prompt for the terms and returns, which must not count as closing it: the waiting
  // like has to survive.
  await readTerms();

  await page.getByTestId('results_filter_button').click();
  await page.getByTestId('used_pill').click();
  // Leaving the changed filters leads to the field for naming the search, so the search is saved
  // from there.
  await page.getByTestId('cancel_button').click();
  await page.getByTestId('name_input').fill('Used boats');
  await page.getByTestId('bottom-tab-footer-apply').click();
  await readTerms();

  await barTab(page, 'My Boats').filter({ visible: true }).click();
  // Opens the prompt from a third place. One sign-in must then send both the like and the search
  // that were left waiting.
  await page.getByTestId('do-more-card-tap-button').click();
  await page.getByTestId('login-modal').getByTestId('email_button').click();
  await signIn(page, BELLA);
  const sent = async (path: string) =>
    (await app.requests(path)).filter(({ method }) => method === 'POST');
  await expect.poll(() => sent('/secured/user/liked/boats')).toHaveLength(1);
  // `toMatchObject` accepts further fields in the body but not further entries in the list, so a
  // search saved twice would fail.
  await expect
    .poll(() => sent('/secured/user/saved/searches'))
    .toMatchObject([{ body: { name: 'Used boats', searchParams: { condition: 'used' } } }]);
});
