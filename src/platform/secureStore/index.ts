import * as SecureStore from 'expo-secure-store';

import { crashReports } from '../crashReports';

import { remembered } from './remembered';

export const secureStore = remembered({
  getItem: (key) => SecureStore.getItemAsync(key),
  setItem: (key, text) => SecureStore.setItemAsync(key, text),
  // A full phone may refuse this, which must not keep its user from signing out.
  removeItem: (key) =>
    SecureStore.deleteItemAsync(key).catch((error) => crashReports.recordError(error)),
});
