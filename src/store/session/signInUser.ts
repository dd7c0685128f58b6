/*
 * Turns sign-in data into a running session: credentials on the client, the record in storage,
 * then the signed-in state in the store. The work goes through `inTurn`, as restoring and signing
 * out do, because all three change the same headers and stored record. Tracking and the device
 * report follow the stored session, and the redirect comes last.
 */
import { PROVIDERS, shouldReachEndpoint } from '@/constants/providers';
import { reportFailure } from '@/lib/reportFailure';
import { showToast, TOAST_MESSAGES, ToastTypes } from '@/lib/toast';
import { promptGuestSignup } from '@/store/slices/app';
import { authFailure, authSuccess, shouldRedirect } from '@/store/slices/auth';
import { getLoginMethodForAnalytics } from '@/utils/analytics';
import { beginSession, inTurn } from '@/utils/http/currentSession';
import { loggers } from '@/utils/logging';
import { initIterableUser, trackLogin } from '@/utils/marketing';
import { SocialUserManager, type SignInData } from '@/utils/session';

import type { AppThunk } from '../types';

import { handleTrackLoginEvent, setIdTokenHeader } from './authHelpers';
import { syncDeviceIdentifiers } from './deviceIdentifiers';
import { getUserFromStorage, saveUserToStorage } from './userStorage';

const FAILURE = 'Unable to save user session to device';

/** Turns a reported sign-in, a guest's too, into the session. */
export const signInUser =
  (data: SignInData): AppThunk<Promise<void>> =>
  (dispatch, getState, http) =>
    inTurn(async () => {
      // Takes back the credentials, which are set before the record is stored, so that a sign-in
      // that was not kept leaves no token on the client.
      const fail = () => {
        setIdTokenHeader(http, {});
        dispatch(authFailure(`${FAILURE}.`));
        showToast({ type: ToastTypes.GENERIC_ERROR, text1: TOAST_MESSAGES.SIGN_IN_NOT_KEPT });
      };
      // A guest who signs in keeps the session number, so that pending requests still complete.
      if (getState().auth.provider !== PROVIDERS.GUEST) beginSession();
      try {
        const user = SocialUserManager.create(data);
        const hasAccount = shouldReachEndpoint(data.provider);
        if (hasAccount) {
          setIdTokenHeader(http, { token: user.getIdToken(), provider: data.provider });
        }
        handleTrackLoginEvent(user);

        // The store receives the record as read back, which is what the next start will load. A
        // failed save answers false and skips the read, while a failed read throws into the catch;
        // both lead to `fail`.
        const stored = (await saveUserToStorage(user)) && (await getUserFromStorage());
        if (!stored) {
          fail();
          return;
        }
        dispatch(authSuccess(stored));
        dispatch(promptGuestSignup(false));
        await initIterableUser();
        // The service drops events until it knows their user.
        trackLogin(getLoginMethodForAnalytics(user.getProvider())).catch(() => {});
        if (stored.user.email && hasAccount) {
          // Not awaited, so the redirect does not wait for the report. The email serves as the
          // user id, and sign-out clears the cached identifiers under the same one.
          syncDeviceIdentifiers(http, stored.user.email).catch((error) =>
            reportFailure(`Unable to sync device identifiers ${error}`, error),
          );
        }
        loggers.linking.info('[USER SESSION INITIATED]');
        dispatch(shouldRedirect(true));
      } catch (error) {
        reportFailure(`${FAILURE} ${error}`, error);
        fail();
      }
    });
