/*
 * Adapts the sign-in service's user to the session's record. The inherited getUser calls the
 * getters here, which read the wrapped user each time, and getPerson adds the profile claims.
 */
import type { SignedInUser } from '@/platform/signIn';
import { PROVIDERS } from '@/shared/constants/providers';

import { SessionUser } from './SessionUser';
import type { AuthUser } from './types';

/**
 * Keys must be lower case, since getProvider lowers the identity's name before the lookup.
 */
const PROVIDER_OF_IDENTITY: Partial<Record<string, string>> = {
  google: PROVIDERS.GOOGLE,
  signinwithapple: PROVIDERS.APPLE,
};

/** Signed in by the sign-in service, with a password or through one of its hosted pages. */
export class CognitoSocialUser extends SessionUser {
  readonly #user: SignedInUser;

  constructor(user: SignedInUser) {
    super();
    this.#user = user;
  }

  /**
   * These arrow fields exist only once super() has returned, so the base constructor must not call
   * them.
   */
  getUsername = () => this.#user.claims.email ?? '';
  getProvider = () => {
    const identity = this.#user.claims.identities?.[0]?.providerName ?? '';
    return PROVIDER_OF_IDENTITY[identity.toLowerCase()] ?? PROVIDERS.COGNITO;
  };
  getIdToken = () => this.#user.idToken;
  getAccessToken = () => this.#user.accessToken;
  getRefreshToken = () => this.#user.refreshToken;

  protected override getPerson(): AuthUser {
    const { name = '', picture = '' } = this.#user.claims;
    const [givenName = '', familyName = ''] = name.split(' ');
    return { name, email: this.getUsername(), picture, givenName, familyName };
  }
}
