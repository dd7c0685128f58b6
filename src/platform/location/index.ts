import * as Device from 'expo-location';

import type { Location, Position } from './types';

const position = (found: Device.LocationObject | null): Position | null =>
  found && {
    coords: { latitude: found.coords.latitude, longitude: found.coords.longitude },
    timestamp: found.timestamp,
  };

export const location: Location = {
  getPermission: async () => (await Device.getForegroundPermissionsAsync()).status,
  requestPermission: async () => (await Device.requestForegroundPermissionsAsync()).status,
  getLastKnownPosition: async () => position(await Device.getLastKnownPositionAsync()),
  getCurrentPosition: async () =>
    position(await Device.getCurrentPositionAsync({ accuracy: Device.Accuracy.Balanced })),
};
export type * from './types';
