import { test as base, expect, type Locator, type Page } from '@playwright/test';

import type { SeenRequest } from '../sandbox/http/requestLog.ts';
import { type Sandbox, startSandbox } from '../sandbox/server.ts';

type Recorded = { op: string; args: unknown[]; time: number };
type TestValues = Record<string, unknown>;

/** One started app on a phone-sized page, with a sandbox of its own. */
export class App {
  constructor(
    readonly page: Page,
    readonly sandbox: Sandbox,
  ) {}

  /** Opens the app; `values` are the device's and the services' test values from the start. */
  async open(values: TestValues = {}, path = '/') {
    await this.page.addInitScript((text) => {
      if (!sessionStorage.getItem('quaymartTest')) sessionStorage.setItem('quaymartTest', text);
    }, JSON.stringify(values));
    await this.page.goto(this.sandbox.url + path);
  }

  /** What the app asked of an outside service, oldest first. */
  calls(service: string): Promise<Recorded[]> {
    return this.page.evaluate((name) => window.quaymartTest!.calls(name) as Recorded[], service);
  }

  emit(event: string, data?: unknown): Promise<void> {
    return this.page.evaluate(([name, detail]) => void window.quaymartTest!.emit(name, detail), [
      event,
      data,
    ] as const);
  }

  /** Closes a modal by the back key. A web modal handles the key only once it has role=dialog. */
  async closeByBackKey(modal: Locator) {
    const dialog = this.page.locator('[role=dialog]');
    await expect(dialog.and(modal).or(dialog.filter({ has: modal }))).toBeVisible();
    await this.emit('back');
    await expect(modal).toHaveCount(0);
  }

  /** One of the sandbox's switches, for example `control('POST', 'rules', {…})`. */
  async control(method: 'GET' | 'POST' | 'DELETE', name: string, data?: unknown) {
    const answer = await this.page.request.fetch(`${this.sandbox.url}/sandbox/${name}`, {
      method,
      data,
    });
    expect(answer.ok()).toBe(true);
    return answer.json();
  }

  /** Holds matching requests until the returned function is called. */
  async holdBack(requests: string | RegExp): Promise<() => void> {
    let release = () => {};
    const released = new Promise<void>((resolve) => (release = resolve));
    await this.page.route(requests, async (route) => {
      await released;
      await route.continue();
    });
    return release;
  }

  async requests(path: string | RegExp) {
    const all: SeenRequest[] = await this.control('GET', 'requests');
    return all.filter((request) =>
      typeof path === 'string' ? request.path === path : path.test(request.path),
    );
  }
}

/** In the bar at the screen's lower edge. */
export const barTab = (page: Page, name: string): Locator =>
  page.getByRole('tab', { name: new RegExp(`^${name}(, news)?$`) });

export const test = base.extend<{ app: App }>({
  app: async ({ page }, provide) => {
    const sandbox = await startSandbox({ port: 0, tlsPort: 0, generated: 0 });
    await provide(new App(page, sandbox));
    await sandbox.close();
  },
});

export { expect };
