import { chromium as playwright, type Browser, type LaunchOptions } from '@playwright/test';
import chromium from '@sparticuz/chromium';

// The app needs no WebGL, and rendering pages in software for it takes most of the processor.
chromium.setGraphicsMode = false;

/** The browser that comes with the packages; where that cannot run, Playwright's own or Chrome. */
const findBrowser = async (): Promise<LaunchOptions> => {
  if (process.platform === 'linux' && process.arch === 'x64') {
    return { executablePath: await chromium.executablePath(), args: chromium.args };
  }
  for (const options of [{}, { channel: 'chrome' }]) {
    const browser = await playwright.launch(options).catch(() => undefined);
    await browser?.close();
    if (browser) return options;
  }
  console.error(
    'No browser starts here: install Chrome, or run `npx playwright install chromium`.',
  );
  process.exit(1);
};

export const browserOptions = async (): Promise<LaunchOptions> => {
  const { args = [], ...options } = await findBrowser();
  return { ...options, args: [...args, '--ignore-certificate-errors'] };
};

export const launchBrowser = async (): Promise<Browser> =>
  playwright.launch({ ...(await browserOptions()), headless: true });
