/*
 * Follows a buyer's conversations with sellers: reading, answering, the marks for news, and what
 * becomes of a text when sending it goes wrong. The other side is played by direct calls to the
 * sandbox, after which the network is switched off and on so that the app fetches again. Failures
 * come from rules on the sandbox, or from `page.route` where a test has to choose the moment at
 * which the app learns the outcome. The common rule is that a text ends up either among the
 * messages or back in the field, never in both or in neither.
 */
import type { Page, Route } from '@playwright/test';

import { callerOf } from '../sandbox/testing/client.ts';

import { type App, barTab, expect, test } from './app.ts';
import { signIn, storeAccount } from './storedAccount.ts';
import { tapTwice } from './touch.ts';

/**
 * The tests open this conversation as the first row of the inbox, so it has to be the newest one
 * there.
 */
const MESSAGES = '/secured/inbox/conversations/conv-1/messages';

const openInbox = async (app: App, page: Page) => {
  await storeAccount(app);
  await app.open();
  await barTab(page, 'My Boats').click();
  await page.getByTestId('tab_inbox_button').click();
};

test('an unread conversation is read, answered, and no longer new', async ({ app, page }) => {
  await storeAccount(app);
  await app.open({ keyboard: true });
  const news = page.getByTestId('my-boats-badge');
  await expect(news).toBeVisible();
  await barTab(page, 'My Boats').click();
  await page.getByTestId('tab_inbox_button').click();

  const newest = page.getByTestId('inbox-message').first();
  const name = newest.getByTestId('inbox-message-name');
  // A weight of 700 marks an unread conversation and 400 a read one. Checking the bold state first
  // shows that the later change is real.
  await expect(name).toHaveCSS('font-weight', '700');
  await newest.click();
  await expect(page.getByTestId('message-text').getByText('Yes, it is.')).toBeVisible();

  // Blanks and line breaks alone are no message, so there must be no button to send them.
  await page.getByTestId('message-input').fill(' \n');
  await expect(page.getByTestId('send-button')).toHaveCount(0);
  // The second text has 17 times 30, or 510, characters and takes up many lines; the short one
  // after it must still be scrolled fully into view.
  for (const text of ['Thank you!', 'Line after line. '.repeat(30), 'Is Saturday fine?']) {
    await page.getByTestId('message-input').fill(text);
    // Each text gets two taps, yet the three texts may lead to no more than three POST requests.
    // The emptied field is awaited before the next text goes in.
    await tapTwice(page.getByTestId('send-button'));
    await expect(page.getByTestId('message-input')).toHaveValue('');
  }
  await expect(page.getByTestId('message-text').getByText('Is Saturday fine?')).toBeInViewport({
    ratio: 1,
  });
  const sent = await app.requests(MESSAGES);
  expect(sent.filter(({ method }) => method === 'POST')).toHaveLength(3);

  // What comes in while the conversation is open has been read, too.
  const callAsSeller = await callerOf(app.sandbox, 'sam.seller@test.example');
  for (const text of ['It is.', 'Bring a towel!']) {
    await callAsSeller('POST', MESSAGES, { text });
    // The return of the network makes the app fetch the conversation again, so the seller's text
    // appears without waiting for the app to ask by itself.
    await page.evaluate(() => window.quaymartTest.set('network', false));
    await page.evaluate(() => window.quaymartTest.set('network', true));
    await expect(
      page.getByTestId('message-text').getByText(text, { exact: true }),
    ).toBeInViewport();
  }

  await page.getByTestId('message-screen').getByTestId('back_button').click();
  await expect(newest).toContainText('Bring a towel!');
  await expect(name).toHaveCSS('font-weight', '400');
  await expect(news).toHaveCount(0);
});

// One new line fits on the screen, while forty do not, so the long case also tests the scrolling
// to the end.
for (const [length, count] of [
  ['short', 1],
  ['long', 40],
] as const) {
  test(`a ${length} conversation that is opened again shows its end and is read`, async ({
    app,
    page,
  }) => {
    await openInbox(app, page);
    const row = page.getByTestId('inbox-message').first();
    const name = row.getByTestId('inbox-message-name');
    // One round from unread to read: the row is bold, the given text is in full view, the server
    // has answered the PATCH, and the row is no longer bold.
    const read = async (text: string) => {
      await expect(name).toHaveCSS('font-weight', '700');
      // Set up before the click, as the request may be answered before the text has been checked.
      // Leaving the conversation waits for it, too, so that the mark is stored by then.
      const marked = page.waitForResponse((answer) => answer.request().method() === 'PATCH', {
        timeout: 20_000,
      });
      await row.click();
      await expect(page.getByTestId('message-text').getByText(text)).toBeInViewport({ ratio: 1 });
      await marked;
      await page.getByTestId('message-screen').getByTestId('back_button').click();
      await expect(name).toHaveCSS('font-weight', '400');
    };
    await read('Yes, it is.');

    const callAsSeller = await callerOf(app.sandbox, 'sam.seller@test.example');
    const sellerWrites = async (texts: string[]) => {
      for (const text of texts) await callAsSeller('POST', MESSAGES, { text });
      await page.evaluate(() => window.quaymartTest.set('network', false));
      await page.evaluate(() => window.quaymartTest.set('network', true));
    };
    await sellerWrites(Array.from({ length: count }, (_, index) => `Line ${index + 1}.`));
    await read(`Line ${count}.`);
    // A single further message must make a conversation unread again that has already been opened
    // twice.
    await sellerWrites(['Bring a towel!']);
    await read('Bring a towel!');
  });
}

