/*
 * Builds the set of sign-in operations that `AuthProvider` offers through its context. Some go
 * straight to the service, others first pass through the handling of unconfirmed accounts, and
 * entering as a guest or deleting the account reports an event that `handleAuthEvent` turns into
 * store changes.
 */
import { PROVIDERS } from '@/constants/providers';
import { signIn as service } from '@/platform/signIn';
import type { AuthOperations } from '@/store/session';
import { AUTH_EVENT } from '@/store/slices/auth';
import { sessionSettled } from '@/utils/http/currentSession';

import {
  confirmAndSignIn,
  resetOrConfirm,
  signInOrRemember,
  signUpOrSignIn,
} from './unconfirmedAccount';

const getUser: AuthOperations['getUser'] = async () => {
  try {
    const user = await service.currentUser();
    // A session that cannot be read leaves the user in the answer with `session` undefined; only a
    // failing `currentUser` gives the empty object.
    return { user, session: await service.currentSession().catch(() => undefined) };
  } catch {
    return {};
  }
};

/** Results reach the session as events of the sign-in service: see `handleAuthEvent`. */
export const authOperations: AuthOperations = {
  signUp: signUpOrSignIn,
  signIn: signInOrRemember,
  signOut: service.globalSignOut,
  socialSignIn: service.federatedSignIn,
  getUser,
  forgotPassword: resetOrConfirm,
  forgotPasswordSubmit: service.forgotPasswordSubmit,
  verifyUser: confirmAndSignIn,
  resendConfirmationCode: service.resendCode,
  changePassword: service.changePassword,
  leaveSignIn: service.leave,
  guestIn: async () => {
    service.leave();
    service.report({ event: AUTH_EVENT.SIGN_IN, data: { provider: PROVIDERS.GUEST } });
    await sessionSettled();
  },
  callDeleteUserAccount: async () => service.report({ event: AUTH_EVENT.DELETE_USER_ACCOUNT }),
};
