/*
 * Drives the fullscreen photo gallery of a boat with real touch input and reads back how the photo
 * is drawn. Before each test the gallery is opened at the second of twelve photos, so the counters
 * and page turns below start from there. Some helpers finish a whole gesture, while a drag hands
 * back a finger that is still down, so that a test can measure before it lifts. Positions are read
 * from the computed transform of the page at rest, not from the app's state.
 */
import type { Page } from '@playwright/test';

import { type App, barTab, expect, test } from './app.ts';
import { putFinger } from './finger.ts';
import { storeAccount } from './storedAccount.ts';
import { moveFingers } from './touch.ts';

/**
 * The middle of a window 412 wide; pinches and double taps here therefore zoom without shifting
 * the photo sideways.
 */
const MIDDLE = { x: 206, y: 450 };

const counter = (page: Page) => page.getByTestId('fullscren_gallery_image_counter');
const pages = (page: Page) => page.getByTestId('fullscreen_gallery_image_item');
const columnPhoto = (page: Page, index: number) =>
  page.getByTestId(`vertical_gallery_image_touchable_${index}`);

/** How the photo in the middle of the window is drawn, once a page rests there. */
const photo = async (page: Page) => {
  // Pages lie side by side, so the one at rest has its left edge within a pixel of 0. During a
  // page turn none qualifies, the function returns undefined, and Playwright calls it again until
  // one does.
  const drawn = await page.waitForFunction(() => {
    const all = document.querySelectorAll('[data-testid="fullscreen_gallery_image_item"]');
    const shown = [...all].find((element) => Math.abs(element.getBoundingClientRect().x) < 1);
    if (!shown) return undefined;
    // In the matrix, a is the horizontal scale, and e and f are the shift in pixels. Without a
    // transform it is the identity, which reads as scale 1 and shift 0.
    const { a, e, f } = new DOMMatrix(getComputedStyle(shown.firstElementChild!).transform);
    return { scale: a, x: e, y: f };
  });
  return (await drawn.jsonValue())!;
};
const scale = async (page: Page) => (await photo(page)).scale;

/**
 * An axis that is left out does not move. The finger is still down on return, and the caller has
 * to lift it.
 */
const drag = async (page: Page, by: Partial<typeof MIDDLE>) => {
  const finger = await putFinger(page, MIDDLE.x, MIDDLE.y);
  await finger.moveTo({ x: MIDDLE.x + (by.x ?? 0), y: MIDDLE.y + (by.y ?? 0) });
  return finger;
};
/**
 * Direction 1 swipes from x 356 to x 56, which brings the next photo; -1 goes the other way.
 */
const turnPage = (page: Page, direction: 1 | -1) =>
  moveFingers(page, [
    { from: [206 + direction * 150, MIDDLE.y], to: [206 - direction * 150, MIDDLE.y] },
  ]);
/**
 * Both numbers are distances between the two fingers. A pinch from 60 to 300 starts at x 176 and
 * 236 and ends at x 56 and 356.
 */
const pinch = (page: Page, from: number, to: number, hold = 0) =>
  moveFingers(
    page,
    [-1, 1].map((side) => ({
      from: [MIDDLE.x + (side * from) / 2, MIDDLE.y],
      to: [MIDDLE.x + (side * to) / 2, MIDDLE.y],
    })),
    { hold },
  );
/** Taps twice until the photo answers: on a busy machine the taps can lie too far apart. */
const doubleTapUntil = (page: Page, zoomed: { scale: number; x: number; y: number }) =>
  expect(async () => {
    // The second tap is sent without waiting for the first, which keeps the two close enough to
    // count as a double tap.
    await Promise.all([1, 2].map(() => page.touchscreen.tap(MIDDLE.x, MIDDLE.y)));
    await expect.poll(() => photo(page), { timeout: 2000 }).toEqual(zoomed);
  }).toPass();
const imageViews = async (app: App) =>
  (await app.calls('firebase')).filter(({ args }) => args[0] === 'image_interaction').length;

// The column of photos counts from 0 and the counter from 1, so photo 1 opens as "2 of 12".
test.beforeEach(async ({ app, page }) => {
  await storeAccount(app);
  await app.open();
  await barTab(page, 'Search').click();
  await page.getByText('2019 Sea Ray Sundancer 320').first().click();
  await columnPhoto(page, 1).click();
  await expect(counter(page)).toHaveText('2 of 12');
});

test('pages turn one by one, and closing leads back to the photo last seen', async ({
  app,
  page,
}) => {
  expect(await imageViews(app)).toBe(0);
  for (const shown of [3, 4, 5, 6]) {
    await turnPage(page, 1);
    await expect(counter(page)).toHaveText(`${shown} of 12`);
  }
  await turnPage(page, -1);
  await expect(counter(page)).toHaveText('5 of 12');
  // Four turns forward and one back make five events; opening the gallery had added none.
  expect(await imageViews(app)).toBe(5);
  // Only the neighbouring photos stay mounted.
  await expect.poll(() => pages(page).count()).toBeLessThanOrEqual(4);
  await expect(page.getByLabel('Photo 6', { exact: true }).last()).toBeAttached();

  await page.getByTestId('fullscreen_gallery_close_button').click();
  await expect(counter(page)).toHaveCount(0);
  // Photo 5 was shown last, which is index 4 in the column.
  await expect(columnPhoto(page, 4)).toBeInViewport({ ratio: 0.9 });
});

