/** How long script holds up the browser while a finger scrolls through 300 results. */
import type { CDPSession } from '@playwright/test';

import { startSandbox } from '../../sandbox/server.ts';
import { launchBrowser } from '../../scripts/browser.ts';
import { buildApp } from '../../scripts/buildApp.ts';
import { measureScript } from './scriptTime.ts';

const RESULTS = 300;
const SLOWDOWN = 4;
const LONGEST_MS = 50;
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

/** Asks the document itself: a question in script would count as the app's. */
const hasReached = async (session: CDPSession, result: number) => {
  const { root } = await session.send('DOM.getDocument', { depth: 0 });
  const cards = Array.from({ length: 10 }, (_, more) => `[data-testid="${CARD}${result + more}"]`);
  const { nodeId } = await session.send('DOM.querySelector', {
    nodeId: root.nodeId,
    selector: cards.join(),
  });
  return nodeId !== 0;
};

const sandbox = await startSandbox({ appDir: buildApp() });
const browser = await launchBrowser();
const page = await browser.newPage({
  viewport: { width: 412, height: 915 },
  hasTouch: true,
  isMobile: true,
});
await page.goto(sandbox.url);
await page.getByTestId('guest_button').click();
await page.getByRole('button', { name: 'Search Button', exact: true }).click();
await page.getByTestId(`${CARD}0`).waitFor();
await pause(1000);

const session = await page.context().newCDPSession(page);
await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
const times = await measureScript(session, async () => {
  while (!(await hasReached(session, RESULTS))) await swipeUp(session);
});
await browser.close();
await sandbox.close();

const longest = Math.max(...times).toFixed(0);
const tooLong = times.filter((time) => time > LONGEST_MS).length;
console.log(
  `${RESULTS} results scrolled, processor slowed ${SLOWDOWN} times: ` +
    `script held up the browser for ${longest} ms at most, ${tooLong} times over ${LONGEST_MS} ms`,
);
