import type { BrowserOptions } from './types';

/** For pages on which people enter what is private. */
export const PRIVATE_SESSION: BrowserOptions = {
  showTitle: false,
  enableUrlBarHiding: true,
  enableDefaultShare: false,
  forceCloseOnRedirection: false,
  showInRecents: true,
  ephemeralWebSession: true,
};
