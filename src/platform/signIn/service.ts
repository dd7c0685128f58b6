import { Amplify, createAmplifyContext, type ResourcesConfig } from 'aws-amplify';
import * as client from 'aws-amplify/auth';
import { cognitoUserPoolsTokenProvider } from 'aws-amplify/auth/cognito';
import { ConsoleLogger, Hub } from 'aws-amplify/utils';

import { setting } from '@/platform/settings';

import { report } from './channel';
import { hostOf, openHostedPage } from './hostedPages';
import { redirectsFor } from './redirects';
import {
  endAllSessions,
  endRequests,
  limitRequests,
  lostAnswers,
  unlessEnded,
} from './serviceRequests';
import {
  isNotAuthenticated,
  isOutdated,
  notAuthenticated,
  outdated,
  SignInError,
} from './SignInError';
import { storedTokens, tokenStorage } from './tokenStorage';
import type { SignedInUser, SignInConfig, SignInService } from './types';

const PROVIDERS = { Google: 'Google', SignInWithApple: 'Apple', Facebook: 'Facebook' } as const;
// Any other failed renewal may succeed later: the session stays.
const SESSION_ENDED =
  /^(NotAuthorized|TokenRevoked|UserNotFound|PasswordResetRequired|UserNotConfirmed|RefreshTokenReuse)/;

// How long a start waits for the renewal of an expired session.
const LONGEST_WAIT = 2000;

// At a lower level the client warns about the custom endpoint on every call.
ConsoleLogger.LOG_LEVEL = 'ERROR';

let config: SignInConfig | undefined;
export const configured = () => {
  if (!config) throw new SignInError('NotConfigured', 'The sign-in service is not configured');
  return config;
};

const endpoint = setting('SIGN_IN_USER_POOL_ENDPOINT');

const cognito = ({ userPoolId, userPoolWebClientId }: SignInConfig) => ({
  userPoolId,
  userPoolClientId: userPoolWebClientId,
  userPoolEndpoint: endpoint === 'none' ? undefined : endpoint,
});

const libraryOptions = { Auth: { tokenProvider: cognitoUserPoolsTokenProvider } };

/**
 * The configuration with OAuth, for the federated sign-in only: configured globally, it would make
 * the client's sign-out leave the app for a hosted page.
 */
const withHostedPages = (current: SignInConfig): ResourcesConfig => {
  const { domain, scope, responseType, redirectSignIn, redirectSignOut } = current.oauth;
  const oauth = {
    domain: hostOf(domain),
    scopes: scope,
    responseType,
    redirectSignIn: redirectsFor(redirectSignIn),
    redirectSignOut: redirectsFor(redirectSignOut),
  };
  return { Auth: { Cognito: { ...cognito(current), loginWith: { oauth } } } };
};

/** Runs an operation of the client; failures keep the service's name and message. */
const ask = async <T>(operation: () => Promise<T>): Promise<T> => {
  try {
    return await operation();
  } catch (error) {
    throw SignInError.from(error);
  }
};

export const storedUser = async (): Promise<SignedInUser> => {
  const tokens = await storedTokens.loadTokens();
  if (!tokens?.idToken) throw notAuthenticated();
  const { idToken, accessToken, refreshToken = '', username } = tokens;
  return {
    username,
    idToken: idToken.toString(),
    accessToken: accessToken.toString(),
    refreshToken,
    claims: idToken.payload,
  };
};

const currentSession = async () => {
  const { tokens } = await ask(() => client.fetchAuthSession());
  if (!tokens) throw notAuthenticated();
  return storedUser();
};

const unlessInTime = async <T>(answer: Promise<T>, otherwise: () => Promise<T>): Promise<T> => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<T>((resolve) => {
    timer = setTimeout(() => resolve(otherwise()), LONGEST_WAIT);
  });
  return Promise.race([answer, late]).finally(() => clearTimeout(timer));
};

