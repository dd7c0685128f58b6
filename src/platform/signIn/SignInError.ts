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

export const NOT_AUTHENTICATED = 'UserUnAuthenticatedException';

export const notAuthenticated = () =>
  new SignInError(NOT_AUTHENTICATED, 'The user is not authenticated');
