/*
 * Checks that everyday network failures stay out of the crash reports, both on their own and as
 * the cause of another error.
 */
import { AxiosError } from 'axios';

import { SignInError } from '@/platform/signIn';
import { testDoor } from '@/platform/testDoor';

import { crashReports } from '.';

const OFFLINE = Object.assign(new Error(), { name: 'NetworkError' });

test.each([
  ['a request without an answer', new AxiosError('Network Error', AxiosError.ERR_NETWORK), 0],
  ['a service without an answer', SignInError.from(OFFLINE), 0],
  ['a refusal', new AxiosError('Failed', AxiosError.ERR_BAD_RESPONSE), 1],
  ['any other error', new TypeError('undefined is not a function'), 1],
])('%s, and what it led to, makes reports: %s, %i', async (_what, cause, reports) => {
  testDoor.clear();
  await crashReports.recordError(cause);
  await crashReports.recordError(new Error('Nothing to show', { cause }));
  // Two errors were recorded, the cause and its wrapper, so a `reports` of 1 means 2 calls.
  expect(testDoor.calls('firebase.recordError')).toHaveLength(2 * reports);
});
