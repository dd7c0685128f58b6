import { setting } from '@/platform/settings';

/** The app's own page in the store. */
export const getStoreUrl = (): string => {
  const url = new URL(setting('STORE_PAGE_URL'));
  url.searchParams.set('id', setting('APP_PACKAGE'));
  return url.href;
};
