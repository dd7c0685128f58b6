/*
 * Drives the app in a browser against the sandbox backend and checks the account pages, the units
 * of measure, and the finance and selling pages. Tests store an account or a guest first and open
 * the app afterwards, so most of them skip the sign-in form. From there they bend the backend's
 * answers with rules, play device events such as back, background or a link, and compare what the
 * page shows with the requests the backend recorded. Rules and recorded requests build up within a
 * test, so their order matters.
 */
import type { Page } from '@playwright/test';

import { type App, barTab, expect, test } from './app.ts';
import { signIn, storeAccount, storeGuest } from './storedAccount.ts';

const PROFILE = '/secured/user/profile';
const PASSWORD = 'Passw0rd1';

/**
 * The name must match in full; by default Playwright would accept any button whose name contains
 * it.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/** A button of the system's dialog, which lies above all others. */
const answer = (page: Page, name: string) => page.getByText(name, { exact: true }).last().click();

/**
 * The same path is used to fetch and to save the profile, so the saves have to be picked out by
 * their method.
 */
const posts = async (app: App) =>
  (await app.requests(PROFILE)).filter(({ method }) => method === 'POST');

/**
 * The account has to be stored before the app opens. The wait for the profile cell to be enabled
 * gives the tests a settled page to start from.
 */
const openAccountPage = async (app: App) => {
  await storeAccount(app);
  await app.open();
  await barTab(app.page, 'My Boats').click();
  await app.page.getByTestId('my_profile').click();
  await expect(app.page.getByTestId('more-cell-profile')).toBeEnabled();
};

test('a changed profile is not left behind: saved on the way out, it is there again', async ({
  app,
  page,
}) => {
  await openAccountPage(app);
  await page.getByTestId('more-cell-profile').click();
  const name = page.getByTestId('first_name_input');
  await expect(name).toHaveValue('Bella');
  await name.fill('Isabella');
  // Going back with an unsaved change brings up the dialog that the next step answers.
  await app.emit('back');
  await answer(page, 'Save');
  await expect(page.getByText('Successfully Updated Your Profile Info.')).toBeVisible();
  // Opens the form a second time, so the name comes from what was saved and not from the field
  // typed into.
  await page.getByTestId('more-cell-profile').click();
  await expect(name).toHaveValue('Isabella');
});

test('a slow save is sent once, and what fails or is wrong is said', async ({ app, page }) => {
  await openAccountPage(app);
  await page.getByTestId('more-cell-profile').click();
  const name = page.getByTestId('first_name_input');
  const update = page.getByTestId('update_profile_button');
  await expect(page.getByTestId('email_input')).not.toBeEditable();
  // A single blank must count as no name, and letters in the zip code must be refused. Both
  // messages have to be in view after one press of the button.
  await name.fill(' ');
  await page.getByTestId('zip_code_input').fill('33b1');
  await update.click();
  await expect(page.getByText('First name field is required')).toBeInViewport();
  await expect(page.getByText('Invalid zip code format')).toBeInViewport();
  await name.fill('Isabella');
  // Six digits are typed on purpose: the request checked at the end holds only '33101'.
  await page.getByTestId('zip_code_input').fill('331019');

  // Applies to one save only, so the next one gets through. The typed name must survive the
  // failure.
  await app.control('POST', 'rules', { method: 'POST', path: PROFILE, times: 1, status: 500 });
  await update.click();
  await expect(page.getByText("Couldn't edit profile. Please try again.")).toBeVisible();
  await expect(name).toHaveValue('Isabella');

  await app.control('POST', 'rules', { method: 'POST', path: PROFILE, delay: 4000 });
  // The profile that was saved is shown again, even if it cannot be fetched.
  await app.control('POST', 'rules', { method: 'GET', path: PROFILE, status: 500 });
  // The answer takes four seconds, so the save is still under way when the user goes back and
  // chooses Save. The second request to save must not send another one.
  await update.click();
  await app.emit('back');
  await answer(page, 'Save');
  await page.getByTestId('more-cell-profile').click();
  await expect(name).toHaveValue('Isabella');
  // One failed save and one successful save: a third entry would mean that the slow one was sent
  // twice.
  expect((await posts(app)).map(({ status }) => status)).toEqual([500, 200]);
  expect((await posts(app))[1]!.body).toMatchObject({ address: { street2: '', zip: '33101' } });
});