/** Counts sign-ins, sign-outs and cancellations, so that only the latest one takes effect. */
let decisions = 0;
let isSigningIn = false;

const decide = () => {
  decisions += 1;
  isSigningIn = false;
  endRequests();
};

const dropLocalSession = async () => {
  decide();
  await storedTokens.clearTokens();
};

/** Runs a sign-in step; throws `outdated` if the user has cancelled or replaced it meanwhile. */
export const unlessOutdated = async <T>(step: () => Promise<T>): Promise<T> => {
  decide();
  const decision = decisions;
  const isLatest = () => decision === decisions;
  isSigningIn = true;
  const work = async () => {
    // The client refuses to sign in over tokens that an ended session left behind.
    await storedTokens.clearTokens();
    if (!isLatest()) throw outdated();
    return ask(step);
  };
  try {
    const outcome = await unlessEnded(work());
    if (isLatest()) return outcome as T;
  } catch (error) {
    if (isLatest()) throw error;
  } finally {
    if (isLatest()) isSigningIn = false;
  }
  throw outdated();
};

const signInBy = async (step: () => Promise<unknown>) => {
  try {
    const user = await unlessOutdated(async () => {
      await step();
      return storedUser();
    });
    report({ event: 'signIn', data: user });
    return user;
  } catch (error) {
    if (!isOutdated(error)) report({ event: 'signIn_failure', data: error });
    throw error;
  }
};

const signInWithPassword = async (username: string, password: string) => {
  const { isSignedIn, nextStep } = await client.signIn({
    username,
    password,
    options: { authFlowType: configured().authenticationFlowType },
  });
  if (isSignedIn) return;
  if (nextStep.signInStep === 'RESET_PASSWORD') {
    throw new SignInError(nextStep.signInStep, 'Please reset your password.');
  }
  throw nextStep.signInStep === 'CONFIRM_SIGN_UP'
    ? new SignInError('UserNotConfirmedException', 'User is not confirmed.')
    : new SignInError(nextStep.signInStep, 'This account needs a further step to sign in.');
};

/** Whether this is the account's password. Leaves nobody signed in. */
const isPassword = (username: string, password: string): Promise<boolean> =>
  unlessOutdated(async () => {
    await signInWithPassword(username, password);
    await storedTokens.clearTokens();
  }).then(
    () => true,
    () => false,
  );

/**
 * The new password of a change that got no response. If that change went through, a retry with the
 * old password is rejected, so the retry then tries this one.
 */
let maybeChangedTo: string | undefined;

const changePassword = async (oldPassword: string, newPassword: string) => {
  const lostBefore = lostAnswers();
  try {
    await ask(() => client.updatePassword({ oldPassword, newPassword }));
  } catch (error) {
    if (lostAnswers() > lostBefore) maybeChangedTo = newPassword;
    const isRefused = error instanceof SignInError && error.code === 'NotAuthorizedException';
    // A wrong password is refused under the same name as an ended session.
    if (isRefused && error.message.includes('Access Token')) {
      report({ event: 'tokenRefresh_failure', data: error });
    }
    if (!isRefused || maybeChangedTo !== newPassword) throw error;
    await ask(() => client.updatePassword({ oldPassword: newPassword, newPassword }));
  }
  maybeChangedTo = undefined;
};

