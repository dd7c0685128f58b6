/*
 * Starts one sandbox for the whole run, on a free port and with a small app folder made for the
 * occasion, and talks to it over real HTTP. The data, rules and log are reset before each test, so
 * the tests do not depend on their order. They follow a request through the server's layers: rules
 * that change an answer, the log, the headers for browsers, the key check, a page for shared boats
 * and, last, the files of the built app.
 */
import { mkdtemp, mkdir, rm, writeFile } from 'node:fs/promises';
import { request } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { type Sandbox, startSandbox } from './server.ts';
import { API_KEY, callerOf } from './testing/client.ts';

let folder: string;
let sandbox: Sandbox;

// The text file lies beside the app folder, not in it, so that the test on leaving the folder has
// a real file to miss. The script's name carries 32 hex digits, and the caching test expects a
// file with such a name to be marked immutable.
beforeAll(async () => {
  folder = await mkdtemp(join(tmpdir(), 'sandbox-'));
  const appDir = join(folder, 'app');
  await mkdir(appDir);
  await writeFile(join(folder, 'secret.txt'), 'secret');
  await writeFile(join(appDir, 'index.html'), '<p>The app</p>');
  await writeFile(join(appDir, 'entry-0123456789abcdef0123456789abcdef.js'), 'run()');
  sandbox = await startSandbox({ generated: 0, appDir });
});
beforeEach(() => sandbox.reset());
// The server stops before its folder is removed, so no request can still be reading from it.
afterAll(async () => {
  await sandbox.close();
  await rm(folder, { recursive: true });
});

/**
 * The address inside holds an encoded plus and at sign. The log test compares the path with this
 * text, so decoding it on the way would fail there.
 */
const questions = '/quaymart-tpp/questionnaire/a%2Bb%40test.example/questions';
const addRule = async (rule: unknown) => (await callerOf(sandbox))('POST', '/sandbox/rules', rule);
/**
 * Sends the requests one after another, because a rule counts them in order of arrival; sent
 * together, their places in the list would be uncertain.
 */
const statuses = async (count: number) => {
  const seen: number[] = [];
  for (let i = 0; i < count; i += 1) seen.push((await fetch(sandbox.url + questions)).status);
  return seen;
};

describe('rules', () => {
  it('skip, count and then let the usual answer through', async () => {
    // With skip 1 and times 2, request 1 passes, requests 2 and 3 get the 503, and request 4 finds
    // the rule used up.
    await addRule({
      path: '/quaymart-tpp/questionnaire/*/questions',
      skip: 1,
      times: 2,
      status: 503,
    });
    expect(await statuses(4)).toEqual([200, 503, 503, 200]);
  });

  it('replace the answer without storing anything', async () => {
    const bella = await callerOf(sandbox, 'bella.buyer@test.example');
    // An empty body still counts as a replacement, since the server compares it with undefined;
    // the status then falls back to 200.
    await addRule({ method: 'POST', path: '/secured/user/profile', times: 1, body: '' });
    const answered = await bella('POST', '/secured/user/profile', { phone: '1' });
    expect(answered).toEqual({ status: 200, body: '' });
    // The phone number is still that of the starting data, as the route's handler never ran.
    expect((await bella('GET', '/secured/user/profile')).body).toMatchObject({
      phone: '5550101111',
    });
  });

  it('find a sign-in operation, and drop the connection', async () => {
    // Both operations are posted to the same path, so the rule has to tell them apart by the
    // target header. A dropped connection gives no status at all, which makes fetch reject.
    await addRule({ target: 'ForgotPassword', drop: true });
    const send = (operation: string) =>
      fetch(`${sandbox.url}/cognito/`, {
        method: 'POST',
        headers: { 'X-Amz-Target': `AWSCognitoIdentityProviderService.${operation}` },
        body: '{}',
      });
    await expect(send('ForgotPassword')).rejects.toThrow();
    expect((await send('RevokeToken')).status).toBe(200);
  });
});

it('logs requests as they were sent', async () => {
  await fetch(`${sandbox.url}${questions}?x=%5B%22a%22%5D`);
  const { body } = await (await callerOf(sandbox))('GET', '/sandbox/requests');
  // The match also compares the array's length: the call that reads the log must not appear in it.
  expect(body).toMatchObject([
    { method: 'GET', path: questions, query: 'x=%5B%22a%22%5D', status: 200 },
  ]);
});

it('lets browsers read every answer, failures too', async () => {
  // Without the allow-origin header, a script in a browser could not read even the status of a
  // refusal.
  const refused = await fetch(`${sandbox.url}/secured/user`);
  expect([refused.status, refused.headers.get('access-control-allow-origin')]).toEqual([401, '*']);
  const asked = await fetch(`${sandbox.url}/secured/user`, {
    method: 'OPTIONS',
    headers: { 'Access-Control-Request-Headers': 'authorization, x-tw-id' },
  });
  expect(asked.status).toBe(204);
  expect(asked.headers.get('access-control-allow-headers')).toBe('authorization, x-tw-id');
});

it('asks public routes for the key, and never answers 401 there', async () => {
  const search = (query: string) =>
    fetch(`${sandbox.url}/app/mobile/search/boat${query}`, {
      method: 'POST',
      headers: { Authorization: 'stale' },
      body: '{}',
    });
  // The stale authorization is the same in both calls, so the key alone decides between 400 and
  // 200.
  expect((await search('')).status).toBe(400);
  expect((await search(`?apikey=${API_KEY}`)).status).toBe(200);
});

it("shows a shared boat to those without the app, in the app's font", async () => {
  const page = await (await fetch(`${sandbox.url}/boat/2021-cobalt-r8-1002/?utm=1`)).text();
  // The dots do not match line breaks, so the picture, heading and price must stand in this order
  // on one line of the page.
  expect(page).toMatch(/<img src="\/img\/1002\/1.jpg".*<h1>2021 Cobalt R8<\/h1>.*\$98,500/);
  const font = await fetch(sandbox.url + page.match(/\/fonts\/[^"]+/)![0]);
  expect(font.headers.get('content-type')).toBe('font/ttf');
});

describe('the built app', () => {
  const get = async (path: string, accept = 'text/html') => {
    const response = await fetch(sandbox.url + path, { headers: { Accept: accept } });
    return { response, text: await response.text() };
  };

  it('is served under every address that is neither file nor route', async () => {
    expect((await get('/some/screen')).text).toBe('<p>The app</p>');
    // The same address gives the app to a caller that accepts HTML and a 404 to one that asks for
    // JSON. A missing script is a 404 even with HTML accepted, so a page never receives HTML in
    // place of code.
    expect((await get('/some/screen', 'application/json')).response.status).toBe(404);
    expect((await get('/missing.js')).response.status).toBe(404);
    const script = await get('/entry-0123456789abcdef0123456789abcdef.js');
    expect(script.text).toBe('run()');
    expect(script.response.headers.get('cache-control')).toContain('immutable');
  });

  it('gives out nothing beside its folder', async () => {
    // fetch would tidy the path before sending it.
    const status = await new Promise((resolve, reject) => {
      const { port } = new URL(sandbox.url);
      request({ port, path: '/..%2fsecret.txt' }, (response) => {
        // Discards the body, as an unread response would hold on to its connection.
        response.resume();
        resolve(response.statusCode);
      })
        .on('error', reject)
        .end();
    });
    expect(status).toBe(404);
  });
});
