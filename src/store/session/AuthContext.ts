import { createContext, useContext } from 'react';

import type { Session, SignedInUser } from '@/platform/signIn';

/** The sign-in operations. Failures are the sign-in service's own: `code` and a `message` to show. */
export interface AuthOperations {
  /**
   * Resolves to whether the account needs its confirmation code; confirming it signs the user in.
   * If the account already exists and the password matches, signs in at once.
   */
  signUp(
    username: string,
    password: string,
    attributes?: Readonly<Record<string, string>>,
  ): Promise<boolean>;
  /** Rejects for an unconfirmed account, and sends it a new confirmation code. */
  signIn(username: string, password: string): Promise<SignedInUser>;
  /** Gives up a sign-in that is under way. */
  leaveSignIn(): void;
  /** Ends the account's sessions on every device. */
  signOut(): Promise<void>;
  /** Takes a hosted-page provider id, for example "Google"; the user may leave the page without a failure. */
  socialSignIn(provider: string): Promise<void>;
  /** Never fails: what is not there stays undefined. */
  getUser(): Promise<{ user?: SignedInUser; session?: Session }>;
  /** As `signIn` for an unconfirmed account. */
  forgotPassword(username: string): Promise<void>;
  forgotPasswordSubmit(username: string, code: string, newPassword: string): Promise<void>;
  verifyUser(username: string, code: string): Promise<void>;
  resendConfirmationCode(username: string): Promise<void>;
  changePassword(oldPassword: string, newPassword: string): Promise<void>;
  guestIn(): Promise<void>;
  callDeleteUserAccount(): Promise<void>;
}

/** Null outside the provider. */
export const AuthContext = createContext<AuthOperations | null>(null);

export const useAuth = () => useContext(AuthContext);
