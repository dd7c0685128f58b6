import { crashReports } from '@/platform/crashReports';
import { SignInError } from '@/platform/signIn';

/** The line in which a form tells how a request went. */
export interface FormStatus {
  show: boolean;
  error: boolean;
  message: string;
}

export const defaultStatus: FormStatus = { show: false, error: false, message: '' };
export const told = (message: string): FormStatus => ({ show: true, error: false, message });
export const failedWith = (message: string): FormStatus => ({ show: true, error: true, message });

/** The sign-in service words its refusals for the user. */
export const messageOf = (failure: unknown): string => SignInError.from(failure).message;

export const recordFailure = (failure: unknown): void => {
  const { code, name, message } = SignInError.from(failure);
  crashReports.recordError(new Error(JSON.stringify({ code, name, message }))).catch(() => {});
};

export const CODE_LENGTH = 6;
export const CODE_SENT = 'A new verification code has been sent to your email address';
