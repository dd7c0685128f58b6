/** As the consent service's notice names them. */
export type Purpose = 'analytics' | 'marketing' | 'functional';

export type Purposes = Record<string, { enabled: boolean }>;

/** What the consent service offers. */
export interface ConsentService {
  /** Resolves when the service is ready. */
  initialise(apiKey: string, noticeId: string): Promise<void>;
  /** Such as "gdpr"; "none" where no law asks for consent. */
  getRegulation(): Promise<string>;
  shouldCollectStatus(): Promise<boolean>;
  agreeToAll(): Promise<void>;
  /** Shows the notice when the user has still to answer. */
  setUpInterface(): Promise<void>;
  showNotice(): Promise<void>;
  showPreferences(): Promise<void>;
  /** No purposes while the user's choice is missing or incomplete. */
  getUserStatus(): Promise<{ purposes: Purposes }>;
  onChanged(listener: () => void): () => void;
}
