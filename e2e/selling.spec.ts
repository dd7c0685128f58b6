/*
 * Covers the tab with an owner's boats for sale and the form that edits a listing, and compares
 * what the server receives with what the card and the form show. A test prepares the server's
 * answers with `store` or a rule, gets to the form through `openListings` and `openEditor`,
 * changes fields and calls `save`, which hands back the listing that was sent. Two rules run
 * through the tests: what the owner entered outlasts errors, lost answers and a lost session, and
 * what was left alone follows the server. A route set by `store` serves a single response, so it
 * has to be set just before the request it is meant for.
 */
import type { Page, Request, Route } from '@playwright/test';

import { type App, barTab, expect, test } from './app.ts';
import { putFinger } from './finger.ts';
import { signIn, storeAccount } from './storedAccount.ts';

const LISTING = '/secured/fsbo/listings/1001';
/**
 * The picture is part of the address itself, so the picker needs no file, and a test can recognise
 * a photo not yet uploaded by comparing its `src` with this.
 */
const PHOTO =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

// West of UTC, where a date without a time could wrongly show as the day before.
test.use({ timezoneId: 'America/New_York' });

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const box = (page: Page, name: string) => page.getByLabel(name, { exact: true });
/**
 * The name must end or go on with a comma after the number, so that 1 finds "Image 1" but not
 * "Image 11".
 */
const photo = (page: Page, number: number) =>
  page.getByRole('button', { name: new RegExp(`^Image ${number}(,|$)`) });

const showListings = async ({ page }: App) => {
  await barTab(page, 'My Boats').click();
  await page.getByTestId('tab_sale_button').click();
  // The figure on the card is loaded separately, so waiting for it means that both the listing and
  // its figures are there.
  await expect(page.getByTestId('listing-card-1001')).toContainText('12.3k');
};

const openListings = async (app: App) => {
  await storeAccount(app, 'sam.seller@test.example');
  await app.open({ remoteConfig: { enableFSBOInApp: 'true' }, picker: { uri: PHOTO } });
  await showListings(app);
};

const openEditor = async (app: App) => {
  await openListings(app);
  await button(app.page, 'Edit').click();
  // Waits until the details have filled the form. A test that changes the listing before calling
  // this must therefore leave the price at 125,000.
  await expect(box(app.page, 'Price')).toHaveValue('125,000');
};

/** Merges `changes` into the listing in the server's next response for it. */
const store = async ({ page }: App, changes: object, before = async () => {}) => {
  const answer = async (route: Route) => {
    const response = await route.fetch();
    const { listing, ...others } = await response.json();
    await before();
    await route.fulfill({ response, json: { ...others, listing: { ...listing, ...changes } } });
  };
  // The pattern ends with the listing's path, so requests for its analytics pass by. After one use
  // the route is gone and the server's own details are back.
  await page.route(`**${LISTING}`, answer, { times: 1 });
};

/** Leaves the app and comes back, which asks for the listing anew. */
const returnAfter = async (app: App, changes: object, before?: () => Promise<void>) => {
  await store(app, changes, before);
  // Starts to listen before the app comes back, or a quick response could be missed. `finished`
  // then waits for the whole body.
  const answer = app.page.waitForResponse(`**${LISTING}`);
  await app.emit('appState', 'background');
  await app.emit('appState', 'active');
  await (await answer).finished();
};

const save = async (app: App) => {
  await button(app.page, 'Save').click();
  // A test that saves twice has to return to the form in between, or this would be satisfied by
  // the earlier confirmation.
  await expect(app.page.getByText('Changes Submitted')).toBeVisible();
  // GET requests for the listing are logged under the same path, so only PATCH counts, and the
  // last one belongs to this save.
  const sent = (await app.requests(LISTING)).filter(({ method }) => method === 'PATCH');
  return (sent.at(-1)!.body as { listing: Record<string, unknown> }).listing;
};

