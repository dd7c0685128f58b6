import type { Status } from '../status';

/** A guest has an e-mail only. */
export type AuthUser = {
  email: string;
  name?: string;
  picture?: string;
  givenName?: string;
  familyName?: string;
};

/** What a sign-in or a restored session brings. */
export type AuthUserRecord = {
  user: AuthUser;
  idToken: string;
  authToken: string;
  refreshToken: string;
  provider: string;
  deviceID: string;
};

export type AuthSliceState = Status &
  AuthUserRecord & {
    isLoggedIn: boolean;
    promptAuthExpiration: boolean;
    /** Sign-in or restore has finished: navigation may follow a pending link. */
    shouldRedirect: boolean;
    pendingDeepLinkUrl: string | null;
  };
