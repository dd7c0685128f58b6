import { recorded } from '@/platform/standIn';

import type { TextStore } from '../keyValueStore/types';
import { browserStorage } from '../standIn/browserStorage';

const stored = (key: string) => `secure:${key}`;

export const secureStore: TextStore = recorded('device.secureStore', {
  getItem: async (key: string) => browserStorage.getItem(stored(key)),
  setItem: async (key: string, text: string) => browserStorage.setItem(stored(key), text),
  removeItem: async (key: string) => browserStorage.removeItem(stored(key)),
});
