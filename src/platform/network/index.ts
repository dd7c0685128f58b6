import NetInfo from '@react-native-community/netinfo';

import type { Network } from './types';

let connected: boolean | null = null;
NetInfo.addEventListener((state) => {
  connected = state.isConnected;
});

export const network: Network = {
  getState: () => connected,
  onChange: (listener) => NetInfo.addEventListener((state) => listener(state.isConnected)),
};
export type * from './types';
