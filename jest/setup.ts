import mockAsyncStorage from '@react-native-async-storage/async-storage/jest/async-storage-mock';
import { UIManager } from 'react-native';
import mockSafeAreaContext from 'react-native-safe-area-context/jest/mock';

jest.mock('react-native-safe-area-context', () => mockSafeAreaContext);

// The deployment settings reach the app under test as they do in a build.
jest.mock('expo-constants', () => {
  const actual = jest.requireActual('expo-constants');
  actual.default.__rawManifest_TEST = jest.requireActual('../app.config').default;
  return actual;
});
jest.mock('@react-native-async-storage/async-storage', () => ({
  __esModule: true,
  default: mockAsyncStorage,
}));

// Tests have no UI runtime, so Gesture Handler gets an empty object as its holder.
jest.mock('react-native-worklets', () => ({
  ...jest.requireActual('react-native-worklets'),
  getUIRuntimeHolder: () => ({}),
}));

// A build has the navigator's native screen view; React Native's mock lists only its own views.
const viewConfigs = jest.mocked(UIManager.getViewManagerConfig);
const builtInConfig = viewConfigs.getMockImplementation()!;
viewConfigs.mockImplementation((name) =>
  name === 'RNSScreen' ? { Commands: {} } : builtInConfig(name),
);

// The sheet is drawn by the platform.
jest.mock('@lodev09/react-native-true-sheet', () => jest.requireActual('./TrueSheet'));
