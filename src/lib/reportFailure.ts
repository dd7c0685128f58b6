import { crashReports } from '@/platform/crashReports';

/** Reports what the app lived through in words of its own; the cause tells whether it is a fault. */
export const reportFailure = (text: string, cause?: unknown): void => {
  crashReports.recordError(new Error(text, { cause })).catch(() => {});
};
