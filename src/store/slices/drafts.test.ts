import type { AuthUserRecord } from '@/utils/session';

import { authSuccess, logoutUserSuccess } from './auth/actions';
import { drafts, draftsFound, leadProgress } from './drafts';

const signInOf = (email: string) => authSuccess({ user: { email } } as AuthUserRecord);

test.each([
  ['the writer', 'bella@test.example', ['7']],
  ['anybody else', 'sam@test.example', []],
])('drafts that the device has kept are there for %s', (_who, email, boats) => {
  const kept = { leads: { 7: { typed: { phone: '5550101111' } } }, messages: {} };
  const found = draftsFound({ ...kept, writer: 'bella@test.example' });
  const start = drafts(undefined, { type: 'START' } as never);
  const foundFirst = drafts(drafts(start, found), signInOf(email));
  const signedInFirst = drafts(drafts(start, signInOf(email)), found);
  expect([foundFirst, signedInFirst].map(({ leads }) => Object.keys(leads))).toEqual([
    boats,
    boats,
  ]);
});

test('a message that fails after its writer has left leaves no trace', () => {
  const steps = [leadProgress('7', 'sending'), logoutUserSuccess(), leadProgress('7')];
  expect(steps.reduce(drafts, undefined)?.leads).toEqual({});
});
