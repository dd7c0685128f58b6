import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

import type { DeviceInfo } from './types';

export const deviceInfo: DeviceInfo = {
  getUniqueId: () => Application.getAndroidId(),
  appVersion: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  systemVersion: Device.osVersion ?? '',
  apiLevel: Number(Platform.Version),
  model: Device.modelName ?? '',
};
export type * from './types';
