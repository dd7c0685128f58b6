/*
 * Loads and saves the units as one JSON record, and reports each step to the reducer as a request
 * followed by a success or a failure. Storage is written before success is dispatched, so the
 * state never takes up units that failed to save. Errors are caught here, and callers see them in
 * the state and not as a rejected promise.
 */
import { keyValueStore } from '@/platform/keyValueStore';
import { STORAGE_KEY_PREFIX } from '@/shared/constants/storage';
import { Systems } from '@/shared/constants/units';
import type { UnitSystem } from '@/shared/constants/units';
import type { AppThunk } from '@/store/types';

import {
  initSettingsFailure,
  initSettingsRequest,
  initSettingsSuccess,
  updateSettingsFailure,
  updateSettingsRequest,
  updateSettingsSuccess,
} from './creators';

const STORAGE_KEY = `${STORAGE_KEY_PREFIX}settings`;

const save = (settings: UnitSystem) => keyValueStore.setItem(STORAGE_KEY, JSON.stringify(settings));

/** Takes up the stored units; fields that an older record lacks are Imperial. */
export const initSettings = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(initSettingsRequest());
  try {
    const text = await keyValueStore.getItem(STORAGE_KEY);
    // Later spreads win, so stored fields replace the Imperial ones; with no record, text is null
    // and spreads nothing.
    const settings: UnitSystem = { ...Systems.Imperial, ...(text && JSON.parse(text)) };
    // Writes the completed record back; if this fails, initialization counts as failed too.
    await save(settings);
    dispatch(initSettingsSuccess(settings));
  } catch {
    dispatch(initSettingsFailure("couldn't initialize settings"));
  }
};

/** The units change once they are saved. */
export const updateSettings =
  (settings: UnitSystem): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(updateSettingsRequest());
    try {
      await save(settings);
      dispatch(updateSettingsSuccess(settings));
    } catch {
      dispatch(updateSettingsFailure("Couldn't Update Settings."));
    }
  };
