export interface DeviceInfo {
  /** The same at every call, as long as the app stays installed. */
  getUniqueId(): string;
  appVersion: string;
  buildNumber: string;
  systemVersion: string;
  apiLevel: number;
  model: string;
}
