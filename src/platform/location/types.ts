/**
 * Types the permission and position reads that each platform implements; a position is null where
 * none could be had.
 */
export type PermissionStatus = 'granted' | 'denied' | 'undetermined';

export interface Position {
  coords: { latitude: number; longitude: number };
  timestamp: number;
}

export interface Location {
  getPermission(): Promise<PermissionStatus>;
  requestPermission(): Promise<PermissionStatus>;
  getLastKnownPosition(): Promise<Position | null>;
  getCurrentPosition(): Promise<Position | null>;
}