test('a save keeps what was changed on the web site meanwhile', async ({ app, page }) => {
  await openAccountPage(app);
  // Waits until the app has fetched the profile, then borrows the authorization of that request,
  // so that changes made beside the app reach the same account.
  await expect.poll(() => app.requests(PROFILE)).toHaveLength(1);
  const { authorization = '' } = (await app.requests(PROFILE))[0]!.headers;
  // Posts straight to the backend, past the app, as a change made on the web site would arrive.
  const changeOnSite = (data: object) =>
    page.request.post(app.sandbox.url + PROFILE, { headers: { authorization }, data });
  await changeOnSite({ phone: '5550102222', address: { city: 'Key West' } });

  // Holds back the app's next answer for the profile. The form therefore opens with the old city,
  // although the backend already has Key West, and the phone number can be typed before the newer
  // data arrives.
  const release = await app.holdBack(`**${PROFILE}`);
  await page.getByTestId('more-cell-profile').click();
  const city = page.getByPlaceholder('City');
  const phone = page.getByPlaceholder('NNN-NNN-NNNN');
  await expect(city).toHaveValue('Miami');
  await phone.fill('5550103333');
  release();
  // The city was not touched, so it follows the backend, while the typed phone number has to stay.
  await expect(city).toHaveValue('Key West');
  // Coming back from the background makes the app fetch again, which brings in the second change
  // from outside.
  await app.emit('appState', 'background');
  await changeOnSite({ address: { city: 'Tampa' } });
  await app.emit('appState', 'active');
  await expect(city).toHaveValue('Tampa');
  // Ten digits are typed and shown with dashes, but the request below carries the bare digits.
  await expect(phone).toHaveValue('555-010-3333');
  await page.getByTestId('update_profile_button').click();
  await expect(page.getByText('Successfully Updated Your Profile Info.')).toBeVisible();
  // Takes the last save, because the changes from outside were posted to the same path before it.
  expect((await posts(app)).at(-1)!.body).toMatchObject({
    phone: '5550103333',
    address: { city: 'Tampa' },
  });
});

test('who has no profile yet keeps what was typed while the app was away, and what was saved', async ({
  app,
  page,
}) => {
  // A 404 stands for a user without a profile and leaves the form usable. A 500, in a later test,
  // hides the form instead.
  await app.control('POST', 'rules', { method: 'GET', path: PROFILE, status: 404 });
  await openAccountPage(app);
  await page.getByTestId('more-cell-profile').click();
  const name = page.getByTestId('first_name_input');
  await name.fill('Isabella');
  // The number of requests is noted first, so that the name is checked only after a new fetch has
  // been made. Without the wait the check could pass before the app had a chance to overwrite the
  // field.
  const fetched = (await app.requests(PROFILE)).length;
  await app.emit('appState', 'background');
  await app.emit('appState', 'active');
  await expect.poll(async () => (await app.requests(PROFILE)).length).toBeGreaterThan(fetched);
  await expect(name).toHaveValue('Isabella');

  await page.getByTestId('last_name_input').fill('Newcomer');
  await page.getByTestId('zip_code_input').fill('33101');
  await page.getByTestId('update_profile_button').click();
  await page.getByTestId('more-cell-profile').click();
  // Fetching still gives 404, so the name shown can come only from what the app kept of its own
  // save.
  await expect(name).toHaveValue('Isabella');
});

test('a save whose answer was lost is no failure any more once the form shows what was saved', async ({
  app,
  page,
}) => {
  await openAccountPage(app);
  // Lets fetches through, but for a save first passes the request on to the backend and then drops
  // the answer. The profile is stored, while the app sees a failed request.
  await page.route(`**${PROFILE}`, async (route) => {
    if (route.request().method() === 'GET') return route.continue();
    await route.fetch();
    return route.abort();
  });
  await page.getByTestId('more-cell-profile').click();
  const name = page.getByTestId('first_name_input');
  const update = page.getByTestId('update_profile_button');
  const failure = page.getByText("Couldn't edit profile. Please try again.");
  await name.fill('Isabella');
  await update.click();
  await expect(failure).toBeVisible();
  await app.emit('appState', 'background');
  await app.emit('appState', 'active');
  // After the new fetch the form equals the stored profile. There is nothing left to save, so the
  // button is disabled and the old failure goes away.
  await expect(update).toBeDisabled();
  await expect(failure).toBeHidden();
  // A further change enables the button again, and must not bring the old message back with it.
  await name.fill('Isabel');
  await expect(update).toBeEnabled();
  await expect(failure).toBeHidden();
});

