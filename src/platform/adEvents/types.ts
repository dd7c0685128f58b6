export interface AdEvents {
  setAdvertiserTracking(isOn: boolean): Promise<void>;
  logEvent(name: string, params: Record<string, string | number>): Promise<void>;
}
