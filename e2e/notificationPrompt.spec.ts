/*
 * Checks which actions bring the "Stay Updated" prompt and what is remembered of each way to leave
 * it. Each test starts signed in with notifications denied, acts in the results, answers the
 * prompt and then polls the record in the page's local storage.
 */
import { type App, expect, test } from './app.ts';
import { findBoat, openBoat, openResults } from './boats.ts';

const prompt = ({ page }: App) => page.getByRole('alertdialog').filter({ hasText: 'Stay Updated' });
/**
 * A record that isn't written yet reads as {}, which does not match, so the poll simply tries
 * again.
 */
const record = ({ page }: App) =>
  page.evaluate(() => JSON.parse(localStorage.getItem('notificationPromptState') ?? '{}'));

test('a liked boat and a sent message bring the notification prompt', async ({ app, page }) => {
  await openResults(app, {
    isGuest: false,
    'permissions.notifications': 'denied',
    remoteConfig: { enablePostLead: 'true' },
  });
  await findBoat(page, 'Scout 300 LXF');
  const card = page.getByTestId(/^boat_result_card_/).filter({ hasText: 'Scout 300 LXF' });
  await card.getByTestId('like_button').click();
  await expect(prompt(app)).toBeVisible();
  // Leaving by the back key counts as an accident, noted with the action that brought the prompt,
  // and does not stop the next one.
  await app.closeByBackKey(prompt(app));
  await expect
    .poll(() => record(app))
    .toMatchObject({ accidentalDismissCount: 1, lastAccidentalDismissAction: 'boat_save' });

  // Keeps the questionnaire from showing after the message is sent.
  await app.control('POST', 'rules', {
    path: '/quaymart-tpp/questionnaire/*/questions',
    status: 200,
    body: { shouldShow: false },
  });
  await openBoat(page, 'Boston Whaler Montauk 170');
  await page.getByTestId('message_button').click();
  // The test never types the address; waiting for it lets the form fill itself before the phone
  // number goes in.
  await expect(page.getByTestId('email_input')).toHaveValue('bella.buyer@test.example');
  await page.getByTestId('phone_input').fill('5550101234');
  await page.getByTestId('contact_seller_button').click();
  await page.getByRole('button', { name: 'YES, GO TO SETTINGS' }).click();
  await expect(prompt(app)).toHaveCount(0);
  expect(await app.calls('device.notifications.openSettings')).toHaveLength(1);
  // Two prompts in all: one for the like, one for the message.
  await expect.poll(() => record(app)).toMatchObject({ dismissed: true, totalPromptCount: 2 });
});

test('so does a saved search, and a refusal is kept', async ({ app, page }) => {
  await openResults(app, { isGuest: false, 'permissions.notifications': 'denied' });
  await page.getByTestId('results_save_button').click();
  await page.getByTestId('name_input').fill('From the pier');
  await page.getByTestId('bottom-tab-footer-apply').click();
  await page.getByRole('button', { name: 'NO THANKS' }).click();
  await expect(prompt(app)).toHaveCount(0);
  // A refusal has its own counter, apart from the accidental one.
  await expect.poll(() => record(app)).toMatchObject({ noThanksCount: 1, totalPromptCount: 1 });
});
