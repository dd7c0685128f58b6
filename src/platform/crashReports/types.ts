export interface CrashReports {
  /** Adds a line to the log that goes with the next report. */
  log(text: string): Promise<void>;
  /**
   * Reports an error that the app lived through, with its name, message and stack only; a request
   * that got no answer is none.
   */
  recordError(error: unknown, context?: string): Promise<void>;
}
