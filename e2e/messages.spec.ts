import { expect, test } from './app.ts';
import { storeAccount } from './storedAccount.ts';
import { tapTwice } from './touch.ts';

test('an unread conversation is read, answered, and no longer new', async ({ app, page }) => {
  await storeAccount(app);
  await app.open({ keyboard: true });
  const news = page.getByTestId('my-boats-badge');
  await expect(news).toBeVisible();
  await page.getByRole('button', { name: 'My Boats Button', exact: true }).click();
  await page.getByTestId('tab_inbox_button').click();

  const newest = page.getByTestId('inbox-message').first();
  const name = newest.getByTestId('inbox-message-name');
  await expect(name).toHaveCSS('font-weight', '700');
  await newest.click();
  await expect(page.getByTestId('message-text').getByText('Yes, it is.')).toBeVisible();

  for (const text of ['Thank you!', 'Line after line. '.repeat(30), 'Is Saturday fine?']) {
    await page.getByTestId('message-input').fill(text);
    await tapTwice(page.getByTestId('send-button'));
    await expect(page.getByTestId('message-input')).toHaveValue('');
  }
  await expect(page.getByTestId('message-text').getByText('Is Saturday fine?')).toBeInViewport({
    ratio: 1,
  });
  const sent = await app.requests('/secured/inbox/conversations/conv-1/messages');
  expect(sent.filter(({ method }) => method === 'POST')).toHaveLength(3);

  await page.getByTestId('message-screen').getByTestId('back_button').click();
  await expect(newest).toContainText('Is Saturday fine?');
  await expect(name).toHaveCSS('font-weight', '400');
  await expect(news).toHaveCount(0);
});
