/** A guest has an e-mail only. */
export type AuthUser = {
  email: string;
  name?: string;
  picture?: string;
  givenName?: string;
  familyName?: string;
};

/** What a sign-in or a restored session brings. It holds tokens: the secure store is its only place. */
export type AuthUserRecord = {
  user: AuthUser;
  idToken: string;
  authToken: string;
  refreshToken: string;
  provider: string;
  deviceID: string;
};
