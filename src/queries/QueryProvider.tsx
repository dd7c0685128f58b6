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

const SECOND_CHANCE_MS = 10_000;

/** Asks once more for what is shown and could not be renewed. */
const renewAgain = () =>
  void queryClient.refetchQueries(
    {
      predicate: ({ observers }) =>
        observers.some((observer) => observer.getCurrentResult().isRefetchError),
    },
    { cancelRefetch: false },
  );

/** Provides the query client and tells it when the app is offline or in the background. */
export const QueryProvider = ({ children }: PropsWithChildren) => {
  useEffect(() => {
    const follow = (connected: boolean | null) => onlineManager.setOnline(connected === true);
    follow(network.getState());
    return network.onChange(follow);
  }, []);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const stop = appState.onChange((state) => {
      clearTimeout(timer);
      focusManager.setFocused(state === 'active');
      // A phone that wakes says that it is connected some seconds before anything answers.
      if (state === 'active') timer = setTimeout(renewAgain, SECOND_CHANCE_MS);
    });
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, []);

  return <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>;
};
