import { setting } from '@/platform/settings';

/** Sign-in provider ids, as the auth slice keeps them and "x-auth-provider" sends them. */
export const PROVIDERS = {
  COGNITO: 'COGNITO',
  GOOGLE: 'Google',
  FACEBOOK: 'Facebook',
  APPLE: 'SignInWithApple',
  OLD_APPLE: 'apple',
  GUEST: 'guest',
  EMAIL: 'email',
} as const;

const ACCOUNT_PROVIDERS: readonly string[] = [
  PROVIDERS.COGNITO,
  PROVIDERS.GOOGLE,
  PROVIDERS.FACEBOOK,
  PROVIDERS.APPLE,
  PROVIDERS.EMAIL,
];

/** Whether the provider belongs to a real account, which may call the secured routes. */
export const shouldReachEndpoint = (provider?: string | null): boolean =>
  ACCOUNT_PROVIDERS.includes(provider ?? '');

const NAMES: Readonly<Record<string, string>> = {
  [PROVIDERS.APPLE]: 'Apple',
  [PROVIDERS.GOOGLE]: 'Google',
  [PROVIDERS.COGNITO]: 'Email',
};

/** How analytics name a sign-in provider. */
export const providerNameNormalizer = (provider: string): string => NAMES[provider] ?? 'Guest';

/** Where federated sign-in returns to the app. */
export const OAUTH_PATHS = {
  LOGIN: 'quaymart://oauth_login',
  LOGOUT: 'quaymart://oauth_logout',
} as const;

/** Such a link carries the authorization code: nothing may keep, log or send it. */
export const isSignInReturn = (link: string): boolean =>
  Object.values(OAUTH_PATHS).some((path) => link.toLowerCase().startsWith(path));

/** Suffix of a guest's user name. */
export const EMAIL_PLACEHOLDER = setting('EMAIL_PLACEHOLDER');
