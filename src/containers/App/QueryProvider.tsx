import {
  focusManager,
  onlineManager,
  QueryClient,
  QueryClientProvider,
} from '@tanstack/react-query';
import { useEffect, type PropsWithChildren } from 'react';

import { appState } from '@/platform/appState';
import { network } from '@/platform/network';

export const queryClient = new QueryClient();

/** The one cache of the server's data: it rests while the device is offline or the app away. */
export const QueryProvider = ({ children }: PropsWithChildren) => {
  useEffect(() => network.onChange((connected) => onlineManager.setOnline(connected === true)), []);
  useEffect(() => appState.onChange((state) => focusManager.setFocused(state === 'active')), []);

  return <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>;
};
