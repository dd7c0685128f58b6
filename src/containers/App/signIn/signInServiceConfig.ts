import { setting } from '@/platform/settings';
import type { SignInConfig } from '@/platform/signIn';
import { OAUTH_PATHS } from '@/shared/constants/providers';

import { urlOpener } from './urlOpener';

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
