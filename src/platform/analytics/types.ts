export type EventParams = Record<string, unknown>;

export interface Analytics {
  logEvent(name: string, params?: EventParams): Promise<void>;
  logScreenView(params: { screen_name: string; screen_class: string }): Promise<void>;
  logSignUp(params: { method: string }): Promise<void>;
  logCampaignDetails(params: CampaignDetails): Promise<void>;
  setUserId(id: string | null): Promise<void>;
  setUserProperty(name: string, value: string | null): Promise<void>;
  /** Replaces the previous defaults; every later event carries these parameters. */
  setDefaultEventParameters(params: EventParams): Promise<void>;
  /** May be empty. */
  getAppInstanceId(): Promise<string>;
  /** Starts collection, which a fresh install holds back until the user's campaign is known. */
  releaseGate(): Promise<void>;
}

export interface CampaignDetails {
  source: string;
  medium: string;
  campaign: string;
  term?: string;
  content?: string;
}
