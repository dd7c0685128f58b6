/** The pages of the sign-in card. */
export const PAGE_TYPES = {
  LOGIN: 'login',
  CREATE: 'create',
  FORGOT_PASSWORD: 'forgot-password',
  VERIFY: 'verify',
  SIGNUP_SUCCESS: 'signup-success',
  CHANGE_PASSWORD: 'change-password',
  FORGOT_PASSWORD_SUCCESS: 'forgot-password-success',
  LANDING: 'landing',
  SIMPLE_LANDING: 'simple-landing',
} as const;

/**
 * The union of the values above, such as 'login'. A new page widens it, and the configuration
 * below then fails to compile until it has an entry for that page.
 */
export type PageType = (typeof PAGE_TYPES)[keyof typeof PAGE_TYPES];

/** The pages that only offer the ways in. */
export const LANDING_PAGES: PageType[] = [PAGE_TYPES.LANDING, PAGE_TYPES.SIMPLE_LANDING];

/**
 * The texts around the form on one page; what a press on the footer does is decided in the page
 * hook.
 */
export interface LoginPageConfig {
  /**
   * The two landing pages set hideBackButton; on the others it stays undefined.
   */
  message: { title: string; subtitle?: string; hideBackButton?: boolean };
  footer: { body1: string; body2: string };
}

/**
 * The landing pages share this footer, whose link opens the terms rather than another form.
 */
const TO_TERMS = { body1: 'By signing up, you agree to our', body2: 'Terms and Conditions' };
/**
 * The wording and the target are kept apart: a page with this footer must not be in the hook's
 * list of pages that lead to the login form, or the link would go there.
 */
const TO_SIGN_UP = { body1: "Don't have an account?", body2: 'Sign Up' };
/**
 * Pages with this footer have to be in that list, or the link would lead to account creation.
 */
const TO_LOG_IN = { body1: 'Have an account?', body2: 'Log In' };
/**
 * Both texts are required, so a page without a footer link gives empty ones.
 */
const NOWHERE = { body1: '', body2: '' };

export const LOGIN_PAGE_CONFIG: Record<PageType, LoginPageConfig> = {
  landing: {
    message: {
      title: 'Save More Boats with a Free Account',
      subtitle: 'Sign up now to save boats and searches without limits!',
      hideBackButton: true,
    },
    footer: TO_TERMS,
  },
  'simple-landing': {
    message: { title: 'Sign In / Register', hideBackButton: true },
    footer: TO_TERMS,
  },
  login: {
    message: {
      title: 'Welcome!',
      subtitle: 'Sign in to manage your listings and saved boats all in one place.',
    },
    footer: TO_SIGN_UP,
  },
  create: {
    message: {
      title: 'Welcome!',
      subtitle: 'Enter your email and set a password to continue.',
    },
    footer: TO_LOG_IN,
  },
  'forgot-password': {
    message: {
      title: 'Forgot your password?',
      subtitle: 'You will have to create a new password to sign into your account.',
    },
    footer: TO_SIGN_UP,
  },
  verify: {
    message: {
      title: 'Enter verification code',
      subtitle: 'An email was sent with a verification code. Please enter the code below.',
    },
    footer: NOWHERE,
  },
  'signup-success': { message: { title: 'Thanks for signing up!' }, footer: NOWHERE },
  'change-password': {
    message: {
      title: 'Reset Password',
      subtitle: 'You will receive an email shortly with a code to reset your password.',
    },
    footer: NOWHERE,
  },
  'forgot-password-success': {
    message: { title: 'Thanks!', subtitle: 'The password was changed successfully.' },
    footer: TO_LOG_IN,
  },
};
