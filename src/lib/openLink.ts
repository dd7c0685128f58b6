import { crashReports } from '@/platform/crashReports';
import { links } from '@/platform/links';

/** Hands a link to the system. One that nothing can open leaves a record, and the page as it is. */
export const openLink = (address: string): void => {
  links.open(address).catch((error) => crashReports.recordError(error).catch(() => {}));
};
