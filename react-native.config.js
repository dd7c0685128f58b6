const { existsSync } = require('node:fs');
const { join } = require('node:path');

const settingsFile = join(module.path, '.env');
if (existsSync(settingsFile)) process.loadEnvFile(settingsFile);

// Vendor SDKs that fail at start without their keys stay out of a build that has none.
const NEEDS = {
  FIREBASE_SERVICES_FILE: [
    '@react-native-firebase/app',
    '@react-native-firebase/analytics',
    '@react-native-firebase/crashlytics',
    '@react-native-firebase/perf',
    '@react-native-firebase/remote-config',
  ],
  ITERABLE_API_KEY: ['@iterable/react-native-sdk'],
  BRANCH_KEY: ['react-native-branch'],
  FACEBOOK_APP_ID: ['react-native-fbsdk-next'],
};

const leftOut = Object.entries(NEEDS).flatMap(([setting, names]) =>
  process.env[setting] ? [] : names,
);

module.exports = {
  dependencies: Object.fromEntries(
    leftOut.map((name) => [name, { platforms: { android: null, ios: null } }]),
  ),
};
