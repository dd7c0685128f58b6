/** The Android project as its tools see it. */
import { spawnSync } from 'node:child_process';
import { dirname, join } from 'node:path';

import { DEFAULT_SETTINGS } from './defaultSettings.ts';

/**
 * Taken from the script's own place, so it holds whichever folder the command is started in.
 */
export const ROOT = join(import.meta.dirname, '..');
export const PACKAGES = join(ROOT, 'node_modules');

/** Made up; with them the app is built with its services' SDKs. */
export const KEYS = {
  FIREBASE_SERVICES_FILE: 'google-services.json',
  ITERABLE_API_KEY: '0123456789abcdef0123456789abcdef',
  BRANCH_KEY: 'key_live_0123456789',
  FACEBOOK_APP_ID: '1234567890',
  FACEBOOK_CLIENT_TOKEN: '0123456789abcdef',
  CONSENT_API_KEY: '00000000-0000-4000-8000-000000000000',
  CONSENT_NOTICE_ID: 'AbCdEfGh',
};

export interface LinkedPackage {
  name: string;
  /** Its Android project. */
  folder: string;
}

/**
 * Waits for the command and returns what it printed. Later spreads win, so `settings` override the
 * defaults, and those override the environment. A command that cannot start has the status null
 * and therefore throws as well.
 */
export const run = (command: string[], settings: Record<string, string> = {}) => {
  const { status, stdout, stderr } = spawnSync(command[0]!, command.slice(1), {
    cwd: ROOT,
    env: {
      ...process.env,
      ...DEFAULT_SETTINGS,
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      ...settings,
    },
    encoding: 'utf8',
    maxBuffer: Infinity,
  });
  if (status !== 0) throw new Error(`${command.join(' ')} failed\n${stdout}\n${stderr}`);
  return stdout;
};

/** The native packages that autolinking adds to the Android build. */
export const findLinkedPackages = (settings: Record<string, string>): LinkedPackage[] => {
  const list = (command: string) =>
    JSON.parse(
      run(['npx', 'expo-modules-autolinking', command, '--json', '-p', 'android'], settings),
    );
  const { dependencies } = list('react-native-config') as {
    dependencies: Record<string, { platforms: { android: { sourceDir: string } | null } }>;
  };
  const { modules } = list('resolve') as { modules: { projects: { sourceDir: string }[] }[] };
  // A dependency without an Android part has null there and gives undefined, which is filtered out
  // below.
  const folders = [
    ...Object.values(dependencies).map(({ platforms }) => platforms.android?.sourceDir),
    ...modules.flatMap(({ projects }) => projects.map(({ sourceDir }) => sourceDir)),
  ];
  return [...new Set(folders)]
    .filter((folder) => folder !== undefined)
    .map((folder) => ({ folder, name: dirname(folder).replace(`${PACKAGES}/`, '') }));
};
