import { notifyManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { store } from '@/store';

// Delivers the query cache's notifications within the act() that caused them.
notifyManager.setScheduler(queueMicrotask);

/** The query cache of the running test; clear it between tests. */
export const queryClient = new QueryClient({
  defaultOptions: { queries: { gcTime: Infinity }, mutations: { gcTime: Infinity } },
});

/** The app's own store and a query cache around what a test draws. */
export const AppState = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  </Provider>
);
