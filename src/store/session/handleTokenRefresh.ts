import { signIn } from '@/platform/signIn';
import { tokenRefreshSuccess } from '@/shared/slices/auth';

import type { AppThunk } from '../types';

import { isCurrentSession, sessionNumber } from '@/utils/http/currentSession';

/** Secured requests fetch their own token: only the store's copy changes. */
export const handleTokenRefresh = (): AppThunk<Promise<void>> => async (dispatch) => {
  const session = sessionNumber();
  const user = await signIn.currentUser().catch(() => null);
  if (user && isCurrentSession(session)) dispatch(tokenRefreshSuccess(user.idToken));
};
