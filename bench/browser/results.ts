/**
 * How long script holds up the browser while a finger scrolls through 100 results. Each card counts
 * with the best of several passes: a single one measures the machine's noise, too.
 */
import type { Browser, CDPSession } from '@playwright/test';

import { startSandbox } from '../../sandbox/server.ts';
import { launchBrowser } from '../../scripts/browser.ts';
import { buildApp } from '../../scripts/buildApp.ts';
import { measureScript } from './scriptTime.ts';

const RESULTS = 100;
const PASSES = 5;
const SLOWDOWN = 4;
const VIEWPORT = { width: 412, height: 915 };
const CARD = 'boat_result_card_';

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

const swipeUp = async (session: CDPSession) => {
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...heights: number[]) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: heights.map((y) => ({ x: 200, y })),
    });
  await touch('touchStart', 800);
  for (let y = 740; y >= 200; y -= 60) {
    await touch('touchMove', y);
    await pause(16);
  }
  await touch('touchEnd');
  await pause(100);
};

/** Queries the DOM through DevTools: a script run in the page would count as the app's time. */
const hasReached = async (session: CDPSession, result: number) => {
  const { root } = await session.send('DOM.getDocument', { depth: 0 });
  const cards = Array.from({ length: 10 }, (_, more) => `[data-testid="${CARD}${result + more}"]`);
  const { nodeId } = await session.send('DOM.querySelector', {
    nodeId: root.nodeId,
    selector: cards.join(),
  });
  return nodeId !== 0;
};

/** Marks in the trace each card that appears, whether in a new view or in a recycled one. */
const markCards = (card: string) => {
  const mark = (node: Node) => {
    const id = node instanceof Element && node.getAttribute('data-testid');
    if (id && id.startsWith(card)) console.timeStamp(id.slice(card.length));
  };
  new MutationObserver((changes) => {
    for (const { target, addedNodes } of changes) {
      mark(target);
      for (const node of addedNodes) {
        if (node instanceof Element)
          node.querySelectorAll(`[data-testid^="${card}"]`).forEach(mark);
      }
    }
  }).observe(document, { subtree: true, childList: true, attributeFilter: ['data-testid'] });
};

/** For each card the longest that script held up the browser, from its appearance to the next one's. */
const scrollOnce = async (browser: Browser, url: string): Promise<number[]> => {
  const context = await browser.newContext({ viewport: VIEWPORT, hasTouch: true, isMobile: true });
  const page = await context.newPage();
  await page.goto(url);
  await page.getByTestId('guest_button').click();
  await page.getByTestId('search_tab').click();
  await page.getByTestId(`${CARD}0`).waitFor();
  await pause(1000);
  await page.evaluate(markCards, CARD);

  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  const tasks = await measureScript(session, async () => {
    while (!(await hasReached(session, RESULTS))) await swipeUp(session);
  });
  await context.close();

  const times = new Array<number>(RESULTS).fill(0);
  let latest = 0;
  for (const { time, marks } of tasks) {
    latest = Math.max(latest, ...marks.map(Number));
    if (latest < RESULTS) times[latest] = Math.max(times[latest] ?? 0, time);
  }
  return times;
};

const sandbox = await startSandbox({ appDir: buildApp() });
const browser = await launchBrowser();
let best = new Array<number>(RESULTS).fill(Infinity);
for (let pass = 0; pass < PASSES; pass += 1) {
  const times = await scrollOnce(browser, sandbox.url);
  best = best.map((time, card) => Math.min(time, times[card] ?? time));
}
await browser.close();
await sandbox.close();

const longest = Math.max(...best).toFixed(0);
console.log(
  `${RESULTS} results scrolled, processor slowed ${SLOWDOWN} times: ` +
    `script held up the browser for ${longest} ms at most`,
);
