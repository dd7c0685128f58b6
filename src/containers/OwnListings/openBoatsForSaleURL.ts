import { links } from '@/platform/links';
import { setting } from '@/platform/settings';

/** The web site's page of the user's own boats. */
export const openBoatsForSaleURL = (): void => {
  links.open(`${setting('WEB_SITE_BASE_URL')}/myboats/tab/boatsForSale/`).catch(() => {});
};
