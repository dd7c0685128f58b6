/*
 * Checks what the remote configuration provider offers once loading has ended, failed or taken too
 * long. The tests render the context hook inside the real provider and set fetched values through
 * the test door. One test leaves the provider out to see the context's own defaults.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { remoteConfig } from '@/platform/remoteConfig';
import { testDoor } from '@/platform/testDoor';

import { defaultAppParameters, RemoteConfigProvider, useRemoteConfigContext } from '.';

const wrapper = ({ children }: PropsWithChildren) => (
  <RemoteConfigProvider defaultAppParameters={defaultAppParameters}>
    {children}
  </RemoteConfigProvider>
);

/**
 * Returns the context value as it stands after loading; it does not follow later renders.
 */
const load = async () => {
  const { result } = await renderHook(useRemoteConfigContext, { wrapper });
  await waitFor(() => expect(result.current.configLoaded).toBe(true));
  return result.current;
};

/**
 * Stands in for a fetch that neither succeeds nor fails, so just the provider's timer can end the
 * wait.
 */
const forever = new Promise<never>(() => {});

beforeEach(() => testDoor.reset());
// Needed because the fetch test switches to fake timers, under which later tests would wait in
// vain.
afterEach(() => jest.useRealTimers());

test('fetched values rule, read strictly', async () => {
  testDoor.set('remoteConfig', {
    enableNlpSearch: 'true',
    enableFSBOInApp: 'TRUE',
    enableBrandAmp: '1',
    postLeadFormCoopInterval: '14.5 days',
    other: 'none',
  });
  const config = await load();
  // Just the exact text "true" switches a flag on: "TRUE", "1" and a missing key do not.
  expect(
    ['enableNlpSearch', 'enableFSBOInApp', 'enableBrandAmp', 'absent'].map(
      config.isParameterEnabled,
    ),
  ).toEqual([true, false, false, false]);
  // Reading stops at the first character that is no digit, so "14.5 days" gives 14.
  expect(config.getNumericParameter('postLeadFormCoopInterval', 60)).toBe(14);
  expect(config.getNumericParameter('other', 60)).toBe(60);
});

test.each([
  ['fails', () => testDoor.fail('firebase.fetchAndActivate')],
  ['never ends', () => jest.spyOn(remoteConfig, 'fetchAndActivate').mockReturnValueOnce(forever)],
])(
  'when the fetch %s the values activated last stay in force, else the defaults',
  async (_case, breakFetch) => {
    // Activates a value before the fetch is broken, so that there is something to stay in force.
    testDoor.set('remoteConfig', { enableNlpSearch: 'true' });
    await remoteConfig.fetchAndActivate();
    breakFetch();
    jest.useFakeTimers();
    const { result } = await renderHook(useRemoteConfigContext, { wrapper });
    // The provider's longest wait, after which it takes the activated values even though the fetch
    // is still pending.
    await act(() => jest.advanceTimersByTimeAsync(5000));

    expect(result.current.configLoaded).toBe(true);
    expect(result.current.isParameterEnabled('enableNlpSearch')).toBe(true);
    // This key was not fetched, so its default shows through; a key in neither place reads as
    // empty text.
    expect(result.current.getParameter('postLeadFormCoopInterval')).toBe('60');
    expect(result.current.getParameter('absent')).toBe('');
  },
);

test('outside the provider a key stands for itself', async () => {
  const { result } = await renderHook(useRemoteConfigContext);
  expect(result.current.getParameter('appVersion')).toBe('appVersion');
});