test('an untouched listing is saved as it was; a new price shows on its card', async ({
  app,
  page,
}) => {
  await openEditor(app);
  await expect(button(page, 'Hull Material')).toHaveText('Fiberglass');
  // An untouched form must send numbers as numbers, not as the formatted text of its fields. The
  // array of engines has to match in length too, so no engine may be added.
  expect(await save(app)).toMatchObject({
    price: 125000,
    length: 32,
    loa: 33,
    beam: 11,
    city: 'Miami',
    countrySubDivisionCode: 'FL',
    hullMaterial: 'Fiberglass',
    engines: [{ engine: 'Inboard', fuelType: 'Gasoline', horsePower: 300, engineHours: 120 }],
  });
  await page.getByText('Back to Edit').click();

  await box(page, 'Price').fill('119,500');
  await box(page, 'Length').fill('');
  // Typed key by key, because the field passes through "24." on the way to 24.5 and must not lose
  // the point there.
  await box(page, 'Length').pressSequentially('24.5');
  await button(page, 'Boat Listing').click();
  await button(page, 'Details').click();
  await box(page, 'Fuel Capacity').fill('1,200');
  await box(page, 'LOA (Length Overall)').fill('26');
  await box(page, 'Beam').fill('8');
  // Grouping commas are taken out before sending: "119,500" becomes 119500 and "1,200" becomes
  // 1200.
  expect(await save(app)).toMatchObject({
    price: 119500,
    length: 24.5,
    fuelTank: 1200,
    loa: 26,
    beam: 8,
  });
  await page.getByText('Continue', { exact: true }).click();
  const card = page.getByTestId('listing-card-1001');
  await expect(card).toContainText('$119,500');
  await expect(card).toContainText('Changes pending');
});

test('a description keeps its last letter and gains no blank lines', async ({ app, page }) => {
  await openEditor(app);
  const editor = page.locator('[contenteditable=true]');
  await editor.click();
  await page.keyboard.press('ControlOrMeta+A');
  await page.keyboard.type('First line');
  await page.keyboard.press('Enter');
  await page.keyboard.type('Second line');
  const { description } = await save(app);
  // Each line is a paragraph of its own, with the last typed letter included and no empty
  // paragraph between them.
  expect(description).toBe('<p>First line</p><p>Second line</p>');
  await page.getByText('Back to Edit').click();
  await editor.click();
  // Comes in as one piece of 6000 characters. It is refused as a whole, not cut to fit, so the
  // text and the next save stay as they were.
  await page.keyboard.insertText('x'.repeat(6000));
  await expect(editor).toHaveText('First lineSecond line');
  expect((await save(app)).description).toBe(description);
});

test('a letter more in a description leaves its lines and words as they were', async ({
  app,
  page,
}) => {
  // Contains what an editor easily changes: a curly apostrophe, an entity, bold text, and single
  // and double line breaks. Around it stand a `div` and a newline between the blocks.
  const stored = 'It’s fast &amp; <b>dry</b>.<br>Two owners.<br><br>New top.';
  await store(app, { description: `<div>${stored}</div>\n<p>Call me</p>` });
  await openEditor(app);
  await page.locator('[contenteditable=true]').click();
  await page.keyboard.press('ControlOrMeta+End');
  await page.keyboard.type('!');
  const lines = stored.replaceAll('<br>', '<br />');
  // Only the wrapping differs: the `div` becomes a paragraph, the newline between the blocks goes,
  // and `<br>` is written as `<br />`. The new "!" follows "Call me".
  expect((await save(app)).description).toBe(`<p>${lines}</p><p>Call me!</p>`);
});

test('what is missing is said where it is missing, and nothing typed goes without a question', async ({
  app,
  page,
}) => {
  await openEditor(app);
  await box(page, 'City').fill('');
  await box(page, 'Zip').fill('12');
  // The heading of the section is pressed before saving, and still the message for the city has to
  // come into view.
  await page.getByText('Boat Listing', { exact: true }).click();
  await button(page, 'Save').click();
  await expect(page.getByText('City is required')).toBeInViewport();
  await expect(page.getByText('Zip code must be between 3 and 10 digits')).toBeVisible();
  await expect(page.getByText('2 errors')).toBeVisible();
  await expect(page.getByText('2 fields with errors')).toBeVisible();
  // The form stops a save with errors itself, so nothing may have reached the server.
  expect((await app.requests(LISTING)).filter(({ method }) => method === 'PATCH')).toEqual([]);

  await button(page, 'Cancel').click();
  await page.getByText('Keep Editing').click();
  await expect(box(page, 'Zip')).toHaveValue('12');
  // The "back" of the device has to ask the same question as "Cancel", or the typed zip code would
  // be gone at once.
  await app.emit('back');
  await page.getByText('Discard', { exact: true }).click();
  await expect(page.getByTestId('listing-card-1001')).toContainText('$125,000');
});

