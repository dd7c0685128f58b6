/*
 * Gathers small, independent helpers for the life of the app: a delayed visit counter, the
 * portrait lock, the analytics user id and the sign-out report.
 */
import { deviceInfo } from '@/platform/deviceInfo';
import { crashReports } from '@/platform/crashReports';
import { orientation } from '@/platform/orientation';
import { signIn } from '@/platform/signIn';
import type { TrackingCounter } from '@/shared/slices/app';
import { AUTH_EVENT } from '@/shared/slices/auth';
import { setUserId } from '@/utils/analytics';
import { loggers } from '@/utils/logging';

/**
 * handleTimer returns the timer's handle; a caller that clears it within these 60 seconds keeps a
 * short visit from being counted.
 */
const TIMER_DELAY_MS = 60_000;
const USER_SESSION_TYPE = 'userSession';

/** Counts a visit that lasts longer than a glance. */
export const handleTimer = (count: (counter: TrackingCounter) => void) =>
  setTimeout(() => count(USER_SESSION_TYPE), TIMER_DELAY_MS);

export const handleOrientationLock = () => orientation.lock('portrait');

/**
 * A failure is logged and recorded instead of thrown, so a caller can go on without an analytics
 * id.
 */
export const handleSetupFirebase = async (): Promise<void> => {
  try {
    await setUserId(deviceInfo.getUniqueId());
  } catch (error) {
    const text = `Error setting user id with error: ${error}`;
    loggers.firebase.error(text);
    crashReports.recordError(new Error(text)).catch(() => {});
  }
};

/** The one way out of an account: the authentication provider does the rest. */
export const handleAuthRevocation = async (): Promise<void> =>
  signIn.report({ event: AUTH_EVENT.SIGN_OUT });
