/*
 * Keeps the original error as `cause` and ignores failed reporting.
 */
import { crashReports } from '@/platform/crashReports';

export const reportFailure = (text: string, error: unknown): void => {
  crashReports.recordError(new Error(`${text} ${error}`, { cause: error })).catch(() => {});
};
