/*
 * Checks that of three log calls only the error is recorded, and that request headers stay out of
 * the report's message.
 */
import { AxiosError, AxiosHeaders } from 'axios';

import { crashReports } from '@/platform/crashReports';

import { loggers } from './logging';

test('only errors become reports, without the tokens that hang on them', async () => {
  jest.useFakeTimers();
  const record = jest.spyOn(crashReports, 'recordError').mockResolvedValue();
  const headers = new AxiosHeaders({ Authorization: 'secret' });
  const failure = new AxiosError('Failed', undefined, { headers });

  loggers.auth.warn('warned');
  loggers.auth.info('informed');
  loggers.auth.error('Sign-in', failure, { failure, step: 2 });
  // The logger defers its work, so nothing is recorded until the timers run.
  expect(record).not.toHaveBeenCalled();
  await jest.runAllTimersAsync();

  // The failure shows up twice as bare text, once as an argument and once inside the object.
  expect(record.mock.calls).toEqual([
    [new Error('auth Sign-in AxiosError: Failed {"failure":"AxiosError: Failed","step":2}')],
  ]);
});
