/** @jest-environment ./jest/sandboxEnvironment.js */
import { onlineManager } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { API_ROUTES } from '@/constants/apiRoutes';
import { testDoor } from '@/platform/testDoor';

import { AppState } from '../../../jest/AppState';
import { sandbox, signInAs } from '../../../jest/sandbox';
import { useAccountServices } from './useAccountServices';

const connect = (isOnline: boolean) => act(async () => onlineManager.setOnline(isOnline));
const starts = () => testDoor.calls('iterable.initialise');

test('who starts without a network is known to the marketing service once there is one', async () => {
  await signInAs('bella.buyer@test.example');
  // Drops the first token request, so the start has to survive a failed attempt as well as the
  // wait for a network.
  await sandbox.rule({ path: API_ROUTES.ITERABLE_JWT, times: 1, drop: true });
  await connect(false);
  await renderHook(() => useAccountServices(() => {}), { wrapper: AppState });
  // Offline, the query of an account is paused, so nothing has started yet.
  expect(starts()).toEqual([]);

  await connect(true);
  await waitFor(() => expect(starts()).toHaveLength(1));
  await connect(false);
  await connect(true);
  // Losing and regaining the network must not start the service again.
  expect(starts()).toHaveLength(1);
  // One dropped request and one that was answered.
  expect(await sandbox.requests(API_ROUTES.ITERABLE_JWT)).toHaveLength(2);
});
