/*
 * Provides the start-up thunk: session and settings first, then the marketing user, then the
 * device identifiers for a user who qualifies.
 */
import { crashReports } from '@/platform/crashReports';
import { shouldReachEndpoint } from '@/shared/constants/providers';
import { initSettings } from '@/shared/slices/settings';
import { getUserSession, syncDeviceIdentifiers } from '@/store/session';
import type { AppThunk } from '@/store/types';
import { initIterableUser } from '@/utils/marketing';

const report = (error: unknown) => {
  crashReports.recordError(error).catch(() => {});
};

/** Restores what the device knows of its user. Always completes. */
export const initialiseApp = (): AppThunk<Promise<void>> => async (dispatch, getState, http) => {
  try {
    // These two run side by side; if either rejects, the later steps are skipped and the error is
    // reported.
    await Promise.all([dispatch(getUserSession()), dispatch(initSettings())]);
    await initIterableUser();
    const { provider, user } = getState().auth;
    if (user.email && shouldReachEndpoint(provider)) {
      // May still be running when the thunk resolves, hence the separate catch.
      syncDeviceIdentifiers(http, user.email).catch(report);
    }
  } catch (error) {
    report(error);
  }
};
