/*
 * Maps provider ids to the names used in analytics, with Guest for an id not in the table.
 */
import { PROVIDERS } from '@/shared/constants/providers';

const NAMES: Readonly<Record<string, string>> = {
  [PROVIDERS.APPLE]: 'Apple',
  [PROVIDERS.GOOGLE]: 'Google',
  [PROVIDERS.COGNITO]: 'Email',
};

/** How analytics name a sign-in provider. */
export const providerNameNormalizer = (provider: string): string => NAMES[provider] ?? 'Guest';
