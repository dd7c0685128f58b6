/*
 * Builds the plain actions that the settings thunks dispatch and the reducer handles. Loading and
 * updating each have a request, a success and a failure; a success carries the units under data, a
 * failure its text under errors.
 */
import type { UnitSystem } from '@/shared/constants/units';

import { actionTypes } from '../actionTypes';

export const SETTINGS_ACTION_TYPES = actionTypes(
  'INIT_SETTINGS_REQUEST',
  'INIT_SETTINGS_SUCCESS',
  'INIT_SETTINGS_FAILURE',
  'UPDATE_SETTINGS_REQUEST',
  'UPDATE_SETTINGS_SUCCESS',
  'UPDATE_SETTINGS_FAILURE',
);

const TYPES = SETTINGS_ACTION_TYPES;

export const initSettingsRequest = () => ({ type: TYPES.INIT_SETTINGS_REQUEST });
/**
 * The reducer replaces its units as a whole, so settings has to be complete.
 */
export const initSettingsSuccess = (settings: UnitSystem) => ({
  type: TYPES.INIT_SETTINGS_SUCCESS,
  data: { settings },
});
export const initSettingsFailure = (errors: string) => ({
  type: TYPES.INIT_SETTINGS_FAILURE,
  errors,
});

export const updateSettingsRequest = () => ({ type: TYPES.UPDATE_SETTINGS_REQUEST });
export const updateSettingsSuccess = (settings: UnitSystem) => ({
  type: TYPES.UPDATE_SETTINGS_SUCCESS,
  data: { settings },
});
export const updateSettingsFailure = (errors: string) => ({
  type: TYPES.UPDATE_SETTINGS_FAILURE,
  errors,
});
