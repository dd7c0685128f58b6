import { crashReports } from '@/platform/crashReports';
import { links } from '@/platform/links';

/** Opens a link through the system. If no app can open it, the error is only reported. */
export const openLink = (address: string): void => {
  links.open(address).catch((error) => crashReports.recordError(error).catch(() => {}));
};
