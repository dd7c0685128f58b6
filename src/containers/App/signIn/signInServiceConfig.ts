/*
 * Holds the settings that `AuthProvider` gives to the sign-in service before its children are
 * drawn, together with the function that opens the hosted pages. A page that ends in success hands
 * its redirect link to `links`.
 */
import { OAUTH_PATHS } from '@/constants/providers';
import { inAppBrowser } from '@/platform/inAppBrowser';
import { PRIVATE_SESSION } from '@/platform/inAppBrowser/session';
import { links } from '@/platform/links';
import { setting } from '@/platform/settings';
import type { SignInConfig } from '@/platform/signIn';
import { logWebViewOpen } from '@/utils/analytics';
import { loggers } from '@/utils/logging';

/** Shows a hosted page until it reaches the redirect link, then hands that link to the app. */
export const urlOpener = async (url: string, redirectUrl: string): Promise<void> => {
  try {
    // Not awaited, and its failure is dropped, so that logging cannot keep the page from opening.
    if (redirectUrl === OAUTH_PATHS.LOGIN) logWebViewOpen('login', '').catch(() => {});
    const result = await inAppBrowser.openAuthSession(url, redirectUrl, PRIVATE_SESSION);
    if (result.type === 'success' && result.url) await links.open(result.url);
  } catch (error) {
    // The error ends here: the caller's promise resolves even if the page could not be opened.
    loggers.auth.error('Error opening inAppBrowser', error);
  }
};

export const signInServiceConfig: SignInConfig = {
  region: setting('SIGN_IN_REGION'),
  userPoolId: setting('SIGN_IN_USER_POOL_ID'),
  userPoolWebClientId: setting('SIGN_IN_CLIENT_ID'),
  authenticationFlowType: 'USER_PASSWORD_AUTH',
  oauth: {
    domain: setting('SIGN_IN_HOSTED_DOMAIN'),
    scope: ['phone', 'email', 'profile', 'openid', 'aws.cognito.signin.user.admin'],
    responseType: 'code',
    redirectSignIn: OAUTH_PATHS.LOGIN,
    redirectSignOut: OAUTH_PATHS.LOGOUT,
    urlOpener,
  },
};
