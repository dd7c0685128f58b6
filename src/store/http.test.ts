/** @jest-environment ./jest/sandboxEnvironment.js */
import { API_ROUTES } from '@/constants/apiRoutes';
import { crashReports } from '@/platform/crashReports';
import { remoteConfig } from '@/platform/remoteConfig';
import { signIn } from '@/platform/signIn';
import { testDoor } from '@/platform/testDoor';
import { wasAccepted } from '@/utils/http';
import { beginSession } from '@/utils/http/currentSession';
import { buildSearchRequestOptions } from '@/utils/search/searchRequest';

import { sandbox, signInAs } from '../../jest/sandbox';
import { http } from '.';

/**
 * Expected as the query of the search request; the other requests checked below have an empty
 * query.
 */
const KEY = 'apikey=0123456789abcdef0123456789abcdef';
/**
 * Leaves out what the transport adds by itself, such as host or content-length, so that headers
 * can be compared exactly.
 */
const OWN_HEADERS = /^(accept|authorization|content-type|cf-.*|x-.*)$/;

const ownHeaders = (headers: Record<string, string>) =>
  Object.fromEntries(Object.entries(headers).filter(([name]) => OWN_HEADERS.test(name)));

/**
 * Taken before a test installs fake timers, so the waiting below always runs on real turns of the
 * event loop.
 */
const realTurn = setImmediate;

/** The pause before the next retry, once the answer to the last attempt is in. */
const pauseIsOver = async (ms: number) => {
  // The fake clock does not move network traffic, so real turns are given until the client has its
  // answer and sets the retry timer.
  while (jest.getTimerCount() === 0) await new Promise((resolve) => realTurn(resolve));
  // Stops one millisecond short: the timer must still be pending there, which proves that the
  // pause is not shorter than ms.
  jest.advanceTimersByTime(ms - 1);
  expect(jest.getTimerCount()).toBe(1);
  jest.advanceTimersByTime(1);
};

beforeEach(async () => {
  await sandbox.reset();
  testDoor.reset();
});
// Runs even after a failed test, so fake timers do not leak into the next one.
afterEach(() => jest.useRealTimers());

// The first attempt and three retries make four requests. Three 503 answers leave the fourth
// attempt to succeed with 200; four use up the retries, and the caller gets the 503.
test.each([
  [3, 200],
  [4, 503],
])('503 answered %i times ends in %i after pauses of 1, 2 and 3 seconds', async (times, status) => {
  await sandbox.rule({ method: 'POST', path: API_ROUTES.SEARCH, times, status: 503 });
  // These three stay real because promises and the sandbox's traffic need them to make progress
  // while the clock stands still.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  // A time limit would be one more timer.
  const outcome = http.post(API_ROUTES.SEARCH, {}, { timeout: 0 }).then(
    (answer) => answer.status,
    (failure) => failure.response.status,
  );
  for (const ms of [1000, 2000, 3000]) await pauseIsOver(ms);

  expect(await outcome).toBe(status);
  expect(await sandbox.requests(API_ROUTES.SEARCH)).toHaveLength(4);
  // One measurement spans the whole call, retries included.
  expect(testDoor.calls('firebase.httpMetric.stop')).toHaveLength(1);
});

// Text, a number and a list are valid JSON but not the object that a read expects, so even status
// 200 does not save them.
test.each([['text'], [7], [[]]])(
  'the answer %j is a failure, whatever its status',
  async (body) => {
    await sandbox.rule({ path: API_ROUTES.HOME, times: 1, status: 200, body });
    await expect(http.get(API_ROUTES.HOME)).rejects.toMatchObject({ code: 'ERR_BAD_RESPONSE' });
  },
);

// Changes may be answered with nothing, a bare value or a list, since the status tells enough. A
// web page, such as the login page of a wifi network, is refused even then, and a get may not come
// back empty.
test.each([
  ['delete', '', 'done'],
  ['patch', null, 'done'],
  ['delete', true, 'done'],
  ['post', 'OK', 'done'],
  ['patch', [{ id: 1 }], 'done'],
  ['post', '<html>Welcome to our wifi</html>', 'ERR_BAD_RESPONSE'],
  ['get', '', 'ERR_BAD_RESPONSE'],
] as const)('%s, answered with %j, is told as %s', async (method, body, outcome) => {
  await sandbox.rule({ path: API_ROUTES.LIKED_BOATS, body });
  await signInAs('bella.buyer@test.example');
  const told = http[method](API_ROUTES.LIKED_BOATS).then(
    () => 'done',
    ({ code }) => code,
  );
  expect(await told).toBe(outcome);
});

// Uses the request options that the app builds for a search, so the stricter check of the answer
// applies although the method is POST.
test('nothing in answer to a search, which is a POST too, is a failure', async () => {
  await sandbox.rule({ path: API_ROUTES.SEARCH, status: 200, body: '' });
  const { body, requestConfig } = buildSearchRequestOptions({});
  await expect(http.post(API_ROUTES.SEARCH, body, requestConfig)).rejects.toThrow();
});

// The null boat is removed from the list, which shrinks from two entries to one, and the keys
// engines and count disappear. The price of 0 is a real value and stays.
test('a null in an answer is read like a missing value', async () => {
  const body = { boats: [null, { engines: null, price: 0 }], count: null };
  await sandbox.rule({ path: API_ROUTES.HOME, times: 1, status: 200, body });
  expect((await http.get(API_ROUTES.HOME)).data).toEqual({ boats: [{ price: 0 }] });
});

