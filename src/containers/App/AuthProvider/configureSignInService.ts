import { signIn, SignInError } from '@/platform/signIn';
import type { SignInConfig } from '@/platform/signIn';
import { loggers } from '@/utils/logging';

/** A failure is only logged: the app goes on, for guests. */
export const configureSignInService = (config: SignInConfig): void => {
  try {
    signIn.configure(config);
  } catch (error) {
    const { code, name, message } = SignInError.from(error);
    loggers.auth.error(`Auth Error: ${JSON.stringify({ code, name, message })}`);
  }
};
