/*
 * Maps the events of the sign-in channel to the store actions that carry them out. `AuthProvider`
 * dispatches the resulting thunk for each event it hears and passes the query client along,
 * because `leaveSession` takes it. Sign-in, sign-out and account deletion are awaited, so the
 * returned promise ends after them; the other cases dispatch and finish at once. An event without
 * a case here changes nothing.
 */
import type { QueryClient } from '@tanstack/react-query';

import { PROVIDERS } from '@/constants/providers';
import { TOAST_MESSAGES } from '@/lib/toast';
import type { SignInEvent } from '@/platform/signIn';
import { deleteUserAccount, getProvider, leaveSession, signInUser } from '@/store/session';
import {
  AUTH_EVENT,
  authFailure,
  forgotPasswordSubmitSuccess,
  forgotPasswordSuccess,
  onPromptAuthExpiration,
  saveUser,
  signUpUser,
  tokenRefreshSuccess,
} from '@/store/slices/auth';
import type { AppThunk } from '@/store/types';
import { disableDevice } from '@/utils/marketing';
import type { SignInData } from '@/utils/session';

type SignedIn = Extract<SignInEvent, { event: 'signIn' }>['data'];

/**
 * Data without a `username` counts as a guest's: what `guestIn` reports comes out as the guest
 * provider alone.
 */
const withProvider = (data: SignedIn): SignInData =>
  'username' in data ? { ...data, provider: getProvider(data) } : { provider: PROVIDERS.GUEST };

/** Turns what the sign-in channel reports into the session's actions. */
export const handleAuthEvent =
  (event: SignInEvent, queryClient: QueryClient): AppThunk<Promise<void>> =>
  async (dispatch) => {
    switch (event.event) {
      case AUTH_EVENT.SIGN_IN:
        disableDevice();
        await dispatch(signInUser(withProvider(event.data)));
        break;
      case AUTH_EVENT.SIGN_UP:
        disableDevice();
        dispatch(signUpUser(event.data.user.username));
        break;
      case AUTH_EVENT.SIGN_OUT:
        await dispatch(leaveSession(queryClient));
        break;
      case AUTH_EVENT.SIGN_IN_FAILURE:
        dispatch(authFailure(TOAST_MESSAGES.SIGN_IN_REFUSED));
        break;
      case AUTH_EVENT.TOKEN_REFRESH:
        // Secured requests fetch their own token: only the store's copy changes.
        dispatch(tokenRefreshSuccess(event.data.idToken));
        break;
      case AUTH_EVENT.TOKEN_REFRESH_FAILURE:
        dispatch(onPromptAuthExpiration(true));
        break;
      case AUTH_EVENT.FORGOT_PASSWORD:
        // The data may be missing, and the action then gets undefined as the name.
        dispatch(forgotPasswordSuccess(event.data?.username));
        break;
      case AUTH_EVENT.FORGOT_PASSWORD_SUBMIT:
        dispatch(forgotPasswordSubmitSuccess());
        break;
      case AUTH_EVENT.START_VERIFICATION:
        dispatch(saveUser(event.data.email));
        break;
      case AUTH_EVENT.DELETE_USER_ACCOUNT:
        // The session is left only if the deletion returns a truthy result.
        if (await dispatch(deleteUserAccount())) await dispatch(leaveSession(queryClient));
        break;
    }
  };