test('two fingers zoom; a zoomed photo moves within its edges and stays there', async ({
  page,
}) => {
  // The fingers spread to five times their distance, yet the scale has to stop at 3.
  await pinch(page, 60, 300);
  const zoomed = await scale(page);
  expect(zoomed).toBeGreaterThan(1.5);
  expect(zoomed).toBeLessThanOrEqual(3);

  await (await drag(page, { x: -60, y: -50 })).lift();
  const moved = await photo(page);
  expect(moved.x).toBeLessThan(-30);
  expect(moved.y).toBeLessThan(-30);
  // Half a second gives a wrong spring or glide time to show before the position is compared.
  await page.waitForTimeout(500);
  expect(await photo(page)).toEqual(moved);

  for (let time = 0; time < 3; time += 1) await (await drag(page, { x: -200 })).lift();
  // A photo scaled by s is 412 * (s - 1) wider than the window, half of it on each side. At scale
  // 3 the furthest shift is -412, and three drags of 200 go past that, so the photo must stop
  // exactly at its edge.
  expect((await photo(page)).x).toBeCloseTo((-412 * (zoomed - 1)) / 2, 0);
  await expect(counter(page)).toHaveText('2 of 12');
});

test('a small pinch springs back, and pages turn again', async ({ page }) => {
  // The pinch is not awaited yet: the scale has to be seen above 1 while the fingers are still
  // held down.
  const pinching = pinch(page, 100, 170, 1000);
  await expect.poll(() => scale(page)).toBeGreaterThan(1);
  await pinching;
  await expect.poll(() => photo(page)).toEqual({ scale: 1, x: 0, y: 0 });
  // While a photo is held the list beneath does not scroll.
  await expect(page.getByTestId('fullscreen_gallery_image_list')).not.toHaveCSS(
    'touch-action',
    'none',
  );
  await turnPage(page, 1);
  await expect(counter(page)).toHaveText('3 of 12');
});

test('a double tap zooms to the middle, the next one back', async ({ page }) => {
  await doubleTapUntil(page, { scale: 3, x: 0, y: 0 });
  await doubleTapUntil(page, { scale: 1, x: 0, y: 0 });
});

test('the photo follows a swipe: a short one lets it glide back, a long one closes', async ({
  page,
}) => {
  // Neither 120 up nor 250 down closes the gallery, whereas the 220 up that follows does.
  for (const y of [-120, 250]) {
    const finger = await drag(page, { y });
    // Measured with the finger still down; the photo may lag behind it by less than 30 pixels.
    expect(Math.abs((await photo(page)).y - y)).toBeLessThan(30);
    await finger.lift();
    await expect.poll(async () => (await photo(page)).y).toBe(0);
  }
  await (await drag(page, { y: -220 })).lift();
  await expect(counter(page)).toHaveCount(0);
  await expect(page.getByTestId('boat_details_screen')).toBeVisible();
});

test('the back key closes the gallery, then the page', async ({ app, page }) => {
  await app.emit('back');
  await expect(counter(page)).toHaveCount(0);
  await expect(page.getByTestId('boat_details_screen')).toBeVisible();
  await app.emit('back');
  await expect(page.getByTestId('boat_details_screen')).toHaveCount(0);
});

test('the gallery turns with the device, and the app is upright again when it closes', async ({
  app,
  page,
}) => {
  // The first orientation call is cut off, so the list holds just those that follow it.
  const locks = async () =>
    (await app.calls('device.orientation')).map(({ args }) => args[0]).slice(1);
  const call = page.getByTestId('call_button');
  await turnPage(page, 1);
  await expect(counter(page)).toHaveText('3 of 12');
  await doubleTapUntil(page, { scale: 3, x: 0, y: 0 });

  await app.emit('orientation', 'landscape-left');
  await page.setViewportSize({ width: 915, height: 412 });
  await expect(call).toHaveCount(0);
  // The photo was zoomed to 3 before the turn. Rotating has to reset the zoom but keep the page.
  await expect.poll(() => scale(page)).toBe(1);
  await expect(counter(page)).toHaveText('3 of 12');

  // The device turns again while the screen is still rotating: the last orientation wins.
  await page.waitForTimeout(500);
  await app.emit('orientation', 'landscape-right');
  await app.emit('orientation', 'portrait');
  await app.emit('orientation', 'portrait-upside-down');
  // The upside-down event adds no entry of its own, so the list ends with portrait.
  await expect.poll(locks).toEqual(['landscape-left', 'landscape-right', 'portrait']);
  await page.waitForTimeout(500);
  await expect(call).toHaveCount(0);

  // The gallery is closed from landscape, so the final portrait entry must come from closing it.
  await app.emit('orientation', 'landscape-left');
  await page.getByTestId('fullscreen_gallery_close_button').click();
  await expect(call).toBeVisible();
  await expect.poll(async () => (await locks()).at(-1)).toBe('portrait');
});
