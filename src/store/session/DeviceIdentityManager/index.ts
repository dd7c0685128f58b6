export { clearForUser, loadCachedIdentifiers, saveCachedIdentifiers } from './cachedIdentifiers';
export type { CachedDeviceIdentifiers, DeviceIdentifiers } from './cachedIdentifiers';
export { getIterableDeviceId, postUserInstallation, toUserInstallationBody } from './installation';
export { syncDeviceIdentifiers } from './syncDeviceIdentifiers';
