/*
 * Reads the marketing device id, shapes both identifiers into the backend's field names and posts
 * them. Reading answers null on failure, while posting throws, so a caller can store the pair
 * after a post that returned normally.
 */
import { marketing } from '@/platform/marketing';
import { API_ROUTES } from '@/shared/constants/apiRoutes';
import type { HttpClient } from '@/utils/http';
import { LOGGER } from '@/utils/logging';

import type { DeviceIdentifiers } from './cachedIdentifiers';

/**
 * Any other status counts as a rejection, even a successful one such as 202.
 */
const ACCEPTED = [200, 201];

export type UserInstallationBody = { ga_instance_id: string; iterable_device_id: string };

export const getIterableDeviceId = async (): Promise<string | null> => {
  try {
    // An empty id is turned into null, like a missing one.
    return (await marketing.getDeviceId()) || null;
  } catch (error) {
    LOGGER.error('DeviceIdentityManager: failed to read Iterable device id', error);
    return null;
  }
};

export const toUserInstallationBody = ({
  gaInstanceId,
  iterableDeviceId,
}: DeviceIdentifiers): UserInstallationBody => ({
  ga_instance_id: gaInstanceId,
  iterable_device_id: iterableDeviceId,
});

export const postUserInstallation = async (
  http: HttpClient,
  body: UserInstallationBody,
): Promise<void> => {
  const { status } = await http.post(API_ROUTES.DEVICE_IDENTIFIERS, body);
  if (!ACCEPTED.includes(status)) {
    throw new Error(`DeviceIdentityManager: user installation rejected with status ${status}`);
  }
};
