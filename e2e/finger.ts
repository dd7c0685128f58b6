import type { Page } from '@playwright/test';

/** A finger on the glass; every move waits until the page has drawn it. */
export const putFinger = async (page: Page, x: number, y: number) => {
  const session = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', at?: { x: number; y: number }) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: at ? [at] : [] });
  const drawn = () =>
    page.evaluate(
      () => new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done))),
    );
  await send('touchStart', { x, y });

  let at = { x, y };
  return {
    async moveTo(to: Partial<typeof at>, steps = 10) {
      const from = at;
      const end = { ...from, ...to };
      for (let step = 1; step <= steps; step++) {
        const part = step / steps;
        at = { x: from.x + (end.x - from.x) * part, y: from.y + (end.y - from.y) * part };
        await send('touchMove', at);
        await drawn();
      }
    },
    /** Lifts the finger after it has rested, so that nothing is flung. */
    async lift() {
      await page.waitForTimeout(150);
      await send('touchEnd');
      await session.detach();
    },
  };
};
