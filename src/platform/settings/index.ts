import Constants from 'expo-constants';
import { Platform } from 'react-native';

const configured: Record<string, string> = Constants.expoConfig?.extra ?? {};

/** Where the sandbox answers: told by the test or the build, else the page's own server. */
const sandboxUrl = (): string =>
  process.env.SANDBOX_URL ||
  configured.SANDBOX_URL ||
  (Platform.OS === 'web' ? window.location.origin : 'http://10.0.2.2:4600');

/** A deployment setting of this build; the names and their defaults stand in `app.config.ts`. */
export const setting = (name: string): string => {
  const value = configured[name];
  if (value === undefined) throw new Error(`Unknown deployment setting: ${name}`);
  return value.replace('{sandbox}', sandboxUrl);
};
