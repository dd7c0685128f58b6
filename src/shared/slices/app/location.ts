/*
 * Settles the location permission in the store and then fetches the position. Checking comes
 * before asking, and a refusal ends in a failure action with its reason.
 */
import { PermissionFailures } from '@/shared/constants/permissions';
import type { AppThunk } from '@/store/types';
import { loggers } from '@/utils/logging';

import {
  getLocationPermissionFailure,
  getLocationPermissionRequest,
  getLocationPermissionSuccess,
} from './actions';
import { locationService } from './locationService';

const GRANTED = 'granted';

const getCoordinates = (): AppThunk<Promise<void>> => async (dispatch) => {
  try {
    const coords = await locationService.getCurrentLocation();
    if (!coords) return;
    const { latitude, longitude } = coords;
    // Only null or undefined become empty texts; a coordinate of 0 stays 0.
    dispatch(getLocationPermissionSuccess({ lat: latitude ?? '', long: longitude ?? '' }));
  } catch (error) {
    // A failed lookup is only logged, so the permission stays granted.
    loggers.utils.warn('Failed to fetch location coordinates', error);
  }
};

/**
 * A request that rejects counts as not granted.
 */
const isGrantedOnRequest = () =>
  locationService.requestPermissions().then(
    (state) => state === GRANTED,
    () => false,
  );

/** Settles the location permission, asking at most once, and then looks for the position. */
export const getLocationPermission = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { neverAskAgain } = getState().app.permissions.location;
  dispatch(getLocationPermissionRequest());

  // A failed check gives undefined, which ends as unavailable without asking.
  const state = await locationService.checkPermissions().catch(() => undefined);
  if (state !== GRANTED) {
    // Tested only when not granted, so a permission granted since then still counts despite
    // `neverAskAgain`.
    if (neverAskAgain || !state) {
      dispatch(getLocationPermissionFailure(PermissionFailures.unavailable));
      return;
    }
    if (!(await isGrantedOnRequest())) {
      dispatch(getLocationPermissionFailure(PermissionFailures.denied));
      return;
    }
  }
  // Granted counts at once; the position follows when the device has found it, and a known one stays.
  const { lat, long } = getState().app.permissions.location;
  dispatch(getLocationPermissionSuccess({ lat, long }));
  // Not awaited: callers continue before the position is known.
  void dispatch(getCoordinates());
};
