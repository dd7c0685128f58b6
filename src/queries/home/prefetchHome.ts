import type { QueryClient } from '@tanstack/react-query';

import { findPermittedPosition } from '@/store/slices/app';
import type { AppThunk } from '@/store/types';

import { homeQueryOptions } from './homeData';

/**
 * Prefetches the home feed, then again for the device's position if location is permitted. Does not
 * wait for a session, because the feed is public.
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
