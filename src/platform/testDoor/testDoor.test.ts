import { links } from '@/platform/links';
import { share } from '@/platform/shareSheet';
import { testDoor } from '@/platform/testDoor';

// Listeners survive a reset, so a test has to unsubscribe its own.
beforeEach(() => testDoor.reset());

test('calls are kept in order and found by the level of their name', async () => {
  await links.open('mailto:a@b.example');
  await links.canOpen('tel:1');

  // Only the first level is cut off: `device.links.open` becomes `links.open`.
  expect(testDoor.calls('device.links')).toMatchObject([
    { op: 'links.open', args: ['mailto:a@b.example'] },
    { op: 'links.canOpen', args: ['tel:1'] },
  ]);
  expect(testDoor.calls('device.links.open')).toHaveLength(1);
  expect(testDoor.calls('firebase')).toEqual([]);
});

test('a test sets answers, lets services fail and sends events', async () => {
  testDoor.set('share', { action: 'sharedAction', activityType: 'mail' });
  await expect(share({ message: 'Boat' })).resolves.toMatchObject({ activityType: 'mail' });

  // Failure outranks the answer set above, and leaves `device.links` working.
  testDoor.fail('device.share');
  await expect(share({ message: 'Boat' })).rejects.toThrow('device.share');
  await expect(links.canOpen('tel:1')).resolves.toBe(true);

  const onLink = jest.fn();
  const stop = links.onLink(onLink);
  testDoor.emit('link', { url: 'quaymart://messages' });
  stop();
  // Emitted after `stop`, so it must not arrive.
  testDoor.emit('link', { url: 'quaymart://results' });
  expect(onLink.mock.calls).toEqual([['quaymart://messages']]);
});