test('the first "Save" marks also what nobody has touched', async ({ app, page }) => {
  // This replaces the whole location, so only the country is left and three required fields are
  // empty from the start.
  await store(app, { location: { countryCode: 'US' } });
  await openEditor(app);
  await button(page, 'Save').click();
  await expect(page.getByText('City is required')).toBeInViewport();
  await expect(page.getByText('3 fields with errors')).toBeVisible();
  await expect(page.getByText(/ is required$/)).toHaveCount(3);
});

test('what an owner empties is empty the next time, too', async ({ app, page }) => {
  await openEditor(app);
  await button(page, 'Boat Listing').click();
  await button(page, 'Images').click();
  await box(page, 'YouTube Video').fill('');
  await button(page, 'Images').click();
  await button(page, 'Details').click();
  await box(page, 'Max Speed').fill('');
  await box(page, 'Fuel Capacity').fill('0');
  await box(page, 'Boat Name').fill('Calm');
  // The request reaches the server, but the page sees it fail. The server then holds the name
  // "Calm" while the form believes that nothing was saved.
  const loseAnswer = async (route: Route) => {
    await route.fetch();
    await route.abort();
  };
  await page.route(`**${LISTING}`, loseAnswer, { times: 1 });
  await button(page, 'Save').click();
  await expect(page.getByText('Error updating listing.')).toBeVisible();
  // The name has to be sent as empty in the next save. If it were left out, "Calm" from the lost
  // save would reappear when the editor is opened again.
  await box(page, 'Boat Name').fill('');
  await button(page, 'Details').click();
  await button(page, 'Engines').click();
  await page.getByText('Add Engine').click();
  const { engines } = await save(app);
  // The engine just added has no entries, so it is left out and the one stored before remains.
  expect(engines).toHaveLength(1);

  await page.getByText('Continue', { exact: true }).click();
  await button(page, 'Edit').click();
  await button(page, 'Details').click();
  await expect(box(page, 'Max Speed')).toHaveValue('');
  // The 0 entered above counts as no value and comes back as an empty field.
  await expect(box(page, 'Fuel Capacity')).toHaveValue('');
  await expect(box(page, 'Boat Name')).toHaveValue('');
  await expect(box(page, 'Cruising Speed')).toHaveValue('28');
  await button(page, 'Details').click();
  await button(page, 'Images').click();
  await expect(box(page, 'YouTube Video')).toHaveValue('');
});

test('a new price keeps an engine of which the form shows nothing, and a video from elsewhere', async ({
  app,
  page,
}) => {
  // The second engine has only a year, which the form does not show. It must still be sent, with
  // an empty make, or a new price would remove it from the listing.
  const stored = [{ make: 'Y' }, { year: 2019 }];
  // The space at the end is intended: an untouched address has to be sent back exactly as it was
  // stored.
  const video = 'https://videos.test/1 ';
  await store(app, {
    boat: { hull: { material: 'steel' }, specifications: { engines: stored } },
    media: [
      { mediaType: 'image', externalUrl: 'https://photos.test/1.jpg' },
      { mediaType: 'external', url: video },
    ],
  });
  await openEditor(app);
  // A point before three digits groups thousands here, so "119.000" is sent as 119000 and not as
  // 119.
  await box(page, 'Price').fill('119.000');
  await box(page, 'Length').fill('32');
  expect(await save(app)).toMatchObject({
    price: 119000,
    engines: [{ engineMake: 'Y' }, { engineMake: '' }],
    video,
  });
});

test('a photo without an original stays when its replacement does not arrive', async ({
  app,
  page,
}) => {
  const live = ['https://photos.test/1.jpg', 'https://photos.test/2.jpg'];
  // These photos have an `externalUrl` and nothing else, so that address is all the form can send
  // for them.
  await store(app, { media: live.map((externalUrl) => ({ mediaType: 'image', externalUrl })) });
  await openEditor(app);
  await button(page, 'Boat Listing').click();
  await button(page, 'Images').click();
  await photo(page, 1).click();
  // The replacement shows in the form at once, before any upload, which makes the refused upload
  // below a matter of the save alone.
  await expect(photo(page, 1).locator('img').last()).toHaveAttribute('src', PHOTO);
  await app.control('POST', 'rules', { path: '/fsbo/rest/uploadImage/', status: 500 });
  // The upload of the replacement fails, so the address of the photo it was to replace is sent.
  // Otherwise the listing would lose a photo.
  expect((await save(app)).photos).toEqual(live);
});

