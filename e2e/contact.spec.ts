/*
 * Follows a message to a seller from the form to its answer, for guests and accounts, including
 * failures, late answers and sessions that end meanwhile. Most tests open a boat, fill the form,
 * and steer the server with a rule or by holding a call back until the function they got is
 * called. They then check the screen and count the requests the sandbox received. The order
 * matters: a hold or a wait has to be in place before the press that sends the message.
 */
import { type App, barTab, expect, test } from './app.ts';
import { openBoat, openResults, showResults, writeToSeller } from './boats.ts';
import { signIn, storeGuest } from './storedAccount.ts';
import { tapTwice } from './touch.ts';

const LIKES = '/secured/user/liked/boats';

const leads = (app: App) => app.requests('/app/lead');
/**
 * Keeps only the POST requests, because a request to this path with another method is not a new
 * like.
 */
const likes = async (app: App) =>
  (await app.requests(LIKES)).filter(({ method }) => method === 'POST');

test('a message goes out once, and its button becomes the way to the answer', async ({
  app,
  page,
}) => {
  await openResults(app, { isGuest: false, keyboard: true });
  await openBoat(page, 'Boston Whaler Montauk 170');
  // Half a second of delay leaves the first message under way when the second tap comes.
  await app.control('POST', 'rules', { path: '/app/lead', delay: 500 });
  // Sending a message also likes the boat. That like is automatic, so its failure is not shown.
  const like = { method: 'POST', path: LIKES, status: 500 };
  await app.control('POST', 'rules', like);
  await page.getByTestId('message_button').click();
  // The account's email shows that the form has been prefilled, before name and phone are
  // overwritten.
  await expect(page.getByTestId('email_input')).toHaveValue('bella.buyer@test.example');
  await page.getByTestId('fullName_input').fill('  Ann  Marie Smith ');
  await page.getByTestId('phone_input').fill('+1 (555) 010-1234');
  // Waits for a list of conversations that already holds this boat, since an earlier list may
  // arrive first. It is set up before sending so that the answer cannot be missed.
  const listed = page.waitForResponse(
    async (answer) =>
      answer.url().endsWith('/inbox/conversations') &&
      (await answer.text()).includes('Montauk 170'),
  );
  await tapTwice(page.getByTestId('contact_seller_button'));

  await expect(page.getByTestId('success_toast')).toContainText('The seller will contact you');
  await expect(page.getByTestId('message_overlay')).toHaveCount(0);
  const sent = await leads(app);
  expect(sent).toHaveLength(1);
  // The name is split at its first gap, with spare spaces dropped: "  Ann  Marie Smith " becomes
  // "Ann" and "Marie Smith". The phone loses its country code and punctuation: "+1 (555) 010-1234"
  // becomes 5550101234.
  expect(sent[0]!.body).toMatchObject({
    imtId: 1006,
    customer: { firstName: 'Ann', lastName: 'Marie Smith', phone: { number: '5550101234' } },
  });
  await expect.poll(() => likes(app)).toHaveLength(1);
  // The like has been refused with 500 by the rule above, and the user must not hear of it.
  await expect(page.getByText('Unable to like boat.')).toHaveCount(0);

  await listed;
  await page.getByRole('button', { name: 'Go To Messages' }).click();
  await expect(page.getByTestId('message-header')).toContainText('Rosa S.');
  await app.emit('back');
  await expect(page.getByTestId('tab_inbox_button')).toHaveAttribute('aria-selected', 'true');
});

test('a guest writes without an account, and is asked a few questions once', async ({
  app,
  page,
}) => {
  await storeGuest(app);
  await app.open({ remoteConfig: { enablePostLead: 'true', enableNewContactForm: 'true' } });
  await showResults(app);
  await openBoat(page, 'Sea Ray Sundancer 320');
  await page.getByTestId('message_button').click();
  // A single space must count as no name at all.
  await page.getByTestId('fullName_input').fill(' ');
  await page.getByTestId('contact_seller_button').click();
  await expect(page.getByText('First & Last Name is required')).toBeVisible();
  // One word is enough for a name, although the notice speaks of first and last.
  await page.getByTestId('fullName_input').fill('Gus');
  await page.getByTestId('email_input').fill('gus+boats@test.example');
  await page.getByTestId('phone_input').fill('5550101234');
  // An answer that takes long must not make a guest send the message again.
  await app.control('POST', 'rules', { path: '/app/lead', delay: 19_000 });
  await page.getByTestId('contact_seller_button').click();

  const success = page.getByText('Success! The seller will contact you soon');
  // The limit has to exceed the 19 s for which the answer is delayed.
  await expect(success).toBeVisible({ timeout: 40_000 });
  await expect(page.getByText('Request Sent')).toBeVisible();
  await page.getByText('Within a year').click();
  await tapTwice(page.getByRole('button', { name: 'Done' }));
  await expect(page.getByText('Thank you!')).toBeVisible();
  const answers = await app.requests('/quaymart-tpp/questionnaire/save-answer');
  expect(answers).toHaveLength(1);
  // Questions that were skipped are sent as empty values, so there are three responses for one
  // answer. The plus sign in the address must arrive unchanged.
  expect(answers[0]!.body).toMatchObject({
    username: 'gus+boats@test.example',
    responses: [{ value: 'Within a year' }, { value: '' }, { value: '' }],
  });

  // After the long wait there is still one message, so the app has not sent it again by itself.
  expect(await leads(app)).toHaveLength(1);
  expect(await app.requests(/secured/)).toEqual([]);
});

