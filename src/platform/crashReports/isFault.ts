/** How the HTTP client and the sign-in service name them. */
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
 * That there was no network, or that the user has left, can happen to any request: reports of it
 * would only hide those that tell of a fault. What led to an error is its `cause`.
 */
export const isFault = (error: unknown): boolean => {
  if (!(error instanceof Error)) return true;
  return !('code' in error && EVERYDAY.includes(String(error.code))) && isFault(error.cause);
};