/** Ends in the list of listings, signed in again. */
const loseSessionInSave = async (app: App) => {
  const { page } = app;
  const email = 'sam.seller@test.example';
  // The session ends on the server before "Save" is pressed, so it is the save that runs into it
  // and leads to the log-in.
  await app.control('POST', 'session', { email, expire: true, revoke: true });
  await button(page, 'Save').click();
  await page.getByText('Log In', { exact: true }).click();
  await signIn(page, email);
  await showListings(app);
};

test('edits outlive a session that the server ends during a save', async ({ app, page }) => {
  await openEditor(app);
  await box(page, 'Price').fill('118,000');
  const description = page.locator('[contenteditable=true]');
  await description.fill('All new.');
  await loseSessionInSave(app);
  await button(page, 'Edit').click();
  // The editor has been closed and opened again since the edit, and the server still has the old
  // price, so 118,000 can only come from the kept edits.
  await expect(box(page, 'Price')).toHaveValue('118,000');
  await expect(description).toHaveText('All new.');
  expect(await save(app)).toMatchObject({ price: 118000, description: '<p>All new.</p>' });
});

test('edits that have arrived after all do not come back over newer details', async ({
  app,
  page,
}) => {
  await openEditor(app);
  await box(page, 'Price').fill('118,000');
  await loseSessionInSave(app);
  // The server now reports the very price that was edited, which tells the app that the edit has
  // arrived and need not be kept.
  await store(app, { price: { amount: 118_000 } });
  await button(page, 'Edit').click();
  await expect(box(page, 'Price')).toHaveValue('118,000');
  // If the edit were still kept, it would cover this newer price and the form would stay at
  // 118,000.
  await returnAfter(app, { price: { amount: 117_000 } });
  await expect(box(page, 'Price')).toHaveValue('117,000');
});

test('a save that arrives without an answer, or late, shows on the card', async ({ app, page }) => {
  const card = page.getByTestId('listing-card-1001');
  // `send` decides what becomes of the request. The page must see it fail in either case, as the
  // error message is awaited here.
  const saveInVain = async (price: string, send: (route: Route) => Promise<void>) => {
    await page.route(`**${LISTING}`, send, { times: 1 });
    await box(page, 'Price').fill(price);
    await button(page, 'Save').click();
    await expect(page.getByText('Error updating listing.')).toBeVisible();
  };
  await openEditor(app);
  await saveInVain('119,000', async (route) => {
    await route.fetch();
    await route.abort();
  });
  // Behind the form, which is still open.
  await expect(card).toContainText('$119,000');
  await expect(card).toContainText('Changes pending');

  let late: Request | undefined;
  // Here the request does not reach the server at first. It is kept, so that it can be sent after
  // the page has given up on it.
  await saveInVain('118,000', async (route) => {
    late = route.request();
    await route.abort();
  });
  await expect.poll(() => late).toBeDefined();
  // Sent from outside the page, so the app learns of the new price only by asking the server
  // again.
  await page.request.fetch(late!);
  await button(page, 'Cancel').click();
  await page.getByText('Discard', { exact: true }).click();
  await expect(card).toContainText('$118,000');
});

test('a photo that gets no answer is no trap', async ({ app, page }) => {
  await openEditor(app);
  await button(page, 'Boat Listing').click();
  await button(page, 'Images').click();
  await button(page, 'Remove image 1').click();
  await button(page, 'Add photo').click();
  await page.getByText('Photo Library').click();
  // Only the first upload hangs, for a minute. The second save in this test uploads without delay.
  await app.control('POST', 'rules', { path: '/fsbo/rest/uploadImage/', delay: 60_000, times: 1 });
  await button(page, 'Save').click();
  await expect(page.getByText('This takes longer than usual.')).toBeVisible();
  await app.emit('back');
  await expect(button(page, 'Save')).toBeVisible();
  // Going back during the upload gives up the save, so no listing may have been sent without its
  // photo.
  expect((await app.requests(LISTING)).filter(({ method }) => method === 'PATCH')).toEqual([]);
  expect((await save(app)).photos).toHaveLength(12);
});

