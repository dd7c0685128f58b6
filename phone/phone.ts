/** A phone with the app on it, used as a person does. */
import { setTimeout as wait } from 'node:timers/promises';

import { FINISHED } from '../sandbox/newPhone.ts';
import { startSandbox } from '../sandbox/server.ts';
import { startEngine } from './engine.ts';
import { type Clock, type Device, type Host, type Log, makeHost } from './host.ts';
import { buildOf } from './project.ts';

/** Onboarding and the questions after a message are off: they would block most checks. */
const FLAGS = { ...FINISHED, enableOnboardingScreen: 'false', enablePostLead: 'false' };
/** How long a busy machine may take for anything. */
const PATIENCE = 30_000;
const QUIET_MS = 500;

const firstLine = (text: string) => text.split('\n')[0]!;

type Native = ReturnType<typeof startEngine>;
/** All that `native/thumb.ts` and `native/eyes.ts` offer. */
type Acts = {
  [Name in keyof Native]: Native[Name] extends (...args: infer Args) => infer Answer
    ? (...args: Args) => Promise<Answer>
    : never;
};
interface Start {
  hasServices?: boolean;
  /** Remote configuration values that override `FLAGS`. */
  flags?: Record<string, string>;
  link?: string;
  push?: string;
  /** A bundle to run in place of the app's. */
  bundle?: string;
  clock?: Clock;
}
/** The current phone's log, which records the app's uncaught errors. */
let log: Log | undefined;
process.on('uncaughtException', (error) => {
  if (!log) throw error;
  log.faults.push(`uncaught: ${error?.stack ?? error}`);
});

const makePhone = (sandboxUrl: string) => {
  const screen = { width: 412, height: 915, scale: 2.625, fontScale: 1, bar: 24, keyboard: 0 };
  let device: Device = {
    screen,
    isOnline: true,
    replies: {},
    flags: FLAGS,
    store: {},
    secrets: {},
  };
  const own: Log = { faults: [], calls: [], requests: [], gestures: 0 };
  log = own;
  let app: Native | undefined;
  let host: Host;

  const until = async (what: string, isTrue: () => boolean, every = 100) => {
    for (const end = Date.now() + PATIENCE; Date.now() < end; await wait(every)) {
      if (isTrue()) return;
    }
    const faults = own.faults.map((fault) => `; ${firstLine(fault)}`).join('');
    throw new Error(`${what}: in vain${faults}; shown: ${app?.texts().slice(0, 40).join(' · ')}`);
  };

  const phone = {
    log: own,
    /** Calls one of the sandbox's `/sandbox/…` control routes. */
    sandbox: async (name: string, body: object) => {
      await fetch(`${sandboxUrl}/sandbox/${name}`, { method: 'POST', body: JSON.stringify(body) });
    },
    /** Starts the app, also anew: the phone keeps what it had stored. */
    open: async (options?: Start) => {
      phone.start(options);
      // Without a network no request tells that the app has begun.
      await until('open', () => app!.texts().length > 0);
      await phone.rest();
    },
    /** Like `open`, but does not wait for the app's requests to finish. */
    start: ({ hasServices = true, bundle, clock, flags, link, push }: Start = {}) => {
      phone.end();
      device = { ...device, flags: { ...FLAGS, ...flags }, link, push };
      const { config, ...build } = buildOf(hasServices);
      const extra = { ...config.extra, SANDBOX_URL: sandboxUrl };
      host = makeHost({ ...build, config: { ...config, extra } }, device, own, clock);
      app = startEngine(bundle ?? build.bundle, host);
      return app;
    },
    end: () => {
      app?.end();
      device = app?.device ?? device;
      app = undefined;
    },
    press: async (what: string, ms = 60) => {
      await acts.press(what, ms);
      await wait(ms);
    },
    /** Waits until no request is open and none has been sent for a while. */
    rest: async () => {
      let known: number | undefined;
      const isQuiet = () => {
        const former = known;
        known = own.requests.length;
        return former === known && !host.isBusy();
      };
      await until('rest', isQuiet, QUIET_MS);
    },
    see: async (text: string) => {
      await until(`see ${text}`, () => app!.texts().includes(text));
      const wrong = () => [...app!.misplaced(), ...app!.misheard()];
      // The screen may still be loading: waits for that before recording faults.
      if (wrong().length > 0) await phone.rest();
      own.faults.push(...wrong().filter((each) => !own.faults.includes(each)));
    },
    gone: (text: string) => until(`${text} gone`, () => !app!.texts().includes(text)),
    signIn: async (name: string) => {
      await phone.press('email_button');
      await acts.type('email_input', `${name}@test.example`);
      await acts.type('password_input', 'Passw0rd1');
      await phone.press('continue_button');
      await phone.see('Browse By Type');
    },
    /** The page that the app has opened in the system's browser. */
    page: () => {
      const { args } = own.calls.findLast(
        ({ name }) => name === 'ExpoWebBrowser.openBrowserAsync',
      )!;
      return String(args[0]);
    },
    /** Answers the sign-in page there, which leads back into the app. */
    consent: async (answer: 'continue' | 'cancel') => {
      const { headers } = await fetch(`${phone.page()}&answer=${answer}`, { redirect: 'manual' });
      await acts.tell('url', { url: headers.get('location') });
    },
    /** What the phone would keep if the app ended now. */
    kept: () => {
      const { store, secrets } = app?.device ?? device;
      return { store, secrets };
    },
  };
  /** Each action is retried until its target is on the screen. */
  const acts = new Proxy({} as Acts, {
    get:
      (_, name: keyof Native) =>
      async (...args: unknown[]) => {
        let answer: unknown;
        await until(`${name} ${args[0] ?? ''}`, () => {
          answer = (app![name] as (...args: unknown[]) => unknown)(...args);
          return answer !== false;
        });
        await wait(100);
        return answer;
      },
  });
  return new Proxy(phone as typeof phone & Acts, {
    get: (_, name) => phone[name as 'see'] ?? acts[name as 'press'],
  });
};
export type Phone = ReturnType<typeof makePhone>;

/** Gives out a new phone beside a new sandbox, on free ports; ends both afterwards. */
export const withPhone = async (act: (phone: Phone) => Promise<void>) => {
  const sandbox = await startSandbox({ port: 0, tlsPort: 0 });
  const phone = makePhone(sandbox.url);
  try {
    await act(phone);
  } finally {
    phone.end();
    log = undefined;
    await sandbox.close();
  }
};

type Check = (phone: Phone) => Promise<void>;
/** Checks by their titles. */
export type Checks = Record<string, Check>;

/** Plays one check; answers in a line why it failed. */
export const play = async (check: Check): Promise<string | undefined> => {
  try {
    await withPhone(async (phone) => {
      await check(phone);
      await phone.rest();
      const faults = phone.log.faults.map(firstLine);
      if (faults.length > 0) throw new Error(faults.join('; '));
    });
  } catch (error) {
    return firstLine((error as Error).message);
  }
};
