/*
 * Fixes when the rating prompt falls due, the words it uses and the names it is reported under,
 * beside identifiers taken from the platform settings. Nothing here counts or shows anything. The
 * settings are read once, when the module is first loaded, so they must be available before the
 * first import.
 */
import { setting } from '@/platform/settings';

/** The counts at which the rating prompt falls due. */
export enum USER_TRACKING_LIMIT {
  /**
   * The members are plain numbers, so a running count can be compared with them directly.
   */
  VIEWED_BOATS_COUNT = 10,
  VIEWED_PHOTOS_COUNT = 40,
  USER_SESSION_COUNT = 3,
}

export const RATE_AND_FEEDBACK_LABELS = {
  YES: 'Yes',
  NO: 'No',
  OK: 'Ok',
  NOT_REALLY: 'Not Really',
  CANCEL: 'Cancel',
  RATE_OUR_APP: 'Enjoying Quaymart App?',
  TELL_YOUR_EXPERIENCE: 'Tell us about your experience',
  I_LOVE_IT: 'Yes, I love it!    ',
  SUBMIT_FEEDBACK: 'Send Feedback',
  FEEDBACK_TITLE: 'How can we improve?',
  QUAYMART_APP_FEEDBACK: 'Quaymart App Feedback',
} as const;

export const MODAL_MESSAGES = {
  ENJOYING_APP: "Hi there! We'd love to know if you're having a great experience.",
  GIVE_FEEDBACK: 'Your feedback will help us make the app better.',
} as const;

export const ANALYTICS_RATE_OUR_APP_ALERT = {
  POPUP_RATE_APP: 'Popup Rate App',
  POPUP_FEEDBACK_REQUEST: 'Popup Feedback Request',
} as const;

export const APP_IDENTIFIER = setting('APP_PACKAGE');
export const IOS_APP_STORE_APP_ID = setting('APP_STORE_ID');
/** The web site's root, always with its closing slash. */
export const FALLBACK_URL = setting('FALLBACK_URL').replace(/\/*$/, '/');