test('photos are added, replaced and dragged; one that does not arrive is told', async ({
  app,
  page,
}) => {
  await openEditor(app);
  await button(page, 'Boat Listing').click();
  await button(page, 'Images').click();
  // The sources of the pictures in the order of the page, which is the order in which they are to
  // be saved.
  const addresses = async () =>
    page
      .locator('[aria-label^="Image "] img')
      .evaluateAll((all) => all.map((one) => (one as HTMLImageElement).src));
  const before = await addresses();
  // A swipe must scroll the page. Checked by CSS: on a slow machine it could become a long press.
  await expect(photo(page, 1).locator('..')).toHaveCSS('touch-action', 'pan-y');
  // The higher number goes first: after removing image 3, the old image 4 would be called 3.
  await button(page, 'Remove image 4').click();
  await button(page, 'Remove image 3').click();
  await button(page, 'Add photo').click();
  await page.getByText('Photo Library').click();
  // Of twelve photos two are removed and one is added at the end, so the new one is number 11.
  await photo(page, 11).scrollIntoViewIfNeeded();
  const from = (await photo(page, 11).boundingBox())!;
  const finger = await putFinger(page, from.x + 60, from.y + 60);
  // The lower opacity shows that the long press has picked up the photo. A move before that would
  // scroll the page.
  await expect(photo(page, 11).locator('..')).toHaveCSS('opacity', '0.8');
  await finger.moveTo({ y: 100 });
  // The page scrolls while the photo is held at its edge, until the cover makes room for it.
  await expect.poll(async () => (await photo(page, 1).boundingBox())!.x).toBeGreaterThan(180);
  await finger.lift();
  await expect
    .poll(async () => (await addresses()).slice(0, 3))
    .toEqual([PHOTO, ...before.slice(0, 2)]);

  const { photos } = await save(app);
  // The new photo has its uploaded address and leads. Images 3 and 4 were removed, so the rest
  // goes on with `before[4]`.
  expect(photos).toEqual([
    expect.stringContaining('/uploads/'),
    before[0],
    before[1],
    ...before.slice(4),
  ]);
  await page.getByText('Back to Edit').click();

  // Number 2 is now the former cover, `before[0]`. It is replaced in the form, but its upload is
  // made to fail once.
  await photo(page, 2).click();
  await expect.poll(async () => (await addresses())[1]).toBe(PHOTO);
  await app.control('POST', 'rules', {
    path: '/fsbo/rest/uploadImage/',
    times: 1,
    status: 500,
  });
  // The save goes through with the old address in place of the failed photo, so the list equals
  // the one saved before.
  expect((await save(app)).photos).toEqual(photos);
  await expect(page.getByText('One photo could not be uploaded.')).toBeVisible();
  await button(page, 'Back to Edit').click();
  // The form still holds the replacement, so the next save can try the upload again, this time
  // with success.
  expect((await addresses())[1]).toBe(PHOTO);
  expect((await save(app)).photos).toEqual([
    expect.stringContaining('/uploads/'),
    expect.stringContaining('/uploads/'),
    ...before.slice(1, 2),
    ...before.slice(4),
  ]);
});

test('the editor starts from what the server holds now, and stays until it has saved', async ({
  app,
  page,
}) => {
  await openEditor(app);
  await button(page, 'Cancel').click();
  const changed = { id: '1001', status: 'active', price: { amount: 99000, currency: 'USD' } };
  // The price changes on the server while the editor is closed. Opening it must ask for the
  // details again and not use those from the first time.
  await app.control('POST', 'rules', { method: 'GET', path: LISTING, body: { listing: changed } });
  await button(page, 'Edit').click();
  await expect(box(page, 'Price')).toHaveValue('99,000');

  await app.control('DELETE', 'rules');
  await button(page, 'Cancel').click();
  await button(page, 'Edit').click();
  await expect(box(page, 'Price')).toHaveValue('125,000');
  await app.control('POST', 'rules', { method: 'PATCH', path: LISTING, status: 500, times: 1 });
  await button(page, 'Save').click();
  await expect(page.getByText('Error updating listing.')).toBeVisible();
  // The error notice must not cover the Save button.
  await button(page, 'Save').click({ trial: true, timeout: 1000 });
  // The delay keeps the save under way while "back" is pressed, which must not close the form.
  await app.control('POST', 'rules', { method: 'PATCH', path: LISTING, delay: 2000 });
  await button(page, 'Save').click();
  await app.emit('back');
  await expect(page.getByText('Changes Submitted')).toBeVisible();
  await expect(box(page, 'Price')).toBeVisible();
});

