import { chromium as playwright, type Browser } from '@playwright/test';
import chromium from '@sparticuz/chromium';

// The app needs no WebGL, and drawing all pages by the software for it takes most of the processor.
chromium.setGraphicsMode = false;

/** The browser that comes with the packages, so that no machine has to have one. */
export const browserOptions = async () => ({
  executablePath: await chromium.executablePath(),
  args: [...chromium.args, '--ignore-certificate-errors'],
});

export const launchBrowser = async (): Promise<Browser> =>
  playwright.launch({ ...(await browserOptions()), headless: true });
