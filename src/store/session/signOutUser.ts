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
      // A sign-in that was under way has set them again.
      dropCredentials();
      try {
        const { email } = getState().auth.user;
        dispatch(logoutUserRequest());
        await signIn.dropLocalSession();
        await clearForUser(email);
        await removeUserFromStorage();
        setUser();
        dispatch(logoutUserSuccess());
        // The next search is around the device again, if it may be.
        const { initialized, available } = getState().app.permissions.location;
        if (initialized && available) dispatch(setUseLocation(true));
        navigate(SCREENS.LANDING);
      } catch (error) {
        reportFailure(`${FAILURE} ${error}`, error);
        dispatch(logoutUserFailure(FAILURE));
      }
    });
  });

/** The one way out: nothing that the former user fetched is left or arrives later. */
export const leaveSession =
  (queryClient: QueryClient): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await queryClient.cancelQueries();
    queryClient.clear();
    await dispatch(signOutUser());
  };
