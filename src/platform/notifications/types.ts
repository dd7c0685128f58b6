import type { PermissionStatus } from '../location/types';

export interface Notifications {
  getPermission(): Promise<PermissionStatus>;
  requestPermission(): Promise<PermissionStatus>;
  /** Opens the system's notification settings of the app. */
  openSettings(): Promise<void>;
}
