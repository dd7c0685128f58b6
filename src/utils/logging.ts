/*
 * Offers one logger without a namespace and one for each entry of `LOG_EVENTS`. A call renders its
 * values to a single line at once and leaves the delivery for an idle moment. Calls of all levels
 * take this path, and `customTransport` then decides by severity what is recorded.
 */
import { crashReports } from '@/platform/crashReports';

const LEVELS = { log: 0, info: 1, warn: 1, error: 2 } as const;

type Level = keyof typeof LEVELS;
type LogEntry = { msg: string; level: { severity: number; text: Level }; cause?: Error };
export type Logger = Record<Level, (...values: unknown[]) => void>;

const LOG_EVENTS = {
  FIREBASE: 'firebase',
  ITERABLE: 'iterable',
  LINKING: 'linking',
  API: 'api',
  UTILS: 'utils',
  AUTH: 'auth',
  CORVEX: 'corvex',
  BRANCH: 'branch',
  CONSENT_MANAGER: 'consentManager',
} as const;

type Namespace = (typeof LOG_EVENTS)[keyof typeof LOG_EVENTS];

/** The log's only output: errors become crash reports, and other levels are dropped. */
const customTransport = ({ msg, level, cause }: LogEntry): void => {
  if (level.severity !== LEVELS.error) return;
  // A report that fails is followed by one report of that failure. If this fails too it is
  // dropped, so there is no endless chain.
  crashReports.recordError(new Error(msg, { cause })).catch((failure: unknown) => {
    crashReports
      .recordError(new Error(`Error transporting error to crashlytics: ${failure}`))
      .catch(() => {});
  });
};

// Errors are written as their text alone: those of the HTTP client hold headers with tokens.
const withoutDetails = function (this: Record<string, unknown>, key: string, value: unknown) {
  // `JSON.stringify` calls `toJSON` before the replacer, so `value` may already be a plain object
  // with the error's details. `this[key]` still holds the error itself.
  const original = this[key];
  return original instanceof Error ? String(original) : value;
};

const render = (value: unknown): string => {
  if (typeof value !== 'object' || value === null || value instanceof Error) return String(value);
  try {
    return JSON.stringify(value, withoutDetails);
  } catch {
    // Reached when an object cannot be written as JSON, for example because it contains itself; a
    // plain one then reads `[object Object]`.
    return String(value);
  }
};

/** Defers work until the JavaScript thread is idle. */
const whenIdle = (work: () => void): void => {
  if (typeof requestIdleCallback === 'function') requestIdleCallback(work);
  else setTimeout(work, 0);
};

const createLogger = (namespace?: Namespace): Logger => {
  const write =
    (text: Level) =>
    (...values: unknown[]) => {
      // Rendering happens now, so later changes to a logged object do not alter the message.
      // `filter` drops a missing namespace and empty texts, but keeps 0, which is the text `0` by
      // then.
      const msg = [namespace, ...values.map(render)].filter(Boolean).join(' ');
      // Only errors passed directly are found; one nested in an object appears in the message but
      // not as the cause.
      const cause = values.find((value) => value instanceof Error);
      whenIdle(() => customTransport({ msg, level: { severity: LEVELS[text], text }, cause }));
    };
  return { log: write('log'), info: write('info'), warn: write('warn'), error: write('error') };
};

export const LOGGER = createLogger();

export const loggers = Object.fromEntries(
  Object.values(LOG_EVENTS).map((namespace) => [namespace, createLogger(namespace)]),
) as Record<Namespace, Logger>;
