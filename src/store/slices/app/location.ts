import { PermissionFailures } from '@/constants/permissions';
import type { AppThunk } from '@/store/types';
import { loggers } from '@/utils/logging';

import {
  getLocationPermissionFailure,
  getLocationPermissionRequest,
  getLocationPermissionSuccess,
} from './actions';
import { locationService } from './locationService';
import type { Coordinates } from './types';

const GRANTED = 'granted';

/** In degrees, about 3 miles. A smaller move is ignored: it would only reload the same boats. */
const SAME_PLACE = 0.05;

const isSamePlace = (one: Coordinates, other: Coordinates) =>
  one.lat !== '' &&
  Math.abs(Number(one.lat) - Number(other.lat)) < SAME_PLACE &&
  Math.abs(Number(one.long) - Number(other.long)) < SAME_PLACE;

const getCoordinates = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  try {
    const coords = await locationService.getCurrentLocation();
    if (!coords) return;
    const found = { lat: coords.latitude ?? '', long: coords.longitude ?? '' };
    if (isSamePlace(getState().app.permissions.location, found)) return;
    dispatch(getLocationPermissionSuccess(found));
  } catch (error) {
    loggers.utils.warn('Failed to fetch location coordinates', error);
  }
};

/** Gets the position if the permission is already granted, without waiting for start-up prompts. */
export const findPermittedPosition = (): AppThunk<Promise<void>> => async (dispatch) => {
  const state = await locationService.checkPermissions().catch(() => undefined);
  if (state === GRANTED) await dispatch(getCoordinates());
};

const isGrantedOnRequest = () =>
  locationService.requestPermissions().then(
    (state) => state === GRANTED,
    () => false,
  );

/** Settles the location permission, asking at most once, and then looks for the position. */
export const getLocationPermission = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { neverAskAgain } = getState().app.permissions.location;
  dispatch(getLocationPermissionRequest());

  const state = await locationService.checkPermissions().catch(() => undefined);
  if (state !== GRANTED) {
    if (neverAskAgain || !state) {
      dispatch(getLocationPermissionFailure(PermissionFailures.unavailable));
      return;
    }
    if (!(await isGrantedOnRequest())) {
      dispatch(getLocationPermissionFailure(PermissionFailures.denied));
      return;
    }
  }
  // Reports the permission at once, keeping any known position; the new position follows later.
  const { lat, long } = getState().app.permissions.location;
  dispatch(getLocationPermissionSuccess({ lat, long }));
  void dispatch(getCoordinates());
};
