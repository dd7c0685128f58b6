import { SignInError } from '@/platform/signIn';

/** The text with which the sign-in service refuses when nobody is signed in. */
export const SIGN_IN_USER_NOT_AUTHENTICATED_ERROR = 'The user is not authenticated';

export const notAuthenticated = () =>
  new SignInError('UserUnAuthenticatedException', SIGN_IN_USER_NOT_AUTHENTICATED_ERROR);

export const isNotAuthenticated = (error: unknown) =>
  error instanceof Error && error.message === SIGN_IN_USER_NOT_AUTHENTICATED_ERROR;
