export interface Links {
  /** The link that started the app, if one did. */
  getLaunchLink(): Promise<string | null>;
  onLink(listener: (url: string) => void): () => void;
  canOpen(url: string): Promise<boolean>;
  /** Hands an address to the system: a page, a mail, a call, or the app itself. */
  open(url: string): Promise<void>;
}
