/*
 * Keeps the user's units in the store and in the device's key-value store. Each thunk announces a
 * request, waits for the storage and reports success or failure; the reducer takes new units only
 * from a success, while the other actions change just the status. Loading leaves the searches as
 * they are, but an update that changes the length unit has them converted too.
 */
import { STORAGE_KEY_PREFIX } from '@/constants/storage';
import { Systems } from '@/constants/units';
import type { UnitSystem } from '@/constants/units';
import { keyValueStore } from '@/platform/keyValueStore';
import type { AppThunk } from '@/store/types';

import { actionTypes, createReducer, failed, IDLE, SUCCEEDED, working, type Status } from './slice';
import { convertSearches } from './search/creators';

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
export const initSettingsSuccess = (settings: UnitSystem) => ({
  type: TYPES.INIT_SETTINGS_SUCCESS,
  data: { settings },
});
/**
 * The text passed as errors ends up in the state's message; the state's own errors is a boolean.
 */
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

export type SettingsSliceState = Status & {
  settings: UnitSystem;
  /** The stored settings have been loaded. */
  isInitialized: boolean;
};

type SettingsAction = ReturnType<
  | typeof initSettingsFailure
  | typeof initSettingsRequest
  | typeof initSettingsSuccess
  | typeof updateSettingsFailure
  | typeof updateSettingsRequest
  | typeof updateSettingsSuccess
>;

const initialSettings: SettingsSliceState = {
  ...IDLE,
  settings: { ...Systems.Imperial },
  isInitialized: false,
};

export const settings = createReducer<SettingsSliceState, SettingsAction>(initialSettings, {
  INIT_SETTINGS_REQUEST: working,
  // Only a successful load sets isInitialized; an update leaves it as it was.
  INIT_SETTINGS_SUCCESS: (state, { data }) => ({
    ...state,
    ...SUCCEEDED,
    settings: data.settings,
    isInitialized: true,
  }),
  INIT_SETTINGS_FAILURE: failed,
  UPDATE_SETTINGS_REQUEST: working,
  UPDATE_SETTINGS_SUCCESS: (state, { data }) => ({
    ...state,
    ...SUCCEEDED,
    settings: data.settings,
  }),
  UPDATE_SETTINGS_FAILURE: failed,
});

const STORAGE_KEY = `${STORAGE_KEY_PREFIX}settings`;

const save = (settings: UnitSystem) => keyValueStore.setItem(STORAGE_KEY, JSON.stringify(settings));

/** Takes up the stored units; fields that an older record lacks are Imperial. */
export const initSettings = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(initSettingsRequest());
  try {
    const text = await keyValueStore.getItem(STORAGE_KEY);
    // With no record the text is null, and spreading null adds nothing, so plain Imperial results.
    // Text that is not JSON throws here, before the save below can replace it.
    const settings: UnitSystem = { ...Systems.Imperial, ...(text && JSON.parse(text)) };
    dispatch(initSettingsSuccess(settings));
    // Stores the filled-in fields as well, so that the record is complete at the next load.
    await save(settings);
  } catch {
    dispatch(initSettingsFailure("couldn't initialize settings"));
  }
};

/** The units change once they are saved. */
export const updateSettings =
  (settings: UnitSystem): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(updateSettingsRequest());
    try {
      // Has to come first: if the write fails, the catch is reached with the old units still in
      // the state.
      await save(settings);
      // Read before the success action, which puts the new unit in the state; afterwards the
      // comparison would never find a difference.
      const { length } = getState().settings.settings;
      dispatch(updateSettingsSuccess(settings));
      // When other units change but the length unit does not, the numbers in the searches stay
      // untouched.
      if (length !== settings.length) dispatch(convertSearches(length, settings.length));
    } catch {
      dispatch(updateSettingsFailure("Couldn't Update Settings."));
    }
  };
