import Constants from 'expo-constants';
import { Platform } from 'react-native';

import type { SettingName } from '../../../app.config';

const configured: Record<string, string> = Constants.expoConfig?.extra ?? {};

/** The sandbox's address: from the test or the build, else the page's server or the emulator's host. */
const sandboxUrl = (): string =>
  process.env.SANDBOX_URL ||
  configured.SANDBOX_URL ||
  (Platform.OS === 'web' ? window.location.origin : 'http://10.0.2.2:4600');

/** A deployment setting of this build; the names and their defaults stand in `app.config.ts`. */
export const setting = (name: SettingName): string => {
  const value = configured[name];
  if (value === undefined) throw new Error(`Unknown deployment setting: ${name}`);
  return value.replace('{sandbox}', sandboxUrl);
};
