import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { testDoor } from '@/platform/testDoor';

import { defaultAppParameters, RemoteConfigProvider, useRemoteConfigContext } from '.';

const wrapper = ({ children }: PropsWithChildren) => (
  <RemoteConfigProvider defaultAppParameters={defaultAppParameters}>
    {children}
  </RemoteConfigProvider>
);

const load = async () => {
  const { result } = await renderHook(useRemoteConfigContext, { wrapper });
  await waitFor(() => expect(result.current.configLoaded).toBe(true));
  return result.current;
};

beforeEach(() => testDoor.reset());

test('fetched values rule, read strictly', async () => {
  testDoor.set('remoteConfig', {
    enableNlpSearch: 'true',
    enableFSBOInApp: 'TRUE',
    enableBrandAmp: '1',
    postLeadFormCoopInterval: '14.5 days',
    other: 'none',
  });
  const config = await load();
  expect(
    ['enableNlpSearch', 'enableFSBOInApp', 'enableBrandAmp', 'absent'].map(
      config.isParameterEnabled,
    ),
  ).toEqual([true, false, false, false]);
  expect(config.getNumericParameter('postLeadFormCoopInterval', 60)).toBe(14);
  expect(config.getNumericParameter('other', 60)).toBe(60);
});

test('without an answer the defaults stay in force', async () => {
  testDoor.fail('firebase.fetchAndActivate');
  const config = await load();
  expect(config.getParameter('postLeadFormCoopInterval')).toBe('60');
  expect(config.getParameter('absent')).toBe('');
});

test('outside the provider a key stands for itself', async () => {
  const { result } = await renderHook(useRemoteConfigContext);
  expect(result.current.getParameter('appVersion')).toBe('appVersion');
});
