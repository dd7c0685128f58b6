import type { SignedInUser } from '@/platform/signIn';
import { PROVIDERS } from '@/shared/constants/providers';

import { CognitoSocialUser } from './CognitoSocialUser';
import { GuestUser } from './GuestUser';
import type { SessionUser } from './SessionUser';

/** What a sign-in hands over: the service's user, or nothing but the provider for a guest. */
export type SignInData =
  { provider: typeof PROVIDERS.GUEST } | (SignedInUser & { provider: string });

const isGuest = (data: SignInData): data is { provider: typeof PROVIDERS.GUEST } =>
  data.provider === PROVIDERS.GUEST;

export const SocialUserManager = {
  create: (data: SignInData): SessionUser =>
    isGuest(data) ? new GuestUser() : new CognitoSocialUser(data),
};
