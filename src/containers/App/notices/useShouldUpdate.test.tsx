/*
 * Checks which configured versions make useShouldUpdate ask for an update while 1.4.0 is
 * installed. Each case plants a version through testDoor, renders the hook under a
 * RemoteConfigProvider and waits for the configuration before it looks at the result.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { testDoor } from '@/platform/testDoor';
import { RemoteConfigProvider, useRemoteConfigContext } from '@/utils/remoteConfig';

import { useShouldUpdate } from './useShouldUpdate';

const Configured = ({ children }: PropsWithChildren) => (
  <RemoteConfigProvider defaultAppParameters={{ appVersion: '1.4.0' }}>
    {children}
  </RemoteConfigProvider>
);

/**
 * The hook also answers false before the configuration has loaded, so without isLoaded the cases
 * that expect false could pass too early.
 */
const useGate = () => ({
  shouldUpdate: useShouldUpdate('1.4.0'),
  isLoaded: useRemoteConfigContext().configLoaded,
});

beforeEach(() => testDoor.reset());

// Parts compare as numbers, so 1.10.0 is newer than 1.4.0. A pre-release ranks below its release,
// and build metadata such as +7 does not count.
test.each([
  ['1.4.0', false],
  ['1.3.9', false],
  ['1.4.1', true],
  ['1.10.0', true],
  ['2.0.0-beta.1', true],
  ['1.4.0-beta.1', false],
  ['1.4.0+7', false],
])('a wanted version %s asks for an update: %s', async (appVersion, expected) => {
  testDoor.set('remoteConfig', { appVersion });
  const { result } = await renderHook(useGate, { wrapper: Configured });
  await waitFor(() => expect(result.current.isLoaded).toBe(true));
  expect(result.current.shouldUpdate).toBe(expected);
});

test.each(['2.0', 'v2.0.0', '2.0.x', ''])('"%s" is reported and blocks nobody', async (text) => {
  testDoor.set('remoteConfig', { appVersion: text });
  const { result } = await renderHook(useGate, { wrapper: Configured });
  await waitFor(() => expect(result.current.isLoaded).toBe(true));
  expect(result.current.shouldUpdate).toBe(false);
  // Comparing the whole list also demands that the report is sent just once.
  expect(testDoor.calls('firebase.log').map(({ args }) => args[0])).toEqual([
    `Could not get valid app version, version value received: ${text}`,
  ]);
});
