import { links } from '@/platform/links';
import { setting } from '@/platform/settings';

/** Opens the app's own page in the store, which is found by the app's name. */
export const openStorePage = (): Promise<void> => {
  const url = new URL(setting('STORE_PAGE_URL'));
  url.searchParams.set('id', setting('APP_PACKAGE'));
  return links.open(url.href);
};
