/*
 * Runs the permission chain against the store with fake timers and reads the device calls it made
 * from testDoor. One case leaves the push question open, the other refuses it; in both the
 * location must still be asked.
 */
import { notifications } from '@/platform/notifications';
import { testDoor } from '@/platform/testDoor';
import { store } from '@/store';

import { askForPermissions } from './permissions';

/**
 * The pattern omits the first letter so that it matches "Permission" as well as "permission".
 */
const asked = () =>
  testDoor
    .calls('device')
    .map(({ op }) => op)
    .filter((op) => /ermission/.test(op));

beforeEach(() => {
  testDoor.reset();
  jest.useFakeTimers();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a question nobody answers holds up the next one for 15 seconds', async () => {
  jest.spyOn(notifications, 'requestPermission').mockReturnValue(new Promise(() => {}));
  const chain = store.dispatch(askForPermissions());

  // One millisecond short of the limit, tracking is settled and the location not yet asked. The
  // async variant also lets promise callbacks run, which the chain needs to move on.
  await jest.advanceTimersByTimeAsync(14_999);
  expect(store.getState().app.permissions.tracking).toMatchObject({ initialized: true });
  expect(asked()).toEqual([]);

  await jest.advanceTimersByTimeAsync(1);
  await chain;
  expect(asked()).toContain('location.getPermission');
});

test('a refused push permission is remembered, and the location is asked all the same', async () => {
  testDoor.set('permissions.notifications', 'denied');
  await store.dispatch(askForPermissions());

  expect(store.getState().app.permissions.notifications).toMatchObject({
    enabled: false,
    initialized: true,
  });
  expect(testDoor.calls('device.keyValueStore').map(({ args }) => args[1])).toContain('true');
  expect(asked()).toContain('location.getPermission');
  // A step that ends in time must leave no timer behind.
  expect(jest.getTimerCount()).toBe(0);
});