test('the form stays where it is when the seller is known later', async ({ app, page }) => {
  await openResults(app, {
    isGuest: false,
    remoteConfig: { enableBrandAmp: 'true', enableNewContactForm: 'true' },
  });
  // Keeps the boat's details away until answer() is called, so the form is first shown without its
  // seller.
  const answer = await app.holdBack('**/app/mobile/v3/boat/*');
  await openBoat(page, 'Cobalt R8');
  await page.getByTestId('message_button').click();
  const field = page.getByTestId('comments_input');
  await field.fill('Is it still there?');
  const { y } = (await field.boundingBox())!;
  await expect(page.getByTestId('broker_card')).toHaveCount(0);
  const notice = page.getByText('You can send this as soon as the boat’s details have loaded.');
  await expect(notice).toBeInViewport();

  answer();
  await expect(page.getByTestId('broker_card')).toBeVisible();
  await expect(notice).toHaveCount(0);
  // The seller's card may move the field by less than 8 px, so that it does not jump away from
  // someone typing.
  expect(Math.abs((await field.boundingBox())!.y - y)).toBeLessThan(8);
  await expect(field).toHaveValue('Is it still there?');
});

test('a boat that fails to load while one writes about it lets one go, and keeps the text', async ({
  app,
  page,
}) => {
  await openResults(app, { isGuest: false });
  // The delay of 3 s gives time to open the form and type before the error appears. The rule has
  // no "times", so repeated attempts fail too.
  await app.control('POST', 'rules', {
    path: '/app/mobile/v3/boat/1002',
    status: 500,
    delay: 3000,
  });
  await openBoat(page, 'Cobalt R8');
  await page.getByTestId('message_button').click();
  await page.getByTestId('comments_input').fill('Is she dry?');
  await expect(page.getByTestId('boat_error_container')).toBeVisible();
  await app.emit('back');
  await expect(page.getByTestId('boat_error_container')).toHaveCount(0);

  // Without the rule the boat loads on the second visit, and the text must come from what was
  // kept.
  await app.control('DELETE', 'rules');
  await openBoat(page, 'Cobalt R8');
  await page.getByTestId('message_button').click();
  await expect(page.getByTestId('comments_input')).toHaveValue('Is she dry?');
});

test('what was typed stays until it has been sent, and goes out once', async ({ app, page }) => {
  await openResults(app, { isGuest: false, remoteConfig: { enableNewContactForm: 'true' } });
  await openBoat(page, 'Cobalt R8');
  const message = page.getByTestId('message_overlay');
  const comments = page.getByTestId('comments_input');
  const send = page.getByTestId('contact_seller_button');
  const openMessage = () => page.getByTestId('message_button').click();

  await openMessage();
  // The boat's page has a form of its own with the same ids, so the field is looked up within the
  // overlay.
  await message.getByTestId('fullName_input').fill('Ann');
  await comments.fill('Is she dry?');
  await page.getByTestId('close_button').click();
  await expect(message).toHaveCount(0);
  // The overlay is gone, so this finds the field in the boat's page. Both forms show the same
  // draft.
  await expect(comments).toHaveValue('Is she dry?');

  // The failure arrives on another screen.
  await openMessage();
  await expect(message.getByTestId('fullName_input')).toHaveValue('Ann');
  // Fails one message only, and after 2 s, which leaves time to go back to the results. The next
  // message succeeds.
  await app.control('POST', 'rules', { path: '/app/lead', delay: 2000, status: 500, times: 1 });
  await send.click();
  await app.emit('back');
  await expect(message).toHaveCount(0);
  await app.emit('back');
  await expect(page.getByTestId('boat_details_screen')).toHaveCount(0);
  await expect(page.getByText('Error contacting dealer.')).toBeVisible();
  await openBoat(page, 'Cobalt R8');
  await openMessage();
  // A failed message keeps its draft, so it can be sent again without typing.
  await expect(comments).toHaveValue('Is she dry?');

  await send.click();
  await expect(page.getByTestId('success_toast')).toBeVisible();
  await expect(message).toHaveCount(0);
  await openMessage();
  await expect(message).toContainText('This message has been sent.');
  // The same text cannot be sent twice; changing it makes the button work again.
  await expect(send).toBeDisabled();
  await comments.fill('Is she dry? And is she fast?');
  await expect(send).toBeEnabled();
  // Two requests: the one that failed and the one that succeeded. Neither the locked button nor
  // the edit has sent another.
  expect(await leads(app)).toHaveLength(2);

  // What is added while a message is on its way has not been sent with it.
  const answer = await app.holdBack('**/app/lead*');
  await send.click();
  // The button is locked while the message is under way, but the text can still be edited.
  await expect(send).toBeDisabled();
  await comments.fill('Is she dry? And is she fast? And loud?');
  answer();
  await expect(message).toHaveCount(0);
  await openMessage();
  await expect(comments).toHaveValue('Is she dry? And is she fast? And loud?');
  // The draft now differs from what was sent, so success must neither clear it nor mark it as
  // sent.
  await expect(send).toBeEnabled();
});

