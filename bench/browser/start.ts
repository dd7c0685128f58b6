/** How much script runs before the landing page can be used, beside an empty app on the same packages. */
import { join } from 'node:path';

import type { Browser } from '@playwright/test';

import { startSandbox } from '../../sandbox/server.ts';
import { launchBrowser } from '../../scripts/browser.ts';
import { buildApp, exportApp } from '../../scripts/buildApp.ts';
import { END, measureScript } from './scriptTime.ts';

/**
 * An odd number, so that the median is a run that really took place.
 */
const RUNS = 15;
const VIEWPORT = { width: 412, height: 915 };
const EMPTY_APP = join(import.meta.dirname, 'emptyApp');
const BUILT_EMPTY_APP = join(import.meta.dirname, '../../build/emptyApp');

/** Starts an app as on its first day, and measures until the element is there. */
const start = async (browser: Browser, url: string, testId: string): Promise<number> => {
  // A new context starts without stored data or cache from earlier runs.
  const context = await browser.newContext({ viewport: VIEWPORT });
  const page = await context.newPage();
  // Settles when the page calls `tellShown`, which carries the news out of the browser.
  const isShown = new Promise<void>((resolve) => page.exposeFunction('tellShown', resolve));
  // Runs before the page's own scripts, so the observer is there before the element can appear.
  await page.addInitScript(
    ([id, end]) => {
      const observer = new MutationObserver(() => {
        if (!document.querySelector(`[data-testid="${id}"]`)) return;
        observer.disconnect();
        // The mark comes before the call: the evaluation drops what starts after it, so the cost
        // of telling is not counted.
        console.timeStamp(end);
        Reflect.get(window, 'tellShown')();
      });
      observer.observe(document, { childList: true, subtree: true });
    },
    [testId, END] as const,
  );

  const tasks = await measureScript(await context.newCDPSession(page), async () => {
    // Returns once the navigation is committed; the element and not the load event ends the
    // measuring.
    await page.goto(url, { waitUntil: 'commit' });
    await isShown;
  });
  await context.close();
  return tasks.reduce((sum, { time }) => sum + time, 0);
};

/**
 * Sorts the given array in place. Of 15 times it takes index 7, the eighth smallest; an empty list
 * gives 0.
 */
const median = (times: number[]) =>
  times.sort((one, other) => one - other)[Math.floor(times.length / 2)] ?? 0;

// The empty app must be exported before a server can offer its directory.
exportApp(EMPTY_APP, BUILT_EMPTY_APP);
const sandbox = await startSandbox({ appDir: buildApp() });
const emptyApp = await startSandbox({ appDir: BUILT_EMPTY_APP });
const browser = await launchBrowser();
const times: number[] = [];
const emptyTimes: number[] = [];
for (let run = 0; run < RUNS; run += 1) {
  // In turn, so that a busy machine slows both.
  times.push(await start(browser, sandbox.url, 'guest_button'));
  emptyTimes.push(await start(browser, emptyApp.url, 'empty_page'));
}
await browser.close();
await Promise.all([sandbox.close(), emptyApp.close()]);

const [own, empty] = [median(times), median(emptyTimes)];
console.log(
  `Script before the landing page: ${own.toFixed(0)} ms, ` +
    `${(own / empty).toFixed(2)} times an empty app's ${empty.toFixed(0)} ms`,
);
