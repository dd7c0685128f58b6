export type EventParams = Record<string, unknown>;

export interface Analytics {
  logEvent(name: string, params?: EventParams): Promise<void>;
  logScreenView(params: { screen_name: string; screen_class: string }): Promise<void>;
  logSignUp(params: { method: string }): Promise<void>;
  logCampaignDetails(params: CampaignDetails): Promise<void>;
  setUserId(id: string | null): Promise<void>;
  setUserProperty(name: string, value: string | null): Promise<void>;
  /** Takes the place of the former ones; every later event carries them. */
  setDefaultEventParameters(params: EventParams): Promise<void>;
  /** May be empty. */
  getAppInstanceId(): Promise<string>;
  /** Lets the events go that wait for the link service to say where the user came from. */
  releaseGate(): Promise<void>;
}

export interface CampaignDetails {
  source: string;
  medium: string;
  campaign: string;
  term?: string;
  content?: string;
}
