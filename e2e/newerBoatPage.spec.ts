/*
 * Checks how the newer boat page, switched on by a remote setting, folds and unfolds a description
 * and treats scripts inside it. Each case serves the same boat with another description and opens
 * it from the results.
 */
import { openBoat, showResults } from './boats.ts';
import { expect, test } from './app.ts';
import { storeGuest } from './storedAccount.ts';

const BOAT = '/app/mobile/v3/boat/1001';

test('a long description begins with its first lines and comes back to its title; its scripts run nothing', async ({
  app,
  page,
}) => {
  // The boat is fetched once as the sandbox has it, so that `show` changes its description and
  // nothing else.
  const boat = await (
    await page.request.get(`${app.sandbox.url}${BOAT}?apikey=0123456789abcdef0123456789abcdef`)
  ).json();
  const show = async (description: string) => {
    // Earlier rules go first, so that the newest description is the one served.
    await app.control('DELETE', 'rules');
    await app.control('POST', 'rules', { path: BOAT, body: { ...boat, description } });
    await page.reload();
    await showResults(app);
    await openBoat(page, 'Sea Ray Sundancer 320');
    await page.getByTestId('boat_details_handle').click();
    await expect(page.getByText('Description', { exact: true })).toBeVisible();
  };
  const toggle = page.getByTestId('expandable_description_toggle');

  await storeGuest(app);
  await app.open({ remoteConfig: { enableNewBDPTab: 'true' } });
  await expect(page.getByTestId('navigation-bar')).toBeVisible();
  await show(`<p>${'a'.repeat(450)}</p>`);
  await expect(toggle).toBeHidden();

  const lines = Array.from({ length: 40 }, (_, line) => `<p>Line ${line} of what she is like.</p>`);
  await show(
    `<script>document.title = 'stolen'</script><p><a href="javascript:document.title='stolen'">Press me</a></p>${lines.join('')}`,
  );
  await expect(page.getByText('Line 39 of what she is like.')).toHaveCount(0);
  await page.getByText('Press me').click();
  await toggle.click();
  await expect(page.getByText('Line 39 of what she is like.')).toHaveCount(1);
  await toggle.scrollIntoViewIfNeeded();
  // The title must be out of view first, or its return after folding would prove nothing.
  await expect(page.getByText('Description', { exact: true })).not.toBeInViewport();
  await toggle.click();
  await expect(page.getByText('Description', { exact: true })).toBeInViewport();
  await expect(page).not.toHaveTitle('stolen');
});
