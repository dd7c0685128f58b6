/**
 * Event names, request settings and error texts for tracking spotlight ads.
 */
export const SPOTLIGHT_AD_ACTIONS = {
  ON_RECEIPT: 'onreceipt',
  ON_VIEWPORT: 'onviewport',
  ON_CLICK: 'onclick',
} as const;

/**
 * "AbortError" is the name `fetch` gives an aborted request's error.
 */
export const SPOTLIGHT_AD_TRACKING = {
  TIMEOUT_MS: 5000,
  HTTP_METHOD: 'GET',
  ABORT_ERROR_NAME: 'AbortError',
} as const;

export const SPOTLIGHT_AD_ERROR_MESSAGES = {
  TRACKING_FAILED: 'Spotlight ad tracking failed',
  REQUEST_TIMEOUT: 'Request timeout',
} as const;
