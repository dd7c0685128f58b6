/*
 * Shows which failures the crash report middleware sees: a throw during dispatch is reported and
 * thrown on, while a rejected promise passes through unreported.
 */
import { crashReports } from '@/platform/crashReports';
import { createHttpClient } from '@/utils/http';

import { configureStore } from './configureStore';

test('what an action throws at once is reported and reaches the caller; later failures are its own', async () => {
  // Has to resolve to a promise, because the middleware calls catch on the result.
  const report = jest.spyOn(crashReports, 'recordError').mockResolvedValue();
  const store = configureStore({}, createHttpClient({ baseURL: 'http://localhost' }));
  const broken = new Error('Broken');

  await expect(store.dispatch(async () => Promise.reject(broken))).rejects.toBe(broken);
  expect(report).not.toHaveBeenCalled();
  expect(() =>
    store.dispatch(() => {
      throw broken;
    }),
  ).toThrow(broken);
  expect(report.mock.calls).toEqual([[broken, 'Broken']]);
});
