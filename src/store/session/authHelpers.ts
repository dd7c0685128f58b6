import { PROVIDERS, shouldReachEndpoint } from '@/constants/providers';
import { signIn } from '@/platform/signIn';
import type { SignedInUser } from '@/platform/signIn';
import {
  DETAILED_PAGE,
  FIREBASE_EVENTS,
  getLoginMethodForAnalytics,
  logEvent,
} from '@/utils/analytics';
import type { HttpClient } from '@/utils/http';
import { branchEvents } from '@/utils/marketing/branchEvents';
import type { AuthUserRecord, SessionUser } from '@/utils/session';

/** The provider as the hosted pages name it; an account with a password has no identity there. */
export const getProvider = ({ claims }: SignedInUser): string =>
  claims.identities?.[0]?.providerName ?? PROVIDERS.COGNITO;

export const setIdTokenHeader = (
  http: HttpClient,
  { token, provider }: { token?: string; provider?: string },
): void => {
  http.setToken(token);
  http.setHeader('x-auth-provider', provider);
};

/** Guests have no token and never reach the sign-in service. */
export const getUserAndHttpAuthProperties = async (compatibleUser: AuthUserRecord) => {
  const { provider } = compatibleUser;
  const token = shouldReachEndpoint(provider) ? (await signIn.currentUser()).idToken : undefined;
  return { token, provider, compatibleUser };
};

export const handleTrackLoginEvent = (user: SessionUser): void => {
  const method = getLoginMethodForAnalytics(user.getProvider());
  const event = { detailed_page_name: DETAILED_PAGE.LOGIN_SCREEN, method };
  logEvent(FIREBASE_EVENTS.LOGIN, event).catch(() => {});
  branchEvents.trackUserLoginEvent({ type: method });
};

/** The code was right, but the sign-in after it has failed. */
export const CONFIRMED_ONLY = 'NotSignedIn';
export const ACCOUNT_CONFIRMED = 'Your account is confirmed. Please sign in.';

/** The sign-in page that follows a refusal: an unconfirmed account goes on to its code, a confirmed one signs in. */
export const pageAfterRefusal = (errorCode?: string): 'verify' | 'login' | '' => {
  if (errorCode === 'UserNotConfirmedException') return 'verify';
  return errorCode === CONFIRMED_ONLY ? 'login' : '';
};
