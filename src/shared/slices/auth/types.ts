import type { AuthUserRecord } from '@/utils/session';

import type { Status } from '../status';

export type { AuthUser, AuthUserRecord } from '@/utils/session';

export type AuthSliceState = Status &
  AuthUserRecord & {
    isLoggedIn: boolean;
    promptAuthExpiration: boolean;
    /** Sign-in or restore has finished: navigation may follow a pending link. */
    shouldRedirect: boolean;
    pendingDeepLinkUrl: string | null;
  };
