/*
 * Checks which message is thrown and which is recorded when a request fails, and that an id is
 * encoded as one path segment. The failures are AxiosError objects built by hand, so no request is
 * sent. All tests share one spy in place of the crash recorder.
 */
import { AxiosError, AxiosHeaders } from 'axios';
import type { InternalAxiosRequestConfig } from 'axios';

import { crashReports } from '@/platform/crashReports';

import { addressPiece } from './addresses';
import { handleApiError, handleApiResponseError, handleQuaymartAPIError } from './apiErrors';

const record = jest.spyOn(crashReports, 'recordError').mockResolvedValue();

const failure = (message: string, data?: unknown) => {
  const config: InternalAxiosRequestConfig = { headers: new AxiosHeaders() };
  const response = { status: 404, statusText: '', headers: {}, config, data };
  // Without data there is no response at all, as when the network is down.
  return new AxiosError(message, undefined, config, undefined, data ? response : undefined);
};
const GONE = { statusCode: 404, error: 'Not Found', message: 'No such boat' };
const GONE_TEXT = '404 Not Found: No such boat';

// Forgets the calls but keeps the resolved value; the code under test calls catch on the returned
// promise.
beforeEach(() => record.mockClear());

// The last two columns are the message thrown and the message recorded. An override wins;
// otherwise an answered failure throws the default, or the backend's text if the default is empty,
// while other errors throw their own message.
test.each([
  ['answered', failure('Failed', GONE), 'Default', undefined, 'Default', GONE_TEXT],
  ['answered', failure('Failed', GONE), 'Default', 'Override', 'Override', GONE_TEXT],
  ['answered', failure('Failed', GONE), '', undefined, GONE_TEXT, GONE_TEXT],
  ['unanswered', failure('No network'), 'Default', undefined, 'No network', 'No network'],
  ['unanswered', failure('No network'), 'Default', 'Override', 'Override', 'No network'],
  ['other', new Error('Broken'), 'Default', undefined, 'Broken', 'Broken'],
  ['no error at all', 'text', undefined, undefined, 'Unknown error', undefined],
])(
  '%s: %s, default "%s", override "%s" throws "%s"',
  (_kind, apiError, defaultErrorMessage, overrideErrorMessage, thrown, recorded) => {
    expect(() =>
      handleQuaymartAPIError({ apiError, defaultErrorMessage, overrideErrorMessage, context: 'c' }),
    ).toThrow(expect.objectContaining({ message: thrown }));
    expect(record.mock.calls.map(([error]) => (error as Error).message)).toEqual(
      recorded === undefined ? [] : [recorded],
    );
    // What led to it decides whether it is a fault at all.
    const isKnown = (error: unknown) => [error, (error as Error).cause].includes(apiError);
    // A plain error is recorded as it is, a failed request as the cause of a new error.
    expect(record.mock.calls.every(([error]) => isKnown(error))).toBe(true);
  },
);

test('an error keeps its own message, even an empty one', () => {
  // Only null and undefined lead to the fallback.
  expect(handleApiError(new Error(''), 'Fallback').message).toBe('');
  expect(handleApiError(undefined, 'Fallback').message).toBe('Fallback');
  // What led to it decides whether a query tries again.
  const timeout = failure('Too slow');
  expect(handleApiError(timeout, 'Fallback').cause).toBe(timeout);
  expect(handleApiResponseError({ status: 'error', error: { message: 'No' } }, 'F')).toBe('No');
  expect(handleApiResponseError({ status: 'error' }, 'F')).toBe('F');
  // The backend's text counts only under the error status.
  expect(handleApiResponseError({ status: 'success', error: { message: 'No' } }, 'F')).toBe('F');
});

test('an id stays one piece of its address', () => {
  expect(addressPiece('1/../2?a=b&c')).toBe('1%2F..%2F2%3Fa%3Db%26c');
  // Encoding leaves dots unchanged, so "." and ".." would still act as path steps, and an empty id
  // would leave its segment blank.
  for (const id of ['', '.', '..']) expect(() => addressPiece(id)).toThrow();
});