test('a message that is answered late says nothing to the next user', async ({ app, page }) => {
  await openResults(app, { isGuest: false });
  await openBoat(page, 'Cobalt R8');
  await page.getByTestId('message_button').click();
  await expect(page.getByTestId('email_input')).toHaveValue('bella.buyer@test.example');
  const answer = await app.holdBack('**/app/lead*');
  // Set up before sending, but awaited only after the release, when the next user is signed in.
  const sent = page.waitForResponse(/\/app\/lead/);
  await page.getByTestId('contact_seller_button').click();
  await app.emit('back');
  await app.emit('back');

  await barTab(page, 'My Boats').click();
  await page.getByTestId('my_profile').click();
  await page.getByTestId('more-cell-logout').click();
  // The word can stand on the screen more than once, and last() takes the one that comes last in
  // the page.
  await page.getByText('Logout', { exact: true }).last().click();
  await signIn(page, 'nora.new@test.example');

  answer();
  await sent;
  // That something does not appear cannot be waited for, so the app gets one second to show a
  // toast wrongly.
  await page.waitForTimeout(1000);
  await expect(page.getByTestId(/_toast$/)).toHaveCount(0);
  // The like that follows a message must not go out either, as it would land in the next user's
  // account.
  expect(await likes(app)).toEqual([]);
});

test('a guest who signs in while a message is on its way hears that it was sent', async ({
  app,
  page,
}) => {
  await openResults(app);
  await openBoat(page, 'Cobalt R8');
  await page.getByTestId('message_button').click();
  await page.getByTestId('fullName_input').fill('Bella');
  await page.getByTestId('email_input').fill('bella.buyer@test.example');
  await page.getByTestId('comments_input').fill('Is she dry?');
  const answer = await app.holdBack('**/app/lead*');
  await page.getByTestId('contact_seller_button').click();
  await app.emit('back');
  await app.emit('back');
  // A guest who likes a boat is asked to sign in, which is the way to the login here.
  await page.getByTestId('like_button').first().click();
  await signIn(page, 'bella.buyer@test.example');
  // The sign-in has to be complete before the answer is released, so that the answer meets the
  // account and not the guest.
  await expect(page.getByTestId('login-modal')).toBeHidden();

  answer();
  await expect(page.getByTestId('success_toast')).toContainText('The seller will contact you');
  await openBoat(page, 'Cobalt R8');
  await page.getByTestId('message_button').click();
  // The message was written as a guest, yet the account knows it as sent. In the test before,
  // another user took over and was told nothing.
  await expect(page.getByTestId('message_overlay')).toContainText('This message has been sent.');
  expect(await leads(app)).toHaveLength(1);
});

