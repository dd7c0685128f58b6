/*
 * Checks that a change which failed offline is given up, without a lookup, when the session
 * changes before the network returns.
 */
import { testDoor } from '@/platform/testDoor';
import { isOfFormerUser } from '@/utils/http';
import { beginSession } from '@/utils/http/currentSession';

import { sendOrFind } from './sendOrFind';

test('what was sent without a network is not looked for in the name of the next user', async () => {
  testDoor.set('network', false);
  const find = jest.fn(async () => 'found');
  const outcome = sendOrFind(() => Promise.reject(new Error('No network')), find).catch(
    isOfFormerUser,
  );
  // `sendOrFind` has already noted its session, which this makes outdated.
  beginSession();
  testDoor.set('network', true);
  expect(await outcome).toBe(true);
  expect(find).not.toHaveBeenCalled();
});
