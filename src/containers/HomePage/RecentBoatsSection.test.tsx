/** @jest-environment ./jest/sandboxEnvironment.js */
import { act, render, screen } from '@testing-library/react-native';

import { API_ROUTES } from '@/constants/apiRoutes';
import { STORAGE_KEY_PREFIX } from '@/constants/storage';
import { keyValueStore } from '@/platform/keyValueStore';

import { AppState } from '../../../jest/AppState';
import { sandbox } from '../../../jest/sandbox';
import { RecentBoatsSection } from './RecentBoatsSection';

test('boats that are gone are asked for once, also when the device cannot forget them', async () => {
  await sandbox.reset();
  // Stored before setItem is mocked, since from then on every write rejects.
  await keyValueStore.setItem(`${STORAGE_KEY_PREFIX}recents`, JSON.stringify([{ id: 1010 }]));
  jest.spyOn(keyValueStore, 'setItem').mockRejectedValue(new Error('No room'));

  await render(<RecentBoatsSection onExplore={() => {}} />, { wrapper: AppState });
  // The link of the empty state shows that loading has ended.
  expect(await screen.findByText('EXPLORE')).toBeTruthy();
  // Leaves 300 ms for any repeated request to reach the sandbox before the requests are counted.
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  // Two or more would mean that the boat was asked for again after the failed write.
  expect(await sandbox.requests(`${API_ROUTES.BOAT}/1010`)).toHaveLength(1);
});
