/*
 * Loads the app configuration under chosen environment variables and checks which settings it
 * accepts, lists and embeds. The configuration takes its settings from the environment while it is
 * being imported, so each check goes through a helper that imports it afresh. A refused
 * combination shows as an error thrown by that import.
 */
import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';

import type { ExpoConfig } from 'expo/config';

/**
 * Isolated modules make the configuration run again instead of coming from the registry. The old
 * environment returns even when the import throws, which the first test provokes on purpose.
 */
const read = (settings: Record<string, string>): ExpoConfig => {
  const before = process.env;
  process.env = { ...before, ...settings };
  try {
    let config: ExpoConfig | undefined;
    jest.isolateModules(() => {
      config = jest.requireActual('./app.config').default;
    });
    return config!;
  } finally {
    process.env = before;
  }
};

test('a build with a real address has no other, and no key, of the sandbox', () => {
  const { extra = {} } = read({});
  const ofSandbox = Object.keys(extra).filter((name) => extra[name].includes('{sandbox}'));
  const keys = ['LISTING_API_KEY', 'SIGN_IN_USER_POOL_ID', 'SIGN_IN_CLIENT_ID'];
  const names = [...ofSandbox, ...keys];
  const real = Object.fromEntries(names.map((name) => [name, 'https://quaymart.example']));
  expect(read(real).extra).toMatchObject(real);
  // An empty value falls back to the sandbox's default, so each round leaves exactly one name
  // unset.
  for (const name of ['TERMS_URL', ...keys]) {
    expect(() => read({ ...real, [name]: '' })).toThrow(name);
  }
});

test('`.env.example`, by which the checks reset the settings, names each of them', () => {
  const listed = Object.keys(parseEnv(readFileSync('.env.example', 'utf8')));
  expect(listed).toEqual(expect.arrayContaining(Object.keys(read({}).extra!)));
});

test('the app does not carry the key that signs it', () => {
  const config = read({ SIGNING_STORE_FILE: 'release.keystore', SIGNING_PASSWORD: 'hunter2' });
  expect(JSON.stringify(config)).not.toContain('hunter2');
});