test('a text that failed is back when one returns; the news of it lie within sight', async ({
  app,
  page,
}) => {
  // In a window 360 wide the tabs have little room, and a ratio of 1 demands that the badge is
  // visible as a whole.
  await page.setViewportSize({ width: 360, height: 740 });
  await storeAccount(app);
  await app.open({ remoteConfig: { enableFSBOInApp: 'true' } });
  await barTab(page, 'My Boats').click();
  await expect(page.getByTestId('tab_inbox_button_badge')).toBeInViewport({ ratio: 1 });
  // The tab is found by its accessible name, so the news must also be announced to those who
  // cannot see the badge.
  await page.getByRole('tab', { name: 'Messages, news' }).click();
  await page.getByTestId('inbox-message').first().click();

  const field = page.getByTestId('message-input');
  // The delay of 1500 ms leaves time to go back before the failure arrives, so its message has to
  // appear on the inbox. The rule has no limit and is deleted before the next attempt.
  await app.control('POST', 'rules', { method: 'POST', path: MESSAGES, status: 500, delay: 1500 });
  await field.fill('Is Saturday fine?');
  await page.getByTestId('send-button').click();
  await app.emit('back');
  await expect(page.getByText('Unable to send your message.')).toBeVisible();
  await page.getByTestId('inbox-message').first().click();
  await expect(field).toHaveValue('Is Saturday fine?');

  await app.control('DELETE', 'rules');
  // Now the session is refused instead. The text has to outlast the new sign-in as well.
  await app.control('POST', 'rules', { method: 'POST', path: MESSAGES, status: 401, times: 1 });
  await page.getByTestId('send-button').click();
  await page.getByRole('button', { name: 'Log In' }).click();
  await signIn(page, 'bella.buyer@test.example');
  await barTab(page, 'My Boats').click();
  await page.getByTestId('tab_inbox_button').click();
  await page.getByTestId('inbox-message').first().click();
  await expect(field).toHaveValue('Is Saturday fine?');
});

test('a message that arrived before the network went counts as sent once it is back', async ({
  app,
  page,
}) => {
  await openInbox(app, page);
  await page.getByTestId('inbox-message').first().click();
  const field = page.getByTestId('message-input');
  // Cuts the connection while a message is being sent. With `true` the sandbox receives the
  // message and just the answer is lost; with `false` the message never gets there. The app sees
  // the same failed request either way.
  const loseNetwork = async (isThere: boolean) => {
    await page.route(`**${MESSAGES}`, async (route) => {
      if (isThere) await route.fetch();
      await page.context().setOffline(true);
      await route.abort();
    });
    await page.getByTestId('send-button').click();
    await expect(page.getByText('No Internet Connection')).toBeVisible();
    // The route goes before the network returns, or the app's next look at the conversation would
    // be cut off as well.
    await page.unroute(`**${MESSAGES}`);
    await page.context().setOffline(false);
  };

  await field.fill('Is Saturday fine?');
  await loseNetwork(true);
  // The reloaded conversation contains the message, so the text must not be offered for sending
  // again.
  await expect(field).toHaveValue('');
  await expect(page.getByTestId('message-text').getByText('Is Saturday fine?')).toBeVisible();
  await field.fill('Or Sunday?');
  await loseNetwork(false);
  await expect(page.getByText('Unable to send your message.')).toBeVisible();
  await expect(field).toHaveValue('Or Sunday?');
});

test('a message that is accepted after its session has expired is not there to be sent again', async ({
  app,
  page,
}) => {
  await openInbox(app, page);
  await page.getByTestId('inbox-message').first().click();
  // The route below catches one request of whatever method. If the conversation were still
  // loading, its GET would be held back in place of the POST.
  await expect(page.getByTestId('message-text').getByText('Yes, it is.')).toBeVisible();
  await page.getByTestId('message-input').fill('Is Saturday fine?');
  // Does nothing until the route has its response and puts the function here that lets it go.
  let answer = () => {};
  const answerLate = async (route: Route) => {
    const response = await route.fetch();
    await new Promise<void>((resolve) => (answer = resolve));
    await route.fulfill({ response });
  };
  await page.route(`**${MESSAGES}`, answerLate, { times: 1 });
  await page.getByTestId('send-button').click();
  // The message has to be on the server before the session is refused.
  await expect.poll(async () => (await app.requests(MESSAGES)).at(-1)?.method).toBe('POST');

  // The inbox is fetched again when the network returns.
  const refusal = { path: '/secured/inbox/conversations', status: 401, times: 1 };
  // The refusal is used up by that one fetch, so the inbox loads normally after the new sign-in.
  await app.control('POST', 'rules', refusal);
  await page.evaluate(() => window.quaymartTest.set('network', false));
  await page.evaluate(() => window.quaymartTest.set('network', true));
  await page.getByRole('button', { name: 'Log In' }).click();
  await expect(page.getByTestId('email_button')).toBeVisible();
  // Released when the session that sent the message is already gone. The late success must still
  // clear the text that was kept for it.
  answer();
  await signIn(page, 'bella.buyer@test.example');
  await barTab(page, 'My Boats').click();
  await page.getByTestId('tab_inbox_button').click();
  await page.getByTestId('inbox-message').first().click();
  await expect(page.getByTestId('message-text').getByText('Is Saturday fine?')).toBeVisible();
  await expect(page.getByTestId('message-input')).toHaveValue('');
});

test('a conversation with a dealer says why nothing can be written in it', async ({
  app,
  page,
}) => {
  await openInbox(app, page);
  await page.getByTestId('inbox-message').filter({ hasText: 'Cobalt R8' }).click();
  await expect(
    page.getByText('Communication with Harbor Sample Sales happens outside Quaymart.'),
  ).toBeInViewport();
  // The field is still shown but locked, so the test checks that it cannot be edited, not that it
  // is absent.
  await expect(page.getByTestId('message-input')).not.toBeEditable();
});
