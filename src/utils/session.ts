import { EMAIL_PLACEHOLDER, PROVIDERS } from '@/constants/providers';
import { deviceInfo } from '@/platform/deviceInfo';
import { randomUUID } from '@/platform/randomId';
import type { SignedInUser } from '@/platform/signIn';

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

/** Whoever uses the app, in the one shape that the session keeps. */
export abstract class SessionUser {
  abstract getUsername(): string;
  abstract getProvider(): string;
  abstract getIdToken(): string;
  abstract getAccessToken(): string;
  abstract getRefreshToken(): string;

  protected getPerson(): AuthUser {
    return { email: this.getUsername() };
  }

  getUser(): AuthUserRecord {
    return {
      user: this.getPerson(),
      idToken: this.getIdToken(),
      authToken: this.getAccessToken(),
      refreshToken: this.getRefreshToken(),
      provider: this.getProvider(),
      deviceID: deviceInfo.getUniqueId(),
    };
  }

  toJSON(): AuthUserRecord {
    return this.getUser();
  }

  serialize(): string {
    return JSON.stringify(this);
  }
}

/** The user name under which the services know this device while nobody has an account on it. */
export const guestUsername = () => `${deviceInfo.getUniqueId()}${EMAIL_PLACEHOLDER}`;

/** Made on the device, without an account. */
export class GuestUser extends SessionUser {
  readonly #tokens = { authToken: randomUUID(), identityToken: randomUUID() };

  getUsername = guestUsername;
  getProvider = () => PROVIDERS.GUEST;
  getIdToken = () => this.#tokens.identityToken;
  getAccessToken = () => this.#tokens.authToken;
  getRefreshToken = () => '';
}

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

/** What a sign-in hands over: the service's user, or nothing but the provider for a guest. */
export type SignInData =
  { provider: typeof PROVIDERS.GUEST } | (SignedInUser & { provider: string });

const isGuest = (data: SignInData): data is { provider: typeof PROVIDERS.GUEST } =>
  data.provider === PROVIDERS.GUEST;

export const SocialUserManager = {
  create: (data: SignInData): SessionUser =>
    isGuest(data) ? new GuestUser() : new CognitoSocialUser(data),
};
