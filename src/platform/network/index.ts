import { addEventListener } from '@react-native-community/netinfo';

import type { Network } from './types';

let connected: boolean | null = null;
addEventListener((state) => {
  connected = state.isConnected;
});

export const network: Network = {
  getState: () => connected,
  onChange: (listener) => addEventListener((state) => listener(state.isConnected)),
};
export type * from './types';
