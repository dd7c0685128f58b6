/** Among them "+url", "$canonical_url", "+clicked_branch_link", "~campaign" and "~tags". */
export type ReferringParams = Record<string, unknown>;

export interface OpenCallbacks {
  onOpenStart: (event: { uri: string }) => void;
  onOpenComplete: (event: {
    uri?: string;
    error?: string | null;
    params?: ReferringParams;
  }) => void;
}

export interface LinkAttribution {
  subscribe(callbacks: OpenCallbacks): () => void;
  /** What the link service knows of the link that started the app. */
  getLatestReferringParams(): Promise<ReferringParams | null>;
  logStandardEvent(name: string, details?: { customData: Record<string, string> }): Promise<void>;
}
