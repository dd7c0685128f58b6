/*
 * Holds the recent boats with the status of their last request, and the popup message beside them.
 * Loading and validating share three handlers, and a boat saved by the app slice enters through
 * the same `loaded` handler, so a success has to carry the whole list, which replaces the old one.
 */
import type { RecentBoat } from '@/utils/boats/types';

import type { saveRecentBoatSuccess } from '../app/creators';
import type { logoutUserSuccess } from '../auth/creators';
import { createReducer } from '../createReducer';
import { failedWith, IDLE, SUCCEEDED, WORKING } from '../status';
import type * as creators from './creators';
import type { BoatsSliceState } from './types';

type BoatsAction =
  | ReturnType<(typeof creators)[keyof typeof creators]>
  | ReturnType<typeof saveRecentBoatSuccess>
  | ReturnType<typeof logoutUserSuccess>;

export const initialState: BoatsSliceState = { ...IDLE, recent: [], popupMessage: { hide: true } };

const working = (state: BoatsSliceState): BoatsSliceState => ({ ...state, ...WORKING });
const loaded = (state: BoatsSliceState, { data }: { data: RecentBoat[] }): BoatsSliceState => ({
  ...state,
  ...SUCCEEDED,
  recent: data,
});
/**
 * A failure empties the list, whereas a running request leaves it in place.
 */
const failed = (state: BoatsSliceState, { errors }: { errors: unknown }): BoatsSliceState => ({
  ...state,
  ...failedWith(errors),
  recent: [],
});

export const boats = createReducer<BoatsSliceState, BoatsAction>(initialState, {
  RECENT_BOATS_REQUEST: working,
  RECENT_BOATS_SUCCESS: loaded,
  RECENT_BOATS_FAILURE: failed,
  VALIDATE_RECENT_BOATS_REQUEST: working,
  VALIDATE_RECENT_BOATS_SUCCESS: loaded,
  VALIDATE_RECENT_BOATS_FAILURE: failed,
  SAVE_RECENT_BOAT_SUCCESS: loaded,
  // The new message replaces the old one whole, so a field left out is gone, `hide` included.
  SET_POPUP_MESSAGE: (state, { data }) => ({ ...state, popupMessage: data }),
  LOGOUT_USER_SUCCESS: (state) => ({ ...state, recent: [] }),
});
