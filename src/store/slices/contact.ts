/*
 * Sends a buyer's lead to the seller and records how that went. The contactDealer thunk marks the
 * request as running, posts the lead, then dispatches either the backend's answer or an error
 * text. Its caller learns the outcome from the promise as well, so a form can react without
 * reading the store. Signing out drops the stored answer.
 */
import { API_ROUTES } from '@/constants/apiRoutes';
import type { AppThunk } from '@/store/types';
import { backendMessage, PHOTO_TIME_LIMIT_MS } from '@/utils/http';

import { actionTypes, createReducer, failed, IDLE, SUCCEEDED, working, type Status } from './slice';
import type { logoutUserSuccess } from './auth/actions';

export const CONTACT_ACTION_TYPES = actionTypes(
  'CONTACT_DEALER_REQUEST',
  'CONTACT_DEALER_SUCCESS',
  'CONTACT_DEALER_FAILURE',
);

/** What a buyer sends to the seller of a boat. */
export interface LeadRequest {
  imtId: number;
  leadSource: string;
  customer: {
    email: string;
    comments: string;
    lastName: string;
    firstName: string;
    phone?: { type: 'Phone'; number: string };
    address?: { zip?: string };
  };
  gaClientID: string;
  /** The brand that shows the boat. */
  oemId?: number | string;
}

/** The backend's answer to a lead. */
export type LeadAnswer = { id?: string | number; questions?: unknown; shouldShow?: boolean };

export type ContactSliceState = Status & { contact: LeadAnswer };

export const contactDealerRequest = () => ({ type: CONTACT_ACTION_TYPES.CONTACT_DEALER_REQUEST });
export const contactDealerSuccess = (data: LeadAnswer) => ({
  type: CONTACT_ACTION_TYPES.CONTACT_DEALER_SUCCESS,
  data,
});
/**
 * Takes a finished text, unlike the boats slice, whose failures carry the caught value: the thunk
 * works out the message first.
 */
export const contactDealerFailure = (errors: string) => ({
  type: CONTACT_ACTION_TYPES.CONTACT_DEALER_FAILURE,
  errors,
});

type ContactAction = ReturnType<
  | typeof contactDealerRequest
  | typeof contactDealerSuccess
  | typeof contactDealerFailure
  | typeof logoutUserSuccess
>;

const initialContact: ContactSliceState = { ...IDLE, contact: {} };

export const contact = createReducer<ContactSliceState, ContactAction>(initialContact, {
  CONTACT_DEALER_REQUEST: working,
  CONTACT_DEALER_SUCCESS: (state, { data }) => ({
    ...state,
    ...SUCCEEDED,
    message: '',
    contact: data,
  }),
  // Drops the answer to an earlier lead, so that it cannot pass for the answer to this one.
  CONTACT_DEALER_FAILURE: (state, action) => ({ ...failed(state, action), contact: {} }),
  LOGOUT_USER_SUCCESS: (state) => ({ ...state, contact: {} }),
});

export const contactDealer =
  (lead: LeadRequest): AppThunk<Promise<{ leadId: LeadAnswer['id'] } & Omit<LeadAnswer, 'id'>>> =>
  async (dispatch, _getState, http) => {
    dispatch(contactDealerRequest());
    try {
      const { data } = await http.post<LeadAnswer>(API_ROUTES.CONTACT_SELLER, lead, {
        // Guests, who cannot see whether a message has arrived, would send it again.
        timeout: PHOTO_TIME_LIMIT_MS,
      });
      dispatch(contactDealerSuccess(data));
      // The answer's id is handed on as leadId. It is optional, so even a lead that went through
      // may give undefined.
      return { leadId: data.id, questions: data.questions, shouldShow: data.shouldShow };
    } catch (error) {
      // The fallback text stands in only for null or undefined; an empty message from the backend
      // would be kept.
      dispatch(contactDealerFailure(backendMessage(error) ?? 'Unable to contact dealer'));
      // Thrown again after the store is updated: callers must handle the rejection, or a failed
      // lead ends as an unhandled one.
      throw error;
    }
  };
