import { defineConfig } from '@playwright/test';

import { browserOptions } from '../scripts/browser.ts';

export default defineConfig({
  testDir: '.',
  testMatch: '**/*.spec.ts',
  fullyParallel: true,
  // A page, its browser and its sandbox seldom fill a core each.
  workers: '75%',
  // A busy machine may miss a gesture once; what fails twice is broken.
  retries: process.env.CI ? 1 : 0,
  forbidOnly: Boolean(process.env.CI),
  timeout: 120_000,
  expect: { timeout: 20_000 },
  reporter: process.env.CI ? 'line' : 'list',
  outputDir: '../test-results',
  globalSetup: './buildApp.ts',
  use: {
    viewport: { width: 412, height: 915 },
    hasTouch: true,
    isMobile: true,
    ignoreHTTPSErrors: true,
    screenshot: 'only-on-failure',
    // Each step's page is in it; filming the screen as well takes a quarter of the processor.
    trace: { mode: 'retain-on-failure', screenshots: false },
    launchOptions: await browserOptions(),
  },
});
