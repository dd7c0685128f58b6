/** What the engine can't do by itself: time, network, layout, arithmetic. Notes what the app does. */
import { randomBytes, randomUUID } from 'node:crypto';
import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { PACKAGES } from '../scripts/androidProject.ts';
import { makeEditor } from './editor.ts';
import { type Screen, layout } from './layout.ts';
import type { Build } from './project.ts';

/** This phone as it is now; it outlives the app's end. */
export interface Device {
  screen: Screen;
  isOnline: boolean;
  /** What native functions answer, by `MODULE.FUNCTION`; `{ error, code }` is a refusal. */
  replies: Record<string, unknown>;
  /** The remote configuration's values. */
  flags: Record<string, string>;
  store: Record<string, string>;
  secrets: Record<string, string>;
  /** The link or push that launched the app; neither when it was started by its icon. */
  link?: string;
  push?: string;
}
export interface Log {
  /** What would end the app, or what a phone would refuse. */
  faults: string[];
  calls: { name: string; args: unknown[] }[];
  requests: string[];
  /** How many events the animation engine's handlers have received. */
  gestures: number;
}
interface FormPart {
  headers: [name: string, value: string][];
  string?: string;
  uri?: string;
}
export interface Request {
  method: string;
  url: string;
  headers: Record<string, string> | [string, string][];
  body?: string | FormPart[];
}
export interface Answer {
  status: number;
  url: string;
  headers: [name: string, value: string][];
  text: string;
  /** Set when the request got no response. */
  error?: string;
}
/** What the host calls in the engine. */
export interface Engine {
  onTimer: (id: number) => void;
  onAnswer: (id: string, answer: Answer) => void;
}
/** The phone's time; `start.ts` has one of its own. */
export interface Clock {
  now: () => number;
  after: (ms: number, run: () => void) => void;
  whenLoaded: (answer: Promise<Answer>, run: (answer: Answer) => void) => void;
}
const CLOCK: Clock = {
  now: () => performance.now(),
  after: (ms, run) => void setTimeout(run, ms),
  whenLoaded: (answer, run) => void answer.then(run),
};

/** A one-pixel JPEG. */
const JPEG = Buffer.from(
  '/9j/4AAQSkZJRgABAQEASABIAAD/2wBDAAMCAgICAgMCAgIDAwMDBAYEBAQEBAgGBgUGCQgKCgkICQkKDA8MCgsOCwkJDRENDg8QEBEQCgwSExIQEw8QEBD/yQALCAABAAEBAREA/8wABgAQEAX/2gAIAQEAAD8A0s8g/9k=',
  'base64',
);

/** As the phone's network module makes it: a file needs its type. */
const toForm = (parts: FormPart[]) => {
  const form = new FormData();
  for (const { headers, string, uri } of parts) {
    const { 'content-disposition': place = '', 'content-type': type } = Object.fromEntries(
      headers.map(([name, value]) => [name.toLowerCase(), value]),
    );
    const [, name = ''] = /\bname="([^"]*)"/.exec(place) ?? [];
    const [, fileName] = /filename="([^"]*)"/.exec(place) ?? [];
    if (string !== undefined) form.append(name, string);
    else if (uri && type) form.append(name, new Blob([JPEG], { type }), fileName);
    else throw new Error('Binary FormData part needs a content-type header.');
  }
  return form;
};

const power = (base: bigint, exponent: bigint, modulus: bigint) => {
  let result = 1n;
  for (base = ((base % modulus) + modulus) % modulus; exponent > 0n; exponent >>= 1n) {
    if (exponent & 1n) result = (result * base) % modulus;
    base = (base * base) % modulus;
  }
  return result;
};
const hex = (text: string) => BigInt(`0x${text}`);
/** The prime modulus of the sign-in's SRP arithmetic, read from the package's Android source. */
const readPrime = () => {
  const [file] = globSync(join(PACKAGES, '@aws-amplify/react-native/android/src/**/BigInteger.kt'));
  const digits = readFileSync(file!, 'utf8').matchAll(/"([0-9A-F]{16,})"/g);
  return hex([...digits].map(([, part]) => part).join(''));
};

/** One run of the app; `device` and `log` go on after it. */
export const makeHost = (build: Build, device: Device, log: Log, clock = CLOCK) => {
  const editors = new Map<number, ReturnType<typeof makeEditor>>();
  const open = new Map<string, AbortController>();
  let engine: Engine | undefined;
  const after = (ms: number, run: () => void) => clock.after(ms, () => engine && run());

  const load = async (id: string, { method, url, headers, body }: Request) => {
    const { signal } = open.get(id)!;
    try {
      const sent = Array.isArray(body) ? toForm(body) : body;
      const response = await fetch(url, { method, headers, body: sent, signal });
      return {
        status: response.status,
        url: response.url,
        headers: [...response.headers],
        text: await response.text(),
      };
    } catch (error) {
      return { status: 0, url, headers: [], text: '', error: String(error) };
    }
  };

  /** Only texts pass between the two sides: arguments and answers are JSON. */
  const functions = {
    start: () => ({ ...build, device }),
    now: () => clock.now(),
    timer: (id: number, ms: number) => after(ms, () => engine!.onTimer(id)),
    request: (id: string, request: Request) => {
      const { method, url, body = '' } = request;
      log.requests.push(
        `${method} ${url} ${typeof body === 'string' ? body : JSON.stringify(body)}`,
      );
      const abort = new AbortController();
      open.set(id, abort);
      clock.whenLoaded(load(id, request), (answer) => {
        open.delete(id);
        if (!abort.signal.aborted) engine?.onAnswer(id, answer);
      });
    },
    abort: (id: string) => open.get(id)?.abort(),
    layout,
    /** Answers the HTML that the description's editor then reports. */
    editor: (tag: number, action: 'read' | 'write', text: string) => {
      if (!editors.has(tag)) editors.set(tag, makeEditor());
      const editor = editors.get(tag)!;
      editor[action](text);
      return editor.report();
    },
    call: (name: string, args: unknown[]) => void log.calls.push({ name, args }),
    fault: (text: string) => void log.faults.push(text),
    gesture: () => void log.gestures++,
    random: (count: number) => randomBytes(count).toString('base64'),
    bytes: (count: number) => [...randomBytes(count)],
    uuid: () => randomUUID() as string,
    modPow: (base: string, exponent: string, divisor: string) =>
      power(hex(base), hex(exponent), hex(divisor)).toString(16),
    signInKey: ({ g, x, k, a, b, u }: Record<'g' | 'x' | 'k' | 'a' | 'b' | 'u', string>) => {
      const prime = readPrime();
      const base = hex(b) - hex(k) * power(hex(g), hex(x), prime);
      return power(base, hex(a) + hex(u) * hex(x), prime).toString(16);
    },
  };
  return {
    functions,
    answer: (name: string, json: string): string | undefined =>
      JSON.stringify(functions[name as 'now'](...(JSON.parse(json) as []))),
    connect: (to: Engine) => void (engine = to),
    after,
    /** Ends this run: aborts open requests, and later timers and responses are dropped. */
    end: () => {
      engine = undefined;
      for (const request of open.values()) request.abort();
    },
    isBusy: () => open.size > 0,
  };
};
export type Host = ReturnType<typeof makeHost>;