test('an open form shows what has changed elsewhere, also while a photo is being added', async ({
  app,
  page,
}) => {
  await openEditor(app);
  await button(page, 'Images').click();
  const media = [{ mediaType: 'image', externalUrl: 'https://photos.test/1.jpg' }];
  await returnAfter(app, { price: { amount: 99_000 }, media });
  await expect(box(page, 'Price')).toHaveValue('99,000');
  await expect(photo(page, 2)).toHaveCount(0);

  await button(page, 'Add photo').click();
  // The menu for adding a photo is open while these details arrive. It has to stay usable, and the
  // picked photo must be added to the newer list.
  await returnAfter(app, { price: { amount: 98_000 }, media });
  await page.getByText('Photo Library').click();
  await expect(photo(page, 2)).toBeVisible();
  // These changes name no media, so the answer brings the server's own photos again. The owner has
  // changed the photos by now, so those in the form win while the untouched price still follows.
  await returnAfter(app, { price: { amount: 97_000 } });
  await expect(box(page, 'Price')).toHaveValue('97,000');
  const { photos } = await save(app);
  expect(photos).toEqual([media[0]!.externalUrl, expect.stringContaining('/uploads/')]);
});

test('what is typed, or was saved, stays when newer details arrive', async ({ app, page }) => {
  await openEditor(app);
  const description = page.locator('[contenteditable=true]');
  await description.click();
  await returnAfter(app, { description: 'New top.' });
  await expect(description).toHaveText('New top.');
  await page.keyboard.press('ControlOrMeta+End');
  // Types after the server has answered and before the page gets that answer, so the details are
  // already older than the text. The price is taken over, the description is not.
  await returnAfter(app, { price: { amount: 99_000 } }, () => page.keyboard.type(' Call me.'));
  await expect(box(page, 'Price')).toHaveValue('99,000');
  expect(await save(app)).toMatchObject({
    price: 99_000,
    description: '<p>New top. Call me.</p>',
  });
  await button(page, 'Back to Edit').click();
  // The saved price counts as the owner's, so a different one from the server does not replace it
  // in the next save.
  await returnAfter(app, { price: { amount: 98_000 } });
  expect(await save(app)).toMatchObject({ price: 99_000 });
});

test('the editor opens on fresh details only, and stays open without them', async ({
  app,
  page,
}) => {
  // Refuses only GET, so a save still goes through while the details cannot be read.
  const refuseDetails = () =>
    app.control('POST', 'rules', { method: 'GET', path: LISTING, status: 404 });
  await openEditor(app);
  await box(page, 'Price').fill('119,000');
  await refuseDetails();
  await save(app);
  await button(page, 'Back to Edit').click();
  // The app asks for the details after a save. Waiting for that GET makes sure that the form has
  // met the refusal before its price is checked.
  await expect.poll(async () => (await app.requests(LISTING)).at(-1)?.method).toBe('GET');
  await expect(box(page, 'Price')).toHaveValue('119,000');

  await button(page, 'Cancel').click();
  await button(page, 'Edit').click();
  // Without fresh details the editor does not open at all, since it would otherwise start from old
  // values.
  await expect(page.getByText('Error updating listing.')).toBeVisible();
  await expect(page.getByText('Edit Boat Listing')).toHaveCount(0);

  await app.control('DELETE', 'rules');
  await button(page, 'Edit').click();
  await expect(box(page, 'Price')).toHaveValue('119,000');
});

