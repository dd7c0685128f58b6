/*
 * Stands in for Crashlytics with recorded operations that do nothing. Filtering and copying happen
 * before the recorded call, so a skipped error leaves no record.
 */
import { recorded } from '@/platform/standIn';

import { isFault } from './isFault';
import { plainError } from './plainError';
import type { CrashReports } from './types';

const service = recorded('firebase', {
  log: async (_text: string) => {},
  recordError: async (_error: Error, _context?: string) => {},
});

export const crashReports: CrashReports = {
  log: service.log,
  recordError: async (error, context) => {
    if (isFault(error)) await service.recordError(plainError(error), context);
  },
};
