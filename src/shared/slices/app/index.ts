export { APP_ACTION_TYPES, SOURCES } from './actionTypes';
export * from './creators';
export { getCorvexRate, restoreCorvexRate } from './financingRate';
export { getLocationPermission } from './location';
export { locationService } from './locationService';
export { saveRecentBoat } from './recentBoats';
export { app, initialState } from './reducer';
export { persistTrackingToStorage, updateTracking } from './tracking';
export type * from './types';
