import { inAppBrowser } from '@/platform/inAppBrowser';
import { setting } from '@/platform/settings';

/** The web site's page of the user's own boats. The system would hand its address back to the app. */
export const openBoatsForSaleURL = (): void => {
  inAppBrowser.open(`${setting('WEB_SITE_BASE_URL')}/myboats/tab/boatsForSale/`).catch(() => {});
};
