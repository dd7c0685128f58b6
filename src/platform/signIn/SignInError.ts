/** A failure as the service named it; `code` is what callers compare. */
export class SignInError extends Error {
  readonly code: string;

  constructor(code: string, message: string) {
    super(message);
    this.name = code;
    this.code = code;
  }

  static from(error: unknown): SignInError {
    if (error instanceof SignInError) return error;
    return error instanceof Error
      ? new SignInError(error.name, error.message)
      : new SignInError('Unknown', String(error));
  }
}

/** The text with which the service refuses when nobody is signed in. */
const SIGN_IN_USER_NOT_AUTHENTICATED_ERROR = 'The user is not authenticated';

export const notAuthenticated = () =>
  new SignInError('UserUnAuthenticatedException', SIGN_IN_USER_NOT_AUTHENTICATED_ERROR);

export const isNotAuthenticated = (error: unknown) =>
  error instanceof Error && error.message === SIGN_IN_USER_NOT_AUTHENTICATED_ERROR;