test('a zip code that comes as a number keeps its first digit, wherever it is filled in', async ({
  app,
  page,
}) => {
  // Rewrites the answers for the profile and for one listing: the text "33101" becomes the number
  // 2108. A JSON number cannot carry a leading zero, so the app has to fill it up to five digits,
  // giving 02108.
  await page.route(/\/secured\/(user\/profile|fsbo\/listings\/1001)$/, async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, body: (await response.text()).replace('"33101"', '2108') });
  });
  await storeAccount(app, 'sam.seller@test.example');
  await app.open({ remoteConfig: { enableFSBOInApp: 'true' } });
  await barTab(page, 'My Boats').click();
  await page.getByTestId('my_profile').click();
  await page.getByTestId('more-cell-profile').click();
  await expect(page.getByTestId('zip_code_input')).toHaveValue('02108');
  await app.emit('back');
  await barTab(page, 'My Boats').click();
  await page.getByTestId('tab_sale_button').click();
  await button(page, 'Edit').click();
  // The listing's form goes through the second path of the pattern and must restore the zero as
  // well.
  await expect(page.getByLabel('Zip', { exact: true })).toHaveValue('02108');

  await app.emit('link', { url: 'https://www.quaymart.example/boat/grady-white-1004/' });
  await page.getByTestId('message_button').click();
  await page.getByTestId('contact_seller_button').click();
  // The lead is sent to the backend, so the zip code is checked in the request body and not on the
  // page.
  await expect.poll(() => app.requests('/app/lead')).toHaveLength(1);
  const [lead] = await app.requests('/app/lead');
  expect(lead!.body).toMatchObject({ customer: { address: { zip: '02108' } } });
});

test('a profile that could not be loaded cannot be overwritten', async ({ app, page }) => {
  await openAccountPage(app);
  // Set after the profile was loaded once; the reload then starts the app with a fetch that fails.
  // The form must stay hidden, since saving empty fields would replace the real profile.
  await app.control('POST', 'rules', { method: 'GET', path: PROFILE, status: 500 });
  await page.reload();
  await barTab(page, 'My Boats').click();
  await page.getByTestId('my_profile').click();
  await page.getByTestId('more-cell-profile').click();
  await expect(page.getByText('Trouble Loading Your Profile.')).toBeVisible({ timeout: 40_000 });
  await expect(page.getByTestId('first_name_input')).toBeHidden();
  // Removes the rules, so that the next try reaches the stored profile.
  await app.control('DELETE', 'rules');
  await page.getByText('Try Again?').click();
  await expect(page.getByTestId('first_name_input')).toHaveValue('Bella');
});

test('a new password counts once it is repeated as it stands', async ({ app, page }) => {
  await openAccountPage(app);
  await page.getByTestId('more-cell-profile').click();
  await page.getByText('Change Password').click();
  const submit = page.getByTestId('reset_password_button');
  await page.getByTestId('current_password_input').fill('Wrong000');
  // Each one breaks a single rule: seven characters, no capital, no small letter, no digit. Both
  // fields get the same text, so a difference between them cannot be what disables the button.
  for (const weak of ['NewPas1', 'newpass12', 'NEWPASS12', 'NewPasswd']) {
    await page.getByTestId('new_password_input').fill(weak);
    await page.getByTestId('confirm_password_input').fill(weak);
    await expect(submit).toBeDisabled();
  }
  await page.getByTestId('new_password_input').fill('NewPass12');
  await page.getByTestId('confirm_password_input').fill('NewPass12');
  // Changes the password after the repetition matched. The button has to be disabled again until
  // the second field follows.
  await page.getByTestId('new_password_input').fill('NewPass123');
  await expect(submit).toBeDisabled();
  await page.getByTestId('confirm_password_input').fill('NewPass123');
  await submit.click();
  // The form was complete, so it is the backend that refuses the wrong current password.
  // Correcting that one field is enough to send it again.
  await expect(page.getByTestId('status_message')).toContainText('Incorrect');
  await page.getByTestId('current_password_input').fill(PASSWORD);
  await submit.click();
  await expect(page.getByText('The password was updated successfully')).toBeVisible();

  // Answers the change of password as if the session had been revoked. The app must then ask for a
  // new login and not blame the password.
  const body = { __type: 'NotAuthorizedException', message: 'Access Token has been revoked' };
  await app.control('POST', 'rules', { target: 'ChangePassword', status: 400, body });
  await page.getByTestId('current_password_input').fill('NewPass123');
  await page.getByTestId('new_password_input').fill('NewPass12');
  await page.getByTestId('confirm_password_input').fill('NewPass12');
  await submit.click();
  await expect(page.getByText('Please Login Again')).toBeVisible();
});

