export interface CrashReports {
  /** Adds a line to the log that goes with the next report. */
  log(text: string): Promise<void>;
  /**
   * Reports a non-fatal error, with its name, message and stack only. Requests that got no response
   * are not reported.
   */
  recordError(error: unknown, context?: string): Promise<void>;
}
