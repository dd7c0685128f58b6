/*
 * Keeps the recently viewed boats and the popup message for the screens, with the status of the
 * last load or check. Loading runs in two rounds: the stored list arrives with
 * RECENT_BOATS_SUCCESS and is shown, then the VALIDATE actions replace it by the checked one.
 * Saving a viewed boat and signing out come in as actions of other slices. Nothing here touches
 * the copy on the device.
 */
import type { RecentBoat } from '@/utils/boats/types';

import { actionTypes, createReducer, failed, IDLE, SUCCEEDED, working, type Status } from './slice';
import type { saveRecentBoatSuccess } from './app/actions';
import type { logoutUserSuccess } from './auth/actions';

export type PopupMessage = {
  id?: string;
  title?: string | null;
  message?: string | null;
  imageUrl?: string;
  hide?: boolean;
};

export type BoatsSliceState = Status & {
  /** Newest first. */
  recent: RecentBoat[];
  popupMessage: PopupMessage;
};

export const HOME_ACTION_TYPES = actionTypes(
  'RECENT_BOATS_REQUEST',
  'RECENT_BOATS_SUCCESS',
  'RECENT_BOATS_FAILURE',
  'VALIDATE_RECENT_BOATS_REQUEST',
  'VALIDATE_RECENT_BOATS_SUCCESS',
  'VALIDATE_RECENT_BOATS_FAILURE',
  'SET_POPUP_MESSAGE',
);
const TYPES = HOME_ACTION_TYPES;

export const recentBoatsRequest = () => ({ type: TYPES.RECENT_BOATS_REQUEST });
export const recentBoatsSuccess = (data: RecentBoat[]) => ({
  type: TYPES.RECENT_BOATS_SUCCESS,
  data,
});
export const recentBoatsFailure = (errors: unknown) => ({
  type: TYPES.RECENT_BOATS_FAILURE,
  errors,
});

/**
 * Not sent for an empty list: the check then reports success at once.
 */
export const validateRecentBoatsRequest = () => ({ type: TYPES.VALIDATE_RECENT_BOATS_REQUEST });
export const validateRecentBoatsSuccess = (data: RecentBoat[]) => ({
  type: TYPES.VALIDATE_RECENT_BOATS_SUCCESS,
  data,
});
export const validateRecentBoatsFailure = (errors: unknown) => ({
  type: TYPES.VALIDATE_RECENT_BOATS_FAILURE,
  errors,
});

export const setPopup = (data: PopupMessage) => ({ type: TYPES.SET_POPUP_MESSAGE, data });

type BoatsAction =
  | ReturnType<
      | typeof recentBoatsRequest
      | typeof recentBoatsSuccess
      | typeof recentBoatsFailure
      | typeof validateRecentBoatsRequest
      | typeof validateRecentBoatsSuccess
      | typeof validateRecentBoatsFailure
      | typeof setPopup
    >
  | ReturnType<typeof saveRecentBoatSuccess>
  | ReturnType<typeof logoutUserSuccess>;

const initialBoats: BoatsSliceState = { ...IDLE, recent: [], popupMessage: { hide: true } };

/**
 * Takes the payload as the complete list, in the order to show. An action that carried just one
 * new boat would wipe out the others.
 */
const loaded = (state: BoatsSliceState, { data }: { data: RecentBoat[] }): BoatsSliceState => ({
  ...state,
  ...SUCCEEDED,
  recent: data,
});
/**
 * A failed check empties the list too, even though the stored boats were already on show.
 */
const failedWithNone = (state: BoatsSliceState, action: { errors: unknown }): BoatsSliceState => ({
  ...failed(state, action),
  recent: [],
});

export const boats = createReducer<BoatsSliceState, BoatsAction>(initialBoats, {
  RECENT_BOATS_REQUEST: working,
  RECENT_BOATS_SUCCESS: loaded,
  RECENT_BOATS_FAILURE: failedWithNone,
  VALIDATE_RECENT_BOATS_REQUEST: working,
  VALIDATE_RECENT_BOATS_SUCCESS: loaded,
  VALIDATE_RECENT_BOATS_FAILURE: failedWithNone,
  SAVE_RECENT_BOAT_SUCCESS: loaded,
  // Replaces the message whole, without merging: after { hide: true }, a payload of { title: 'Hi'
  // } leaves hide undefined.
  SET_POPUP_MESSAGE: (state, { data }) => ({ ...state, popupMessage: data }),
  // Clears the boats alone; the popup message and the status flags stay as they are.
  LOGOUT_USER_SUCCESS: (state) => ({ ...state, recent: [] }),
});
