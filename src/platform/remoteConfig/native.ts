import * as firebase from '@react-native-firebase/remote-config';

import type { RemoteConfig } from './types';

const service = firebase.getRemoteConfig();

export const remoteConfig: RemoteConfig = {
  setMinimumFetchInterval: async (ms) => {
    // Only a whole new object reaches the SDK: the getter answers a copy.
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
