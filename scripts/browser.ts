import { existsSync, mkdirSync, mkdtempSync, readFileSync, renameSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { chromium as playwright, type Browser, type LaunchOptions } from '@playwright/test';
import chromium from '@sparticuz/chromium';

// The app needs no WebGL, and rendering pages in software for it takes most of the processor.
chromium.setGraphicsMode = false;

const MODULES = join(import.meta.dirname, '../node_modules');

/** The browser that comes with the packages. Its folder has its name only once it is whole. */
const unpackBrowser = async (): Promise<string> => {
  const about = readFileSync(join(MODULES, '@sparticuz/chromium/package.json'), 'utf8');
  const folder = join(MODULES, '.cache', `chromium-${JSON.parse(about).version}`);
  if (!existsSync(folder)) {
    mkdirSync(join(MODULES, '.cache'), { recursive: true });
    // The package unpacks it into the system's temporary folder, whichever that is.
    const usual = process.env.TMPDIR ?? tmpdir();
    process.env.TMPDIR = mkdtempSync(`${folder}-`);
    await chromium.executablePath();
    try {
      renameSync(process.env.TMPDIR, folder);
    } catch (error) {
      // Another command may have been faster.
      if (!existsSync(folder)) throw error;
      rmSync(process.env.TMPDIR, { recursive: true });
    }
    process.env.TMPDIR = usual;
  }
  return join(folder, 'chromium');
};

/** The browser that comes with the packages; where that cannot run, Playwright's own or Chrome. */
const findBrowser = async (): Promise<LaunchOptions> => {
  const candidates: LaunchOptions[] = [{}, { channel: 'chrome' }];
  if (process.platform === 'linux' && process.arch === 'x64') {
    candidates.unshift({ executablePath: await unpackBrowser(), args: chromium.args });
  }
  for (const options of candidates) {
    const browser = await playwright.launch(options).catch(() => undefined);
    await browser?.close();
    if (browser) return options;
  }
  console.error(
    'No browser starts here: install Chrome, or `libnss3` on Linux x64, or run `npx playwright install chromium`.',
  );
  process.exit(1);
};

export const browserOptions = async (): Promise<LaunchOptions> => {
  const { args = [], ...options } = await findBrowser();
  return { ...options, args: [...args, '--ignore-certificate-errors'] };
};

export const launchBrowser = async (): Promise<Browser> =>
  playwright.launch({ ...(await browserOptions()), headless: true });
