/*
 * Keeps the entries in browser storage under prefixed keys. The cache of `remembered` lies outside
 * `recorded`, so a read that it can answer does not reach the recorded store.
 */
import { recorded } from '@/platform/standIn';

import { browserStorage } from '../standIn/browserStorage';

import { remembered } from './remembered';

const stored = (key: string) => `secure:${key}`;

export const secureStore = remembered(
  recorded('device.secureStore', {
    getItem: async (key: string) => browserStorage.getItem(stored(key)),
    setItem: async (key: string, text: string) => browserStorage.setItem(stored(key), text),
    removeItem: async (key: string) => browserStorage.removeItem(stored(key)),
  }),
);
