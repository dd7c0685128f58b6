import { isOutdated, isRefusal, signIn as service, SignInError } from '@/platform/signIn';
import { ACCOUNT_CONFIRMED, CONFIRMED_ONLY, pageAfterRefusal } from '@/store/session';
import type { AuthOperations } from '@/store/session';
import { AUTH_EVENT } from '@/store/slices/auth';
import { sessionSettled } from '@/utils/http/currentSession';
import { locale } from '@/utils/remoteConfig';

const codeOf = (error: unknown) => (error as { code?: string }).code;

/** What was typed for an account that still waits for its code; kept nowhere else. */
let refused: { username: string; password: string } | null = null;
service.on(({ event }) => {
  if (event === 'signIn' || event === 'signOut') refused = null;
});

/** Requests a confirmation code: the service sends one automatically only at sign-up. */
const startVerification = async (email: string): Promise<void> => {
  try {
    await service.resendCode(email);
  } catch (error) {
    // The user can enter one of the codes that were sent before.
    if (!isRefusal(error) || isConfirmed(error as Error)) throw error;
  }
  service.report({ event: AUTH_EVENT.START_VERIFICATION, data: { email } });
};

export const signInOrRemember: AuthOperations['signIn'] = async (username, password) => {
  try {
    const user = await service.signIn(username, password);
    await sessionSettled();
    return user;
  } catch (error) {
    if (pageAfterRefusal(codeOf(error))) {
      refused = { username, password };
      await startVerification(username);
    }
    throw error;
  }
};

/** Signs in if the account exists: an earlier sign-up may have worked but lost its response. */
export const signUpOrSignIn: AuthOperations['signUp'] = async (username, password, attributes) => {
  try {
    await service.signUp(username, password, { locale, ...attributes });
    refused = { username, password };
    return true;
  } catch (error) {
    if (codeOf(error) !== 'UsernameExistsException') throw error;
    try {
      await signInOrRemember(username, password);
      return false;
    } catch (refusal) {
      if (pageAfterRefusal(codeOf(refusal))) return true;
      throw error;
    }
  }
};

/** The account is already confirmed: an earlier attempt worked but its response was lost. */
const isConfirmed = ({ message }: Error) => /already confirmed|status is CONFIRMED/i.test(message);

/** For an account without a verified address the service refuses a reset: it is confirmed first. */
export const resetOrConfirm: AuthOperations['forgotPassword'] = async (username) => {
  try {
    await service.forgotPassword(username);
  } catch (error) {
    const { message } = error as Error;
    if (!message.includes('no registered/verified email')) throw error;
    // Who has forgotten the password may have typed another one at the sign-up.
    refused = null;
    await startVerification(username).catch((refusal) => {
      throw isConfirmed(refusal) ? error : refusal;
    });
    throw new SignInError('UserNotConfirmedException', message);
  }
};

/** The code only confirms the account: the typed password signs in. */
export const confirmAndSignIn: AuthOperations['verifyUser'] = async (username, code) => {
  try {
    await service.confirmSignUp(username, code);
  } catch (error) {
    if (!isConfirmed(error as Error)) throw error;
  }
  try {
    if (refused?.username !== username) throw new Error('No password is known');
    await service.signIn(username, refused.password);
    await sessionSettled();
  } catch (error) {
    if (isOutdated(error)) throw error;
    throw new SignInError(CONFIRMED_ONLY, ACCOUNT_CONFIRMED);
  }
};
