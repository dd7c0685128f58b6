/*
 * Brings a stored user back into the store at start-up. It reads the record, obtains a token if
 * the provider needs one, and sets the client's headers before it dispatches success, so that code
 * reacting to the signed-in state finds them in place. A missing record and an exception both end
 * in the same failure action.
 */
import { shouldReachEndpoint } from '@/constants/providers';
import { reportFailure } from '@/lib/reportFailure';
import { isNotAuthenticated } from '@/platform/signIn';
import {
  getUserSessionFailure,
  getUserSessionSuccess,
  onPromptAuthExpiration,
  shouldRedirect,
  startAuthRequest,
} from '@/store/slices/auth';
import { inTurn } from '@/utils/http/currentSession';

import type { AppThunk } from '../types';

import { getUserAndHttpAuthProperties, setIdTokenHeader } from './authHelpers';
import { getUserFromStorage } from './userStorage';
import { watchRequests } from './watchRequests';

const FAILURE = 'Unable to retrieve user session on device';

/** Restores the stored session at start-up; `onUserKnown` runs before the tokens are renewed. */
export const getUserSession =
  (onUserKnown = () => {}): AppThunk<Promise<void>> =>
  (dispatch, _getState, http) => {
    dispatch(startAuthRequest());
    // Set up before the queued work begins, so the watching does not wait for the session.
    watchRequests(http, dispatch);
    const fail = () => dispatch(getUserSessionFailure(`${FAILURE}.`));
    return inTurn(async () => {
      try {
        const stored = await getUserFromStorage();
        if (!stored) {
          fail();
          return;
        }
        onUserKnown();
        const { token, provider, compatibleUser } = await getUserAndHttpAuthProperties(stored);
        // A guest has no token, so the headers stay untouched.
        if (shouldReachEndpoint(provider)) setIdTokenHeader(http, { token, provider });
        dispatch(getUserSessionSuccess(compatibleUser));
        dispatch(shouldRedirect(true));
      } catch (error) {
        reportFailure(`${FAILURE} ${error}`, error);
        // Only a refusal for lack of authentication raises the expiration prompt; a storage error,
        // for example, fails without it.
        if (isNotAuthenticated(error)) dispatch(onPromptAuthExpiration(true));
        fail();
      }
    });
  };