/** The sign-in service behind its official client. */
export const service: SignInService = {
  configure: (next) => {
    if (!config) limitRequests(next.oauth.domain);
    config = next;
    const auth = { Cognito: cognito(next) };
    cognitoUserPoolsTokenProvider.setKeyValueStorage(tokenStorage);
    cognitoUserPoolsTokenProvider.setAuthConfig(auth);
    storedTokens.setAuthConfig(auth);
    Amplify.configure({ Auth: auth }, libraryOptions);
  },

  signUp: async (username, password, attributes) => {
    await unlessOutdated(() =>
      client.signUp({ username, password, options: { userAttributes: attributes } }),
    );
    report({ event: 'signUp', data: { user: { username } } });
  },

  confirmSignUp: async (username, code) => {
    await unlessOutdated(() => client.confirmSignUp({ username, confirmationCode: code }));
  },

  resendCode: async (username) => {
    await ask(() => client.resendSignUpCode({ username }));
  },

  signIn: (username, password) => signInBy(() => signInWithPassword(username, password)),

  leave: () => {
    if (isSigningIn) decide();
  },

  federatedSignIn: async (provider) => {
    const current = configured();
    const openPage = async (url: string) => {
      const decision = decisions;
      const link = await openHostedPage(current.oauth, url, current.oauth.redirectSignIn);
      if (link !== null) return { type: 'success', url: link } as const;
      if (decision === decisions) decide();
      return { type: 'canceled' } as const;
    };
    try {
      await signInBy(() =>
        client.signInWithRedirect(createAmplifyContext(withHostedPages(current), libraryOptions), {
          provider: PROVIDERS[provider as keyof typeof PROVIDERS] ?? { custom: provider },
          options: { authSessionOpener: openPage },
        }),
      );
    } catch (error) {
      if (!isOutdated(error)) throw error;
    }
  },

  forgotPassword: async (username) => {
    try {
      await ask(() => client.resetPassword({ username }));
    } catch (error) {
      report({ event: 'forgotPassword_failure', data: error });
      throw error;
    }
    report({ event: 'forgotPassword', data: { username } });
  },

  forgotPasswordSubmit: async (username, code, password) => {
    const decision = decisions;
    try {
      await ask(() =>
        client.confirmResetPassword({ username, confirmationCode: code, newPassword: password }),
      );
    } catch (error) {
      // An earlier request whose answer was lost may have used the code.
      const isUsed =
        lostAnswers() > 0 && error instanceof SignInError && error.code === 'ExpiredCodeException';
      if (!isUsed || decision !== decisions || !(await isPassword(username, password))) {
        report({ event: 'forgotPasswordSubmit_failure', data: error });
        throw error;
      }
    }
    report({ event: 'forgotPasswordSubmit' });
  },

  changePassword,

  globalSignOut: async () => {
    const { oauth, region, userPoolWebClientId } = configured();
    const user = await storedUser().catch(() => null);
    await dropLocalSession();
    report({ event: 'signOut' });
    if (user) {
      const address =
        endpoint === 'none' ? `https://cognito-idp.${region}.amazonaws.com/` : endpoint;
      // Not awaited, so that signing out on this device also works offline.
      endAllSessions(address, user.accessToken).catch(() => {});
    }
    if (!user?.claims.identities?.length) return;
    // The hosted sign-in page keeps a session of its own, which has to be ended too.
    const [logoutUri = ''] = redirectsFor(oauth.redirectSignOut);
    const query = new URLSearchParams({ client_id: userPoolWebClientId, logout_uri: logoutUri });
    await openHostedPage(
      oauth,
      `https://${hostOf(oauth.domain)}/logout?${query}`,
      oauth.redirectSignOut,
    );
  },

  dropLocalSession,

  currentUser: async () => {
    try {
      return await unlessInTime(currentSession(), storedUser);
    } catch (error) {
      if (isNotAuthenticated(error)) throw error;
      // Without a network the stored user is still the user.
      return storedUser();
    }
  },

  currentSession,
};

Hub.listen('auth', ({ payload }) => {
  if (payload.event === 'tokenRefresh') {
    // Reads the stored user: `currentUser` would renew again if the new token has already expired.
    storedUser().then(
      (data) => report({ event: 'tokenRefresh', data }),
      () => {},
    );
  }
  if (
    payload.event === 'tokenRefresh_failure' &&
    SESSION_ENDED.test(payload.data.error?.name ?? '')
  ) {
    report({ event: 'tokenRefresh_failure', data: payload.data.error });
  }
});
