import { recorded } from '@/platform/standIn';

import { browserStorage } from '../standIn/browserStorage';
import type { TextStore } from './types';

export const keyValueStore: TextStore = recorded('device.keyValueStore', {
  getItem: async (key: string) => browserStorage.getItem(key),
  setItem: async (key: string, text: string) => browserStorage.setItem(key, text),
  removeItem: async (key: string) => browserStorage.removeItem(key),
});
export type * from './types';
