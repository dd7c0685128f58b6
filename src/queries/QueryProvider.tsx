import {
  focusManager,
  onlineManager,
  QueryClient,
  QueryClientProvider,
} from '@tanstack/react-query';
import { useEffect, type PropsWithChildren } from 'react';

import { appState } from '@/platform/appState';
import { network } from '@/platform/network';

import { retryUpTo } from './retries';

export const queryClient = new QueryClient({
  defaultOptions: { queries: { retry: retryUpTo(3) } },
});

/** Provides the query client and tells it when the app is offline or in the background. */
export const QueryProvider = ({ children }: PropsWithChildren) => {
  useEffect(() => {
    const follow = (connected: boolean | null) => onlineManager.setOnline(connected === true);
    follow(network.getState());
    return network.onChange(follow);
  }, []);
  useEffect(() => appState.onChange((state) => focusManager.setFocused(state === 'active')), []);

  return <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>;
};
