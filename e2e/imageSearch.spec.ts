/*
 * Drives the search by photo from the home page and from a list of results, up to the boats it
 * finds or the message that explains why there are none. Each test enters as a guest with the same
 * photo set for the picker, so what varies is the way to the dialog and the answer of the image
 * route. A test that needs a special answer queues it with `nextAnswer` before it submits the
 * photo; otherwise the server's usual answer applies.
 */
import { type App, expect, test } from './app.ts';
import { storeGuest } from './storedAccount.ts';

const ROUTE = '/image-search';
const PHOTO = { uri: '/img/1001/1.jpg', base64: 'Ym9hdA==' };
const TROUBLE = "Sorry, we're having trouble processing your image. Please try again.";

const openHome = async (app: App, flags: Record<string, string> = {}) => {
  await storeGuest(app);
  await app.open({
    remoteConfig: { enableImageRecognitionSearch: 'true', ...flags },
    picker: PHOTO,
  });
};

const choosePhoto = (app: App) =>
  app.page.getByRole('button', { name: 'Choose from your library' }).click();

const startSearch = async (app: App) => {
  await app.page.getByTestId('image_recognition_button').click();
  await choosePhoto(app);
};

/**
 * A rule serves one request and is then spent, so a test that submits several photos queues a new
 * one before each submit.
 */
const nextAnswer = (app: App, rule: object) =>
  app.control('POST', 'rules', { path: ROUTE, times: 1, ...rule });

test('a photo leads to boats like the one it shows', async ({ app, page }) => {
  await openHome(app);
  await startSearch(app);
  await expect(page.getByText('Image Preview')).toBeVisible();
  await expect(page.getByTestId('image-to-be-submitted')).toBeVisible();
  // Leaving the preview must not send the photo: the single request counted below covers this
  // first round as well as the second.
  await app.closeByBackKey(page.getByTestId('modal'));

  await startSearch(app);
  // The second press of the double click must not start a second search.
  await page.getByTestId('submit-button').dblclick();

  await expect(page.getByTestId('results_title')).toBeVisible();
  await expect(page.getByTestId('modal')).toHaveCount(0);
  expect(await app.requests(ROUTE)).toHaveLength(1);
  const [search] = await app.requests('/app/mobile/search/boat');
  // Brackets and quotes may be percent-encoded in the query, so it is decoded before the
  // comparison.
  expect(decodeURIComponent(search!.query)).toContain('multiFacetedMakeModel=["sea-ray"]');
  expect(search!.query).not.toContain('country');
  await expect(page.getByRole('button', { name: 'Sea Ray', exact: true })).toBeVisible();
});

test('the results can be searched by a photo too', async ({ app, page }) => {
  await openHome(app, { enableNlpSearch: 'true' });
  await page.getByTestId('pontoons_button').click();
  await expect(page.getByText('Pontoon', { exact: true })).toBeVisible();
  await page.getByTestId('image_recognition_button').filter({ visible: true }).click();
  await choosePhoto(app);
  await page.getByText('Submit Image').click();

  await expect(page.getByTestId('results_title')).toHaveText('2 results');
  // The photo starts a new search instead of narrowing the old one, so the earlier boat type has
  // to be gone.
  await expect(page.getByText('Pontoon', { exact: true })).toHaveCount(0);
});

test('after a photo that leads nowhere another one can be tried', async ({ app, page }) => {
  await openHome(app);
  await startSearch(app);
  await nextAnswer(app, { body: { parameters: [] } });
  await page.getByText('Submit Image').click();
  await expect(page.getByText("Couldn't Identify the Boat")).toBeVisible();

  await page.getByText('Try Again').click();
  await choosePhoto(app);
  await nextAnswer(app, { status: 500 });
  await page.getByText('Submit Image').click();
  await expect(page.getByText('Upload Error')).toBeVisible();
  await expect(page.getByText(TROUBLE)).toBeVisible();

  await page.getByText('Try Another Photo').click();
  await choosePhoto(app);
  // This answer succeeds but its `url` cannot be parsed. Unlike after the status 500, the dialog
  // closes and the trouble is told on the home page.
  await nextAnswer(app, { body: { parameters: ['make'], url: 'no address' } });
  await page.getByText('Submit Image').click();
  await expect(page.getByTestId('modal')).toHaveCount(0);
  await expect(page.getByText(TROUBLE)).toBeVisible();
  await expect(page.getByTestId('home_view')).toBeVisible();
});

test('the late answer for a photo that was given up changes nothing', async ({ app, page }) => {
  await openHome(app);
  await startSearch(app);
  await nextAnswer(app, { delay: 3000 });
  await page.getByText('Submit Image').click();
  await expect(page.getByText('Analyzing your image')).toBeVisible();
  // The wait begins before the dialog is closed, since it notices just those responses that arrive
  // after it was set up. The delay of 3000 ms leaves time to open a second preview before the
  // first answer comes.
  const answer = page.waitForResponse((response) => response.url().includes(ROUTE));
  await page.getByTestId('close-button').click();
  await startSearch(app);
  await expect(page.getByText('Submit Image')).toBeVisible();

  await answer;
  // Longer than a match is shown before its results open.
  await page.waitForTimeout(1500);
  await expect(page.getByText('Submit Image')).toBeVisible();
  await expect(page.getByTestId('home_view')).toBeVisible();
});
