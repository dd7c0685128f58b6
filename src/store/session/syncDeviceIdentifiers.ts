/*
 * Posts the installation's identifiers for a user unless the cached pair already matches, and
 * caches them after the backend has accepted them. It resolves in every handled failure, so
 * callers need no result.
 */
import { network } from '@/platform/network';
import { getAppInstanceId } from '@/utils/analytics';
import type { HttpClient } from '@/utils/http';
import { LOGGER } from '@/utils/logging';

import { loadCachedIdentifiers, saveCachedIdentifiers } from './cachedIdentifiers';
import { isCurrentSession, sessionNumber } from './currentSession';
import { getIterableDeviceId, postUserInstallation, toUserInstallationBody } from './installation';

/** Reports this installation for the account when it differs from what was last reported. */
export const syncDeviceIdentifiers = async (http: HttpClient, userId: string): Promise<void> => {
  // An unknown network state does not stop the sync, only an explicit `false` does.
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
  if (known?.gaInstanceId === gaInstanceId && known.iterableDeviceId === iterableDeviceId) return;

  try {
    // The waits above may outlast the session, and the report would then go out under another one.
    if (!isCurrentSession(session)) return;
    await postUserInstallation(http, toUserInstallationBody(current));
    // If the post throws or the session has changed, nothing is cached and the next sync tries
    // again.
    if (isCurrentSession(session)) await saveCachedIdentifiers(userId, current);
  } catch (error) {
    LOGGER.error('DeviceIdentityManager: sync failed', error);
  }
};
