/*
 * Translates the events of the sign-in channel into session thunks and auth actions. AuthProvider
 * dispatches the resulting thunk for each event it hears and passes in the query client, which
 * leaving a session needs. Some cases dispatch one action and are done; others await their thunks
 * in turn, so the promise settles after that work.
 */
import type { QueryClient } from '@tanstack/react-query';

import type { SignInEvent } from '@/platform/signIn';
import { PROVIDERS } from '@/shared/constants/providers';
import {
  authFailure,
  forgotPasswordSubmitSuccess,
  forgotPasswordSuccess,
  onPromptAuthExpiration,
  saveUser,
  signUpUser,
} from '@/shared/slices/auth';
import {
  deleteUserAccount,
  getProvider,
  getUserInfo,
  getUserProfile,
  handleTokenRefresh,
  leaveSession,
  signInUser,
} from '@/store/session';
import type { AppThunk } from '@/store/types';
import { disableDevice } from '@/utils/marketing';
import type { SignInData } from '@/utils/session';

const REFUSED = 'We had trouble logging you in. Please verify your credentials and try again.';

type SignedIn = Extract<SignInEvent, { event: 'signIn' }>['data'];

/**
 * Data without a username stands for a guest, and then nothing of it is passed on but the guest
 * provider.
 */
const withProvider = (data: SignedIn): SignInData =>
  'username' in data ? { ...data, provider: getProvider(data) } : { provider: PROVIDERS.GUEST };

/** Turns what the sign-in channel reports into the session's actions. */
export const handleAuthEvent =
  (event: SignInEvent, queryClient: QueryClient): AppThunk<Promise<void>> =>
  async (dispatch) => {
    switch (event.event) {
      case 'signIn':
        disableDevice();
        // Awaited one after another, so the user's info and profile are asked for only once
        // signInUser has finished.
        await dispatch(signInUser(withProvider(event.data)));
        await dispatch(getUserInfo());
        await dispatch(getUserProfile());
        break;
      case 'signUp':
        disableDevice();
        dispatch(signUpUser(event.data.user.username));
        break;
      case 'signOut':
        await dispatch(leaveSession(queryClient));
        break;
      case 'signIn_failure':
        // The text is the same whatever the cause; the event's own data is not shown.
        dispatch(authFailure(REFUSED));
        break;
      case 'tokenRefresh':
        await dispatch(handleTokenRefresh());
        break;
      case 'tokenRefresh_failure':
        // A failed refresh does not leave the session here, it only sets the prompt.
        dispatch(onPromptAuthExpiration(true));
        break;
      case 'forgotPassword':
        dispatch(forgotPasswordSuccess(event.data?.username));
        break;
      case 'forgotPasswordSubmit':
        dispatch(forgotPasswordSubmitSuccess());
        break;
      case 'start_verification':
        dispatch(saveUser(event.data.email));
        break;
      case 'delete_user_account':
        // A deletion that returns a falsy value keeps the session.
        if (await dispatch(deleteUserAccount())) await dispatch(leaveSession(queryClient));
        break;
    }
  };
