/*
 * Checks the sandbox's account routes through real calls: likes, saved searches, the profile,
 * expired tokens and deletion. All tests share one server, so its data is reset and a new caller
 * made before each; no test builds on what another has changed.
 */
import { type Sandbox, startSandbox } from '../server.ts';
import { type Call, callerOf } from '../testing/client.ts';

const EMAIL = 'bella.buyer@test.example';

let sandbox: Sandbox;
let bella: Call;
beforeAll(async () => {
  sandbox = await startSandbox({ generated: 0 });
});
beforeEach(async () => {
  sandbox.reset();
  bella = await callerOf(sandbox, EMAIL);
});
afterAll(() => sandbox.close());

/**
 * Keeps the order of the server's answer, since the checks compare order as well as content.
 */
const likedIds = async (sort = '') =>
  (
    await bella<{ boats: { id: number }[] }>('GET', `/secured/user/liked/boats${sort}`)
  ).body.boats.map(({ id }) => id);

describe('an account', () => {
  it('keeps likes, the newest first and each once', async () => {
    expect(await likedIds()).toEqual([1002, 1006, 1007, 1010]);
    // 1002 is already liked and keeps its place, 77 never shows up in the list, and 1001 goes to
    // the front.
    await bella('POST', '/secured/user/liked/boats?boats=1002,77,1001');
    expect(await likedIds()).toEqual([1001, 1002, 1006, 1007, 1010]);
    expect(await likedIds('?sort=saved-asc')).toEqual([1010, 1007, 1006, 1002, 1001]);
    await bella('DELETE', '/secured/user/liked/boats?boats=1002,1010');
    expect(await likedIds()).toEqual([1001, 1006, 1007]);
  });

  it('stores, changes and removes saved searches', async () => {
    const sent = {
      type: 'boats',
      name: 'Mine',
      search: 'condition=used',
      searchParams: { condition: 'used', bodyParams: { safety: {} } },
    };
    const { body: stored } = await bella<{ id: string }>(
      'POST',
      '/secured/user/saved/searches',
      sent,
    );
    expect(stored).toMatchObject({
      name: 'Mine',
      search: { path: 'condition=used', bodyParams: { safety: {} } },
    });

    const path = `/secured/user/saved/search/${stored.id}`;
    // Empty `searchParams` must drop the stored `bodyParams`: a change replaces the search, while
    // the id and the saved date stay. `toEqual` would fail on leftover parameters, which
    // `toMatchObject` would let pass.
    await bella('PUT', path, { ...sent, name: 'Renamed', searchParams: {} });
    const { body } = await bella<{ searches: unknown[] }>('GET', '/secured/user/saved/searches');
    expect(body.searches.at(-1)).toEqual({
      ...stored,
      name: 'Renamed',
      search: { path: 'condition=used' },
    });
    expect((await bella('DELETE', path)).status).toBe(204);
    expect((await bella('DELETE', path)).status).toBe(404);
  });

  it('merges what the profile form sends', async () => {
    // The address holds just a city, so the street in the answer shows that nested fields are
    // merged too.
    const changes = { firstname: 'Belle', address: { city: 'Tampa' } };
    expect((await bella('POST', '/secured/user/profile', changes)).body).toMatchObject({
      firstname: 'Belle',
      lastname: 'Testbuyer',
      address: { street: '2 Sample Street', city: 'Tampa' },
    });
    expect((await bella('GET', '/secured/user')).body).toMatchObject({ firstname: 'Belle' });
  });

  it('answers 401 to an expired token and 404 once it is deleted', async () => {
    // A caller without an account uses the control route to end the tokens that `bella` still
    // holds.
    await (
      await callerOf(sandbox)
    )('POST', '/sandbox/session', { email: EMAIL, expire: true });
    expect((await bella('GET', '/secured/user')).status).toBe(401);

    // The old caller would go on getting 401, so a new one is needed to see the 404 of a deleted
    // account.
    bella = await callerOf(sandbox, EMAIL);
    await bella('DELETE', '/secured/user');
    expect((await bella('GET', '/secured/user')).status).toBe(404);
  });
});
