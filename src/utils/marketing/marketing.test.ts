/*
 * Drives the tracker through days, users, links and service starts, with a fake sink that records
 * events and a fake `get` that hands out web tokens. The connection is made once for all tests,
 * and switching users means changing the shared `auth` object. Mock calls, the test door and the
 * stored session record are cleared before each test, so that no session carries over into the
 * next.
 */
import { keyValueStore } from '@/platform/keyValueStore';
import { links } from '@/platform/links';
import { testDoor } from '@/platform/testDoor';

import { loggers } from '../logging';

import { connectMarketing } from './connection';
import { IterableEventsTracker } from './IterableEventsTracker';

/**
 * The shape of the device's placeholder address: sixteen hexadecimal digits before the at sign.
 */
const GUEST = /^[0-9a-f]{16}@/;
/**
 * `getAuth` returns this very object, so tests must change it in place rather than replace it.
 */
const auth = { provider: '', user: { email: '' } };
const get = jest.fn();
connectMarketing({ getAuth: () => auth, http: { get } });

const trackEvent = jest.fn(async (_name: string, _payload: object) => {});
/**
 * The null entry shows that an absent tracker is passed over, and `active` makes the constructor
 * ask for a session at once.
 */
const start = () =>
  new IterableEventsTracker({ trackers: [null, { trackEvent }], appState: 'active' });
const sent = () => trackEvent.mock.calls.map(([name]) => name);
/**
 * Lets the promise callbacks that are already due run before the test goes on.
 */
const settle = () => new Promise((resolve) => setImmediate(resolve));

beforeEach(async () => {
  // Forgets recorded calls but keeps implementations, so `trackEvent` still returns a promise.
  jest.clearAllMocks();
  testDoor.reset();
  Object.assign(auth, { provider: '', user: { email: '' } });
  await keyValueStore.removeItem('eventsTrackerMetadata');
});
afterEach(() => jest.useRealTimers());

test('each local day has one session, once its user is known, over restarts and returns to the app', async () => {
  const setDay = (day: number) =>
    jest.useFakeTimers({ now: new Date(2026, 4, day, 23, 50), doNotFake: ['setImmediate'] });
  setDay(1);
  const first = start();
  await settle();
  // No user has been named yet, so the session start is still waiting.
  expect(sent()).toEqual([]);
  first.setUser('ann@test.example');
  await settle();
  expect(sent()).toEqual(['sessionStart']);
  const { sessionId } = first;

  // A second tracker acts as a restart: it loads the saved record, finds the same day and takes
  // over the id.
  const second = start();
  second.setUser('ann@test.example');
  second.trackSessionOnAppStateChange('background');
  second.trackSessionOnAppStateChange('active');
  await settle();
  expect(sent()).toHaveLength(1);
  expect(second.sessionId).toBe(sessionId);

  // The saved session is of 1 May and the clock now says 2 May, so the next return to the app
  // opens a new one.
  setDay(2);
  second.trackSessionOnAppStateChange('background');
  second.trackSessionOnAppStateChange('active');
  await settle();
  expect(sent()).toHaveLength(2);
  expect(second.sessionId).not.toBe(sessionId);
});

test.each([
  ['', '', GUEST],
  ['guest', 'typed@test.example', GUEST],
  ['COGNITO', 'ann@test.example', /^ann@test.example$/],
])('an event of provider "%s" names its user', async (provider, email, userId) => {
  Object.assign(auth, { provider, user: { email } });
  // The caller's own referrer is kept, while its `userId` gives way to the one worked out from
  // `auth`. A guest gets the placeholder address even with a typed e-mail.
  await start().trackEvent('login', { referrer: 'own', userId: 'own' });
  expect(trackEvent).toHaveBeenCalledWith('login', {
    referrer: 'own',
    sessionId: expect.any(String),
    appBuildNumber: '1',
    appVersionString: '1.0.0',
    deviceId: expect.any(String),
    userId: expect.stringMatching(userId),
  });
});

