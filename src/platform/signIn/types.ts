export interface IdTokenClaims {
  sub?: string;
  email?: string;
  name?: string;
  picture?: string;
  identities?: { userId?: string; providerName?: string; providerType?: string }[];
  /** Seconds since the epoch. */
  exp?: number;
}

export interface Tokens {
  idToken: string;
  accessToken: string;
  refreshToken: string;
}

export interface Session extends Tokens {
  claims: IdTokenClaims;
}

export interface SignedInUser extends Session {
  username: string;
}

export interface SignInConfig {
  region: string;
  userPoolId: string;
  userPoolWebClientId: string;
  authenticationFlowType: 'USER_PASSWORD_AUTH';
  oauth: {
    /** A host; a sandbox gives its own http address. */
    domain: string;
    scope: string[];
    responseType: 'code';
    redirectSignIn: string;
    redirectSignOut: string;
    /** Shows a hosted page until it reaches the redirect link, then opens that link. */
    urlOpener: (url: string, redirectUrl: string) => Promise<void>;
  };
}

/** Events for `on` listeners: the service emits its outcomes, the app `report`s the rest. */
export type SignInEvent =
  | { event: 'signIn'; data: SignedInUser | { provider: string } }
  | { event: 'tokenRefresh'; data: SignedInUser }
  | { event: 'signUp'; data: { user: { username: string } } }
  | { event: 'forgotPassword'; data?: { username: string } }
  | { event: 'start_verification'; data: { email: string } }
  | {
      event:
        | 'signIn_failure'
        | 'tokenRefresh_failure'
        | 'forgotPassword_failure'
        | 'forgotPasswordSubmit_failure';
      data?: unknown;
    }
  | { event: 'signOut' | 'forgotPasswordSubmit' | 'delete_user_account' };

export interface SignInService {
  configure(config: SignInConfig): void;
  signUp(username: string, password: string, attributes: Record<string, string>): Promise<void>;
  confirmSignUp(username: string, code: string): Promise<void>;
  resendCode(username: string): Promise<void>;
  signIn(username: string, password: string): Promise<SignedInUser>;
  /** Gives up a sign-in that is under way: a late answer changes nothing. */
  leave(): void;
  /** Opens the hosted page and ends with it. The sign-in arrives on the channel. */
  federatedSignIn(provider: string): Promise<void>;
  forgotPassword(username: string): Promise<void>;
  forgotPasswordSubmit(username: string, code: string, password: string): Promise<void>;
  changePassword(oldPassword: string, newPassword: string): Promise<void>;
  /** Ends the sessions of all devices. */
  globalSignOut(): Promise<void>;
  /** Forgets the tokens on this device without reporting a sign-out. */
  dropLocalSession(): Promise<void>;
  /** The stored user, also without an answer; fails with "The user is not authenticated" without one. */
  currentUser(): Promise<SignedInUser>;
  /** Renewed when it has expired. */
  currentSession(): Promise<Session>;
}

export interface SignIn extends SignInService {
  /** Finishes a federated sign-in when the link back from its page had to start the app anew. */
  resumeFederatedSignIn(link: string): Promise<void>;
  /** Takes over the tokens of an earlier version of the app, unless there are others already. */
  adoptTokens(tokens: Tokens): Promise<void>;
  on(listener: (event: SignInEvent) => void): () => void;
  report(event: SignInEvent): void;
}
