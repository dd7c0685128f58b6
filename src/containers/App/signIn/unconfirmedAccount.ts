import { signIn as service, SignInError } from '@/platform/signIn';
import type { AuthOperations } from '@/store/session';
import { pageAfterRefusal } from '@/store/session';

/** What was typed for an account that still waits for its code; kept nowhere else. */
let refused: { username: string; password: string } | null = null;

export const signInOrRemember: AuthOperations['signIn'] = async (username, password) => {
  refused = null;
  try {
    return await service.signIn(username, password);
  } catch (error) {
    if (pageAfterRefusal((error as { code?: string }).code)) refused = { username, password };
    throw error;
  }
};

/** After a fresh sign-up the service signs in by itself, after a refused sign-in it does not. */
export const confirmAndSignIn: AuthOperations['verifyUser'] = async (username, code) => {
  let isSignedIn = false;
  const stopListening = service.on(({ event }) => {
    isSignedIn ||= event === 'signIn';
  });
  await service.confirmSignUp(username, code).finally(stopListening);

  const typed = refused;
  refused = null;
  if (isSignedIn) return;
  if (typed?.username !== username) {
    throw new SignInError('NotSignedIn', 'Your account is confirmed. Please sign in.');
  }
  await service.signIn(username, typed.password);
};
