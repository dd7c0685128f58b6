import type { QueryClient } from '@tanstack/react-query';

import { findPermittedPosition } from '@/store/slices/app';
import type { AppThunk } from '@/store/types';

import { homeQueryOptions } from './homeData';

/**
 * Fetches what the home page shows, and again for where the device is, if it may tell. Waits for no
 * session: the home feed is everybody's.
 */
export const prefetchHome =
  (queryClient: QueryClient): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const prefetch = () => {
      const { lat, long: lon } = getState().app.permissions.location;
      return queryClient.prefetchQuery(homeQueryOptions.home({ lat, lon }));
    };
    void prefetch();
    await dispatch(findPermittedPosition());
    await prefetch();
  };