test('an account is gone once the backend has deleted it, not before', async ({ app, page }) => {
  await openAccountPage(app);
  const ACCOUNT = { method: 'DELETE', path: '/secured/user' };
  // Only the first attempt fails. The account page with its data must still be there afterwards.
  await app.control('POST', 'rules', { ...ACCOUNT, times: 1, status: 500 });
  await page.getByTestId('more-cell-profile').click();
  const remove = async () => {
    await page.getByTestId('delete_account_button').click();
    await answer(page, 'Delete');
  };
  await remove();
  await expect(page.getByText('Unable to delete account. Please try again.')).toBeVisible();
  await expect(page.getByTestId('first_name_input')).toHaveValue('Bella');

  // Forgets the failed attempt, so that the count below covers the second one alone.
  await app.control('DELETE', 'requests');
  // Deleting the account with unsaved changes must not ask whether to save them.
  await page.getByTestId('first_name_input').fill('Isabella');
  await remove();
  await expect(page.getByTestId('email_button')).toBeVisible();
  await expect(page.getByText('Save changes?')).toBeHidden();
  expect(
    (await app.requests(ACCOUNT.path)).filter(({ method }) => method === ACCOUNT.method),
  ).toHaveLength(1);
  // Spreads the storage into a plain object, which can be handed out of the page, and searches all
  // of it for what is left of the deleted user.
  expect(JSON.stringify(await page.evaluate(() => ({ ...localStorage })))).not.toContain('bella');
});

test('logging out needs no answer', async ({ app, page }) => {
  await openAccountPage(app);
  // The backend answers the sign-out after 15 seconds, but the login page has to appear within 10,
  // so the app cannot be waiting for it. Signing in and reloading then shows that the new session
  // holds.
  await app.control('POST', 'rules', { target: 'GlobalSignOut', delay: 15_000 });
  await page.getByTestId('more-cell-logout').click();
  await answer(page, 'Logout');
  await expect(page.getByTestId('email_button')).toBeVisible({ timeout: 10_000 });
  await signIn(page, 'sam.seller@test.example');
  await page.reload();
  await expect(page.getByTestId('navigation-bar')).toBeVisible();
});

test('whoever signs in next finds nothing of the former user', async ({ app, page }) => {
  await openAccountPage(app);
  await app.emit('back');
  // The first user leaves three things behind: a sort order for saved boats, a length filter in
  // the search, and a loaded profile. Each of them is looked for again after the second user has
  // signed in.
  await page.getByTestId('sort_button').click();
  await page.getByText('Price: Low to High').click();
  await page.getByText('Apply').click();
  await barTab(page, 'Search').click();
  const chips = page.getByTestId('search-header');
  await chips.getByRole('button').filter({ hasText: 'Length' }).click();
  await page.getByTestId('length_input_low').fill('23');
  await page.getByTestId('bottom-tab-footer-apply').click();
  await expect(chips).toContainText('Length: Over 23ft');
  await barTab(page, 'My Boats').click();
  await page.getByTestId('my_profile').click();
  await page.getByTestId('more-cell-logout').click();
  await answer(page, 'Logout');
  await signIn(page, 'nora.new@test.example');
  await barTab(page, 'My Boats').click();
  await expect(page.getByTestId('tab_like_button')).toHaveText('Saved Boats');
  // Looks at the latest request only, as earlier ones belong to the first user. It must ask for
  // the default order and not for the chosen price order.
  await expect
    .poll(async () => (await app.requests('/secured/user/liked/boats')).at(-1)!.query)
    .toContain('sort=saved-desc');
  await page.getByTestId('tab_inbox_button').click();
  await expect(page.getByTestId('inbox-empty')).toBeVisible();
  await page.getByTestId('my_profile').click();
  await page.getByTestId('more-cell-profile').click();
  await expect(page.getByTestId('email_input')).toHaveValue('nora.new@test.example');
  // An empty field is right for the new user; 'Bella' here would be the former one's profile.
  await expect(page.getByTestId('first_name_input')).toHaveValue('');
  await app.emit('back');
  await barTab(page, 'Search').click();
  await expect(page.getByTestId('boat_result_card_0')).toBeVisible();
  await expect(chips).not.toContainText('23ft');
});

