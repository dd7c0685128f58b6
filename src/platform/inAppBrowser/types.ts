export interface BrowserOptions {
  showTitle?: boolean;
  /** The address bar hides while scrolling. */
  enableUrlBarHiding?: boolean;
  enableDefaultShare?: boolean;
  forceCloseOnRedirection?: boolean;
  showInRecents?: boolean;
  /** The session is private and leaves nothing behind. */
  ephemeralWebSession?: boolean;
  dismissButtonStyle?: 'done' | 'close' | 'cancel';
}

export type BrowserResult =
  { type: 'success'; url: string } | { type: 'cancel' | 'dismiss'; url?: undefined };

export interface InAppBrowser {
  isAvailable(): Promise<boolean>;
  /** Resolves when the user has closed the page. */
  open(url: string, options?: BrowserOptions): Promise<BrowserResult>;
  /** Ends with "success" when the page reaches the redirect link. */
  openAuthSession(
    url: string,
    redirectUrl: string,
    options?: BrowserOptions,
  ): Promise<BrowserResult>;
  close(): Promise<void>;
}
