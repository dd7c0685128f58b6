import { recorded, testValue } from '@/platform/standIn';

import type { PermissionStatus } from '../location/types';
import type { Notifications } from './types';

const permission = async () => testValue<PermissionStatus>('permissions.notifications', 'granted');

export const notifications: Notifications = recorded('device.notifications', {
  getPermission: permission,
  requestPermission: permission,
  openSettings: async () => {},
});
export type * from './types';
