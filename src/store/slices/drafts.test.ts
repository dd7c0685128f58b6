/*
 * Replays lists of actions through the drafts reducer, from its initial state, to pin down what a
 * sign-out leaves behind.
 */
import {
  deleteUserAccountSuccess,
  logoutUserSuccess,
  onPromptAuthExpiration,
} from './auth/actions';
import { drafts, leadProgress, messageTyped } from './drafts';

const expiry = onPromptAuthExpiration(true);

test.each([
  ['a sign-out', [], {}],
  ['an expired session', [expiry], { 7: 'Hello' }],
  ['a deleted account whose last request is refused', [deleteUserAccountSuccess(), expiry], {}],
])('the drafts that are left after %s', (_end, events, left) => {
  const steps = [messageTyped('7', 'Hello'), ...events, logoutUserSuccess()];
  expect(steps.reduce(drafts, undefined)?.messages).toEqual(left);
});

test('a message that fails after its writer has left leaves no trace', () => {
  // Without a progress, the last action reports a failure. No draft is marked 'sending' by then,
  // so the reducer returns its state unchanged.
  const steps = [leadProgress('7', 'sending'), logoutUserSuccess(), leadProgress('7')];
  expect(steps.reduce(drafts, undefined)?.leads).toEqual({});
});
