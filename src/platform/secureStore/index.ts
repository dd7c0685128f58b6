import * as SecureStore from 'expo-secure-store';

import { remembered } from './remembered';

export const secureStore = remembered({
  getItem: (key) => SecureStore.getItemAsync(key),
  setItem: (key, text) => SecureStore.setItemAsync(key, text),
  removeItem: (key) => SecureStore.deleteItemAsync(key),
});