test('figures that could not be fetched are no zeros, and are fetched again by a press', async ({
  app,
  page,
}) => {
  await storeAccount(app, 'sam.seller@test.example');
  // Set before the app opens, because the card asks for its figures when it is shown. The rule
  // covers up to four requests, so repeated attempts fail too.
  await app.control('POST', 'rules', { path: `${LISTING}/analytics`, status: 500, times: 4 });
  await app.open({ remoteConfig: { enableFSBOInApp: 'true' } });
  await barTab(page, 'My Boats').click();
  await page.getByTestId('tab_sale_button').click();
  const card = page.getByTestId('listing-card-1001');
  await expect(card).toContainText('Error Retrieving Listing Data.');
  await app.control('DELETE', 'rules');
  await card.getByText('Refresh').click();
  await expect(card).toContainText('12.3k');
});

test('a card leads to the boat as buyers see it and to the web site; support has answers', async ({
  app,
  page,
}) => {
  await openListings(app);
  await page.getByTestId('listing-card-1001-view-details').click();
  await expect(page.getByTestId('boat-details-header-wrapper')).toContainText('Sundancer');
  await app.emit('back');

  await button(page, 'FAQ & Support').click();
  await button(page, 'What does a listing cost?').click();
  await expect(page.getByText('You pay one fee up front.')).toBeVisible();
  // The answer has to be visible as a whole after the press, not just its first line, hence the
  // ratio of 1 below.
  await button(page, 'How long does it take to sell a used boat?').click();
  await expect(page.getByText('Many boats are sold within a few months.')).toBeInViewport({
    ratio: 1,
  });
  await page.getByText('support@quaymart.example').click();
  await page.getByTestId('close_button').locator('visible=true').click();
  await button(page, 'Deactivate, Renew or Upgrade Your Listing').first().click();
  // The array must match in length as well, so the page is asked for exactly once.
  await expect
    .poll(() => app.requests('/myboats/tab/boatsForSale/'))
    .toMatchObject([{ method: 'GET' }]);
  const opened = (await app.calls('device.links')).filter(({ op }) => op === 'links.open');
  expect(opened.map(({ args }) => args[0])).toContain('mailto:support@quaymart.example');
});

test('an empty record is no listing; a day alone is that day', async ({ app, page }) => {
  // A date without a time is read as midnight UTC, which is 7 p.m. on December 4 in New York. The
  // card must still say December 5.
  const listing = { id: '1001', status: 'active', date: { expiry: '2027-12-05' } };
  const list = '/secured/fsbo/listings/user';
  // The empty record comes first and must give no card, so there is one "Edit" button for the two
  // records.
  await app.control('POST', 'rules', { path: list, body: { listings: [{}, listing] } });
  await openListings(app);
  await expect(page.getByTestId('listing-card-1001')).toContainText('Active Until Dec 5, 2027');
  await expect(button(page, 'Edit')).toHaveCount(1);

  await app.control('POST', 'rules', { method: 'GET', path: LISTING, body: { listing: {} } });
  await button(page, 'Edit').click();
  await expect(page.getByText('Error updating listing.')).toBeVisible();
  await app.control('DELETE', 'rules');
  // An answer without `listings` counts as trouble with loading, not as an owner who has no boats
  // for sale.
  await app.control('POST', 'rules', { path: list, body: {} });
  await app.open({ remoteConfig: { enableFSBOInApp: 'true' } });
  await barTab(page, 'My Boats').click();
  await page.getByTestId('tab_sale_button').click();
  await expect(page.getByText('Trouble Loading Your Boats.')).toBeVisible();
});

test('who sells nothing is invited to; listings that could not be loaded are no invitation', async ({
  app,
  page,
}) => {
  await storeAccount(app);
  const route = '/secured/fsbo/listings/user';
  await app.control('POST', 'rules', { path: route, status: 404 });
  await app.open({ remoteConfig: { enableFSBOInApp: 'true' } });
  await barTab(page, 'My Boats').click();
  await page.getByTestId('tab_sale_button').click();
  await expect(page.getByText('Trouble Loading Your Boats.')).toBeVisible();
  await expect(button(page, 'FAQ & Support')).toBeVisible();
  // As long as the list is unknown, the owner may have boats for sale, so the invitation must not
  // show.
  await expect(button(page, 'Create Listing')).toHaveCount(0);

  await app.control('DELETE', 'rules');
  await page.getByText('Try Again?').click();
  await button(page, 'Create Listing').click();
  // The last request is undefined until the page for selling is asked for, so this is polled.
  await expect
    .poll(async () => (await app.requests('/sell/')).at(-1)?.query)
    .toContain('selling_tab');
});
