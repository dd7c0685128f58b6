import type { QueryClient } from '@tanstack/react-query';

import { reportFailure } from '@/lib/reportFailure';
import { navigate, SCREENS } from '@/navigation';
import { signIn } from '@/platform/signIn';
import { logoutUserFailure, logoutUserRequest, logoutUserSuccess } from '@/store/slices/auth';
import { setUseLocation } from '@/store/slices/search';
import { beginSession, inTurn } from '@/utils/http/currentSession';
import { setUser } from '@/utils/marketing';

import type { AppThunk } from '../types';

import { setIdTokenHeader } from './authHelpers';
import { clearForUser } from './deviceIdentifiers';
import { removeUserFromStorage } from './userStorage';
import { withoutSecuredRequests } from './watchRequests';

const FAILURE = 'Unable to logout user';

/** Ends the session on this device. Screens call `leaveSession`, which empties the query cache first. */
export const signOutUser = (): AppThunk<Promise<void>> => (dispatch, getState, http) =>
  withoutSecuredRequests(() => {
    const dropCredentials = () => {
      beginSession();
      setIdTokenHeader(http, {});
    };
    dropCredentials();
    return inTurn(async () => {
      // Again, because a sign-in that was still running may have set the credentials meanwhile.
      dropCredentials();
      try {
        const { email } = getState().auth.user;
        dispatch(logoutUserRequest());
        await signIn.dropLocalSession();
        await clearForUser(email);
        await removeUserFromStorage();
        setUser();
        dispatch(logoutUserSuccess());
        // Searches use the device's position again, if location is available.
        const { initialized, available } = getState().app.permissions.location;
        if (initialized && available) dispatch(setUseLocation(true));
        navigate(SCREENS.LANDING);
      } catch (error) {
        reportFailure(`${FAILURE} ${error}`, error);
        dispatch(logoutUserFailure(FAILURE));
      }
    });
  });

/** Signs out after cancelling and clearing all queries, so that none of the user's data remains. */
export const leaveSession =
  (queryClient: QueryClient): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await queryClient.cancelQueries();
    queryClient.clear();
    await dispatch(signOutUser());
  };