// The rule answers 503 without limit, and the session changes before the first answer is in. The
// retry is then dropped, and the caller gets that first 503 after a single request.
test('a request is not repeated for the next user', async () => {
  await sandbox.rule({ path: API_ROUTES.HOME, status: 503 });
  const outcome = http.get(API_ROUTES.HOME).catch(({ response }) => response.status);
  beginSession();
  expect(await outcome).toBe(503);
  expect(await sandbox.requests(API_ROUTES.HOME)).toHaveLength(1);
});

// The delay keeps the answer outstanding until beginSession has run. The post to the seller is
// then told as cancelled, while the home page still reaches its caller.
test.each([
  ['post', API_ROUTES.CONTACT_SELLER, 'ERR_CANCELED'],
  ['get', API_ROUTES.HOME, 'done'],
] as const)('%s %s, answered for the next user, is told as %s', async (method, path, outcome) => {
  await sandbox.rule({ path, delay: 100 });
  const told = http[method](path).then(
    () => 'done',
    ({ code }) => code,
  );
  beginSession();
  expect(await told).toBe(outcome);
});

// Both calls reject once the user has changed, so wasAccepted has to tell from the failure whether
// the server took the change: yes for 200, no for 500.
test.each([
  [200, true],
  [500, false],
])('a change that gets %i after its user has left was accepted: %s', async (status, expected) => {
  await sandbox.rule({ path: API_ROUTES.CONTACT_SELLER, delay: 100, status, body: {} });
  const told = http.post(API_ROUTES.CONTACT_SELLER).catch(wasAccepted);
  beginSession();
  expect(await told).toBe(expected);
});

test('every request carries the key and headers of its kind, and no others', async () => {
  await signInAs('bella.buyer@test.example');
  const { idToken } = await signIn.currentSession();
  // Empties the log, so that send sees its own three requests and nothing from before.
  await sandbox.forgetRequests();

  const always = {
    accept: 'application/json',
    'content-type': 'application/json',
    'x-type-portal': 'quaymart-mobile-app',
    authorization: idToken,
    'x-auth-provider': 'COGNITO',
  };
  // The value is the app instance id set further down, which is expected on requests once ranking
  // is enabled.
  const withRanking = { ...always, 'x-tw-id': 'instance-1' };
  // Returns query and own headers in sending order, then clears the log so that the second round
  // starts afresh.
  const send = async () => {
    await http.post(API_ROUTES.SEARCH, {});
    await http.get(API_ROUTES.USER);
    await http.get(`${API_ROUTES.QUESTIONNAIRE}/a%40test.example/questions`);
    const seen = await sandbox.requests();
    await sandbox.forgetRequests();
    return seen.map(({ query, headers }) => [query, ownHeaders(headers)]);
  };

  expect(await send()).toEqual([
    [KEY, always],
    ['', always],
    ['', always],
  ]);

  // Remote values are text, and the variant is trimmed from ' b ' to 'b'. It goes with the search
  // alone, while x-tw-id goes with all three requests.
  testDoor.set('remoteConfig', { enableMLSort: 'true', xRecosRankerVariant: ' b ' });
  testDoor.set('appInstanceId', 'instance-1');
  await remoteConfig.fetchAndActivate();
  expect(await send()).toEqual([
    [KEY, { ...withRanking, 'x-recos-ranker-variant': 'b' }],
    ['', withRanking],
    ['', withRanking],
  ]);
});

test('a secured request renews the token that later requests carry', async () => {
  await signInAs('bella.buyer@test.example');
  const { idToken } = await signIn.currentSession();
  // Replaces the client's token but not the session's, so the two differ until a secured request
  // brings them together.
  http.setToken('expired');
  await sandbox.forgetRequests();

  // The first home request still carries the old token; the user request fetches the current one,
  // and the last home request reuses it.
  for (const route of [API_ROUTES.HOME, API_ROUTES.USER, API_ROUTES.HOME]) await http.get(route);
  const tokens = (await sandbox.requests()).map(({ headers }) => headers.authorization);
  expect(tokens).toEqual(['expired', idToken, idToken]);
});

// The path segment that holds an e-mail address is replaced by * before the metric starts, while
// the rest of the route stays readable.
test('the performance service sees where requests go, but not whom they concern', async () => {
  await http.get(`${API_ROUTES.QUESTIONNAIRE}/a%40test.example/questions`);
  expect(testDoor.calls('firebase.startHttpMetric').map(({ args }) => args)).toEqual([
    [`${API_ROUTES.QUESTIONNAIRE}/*/questions`, 'GET'],
  ]);
});

// The client holds its token and provider header apart from the session, so all three are cleared
// here.
test('after sign-out nothing carries the token, and secured requests are not even sent', async () => {
  await signInAs('bella.buyer@test.example');
  await signIn.dropLocalSession();
  http.setToken(undefined);
  http.setHeader('x-auth-provider', undefined);
  await sandbox.forgetRequests();
  const report = jest.spyOn(crashReports, 'recordError');

  await http.get(API_ROUTES.HOME);
  await expect(http.get(API_ROUTES.USER)).rejects.toThrow();

  // The home request went out without credentials; the user request was rejected before it reached
  // the network, so no second entry exists.
  const [home, ...others] = await sandbox.requests();
  expect(others).toEqual([]);
  expect(home?.headers).not.toHaveProperty('authorization');
  expect(home?.headers).not.toHaveProperty('x-auth-provider');
  expect(report).toHaveBeenCalledWith(expect.any(Error), 'Security Header Error');
});
