/*
 * Stores, loads and removes the signed-in user's record, with the secure store as its home and the
 * plain store as a fallback for reading. Saving reports a failure as false, whereas loading
 * rethrows, so that its callers can tell a broken read from a user who is not there.
 */
import { shouldReachEndpoint } from '@/constants/providers';
import { STORAGE_KEY_PREFIX } from '@/constants/storage';
import { reportFailure } from '@/lib/reportFailure';
import { keyValueStore } from '@/platform/keyValueStore';
import { secureStore } from '@/platform/secureStore';
import { safeKey } from '@/platform/secureStore/safeKey';
import { signIn } from '@/platform/signIn';
import { loggers } from '@/utils/logging';
import type { AuthUserRecord, SessionUser } from '@/utils/session';

const PLAIN_KEY = `${STORAGE_KEY_PREFIX}auth`;
const SECURE_KEY = safeKey(PLAIN_KEY);
/**
 * Each name follows the prefix; `auth` gives `PLAIN_KEY`, so removal covers the record in both
 * stores.
 */
const USER_ENTRIES = ['auth', 'user', 'recents', 'questionnaire_shown_date'];

const report = (text: string, error: unknown) => {
  loggers.auth.error(text, error);
  reportFailure(`${text} ${error}`, error);
};

/** Answers whether the user was stored. */
export const saveUserToStorage = async (user: SessionUser): Promise<boolean> => {
  try {
    await secureStore.setItem(SECURE_KEY, user.serialize());
    return true;
  } catch (error) {
    report('Error saving user to storage', error);
    return false;
  }
};

/** Earlier versions kept the record in the plain store. */
const moveToSecureStore = async (): Promise<string | null> => {
  const text = await keyValueStore.getItem(PLAIN_KEY);
  if (text) {
    // Written before the plain copy is removed: if this write fails, the record is still there for
    // the next attempt.
    await secureStore.setItem(SECURE_KEY, text);
    await keyValueStore.removeItem(PLAIN_KEY);
    const { provider, idToken, authToken, refreshToken }: AuthUserRecord = JSON.parse(text);
    if (shouldReachEndpoint(provider)) {
      await signIn.adoptTokens({ idToken, accessToken: authToken, refreshToken });
    }
  }
  return text;
};

export const getUserFromStorage = async (): Promise<AuthUserRecord | null> => {
  try {
    // The plain store is consulted only when the secure one has no entry, so the move happens
    // once.
    const text = (await secureStore.getItem(SECURE_KEY)) ?? (await moveToSecureStore());
    return text ? JSON.parse(text) : null;
  } catch (error) {
    report('Error fetching user from storage', error);
    throw error;
  }
};

/** A full phone refuses this; the user has left all the same. */
const removeFromPlainStore = (key: string): Promise<void> =>
  keyValueStore.removeItem(key).catch((error) => report('Error removing user from storage', error));

/** Removes everything that the device keeps of the signed-in user. */
export const removeUserFromStorage = async (): Promise<void> => {
  const keys = USER_ENTRIES.map((name) => `${STORAGE_KEY_PREFIX}${name}`);
  // All removals start together, two for each name. A secure-store failure rejects the whole call,
  // while one in the plain store is only reported.
  await Promise.all(
    keys.flatMap((key) => [secureStore.removeItem(safeKey(key)), removeFromPlainStore(key)]),
  );
};
