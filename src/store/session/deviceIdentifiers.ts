/*
 * Tells the backend which analytics and marketing identifiers belong to a user's installation, and
 * remembers the reported pair in the secure store to avoid repeating it. A sync reads both
 * identifiers, compares them with the stored pair, posts them if they differ and stores them once
 * the backend has accepted them. The session number taken at the start guards the steps after the
 * waits. Failures are logged and not passed on to the caller of the sync.
 */
import { API_ROUTES } from '@/constants/apiRoutes';
import { STORAGE_KEY_PREFIX } from '@/constants/storage';
import { marketing } from '@/platform/marketing';
import { network } from '@/platform/network';
import { secureStore } from '@/platform/secureStore';
import { safeKey } from '@/platform/secureStore/safeKey';
import { getAppInstanceId } from '@/utils/analytics';
import type { HttpClient } from '@/utils/http';
import { LOGGER } from '@/utils/logging';

import { isCurrentSession, sessionNumber } from '@/utils/http/currentSession';

/** The identifiers of this installation at the analytics and the marketing service. */
type DeviceIdentifiers = { gaInstanceId: string; iterableDeviceId: string };
type CachedDeviceIdentifiers = DeviceIdentifiers & { userId: string };

/**
 * A string pattern replaces the first match only: with a prefix such as `app:`, `safeKey` receives
 * `app`.
 */
const INSTALLATION = safeKey(STORAGE_KEY_PREFIX.replace(':', ''));
const keyOf = (userId: string) => `${INSTALLATION}_device_identity_${safeKey(userId)}`;

/** What was last reported for the user on this device. */
const loadCachedIdentifiers = async (userId: string): Promise<CachedDeviceIdentifiers | null> => {
  if (!userId) return null;
  try {
    const text = await secureStore.getItem(keyOf(userId));
    // A missing entry and a stored `null` both end up as `{}`, so the fields are undefined and the
    // result is null. Text that is not JSON throws and also gives null, which makes the next sync
    // report again.
    const { gaInstanceId, iterableDeviceId } = JSON.parse(text ?? '{}') ?? {};
    return typeof gaInstanceId === 'string' && typeof iterableDeviceId === 'string'
      ? { userId, gaInstanceId, iterableDeviceId }
      : null;
  } catch (error) {
    LOGGER.error('DeviceIdentityManager: failed to load cached identifiers', error);
    return null;
  }
};

/**
 * Rethrows after logging, so a pair that could not be stored never looks stored to the caller.
 */
const saveCachedIdentifiers = async (
  userId: string,
  { gaInstanceId, iterableDeviceId }: DeviceIdentifiers,
): Promise<void> => {
  if (!userId) {
    throw new Error('DeviceIdentityManager: userId is required to save cached identifiers');
  }
  try {
    const text = JSON.stringify({ gaInstanceId, iterableDeviceId });
    await secureStore.setItem(keyOf(userId), text);
  } catch (error) {
    LOGGER.error('DeviceIdentityManager: failed to save cached identifiers', error);
    throw error;
  }
};

/**
 * Sign-out awaits this before it removes the stored user, so a failed removal is logged and must
 * not reject, or the later steps would be skipped.
 */
export const clearForUser = async (userId: string): Promise<void> => {
  if (!userId) return;
  try {
    await secureStore.removeItem(keyOf(userId));
  } catch (error) {
    LOGGER.error('DeviceIdentityManager: failed to clear cached identifiers', error);
  }
};

type UserInstallationBody = { ga_instance_id: string; iterable_device_id: string };

const getIterableDeviceId = async (): Promise<string | null> => {
  try {
    // An empty id becomes null too, and the sync then stops.
    return (await marketing.getDeviceId()) || null;
  } catch (error) {
    LOGGER.error('DeviceIdentityManager: failed to read Iterable device id', error);
    return null;
  }
};

const toUserInstallationBody = ({
  gaInstanceId,
  iterableDeviceId,
}: DeviceIdentifiers): UserInstallationBody => ({
  ga_instance_id: gaInstanceId,
  iterable_device_id: iterableDeviceId,
});

/** Any other status, such as 202, does not mean that the backend knows the device. */
const TAKEN = [200, 201];

/** Reports this installation for the account when it differs from what was last reported. */
export const syncDeviceIdentifiers = async (http: HttpClient, userId: string): Promise<void> => {
  // Only an explicit `false` counts as offline; any other network state lets the sync go on.
  if (!userId || network.getState() === false) return;
  const session = sessionNumber();

  const gaInstanceId = await getAppInstanceId();
  const iterableDeviceId = await getIterableDeviceId();
  if (!gaInstanceId || !iterableDeviceId) {
    LOGGER.warn(
      'DeviceIdentityManager: sync skipped (missing installation id or Iterable device id)',
    );
    return;
  }

  const current = { gaInstanceId, iterableDeviceId };
  const known = await loadCachedIdentifiers(userId);
  // Both identifiers must match: if the stored pair is A and B and the device now gives A and C,
  // the pair is posted again.
  if (known?.gaInstanceId === gaInstanceId && known.iterableDeviceId === iterableDeviceId) return;

  try {
    // Reading the identifiers and the cache takes time in which the user may have left, so the
    // session is checked right before the request.
    if (!isCurrentSession(session)) return;
    const { status } = await http.post(
      API_ROUTES.DEVICE_IDENTIFIERS,
      toUserInstallationBody(current),
    );
    if (!TAKEN.includes(status)) {
      throw new Error(`DeviceIdentityManager: user installation rejected with status ${status}`);
    }
    // Stored after the acceptance and only for the same session, so that a late answer does not
    // bring back an entry that sign-out has cleared. Without the entry, the next sync posts again.
    if (isCurrentSession(session)) await saveCachedIdentifiers(userId, current);
  } catch (error) {
    LOGGER.error('DeviceIdentityManager: sync failed', error);
  }
};
