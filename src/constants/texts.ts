/**
 * Holds button texts, headings, test ids and section ids as constant objects, with no logic of its
 * own. `as const` keeps each value as a literal type, so code that uses one is checked against the
 * exact text.
 */
export const LANDING_SCREEN_LABELS = {
  SIGNIN_WITH_EMAIL: 'Continue with Email',
  SIGNIN_WITH_GOOGLE: 'Continue with Google',
  SIGNIN_WITH_APPLE: 'Continue with Apple',
  CREATE_AN_ACCOUNT: 'Create an Account',
  CONTINUE_AS_GUEST: 'Continue as Guest',
  TITLE: 'Find your dream boat today!',
  SUBTITLE_1: '• Explore the largest inventory in the USA',
  SUBTITLE_2: '• Save 100+ searches, across devices',
  SUBTITLE_3: '• Get price alerts on your favorite boats',
  OR_TEXT: 'or',
  FOOTER_TEXT: 'By signing up, you agree to our',
  TERMS_TEXT: 'Terms and Conditions',
} as const;

/**
 * Test ids are matched by their exact text, so renaming one breaks whatever finds the element by
 * it.
 */
export const LANDING_SCREEN_TEST_IDS = {
  EMAIL_BUTTON: 'email_button',
  APPLE_SIGN_IN_BUTTON: 'apple_signin_button',
  GOOGLE_BUTTON: 'google_button',
  GUEST_BUTTON: 'guest_button',
  TERMS_BUTTON: 'terms_button',
} as const;

/**
 * The literal type matters: React Native's `accessibilityRole` takes a fixed set of names and
 * rejects a plain `string`.
 */
export const ACCESSIBILITY_ROLES = { BUTTON: 'button' } as const;

/** The card that invites a guest to sign in. */
export const DO_MORE_CARD_LABELS = {
  HEADER_TEXT: 'Do More with an Account',
  BODY_TEXT:
    'Save more searches, boats, get price drops alerts & access your content from any device.',
  BUTTON_TEXT: 'Sign In / Register',
} as const;

/** The sections of My Boats, in routes and links. */
export const MY_BOATS_TABS = {
  Saved: 'saved',
  Liked: 'liked',
  Sell: 'sell',
  Inbox: 'inbox',
} as const;
