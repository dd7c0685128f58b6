import Constants from 'expo-constants';

import { testValue } from '@/platform/standIn';

import { browserStorage } from '../standIn/browserStorage';
import type { DeviceInfo } from './types';

const ID_KEY = 'deviceId';

const uniqueId = () => {
  const known = browserStorage.getItem(ID_KEY);
  if (known) return known;
  const made = Array.from({ length: 16 }, () => Math.floor(Math.random() * 16).toString(16)).join(
    '',
  );
  browserStorage.setItem(ID_KEY, made);
  return made;
};

const wanted = () => testValue<Partial<DeviceInfo> & { uniqueId?: string }>('deviceInfo', {});

export const deviceInfo: DeviceInfo = {
  getUniqueId: () => wanted().uniqueId ?? uniqueId(),
  appVersion: Constants.expoConfig?.version ?? '',
  buildNumber: '1',
  systemVersion: '16',
  apiLevel: 36,
  model: 'Browser',
  ...wanted(),
};
export type * from './types';
