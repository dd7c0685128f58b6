// "SignInException" is the client's own, for an answer that it cannot read.
const REFUSAL = /^(?!SignIn).*Exception$/;
const OUTDATED = 'Outdated';
const NO_ANSWER = 'Something went wrong. Please check your network and try again.';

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
    const { name = 'Unknown', message = '' } = error instanceof Error ? error : {};
    // Only the service's own rejections have a message that is fit to show to the user.
    return new SignInError(name, REFUSAL.test(name) ? message : NO_ANSWER);
  }
}

/** The service has answered, and said no. */
export const isRefusal = (error: unknown) =>
  error instanceof SignInError && REFUSAL.test(error.code);

/** Nothing came back in time. */
export const noAnswer = () => new SignInError('NoAnswer', NO_ANSWER);

/** The user cancelled, signed out or began another sign-in while the request was running. */
export const outdated = () => new SignInError(OUTDATED, NO_ANSWER);
export const isOutdated = (error: unknown) =>
  error instanceof SignInError && error.code === OUTDATED;

/** The text with which the service refuses when nobody is signed in. */
const SIGN_IN_USER_NOT_AUTHENTICATED_ERROR = 'The user is not authenticated';

export const notAuthenticated = () =>
  new SignInError('UserUnAuthenticatedException', SIGN_IN_USER_NOT_AUTHENTICATED_ERROR);

export const isNotAuthenticated = (error: unknown) =>
  error instanceof Error && error.message === SIGN_IN_USER_NOT_AUTHENTICATED_ERROR;
