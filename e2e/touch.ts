import type { Locator, Page } from '@playwright/test';

export interface Path {
  from: [x: number, y: number];
  to: [x: number, y: number];
}

interface Options {
  steps?: number;
  /** How long the fingers rest before they are lifted, in milliseconds. */
  hold?: number;
}

/** Real touch input: one finger for each path, all moving at the same time. */
export async function moveFingers(
  page: Page,
  paths: Path[],
  { steps = 12, hold = 0 }: Options = {},
) {
  const client = await page.context().newCDPSession(page);
  const at = (part: number) =>
    paths.map(({ from, to }, id) => ({
      id,
      x: from[0] + (to[0] - from[0]) * part,
      y: from[1] + (to[1] - from[1]) * part,
    }));

  await client.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: at(0) });
  for (let step = 1; step <= steps; step += 1) {
    await page.waitForTimeout(16);
    await client.send('Input.dispatchTouchEvent', {
      type: 'touchMove',
      touchPoints: at(step / steps),
    });
  }
  await page.waitForTimeout(hold);
  await client.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await client.detach();
}

/**
 * Presses twice at once. A finger, unlike the mouse, leaves the keyboard and with it the button in
 * place until it is lifted.
 */
export async function tapTwice(target: Locator) {
  await target.click({ trial: true });
  const { x, y, width, height } = (await target.boundingBox())!;
  const { touchscreen } = target.page();
  await Promise.all([1, 2].map(() => touchscreen.tap(x + width / 2, y + height / 2)));
}

/** Presses a button that removes its row; whether a second press would meet another row's button. */
export async function meetsNextButton(button: Locator): Promise<boolean> {
  await button.click({ trial: true });
  const { x, y, width, height } = (await button.boundingBox())!;
  const label = await button.getAttribute('aria-label');
  const found = button.page().evaluate(
    async ([left, top, name]) => {
      const isThere = () => document.querySelector(`[aria-label="${name}"]`) !== null;
      while (isThere()) await new Promise(requestAnimationFrame);
      return Boolean(document.elementFromPoint(left, top)?.closest('[role="button"]'));
    },
    [x + width / 2, y + height / 2, label] as const,
  );
  await button.click();
  return found;
}
