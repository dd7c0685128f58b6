/** Takes the picture above the README: four screens of the running app side by side. */
import { join } from 'node:path';

import sharp from 'sharp';

import { NEW_PHONE } from '../sandbox/newPhone.ts';
import { startSandbox } from '../sandbox/server.ts';
import { launchBrowser } from './browser.ts';
import { buildApp } from './buildApp.ts';

const FILE = join(import.meta.dirname, '../README.webp');
const SCREEN = { width: 412, height: 915 };
const GAP = 28;
/**
 * Only the opacity of this shape counts, not its colour: it is opaque except outside the rounded
 * corners.
 */
const CORNERS = Buffer.from(
  `<svg width="${SCREEN.width}" height="${SCREEN.height}"><rect width="100%" height="100%" rx="28"/></svg>`,
);

buildApp();
/**
 * Copies the settings and changes one flag, so NEW_PHONE itself stays as it is.
 */
const remoteConfig = { ...NEW_PHONE.remoteConfig, enableOnboardingScreen: 'false' };
const sandbox = await startSandbox({ startValues: { ...NEW_PHONE, remoteConfig } });
const browser = await launchBrowser();
const page = await browser.newPage({ viewport: SCREEN, hasTouch: true, isMobile: true });

/**
 * An id may match several elements, hidden ones among them. A Playwright click fails on more than
 * one match, hence the visible filter and the first hit.
 */
const press = (id: string) => page.getByTestId(id).filter({ visible: true }).first().click();
const take = async () => {
  await page.waitForLoadState('networkidle');
  // Pictures fade in.
  await page.waitForTimeout(1500);
  // With dest-in the screenshot keeps its pixels only where the mask is opaque, which cuts the
  // corners to transparent; PNG then preserves that transparency for the row.
  const mask = { input: CORNERS, blend: 'dest-in' } as const;
  return sharp(await page.screenshot())
    .composite([mask])
    .png()
    .toBuffer();
};

await page.goto(sandbox.url);
await press('guest_button');
const screens = [await take()];
await press('search_tab');
// Without this wait the picture could be taken before the results are there.
await page.getByTestId('boat_result_card_0').waitFor();
screens.push(await take());
await press('boat_result_card_0');
screens.push(await take());
await press('back_button');
await press('finance_tab');
screens.push(await take());
await browser.close();
await sandbox.close();

/**
 * Each screen brings a gap except the last: 4 * (412 + 28) - 28 = 1732. The screens start at 0,
 * 440, 880 and 1320, and the last one ends at 1732.
 */
const width = screens.length * (SCREEN.width + GAP) - GAP;
const row = sharp({
  create: { width, height: SCREEN.height, channels: 4, background: 'transparent' },
}).composite(
  screens.map((input, index) => ({ input, left: index * (SCREEN.width + GAP), top: 0 })),
);
await row.webp({ quality: 80 }).toFile(FILE);
