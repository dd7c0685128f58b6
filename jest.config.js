/**
 * Defines two Jest projects that run together: the app's tests under the jest-expo Android preset,
 * and those of the sandbox folder on plain Node. The default settings go into process.env while
 * this configuration loads. The app project ignores the sandbox folder, so no test runs in both.
 */
const { DEFAULT_SETTINGS } = require('./scripts/defaultSettings.ts');

// Overwrites variables of the same name that the shell had set.
Object.assign(process.env, DEFAULT_SETTINGS);
// Tests talk to the sandbox through Node's own fetch, not the device's.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

/**
 * Packages that Babel still transforms; the rest of node_modules is skipped. Each entry is a regex
 * that must match up to a slash, so 'dom.*' covers domhandler too, but 'uuid' only itself.
 */
const untranspiled = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  '@react-native/.*',
  'expo(nent)?',
  '@expo(nent)?/.*',
  '@expo-google-fonts/.*',
  'expo-.*',
  '@react-navigation/.*',
  '@shopify/.*',
  '@lodev09/.*',
  'lucide-react-native',
  'react-native-.*',
  '@aws-amplify/.*',
  'aws-amplify',
  'uuid',
  'htmlparser2',
  'dom.*',
  'entities',
  'marked',
  'test-renderer',
  'axios',
  'react-redux',
  '@reduxjs/.*',
  'immer',
];

/**
 * The platform pattern in moduleNameMapper has to precede the general '@/' one, because the first
 * match wins.
 */
const app = {
  preset: 'jest-expo/android',
  resolver: 'react-native-reanimated/jest/resolver.js',
  setupFiles: ['./jest/setup.ts', 'react-native-gesture-handler/jestSetup'],
  setupFilesAfterEnv: ['./jest/setupAfterEnv.ts'],
  moduleNameMapper: {
    // Tests use the stand-ins of the browser run.
    '^@/platform/([^/]+)$': [
      '<rootDir>/src/platform/$1/index.web.ts',
      '<rootDir>/src/platform/$1/index.web.tsx',
      '<rootDir>/src/platform/$1',
    ],
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@packages/(.*)$': '<rootDir>/packages/$1',
  },
  transform: {
    '\\.[cm]?[jt]sx?$': [
      'babel-jest',
      { caller: { name: 'metro', bundler: 'metro', platform: 'android' } },
    ],
  },
  transformIgnorePatterns: [`/node_modules/(?!(${untranspiled.join('|')})/)`],
  testPathIgnorePatterns: [
    '/node_modules/',
    '<rootDir>/sandbox/',
    '/e2e/',
    '/dist/',
    '/android/',
    '/build/',
  ],
  modulePathIgnorePatterns: ['<rootDir>/dist/', '<rootDir>/android/', '<rootDir>/build/'],
};

/** Runs on Node alone, where `fetch` and the sockets are real. */
const sandbox = {
  displayName: 'Sandbox',
  testEnvironment: 'node',
  roots: ['<rootDir>/sandbox'],
};

// The bench configuration takes the first entry as its base, so the app project has to stay first.
module.exports = { projects: [app, sandbox], testTimeout: 30_000 };
