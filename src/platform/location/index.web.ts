import { recorded, testValue } from '@/platform/standIn';

import type { Location, PermissionStatus, Position } from './types';

const geolocation = () => globalThis.navigator?.geolocation;

const pagePermission = async (): Promise<PermissionStatus> => {
  const status = await globalThis.navigator?.permissions?.query({ name: 'geolocation' });
  return !status || status.state === 'prompt' ? 'undetermined' : status.state;
};

const pagePosition = (options?: PositionOptions) =>
  new Promise<Position | null>((resolve, reject) => {
    if (!geolocation()) return resolve(null);
    geolocation().getCurrentPosition(
      ({ coords: { latitude, longitude }, timestamp }) =>
        resolve({ coords: { latitude, longitude }, timestamp }),
      reject,
      options,
    );
  });

const permission = async () =>
  testValue<PermissionStatus | null>('permissions.location', null) ?? pagePermission();

const position = async (options?: PositionOptions) => {
  const wanted = testValue<Partial<Position> | null | undefined>('position', undefined);
  if (wanted === undefined) return pagePosition(options);
  return wanted?.coords
    ? { coords: wanted.coords, timestamp: wanted.timestamp ?? Date.now() }
    : null;
};

export const location: Location = recorded('device.location', {
  getPermission: permission,
  requestPermission: async () => {
    const status = await permission();
    if (status !== 'undetermined') return status;
    // A browser shows its permission prompt only when the position is requested.
    await pagePosition().catch(() => null);
    return pagePermission();
  },
  getLastKnownPosition: async () =>
    // Checks first: without the permission, reading the position would show the prompt.
    (await permission()) === 'granted'
      ? position({ maximumAge: Infinity }).catch(() => null)
      : null,
  getCurrentPosition: async () => position({ timeout: 15_000 }),
});
export type * from './types';
