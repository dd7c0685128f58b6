// The parameters must accept those of any function.
export type Operations = Record<string, (...args: never[]) => Promise<unknown>>;

export interface StandInTools {
  /** The operations as they are, each call noted under the service's name. */
  recorded: <T extends Operations>(service: string, operations: T) => T;
  /** Notes a call that answers at once. */
  note: (name: string, ...args: unknown[]) => void;
  /** What a test wants answered, else the fallback. */
  testValue: <T>(name: string, fallback: T) => T;
  /** Subscribes to an event that tests emit; returns the unsubscribe function. */
  onTestEvent: <T>(event: string, listener: (data: T) => void) => () => void;
}
