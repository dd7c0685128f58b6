import * as firebase from '@react-native-firebase/remote-config';

import type { RemoteConfig } from './types';

const service = firebase.getRemoteConfig();

export const remoteConfig: RemoteConfig = {
  setMinimumFetchInterval: async (ms) => {
    // Assigns a whole new object: the getter returns a copy, so changing a field would do nothing.
    service.settings = { ...service.settings, minimumFetchIntervalMillis: ms };
  },
  setDefaults: async (values) => {
    service.defaultConfig = values;
  },
  fetchAndActivate: () => firebase.fetchAndActivate(service),
  getAll: async () =>
    Object.fromEntries(
      Object.entries(firebase.getAll(service)).map(([key, value]) => [key, value.asString()]),
    ),
  getValue: async (key) => firebase.getString(service, key),
};
