/*
 * Keeps the pair of identifiers last reported for a user as JSON in the secure store, one entry
 * per user. Loading and clearing log a storage failure and carry on, while saving rethrows it, so
 * its caller learns that the pair was not kept.
 */
import { secureStore } from '@/platform/secureStore';
import { safeKey } from '@/platform/secureStore/safeKey';
import { STORAGE_KEY_PREFIX } from '@/shared/constants/storage';
import { LOGGER } from '@/utils/logging';

/** The identifiers of this installation at the analytics and the marketing service. */
export type DeviceIdentifiers = { gaInstanceId: string; iterableDeviceId: string };
export type CachedDeviceIdentifiers = DeviceIdentifiers & { userId: string };

const INSTALLATION = safeKey(STORAGE_KEY_PREFIX.replace(':', ''));
/**
 * The user id is part of the key and not of the stored text; loading puts it back from its
 * argument.
 */
const keyOf = (userId: string) => `${INSTALLATION}_device_identity_${safeKey(userId)}`;

/** What was last reported for the user on this device. */
export const loadCachedIdentifiers = async (
  userId: string,
): Promise<CachedDeviceIdentifiers | null> => {
  if (!userId) return null;
  try {
    const text = await secureStore.getItem(keyOf(userId));
    // A missing entry parses as `{}` and a stored `null` falls back to `{}`, so both give
    // undefined fields and the answer null instead of an exception.
    const { gaInstanceId, iterableDeviceId } = JSON.parse(text ?? '{}') ?? {};
    return typeof gaInstanceId === 'string' && typeof iterableDeviceId === 'string'
      ? { userId, gaInstanceId, iterableDeviceId }
      : null;
  } catch (error) {
    LOGGER.error('DeviceIdentityManager: failed to load cached identifiers', error);
    return null;
  }
};

export const saveCachedIdentifiers = async (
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
 * Resolves even when the removal fails.
 */
export const clearForUser = async (userId: string): Promise<void> => {
  if (!userId) return;
  try {
    await secureStore.removeItem(keyOf(userId));
  } catch (error) {
    LOGGER.error('DeviceIdentityManager: failed to clear cached identifiers', error);
  }
};
