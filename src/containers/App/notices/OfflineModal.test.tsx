/*
 * Steps a fake clock through changes of the network to check that the notice appears and goes only
 * after a full second.
 */
import { act, render, screen } from '@testing-library/react-native';

import { testDoor } from '@/platform/testDoor';

import { OfflineModal } from './OfflineModal';

const after = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const isShown = () => screen.queryByText('No Internet Connection') !== null;

beforeEach(() => {
  testDoor.reset();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('only a state that lasts a second counts', async () => {
  testDoor.set('network', true);
  await render(<OfflineModal />);
  await after(1000);

  testDoor.set('network', false);
  await after(500);
  // Back after 500 ms, so the pending offline state is dropped and never shown.
  testDoor.set('network', true);
  await after(2000);
  expect(isShown()).toBe(false);

  testDoor.set('network', false);
  await after(999);
  expect(isShown()).toBe(false);
  await after(1);
  expect(isShown()).toBe(true);

  testDoor.set('network', true);
  await after(600);
  // Ends the online spell at 600 ms; the next one must last its own full second, without credit
  // for those 600.
  testDoor.set('network', false);
  await after(100);
  testDoor.set('network', true);
  await after(999);
  expect(isShown()).toBe(true);
  await after(1);
  expect(isShown()).toBe(false);
});
