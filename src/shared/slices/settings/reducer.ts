/*
 * Keeps the units in use together with the status of the last load or update. Requests and
 * failures touch the status fields alone, so the previous units stay usable while work goes on and
 * after it fails. Successes replace the units.
 */
import { Systems } from '@/shared/constants/units';
import type { UnitSystem } from '@/shared/constants/units';

import { createReducer } from '../createReducer';
import { failedWith, IDLE, SUCCEEDED, WORKING } from '../status';
import type { Status } from '../status';
import type {
  initSettingsFailure,
  initSettingsRequest,
  initSettingsSuccess,
  updateSettingsFailure,
  updateSettingsRequest,
  updateSettingsSuccess,
} from './creators';

export type SettingsSliceState = Status & {
  settings: UnitSystem;
  /** The stored settings have been loaded. */
  isInitialized: boolean;
};

/**
 * Derived from the creators, so a changed payload shows up as a type error in the handlers below.
 */
type SettingsAction = ReturnType<
  | typeof initSettingsFailure
  | typeof initSettingsRequest
  | typeof initSettingsSuccess
  | typeof updateSettingsFailure
  | typeof updateSettingsRequest
  | typeof updateSettingsSuccess
>;

export const initialState: SettingsSliceState = {
  ...IDLE,
  settings: { ...Systems.Imperial },
  isInitialized: false,
};

/**
 * WORKING has no message of its own, so the text of an earlier failure stays; the errors flag
 * tells whether it applies.
 */
const working = (state: SettingsSliceState): SettingsSliceState => ({ ...state, ...WORKING });
const failed = (state: SettingsSliceState, { errors }: { errors: string }): SettingsSliceState => ({
  ...state,
  ...failedWith(errors),
});

export const settings = createReducer<SettingsSliceState, SettingsAction>(initialState, {
  INIT_SETTINGS_REQUEST: working,
  INIT_SETTINGS_SUCCESS: (state, { data }) => ({
    ...state,
    ...SUCCEEDED,
    settings: data.settings,
    isInitialized: true,
  }),
  INIT_SETTINGS_FAILURE: failed,
  UPDATE_SETTINGS_REQUEST: working,
  // Leaves isInitialized as it was, since an update does not load the stored record.
  UPDATE_SETTINGS_SUCCESS: (state, { data }) => ({
    ...state,
    ...SUCCEEDED,
    settings: data.settings,
  }),
  UPDATE_SETTINGS_FAILURE: failed,
});