test('an event that the service refuses ends in the log, not at its caller', async () => {
  const log = jest.spyOn(loggers.iterable, 'error').mockReturnValue();
  const refusal = new Error('refused');
  const tracker = start();
  // Lets the work begun by the constructor run first, so that the refusal meets the event sent
  // below.
  await settle();
  trackEvent.mockRejectedValueOnce(refusal);
  await expect(tracker.trackEvent('login')).resolves.toBeUndefined();
  // The tracker's promise does not wait for the sink, so the refusal needs another turn to reach
  // the log.
  await settle();
  expect(log).toHaveBeenCalledWith(expect.any(String), refusal);
});

test('the last link is the referrer, but never a return from the sign-in', async () => {
  testDoor.set('launchLink', 'quaymart://oauth_login?code=secret');
  const tracker = start();
  await settle();
  // The launch link is itself a return from the sign-in, so it leaves no referrer.
  expect(tracker.referrer).toBeNull();
  await links.open('quaymart://my-boats');
  await links.open('quaymart://oauth_logout');
  expect(tracker.referrer).toBe('quaymart://my-boats');
});

test('a push on a saved search leads to it, any other to its link', async () => {
  const onLink = jest.fn();
  await start().initializeIterable(onLink);
  // An id of blanks counts as none, so the second and third pushes lead to their own link.
  for (const search_id of ['7', '  ', undefined]) {
    testDoor.emit('push', { url: 'https://links.test/p', payload: { search_id } });
    await settle();
  }
  expect(onLink.mock.calls.map(([{ url }]) => url)).toEqual([
    'quaymart://saved-searches/7',
    'https://links.test/p',
    'https://links.test/p',
  ]);
});

test('the service starts once for each user, and not for one who has left meanwhile', async () => {
  const tracker = start();
  const starts = () => testDoor.calls('iterable.initialise').length;
  // The token fetch fails before the service is started; the rejection reaches the caller and
  // leaves the tracker ready for another try.
  get.mockRejectedValueOnce(new Error('no answer'));
  await expect(tracker.initializeIterable(jest.fn(), true)).rejects.toThrow('no answer');

  get.mockResolvedValue({ data: { token: 'token' } });
  const late = tracker.initializeIterable(jest.fn(), true);
  // The user leaves while `late` still waits for its token, so the count of former users no longer
  // matches and no start follows.
  tracker.setUser();
  await late;
  expect([starts(), tracker.isInitialized]).toEqual([0, false]);

  await tracker.initializeIterable(jest.fn(), true);
  // Adds no start, since the service already runs with a web token.
  await tracker.initializeIterable(jest.fn());
  expect([starts(), tracker.isInitialized]).toEqual([1, true]);

  tracker.setUser();
  await tracker.initializeIterable(jest.fn());
  await tracker.initializeIterable(jest.fn(), true);
  await tracker.initializeIterable(jest.fn(), true);
  // One start came before; the new user adds one without a token and one with it. The repeated
  // last call adds none.
  expect(starts()).toBe(3);

  tracker.setUser();
  testDoor.fail('iterable.initialise');
  await tracker.initializeIterable(jest.fn());
  // The failed start is caught in the tracker, so the call resolves and the service can be started
  // again.
  expect(tracker.isInitialized).toBe(false);
});

test('the service gets a new web token whenever it asks again', async () => {
  // `initializeIterable` fetches the first token itself, and the second and third are fetched when
  // `getToken` is called again.
  for (const token of ['first', 'second', 'third']) get.mockResolvedValueOnce({ data: { token } });
  await start().initializeIterable(jest.fn(), true);
  const [, config] = testDoor.calls('iterable.initialise').at(-1)!.args;
  const { getToken } = config as { getToken: () => Promise<string> };
  expect([await getToken(), await getToken(), await getToken()]).toEqual([
    'first',
    'second',
    'third',
  ]);
});
