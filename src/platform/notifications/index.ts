import { requireNativeModule } from 'expo';
import { getPermissionsAsync, requestPermissionsAsync } from 'expo-notifications';

import type { Notifications } from './types';

const settings = requireNativeModule<{ openNotificationSettings(): void }>(
  'AndroidNotificationSettings',
);

export const notifications: Notifications = {
  getPermission: async () => (await getPermissionsAsync()).status,
  requestPermission: async () => (await requestPermissionsAsync()).status,
  openSettings: async () => settings.openNotificationSettings(),
};
export type * from './types';
