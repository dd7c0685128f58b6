import { DefaultTokenStore } from 'aws-amplify/auth/cognito';

import { secureStore } from '@/platform/secureStore';
import { safeKey } from '@/platform/secureStore/safeKey';

export const tokenStorage = {
  getItem: (key: string) => secureStore.getItem(safeKey(key)),
  setItem: (key: string, text: string) => secureStore.setItem(safeKey(key), text),
  removeItem: (key: string) => secureStore.removeItem(safeKey(key)),
  // Never needed: the client removes its keys one by one.
  clear: async () => {},
};

/** Reads and clears what the client keeps, without its renewals and events. */
export const storedTokens = new DefaultTokenStore();
storedTokens.setKeyValueStorage(tokenStorage);