test('metric units are there after a restart, in searches and on a boat page', async ({
  app,
  page,
}) => {
  await openAccountPage(app);
  await page.getByTestId('more-cell-settings').click();
  await page.getByTestId('metric_pill').click();
  // The reload stands for a restart: what lived only in memory is gone, so the choice of units has
  // to come from storage.
  await page.reload();
  await barTab(page, 'Search').click();
  await expect(page.getByTestId('boat_result_card_0')).toBeVisible();
  // The last search is the one made after the restart.
  const [request] = (await app.requests('/app/mobile/search/boat')).slice(-1);
  expect(request!.query).toContain('uom=m');
  await page.getByTestId('boat_result_card_0').click();
  await expect(page.getByText(/^Length: \d+\.\d+ m$/)).toBeVisible();
});

test('other units find the same boats', async ({ app, page }) => {
  await openAccountPage(app);
  await barTab(page, 'Search').click();
  const chip = page.getByTestId('search-header').getByRole('button').filter({ hasText: 'Length' });
  await chip.click();
  await page.getByTestId('length_input_low').fill('23');
  await page.getByTestId('length_input_high').fill('32');
  const apply = page.getByTestId('bottom-tab-footer-apply');
  // Refuses any count that begins with 25 and so waits for another one: 'View 12 boats' passes,
  // 'View 250 boats' does not.
  await expect(apply).toHaveText(/View (?!25)\d+ boats/);
  await apply.click();
  await expect(chip).toHaveText('Length: 23ft to 32ft');
  // Kept as the measure for the rest of the test: the same range must give this count in metres,
  // from a link and from a saved search.
  const count = await page.getByTestId('results_title').innerText();

  await barTab(page, 'My Boats').click();
  await page.getByTestId('more-cell-settings').click();
  await page.getByTestId('metric_pill').click();
  await app.emit('back');
  await barTab(page, 'Search').click();
  // 23 ft are 7.0104 m and 32 ft are 9.7536 m. The upper end is shown as 9.76 and not 9.75, so
  // rounding does not shut out a boat of exactly 32 ft.
  await expect(chip).toHaveText('Length: 7.01m to 9.76m');
  await expect(page.getByTestId('results_title')).toHaveText(count);

  // The web site writes feet.
  await app.emit('link', { url: 'https://www.quaymart.example/boats/length-23-32/' });
  // The numbers 23 and 32 in the link are taken as feet, although the app is set to metres, so the
  // chip shows the same range as before.
  await expect(chip).toHaveText('Length: 7.01m to 9.76m');
  await chip.click();
  // The title and the button differ in one word: '12 results' becomes 'View 12 boats'.
  await expect(apply).toHaveText(`View ${count.replace('results', 'boats')}`);
  await apply.click();
  await expect(page.getByTestId('results_title')).toHaveText(count);

  // So does a saved search that names no units.
  const path = 'distance=50&length=23-32&zip=33101';
  // Neither path names its units. The first repeats the length range and is opened by the push
  // below; the second has a distance for the check at the end.
  const searches = [
    { id: '70', type: 'boats', name: 'Older', search: { path: 'length=23-32' } },
    { id: '80', type: 'boats', name: 'In Miami', search: { path } },
  ];
  const list = { method: 'GET', path: '/secured/user/saved/searches', body: { searches } };
  await app.control('POST', 'rules', list);
  await app.emit('push', { url: 'quaymart://x', payload: { search_id: '70' } });
  const found = page.getByTestId('saved-search-results-count-sort-title');
  await expect(found).toHaveText(count);
  await app.emit('back');
  // A distance without units is read as miles, even while the app shows metres.
  await expect(page.getByText('50mi from 33101')).toBeVisible();
});

