/**
 * How long the app's start takes: `node phone/start.ts`; `--waits` also tells what waits for what.
 * Waiting is counted on a clock of its own, so a busy machine changes nothing. Processor time is
 * told beside that of an empty app on the same packages.
 */
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';

import { exportAndroidApp } from '../scripts/buildApp.ts';
import type { Answer, Clock } from './host.ts';
import { type Phone, withPhone } from './phone.ts';
import { buildOf } from './project.ts';

const REQUEST_MS = 150;
/** The simulated durations of the native functions that take time. */
const DELAYS: [name: RegExp, ms: number][] = [
  [/^ExpoSecureStore/, 5],
  [/^RNCAsyncStorage/, 3],
  [/fetchAndActivate$/, 150],
  [/getCurrentPosition/, 300],
];
/** Native calls that run one at a time. */
const IN_TURN = /^ExpoSecureStore/;
const LONGEST_MS = 10_000;

/** The system counts processor time in steps of some milliseconds: a few runs would tell little. */
const RUNS = 40;
const EMPTY_APP = join(import.meta.dirname, '../bench/browser/emptyApp');
const BUILT_EMPTY_APP = join(import.meta.dirname, '../build/emptyAndroidApp');
const LOGIN_PANEL = { 'Continue as Guest': 'the login panel' };
/** Home's loading stages, by the text or test id that shows each. */
const HOME = {
  'Browse By Type': "Home's frame",
  'VIEW MORE': 'the boat types',
  boats_near_you_carousel: 'the boats near the user',
};

interface Event {
  at: number;
  run: (answer: Answer) => void;
  answer?: Promise<Answer>;
}
interface Span {
  from: number;
  to: number;
  what: string;
}

/** Time passes from event to event, and only by delays. */
const makeClock = ({ calls, requests }: Phone['log']) => {
  const events: Event[] = [];
  const waits: Span[] = [];
  let now = 0;
  let freeAt = 0;
  let known = calls.length;
  const wait = (what: string, ms: number) => {
    const isInTurn = IN_TURN.test(what);
    const from = isInTurn ? Math.max(now, freeAt) : now;
    if (isInTurn) freeAt = from + ms;
    waits.push({ from, to: from + ms, what: what.slice(0, 100) });
    return from + ms;
  };
  /** A native function notes its call, and right after it sets the timer for its answer. */
  const endOfCall = () => {
    if (calls.length === known) return undefined;
    known = calls.length;
    const { name, args } = calls.at(-1)!;
    const [, ms] = DELAYS.find(([each]) => each.test(name)) ?? [];
    return ms && wait(`${name} ${args}`, ms);
  };
  const clock: Clock = {
    now: () => now,
    after: (ms, run) => void events.push({ at: endOfCall() ?? now + ms, run }),
    whenLoaded: (answer, run) => {
      const request = requests.at(-1)!.replace(/https?:..[^/]+/, '');
      events.push({ at: wait(request, REQUEST_MS), run, answer });
    },
  };
  const next = () => {
    const event = events.sort((one, other) => one.at - other.at).shift();
    now = event?.at ?? Infinity;
    return event;
  };
  return { clock, waits, next };
};

const processorTime = () => {
  const { user, system } = process.threadCpuUsage();
  return (user + system) / 1000;
};

/** Built before anything is measured. */
buildOf(true);

/** Starts the app, or another one, until all of these have been shown. */
const watchStart = async (phone: Phone, names: Record<string, string>, bundle?: string) => {
  const { clock, waits, next } = makeClock(phone.log);
  const shown: Span[] = [];
  const missing = new Set(Object.keys(names));
  let used = 0;
  const measure = async (run: () => void) => {
    const before = processorTime();
    run();
    // `nextTick` runs after the app's promise callbacks and before the sandbox's work.
    await new Promise<void>((done) => process.nextTick(done));
    used += processorTime() - before;
  };

  let screen!: ReturnType<Phone['start']>;
  await measure(() => (screen = phone.start({ bundle, clock })));
  while (missing.size > 0) {
    const event = next();
    const now = clock.now();
    if (!event || now > LONGEST_MS) throw new Error(`Never shown: ${[...missing]}`);
    const answer = await event.answer;
    await measure(() => event.run(answer!));
    for (const name of missing) {
      if (!screen.place(name)) continue;
      missing.delete(name);
      shown.push({ from: now, to: now, what: `→ ${names[name]}` });
    }
  }
  return { shown, waits, used };
};

const [option] = process.argv.slice(2);

const tellWaiting = async (who: string, phone: Phone, names: Record<string, string>) => {
  const { shown, waits } = await watchStart(phone, names);
  console.log(`${who} waits, in milliseconds:`);
  const spans = option === '--waits' ? [...waits, ...shown] : shown;
  for (const { from, to, what } of spans.sort((one, other) => one.from - other.from))
    console.log(`${String(from).padStart(5)} ${to > from ? `- ${to} ` : ''}${what}`);
};
await withPhone((phone) => tellWaiting('A new user', phone, LOGIN_PANEL));
await withPhone(async (phone) => {
  const setLifetime = (lifetime: number) =>
    phone.sandbox('session', { email: 'bella.buyer@test.example', lifetime });
  await setLifetime(-60);
  await phone.open();
  await phone.signIn('bella.buyer');
  // A fixed pause: the app keeps renewing its already expired tokens, so `rest` would not end.
  await pause(1000);
  phone.end();
  await setLifetime(3600);
  await tellWaiting('Who signed in over an hour ago', phone, HOME);
});

// As on a phone: code comes compiled, and nothing makes it faster while it runs.
for (const flag of ['no-opt', 'no-maglev', 'no-sparkplug', 'no-flush-bytecode', 'expose-gc'])
  setFlagsFromString(`--${flag}`);
const collectGarbage = runInNewContext('gc') as () => void;

const emptyApp = exportAndroidApp(EMPTY_APP, BUILT_EMPTY_APP);
const times: number[] = [];
const emptyTimes: number[] = [];
const measureStart = (names: Record<string, string>, list: number[], bundle?: string) =>
  withPhone(async (phone) => {
    collectGarbage();
    list.push((await watchStart(phone, names, bundle)).used);
  });
for (let run = 0; run < RUNS; run++) {
  // In turn, so that a busy machine slows both.
  await measureStart(LOGIN_PANEL, times);
  await measureStart({ Empty: 'the page' }, emptyTimes, emptyApp);
}
/** The mean of the faster half of the runs: noise only ever makes a run slower. */
const mean = (list: number[]) =>
  list
    .sort((one, other) => one - other)
    .slice(0, RUNS / 2)
    .reduce((sum, time) => sum + time / (RUNS / 2), 0);
const [own, empty] = [mean(times), mean(emptyTimes)];
console.log(
  `Processor time to the login panel: ${own.toFixed(0)} ms, ` +
    `${(own / empty).toFixed(1)} times an empty app's ${empty.toFixed(0)} ms`,
);
process.exit();