// What the account knows wins over what the guest typed, and gaps are filled from the guest.
// Bella's name and phone therefore replace "Gus Guest", while the account without them keeps his.
for (const [email, firstName, lastName, phone] of [
  ['bella.buyer@test.example', 'Bella', 'Testbuyer', '555-010-1111'],
  // This account has neither a name nor a phone.
  ['nora.new@test.example', 'Gus', 'Guest', '555-010-1234'],
] as const) {
  test(`who signs in as ${email} writes as the account, with what a guest typed beside it`, async ({
    app,
    page,
  }) => {
    await openResults(app, { remoteConfig: { enableNewContactForm: 'true' } });
    await openBoat(page, 'Cobalt R8');
    // Also types the phone 5550101234, which the form shows as 555-010-1234.
    await writeToSeller(page, 'Gus Guest', 'gus@test.example');
    await page.getByTestId('comments_input').fill('Is she dry?');
    await page.getByTestId('close_button').click();
    await expect(page.getByTestId('message_overlay')).toHaveCount(0);

    // The form of the boat's page stays mounted under the sign-in.
    await page.getByTestId('boat_details_screen').getByTestId('like_button').first().click();
    // The form beneath has an email_input as well, so the login's fields are looked up within its
    // modal.
    const login = page.getByTestId('login-modal');
    await login.getByTestId('email_button').click();
    await login.getByTestId('email_input').fill(email);
    await login.getByTestId('password_input').fill('Passw0rd1');
    await login.getByTestId('continue_button').click();
    await expect(login).toBeHidden();
    await expect(page.getByTestId('email_input')).toHaveValue(email);
    await expect(page.getByTestId('email_input')).not.toBeEditable();
    await expect(page.getByTestId('phone_input')).toHaveValue(phone);

    await page.getByTestId('message_button').click();
    await page.getByTestId('message_overlay').getByTestId('contact_seller_button').click();
    await expect(page.getByTestId('success_toast')).toBeVisible();
    expect((await leads(app))[0]!.body).toMatchObject({
      customer: {
        firstName,
        lastName,
        email,
        phone: { number: phone.replaceAll('-', '') },
        comments: 'Is she dry?',
      },
    });
  });
}

test('a message is told as sent although the session expires over the questionnaire', async ({
  app,
  page,
}) => {
  await openResults(app, { isGuest: false, remoteConfig: { enablePostLead: 'true' } });
  await openBoat(page, 'Cobalt R8');
  await writeToSeller(page, 'Bella');
  await app.control('POST', 'rules', { method: 'POST', path: LIKES, status: 401 });
  // The refusal of the like ends the session. It is held back so that this happens only once the
  // questionnaire is open.
  const refuseLike = await app.holdBack(`**${LIKES}?boats=*`);
  await page.getByTestId('contact_seller_button').click();
  // Both waits run side by side: the toast is watched while the refusal is released as soon as
  // "Request Sent" shows. One after the other, the toast could be missed.
  await Promise.all([
    expect(page.getByTestId('success_toast')).toContainText('The seller will contact you'),
    page.getByText('Request Sent').waitFor().then(refuseLike),
  ]);
  await expect(page.getByText('Please Login Again')).toBeVisible();
});

test('a message that is accepted after its session has expired counts as sent', async ({
  app,
  page,
}) => {
  await openResults(app, { isGuest: false });
  await openBoat(page, 'Cobalt R8');
  await writeToSeller(page, 'Bella');
  const answer = await app.holdBack('**/app/lead*');
  await page.getByTestId('contact_seller_button').click();
  // The inbox is fetched again when the network returns.
  const refusal = { path: '/secured/inbox/conversations', status: 401, times: 1 };
  await app.control('POST', 'rules', refusal);
  // Going offline and online again makes the app fetch the inbox, which meets the single 401 and
  // ends the session while the message is still held.
  await page.evaluate(() => window.quaymartTest.set('network', false));
  await page.evaluate(() => window.quaymartTest.set('network', true));
  await page.getByRole('button', { name: 'Log In' }).click();

  // The message is accepted only now, after the session has gone, and must still be reported and
  // remembered.
  answer();
  await expect(page.getByTestId('success_toast')).toContainText('The seller will contact you');
  await signIn(page, 'bella.buyer@test.example');
  await showResults(app);
  await openBoat(page, 'Cobalt R8');
  await page.getByTestId('message_button').click();
  await expect(page.getByTestId('message_overlay')).toContainText('This message has been sent.');
  await expect(page.getByTestId('contact_seller_button')).toBeDisabled();
  // Without a session there is no account for the automatic like, so none may be sent.
  expect(await likes(app)).toEqual([]);
});

test('call and message make room for the form, also below opened sections', async ({
  app,
  page,
}) => {
  await storeGuest(app);
  await app.open({ remoteConfig: { enableNewContactForm: 'true' } });
  await showResults(app);
  await openBoat(page, 'Sea Ray Sundancer 320');
  await page.getByTestId('boat_details_handle').click();
  const buttons = page.getByTestId('message_button');
  // Opened sections push the form further down, so a position measured before they opened would be
  // wrong.
  for (const section of await page.getByTestId(/^pressable_/).all()) await section.click();
  await page
    .getByTestId('contact-form-wrapper-view')
    .evaluate((form) => form.scrollIntoView({ block: 'center' }));
  // The buttons leave the page altogether while the form is in view, and return once it is
  // scrolled away.
  await expect(buttons).toHaveCount(0);
  await page.getByTestId('pullover_view').evaluate((body) => (body.scrollTop = 0));
  await expect(buttons).toBeVisible();
});