test('the finance page leads to the loan application', async ({ app, page }) => {
  await storeGuest(app);
  await app.open();
  await barTab(page, 'Finance').click();
  const PLACES = ['top', 'middle', 'bottom'];
  // All three buttons lead to the same address, and requests stay recorded, so the index picks the
  // one that belongs to this round. Until it arrives the value is undefined and the poll goes on.
  for (const [index, place] of PLACES.entries()) {
    await page.getByTestId(`cta_button_${place}`).click();
    await expect
      .poll(async () => (await app.requests('/boat-loans/apply/'))[index]?.query)
      .toBe(
        'purpose=Boat&source=101458&subsource=270&utm_source=quaymart&utm_medium=internalreferral&utm_campaign=QMMAFinancePage&utm_content=prequalapplycta',
      );
    await button(page, 'Close browser').click();
  }
});

test('the selling page knows where it was opened, and opens no other apps', async ({
  app,
  page,
}) => {
  await storeGuest(app);
  await app.open();
  await barTab(page, 'Sell').click();
  const frame = page.getByTestId('webview').locator('iframe');
  // The address tells the page that it was opened from the bottom bar.
  await expect(frame).toHaveAttribute('src', /entry=bottom_navigation&fs=0/);
  const site = frame.contentFrame();
  // Follows a link inside the page. The page has to stay where it is, and the device must not be
  // asked to open anything.
  await site.getByText('Write to us').click();
  await expect(site.getByText('Sell your boat')).toBeVisible();
  expect(await app.calls('device.links.open')).toEqual([]);
  await page.getByTestId('close_button').click();
  await expect(page.getByTestId('sailboats_button')).toBeVisible();
  // A guest has no account, so none of this may have led to a request under the secured path.
  expect(await app.requests(/^\/secured\//)).toEqual([]);
});

test('the selling page does not wait long for the list of own boats, and hears of it later', async ({
  app,
  page,
}) => {
  await storeAccount(app, 'sam.seller@test.example');
  // Keeps the list of own boats waiting and returns the function that lets it go. The page must
  // open with `fs=0` in the meantime.
  const listings = await app.holdBack('**/secured/fsbo/listings/user');
  await app.open();
  await barTab(page, 'Sell').click();
  const frame = page.getByTestId('webview').locator('iframe');
  await expect(frame).toHaveAttribute('src', /entry=bottom_navigation&fs=0/);
  await expect(frame.contentFrame().getByText('Sell your boat')).toBeVisible();
  // Once the list arrives, the address of a frame has to change to `fs=1` without anything being
  // pressed.
  listings();
  await expect
    .poll(() => page.frames().map((frame) => frame.url()))
    .toContainEqual(expect.stringContaining('fs=1'));
});

test('the selling page leads back to My Boats with the new boat, and a failed one is loaded again', async ({
  app,
  page,
}) => {
  await storeAccount(app, 'nora.new@test.example');
  await app.open({ remoteConfig: { enableFSBOInApp: 'true' }, webPageFails: true });
  await barTab(page, 'My Boats').click();
  await page.getByTestId('tab_sale_button').click();
  await page.getByText('Create Listing').click();
  await expect(page.getByText('Trouble Loading This Page.')).toBeVisible();
  // Lifts the failure in the running app, so that only the press on 'Try Again?' separates the
  // error from the page.
  await page.evaluate(() => window.quaymartTest.set('webPageFails', false));
  await page.getByText('Try Again?').click();
  const frame = page.getByTestId('webview').locator('iframe');
  // Opened from My Boats, so the entry differs from that of the bottom bar.
  await expect(frame).toHaveAttribute('src', /entry=selling_tab&fs=0/);
  await expect(frame.contentFrame().getByText('Sell your boat')).toBeVisible();
  const listings = [{ id: '7', status: 'active', boat: { make: 'Sea Ray', model: 'Newest' } }];
  const path = '/secured/fsbo/listings/user';
  // Puts the new boat into the backend's answer while the selling page is still open. Its card can
  // therefore appear only if closing the page makes the app fetch the list again.
  await app.control('POST', 'rules', { path, body: { listings, packages: {} } });
  await page.getByTestId('close_button').click();
  await expect(page.getByTestId('listing-card-7')).toContainText('Newest');
});
