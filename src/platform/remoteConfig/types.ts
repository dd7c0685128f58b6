export interface RemoteConfig {
  setMinimumFetchInterval(ms: number): Promise<void>;
  setDefaults(values: Record<string, string | number | boolean>): Promise<void>;
  /** True when newer values were taken over. */
  fetchAndActivate(): Promise<boolean>;
  getAll(): Promise<Record<string, string>>;
  /** The value or its default, "" without either. */
  getValue(key: string): Promise<string>;
}
