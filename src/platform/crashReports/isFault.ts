/** Codes of the HTTP client and the sign-in service for no network, timeout or cancellation. */
const EVERYDAY = [
  'ERR_NETWORK',
  'ECONNABORTED',
  'ETIMEDOUT',
  'ERR_CANCELED',
  'NetworkError',
  'NoAnswer',
  'Outdated',
];

/**
 * Whether an error is worth a crash report. Network failures and cancellations are not, also when
 * they are its `cause`: they can happen to any request and would bury the real faults.
 */
export const isFault = (error: unknown): boolean => {
  if (!(error instanceof Error)) return true;
  return !('code' in error && EVERYDAY.includes(String(error.code))) && isFault(error.cause);
};
