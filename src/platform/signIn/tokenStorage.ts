import { decodeJWT } from 'aws-amplify/auth';
import { DefaultTokenStore } from 'aws-amplify/auth/cognito';

import { secureStore } from '@/platform/secureStore';
import { safeKey } from '@/platform/secureStore/safeKey';

import type { Tokens } from './types';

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

/** Gives the client tokens that it has not asked for itself, unless it has some. */
export const adoptTokens = async ({ idToken, accessToken, refreshToken }: Tokens) => {
  if (await storedTokens.loadTokens()) return;
  const access = decodeJWT(accessToken);
  await storedTokens.storeTokens({
    accessToken: access,
    idToken: decodeJWT(idToken),
    refreshToken,
    clockDrift: 0,
    username: String(access.payload.username),
  });
};
