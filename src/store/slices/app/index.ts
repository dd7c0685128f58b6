export * from './actions';
export { getCorvexRate, restoreCorvexRate } from './financingRate';
export { findPermittedPosition, getLocationPermission } from './location';
export { locationService } from './locationService';
export { app } from './reducer';
export { persistTrackingToStorage, updateTracking } from './tracking';
export type * from './types';
