export type MarketingFields = Record<string, unknown>;

export interface MarketingConfig {
  allowedProtocols: string[];
  autoPushRegistration: boolean;
  /** A link that the service opened; `source` is "push", "appLink" or "inApp". */
  onLink: (url: string, source: string) => void;
  /** Gives the web token of a signed-in user. */
  getToken?: () => Promise<string>;
}

export interface InAppMessage {
  customPayload: MarketingFields;
  read: boolean;
  /** Milliseconds since the epoch. */
  createdAt: number;
}

export interface Marketing {
  /** True when the service has started. */
  initialise(key: string, config: MarketingConfig): Promise<boolean>;
  setEmail(email: string | null): Promise<void>;
  getEmail(): Promise<string | null>;
  updateUser(fields: MarketingFields): Promise<void>;
  /** No more pushes to this device for the current user. */
  disableDevice(): Promise<void>;
  getDeviceId(): Promise<string>;
  trackEvent(name: string, fields: MarketingFields): Promise<void>;
  getLastPushPayload(): Promise<MarketingFields | null>;
  /** The messages are never shown by themselves. */
  getInAppMessages(): Promise<InAppMessage[]>;
  markRead(message: InAppMessage): Promise<void>;
  removeMessage(message: InAppMessage): Promise<void>;
  /** Follows one of the service's own links; its target arrives as a link. */
  openTrackedLink(url: string): Promise<void>;
}
