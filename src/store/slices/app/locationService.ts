/*
 * Passes permission checks and prompts on to the device and finds a position in two steps. The
 * last known position is tried first under a time limit; a slow, failed, missing or old one leads
 * to a fresh request. Failures to find a position end as a log line and `undefined`, while those
 * of the permission calls reach the caller.
 */
import { location } from '@/platform/location';
import type { Position } from '@/platform/location';
import { loggers } from '@/utils/logging';

const LAST_KNOWN_TIMEOUT_MS = 1500;
const MAX_AGE_MS = 5 * 60 * 1000;

/**
 * Losing the race does not cancel `work`; it runs on and its result is ignored.
 */
const within = async <Value>(ms: number, work: Promise<Value>): Promise<Value> => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error('Location timeout')), ms);
  });
  try {
    return await Promise.race([work, timeout]);
  } finally {
    clearTimeout(timer);
  }
};

const getLastKnownLocationWithTimeout = (): Promise<Position | null> =>
  within(LAST_KNOWN_TIMEOUT_MS, location.getLastKnownPosition()).catch(() => null);

let asked: Promise<Position | null> | undefined;

/** Concurrent callers share one position request. */
const getCurrentPosition = () => {
  // Cleared on success and failure alike, so a later call asks the device anew instead of getting
  // the old result.
  asked ??= location.getCurrentPosition().finally(() => {
    asked = undefined;
  });
  return asked;
};

export const locationService = {
  checkPermissions: () => location.getPermission(),
  requestPermissions: () => location.requestPermission(),

  /** The last known position if it is recent, otherwise a fresh one, however long that takes. */
  getCurrentLocation: async (): Promise<Position['coords'] | undefined> => {
    try {
      const known = await getLastKnownLocationWithTimeout();
      if (known && Date.now() - known.timestamp < MAX_AGE_MS) return known.coords;
      return (await getCurrentPosition())?.coords;
    } catch (error) {
      loggers.utils.warn('Location fetch failed', error);
      return undefined;
    }
  },
};
