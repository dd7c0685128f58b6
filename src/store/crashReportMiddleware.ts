import type { Middleware } from '@reduxjs/toolkit';

import { crashReports } from '@/platform/crashReports';

/** Reports what a reducer or the first step of an asynchronous action throws. */
export const crashReportMiddleware: Middleware = () => (next) => (action) => {
  try {
    return next(action);
  } catch (error) {
    const context = error instanceof Error ? error.message : String(error);
    crashReports.recordError(error, context).catch(() => {});
    throw error;
  }
};
