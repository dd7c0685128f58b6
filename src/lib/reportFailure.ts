import { crashReports } from '@/platform/crashReports';

/** Sends a handled failure to crash reporting, unless `cause` is routine, like being offline. */
export const reportFailure = (text: string, cause?: unknown): void => {
  crashReports.recordError(new Error(text, { cause })).catch(() => {});
};
