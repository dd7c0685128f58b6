import { inAppBrowser } from '@/platform/inAppBrowser';
import { setting } from '@/platform/settings';

import { loggers } from '../logging';

/** Tells the lender where the applicant comes from. */
const REFERRAL = new URLSearchParams({
  purpose: 'Boat',
  source: '101458',
  subsource: '270',
  utm_source: 'quaymart',
  utm_medium: 'internalreferral',
  utm_campaign: 'QMMAFinancePage',
  utm_content: 'prequalapplycta',
});

/** Opens the loan application. Completes when the user has closed it, and never fails. */
export async function openFinancingWebview(): Promise<void> {
  try {
    if (!(await inAppBrowser.isAvailable())) return;
    const page = `${setting('WEB_SITE_BASE_URL')}/boat-loans/apply/?${REFERRAL}`;
    await inAppBrowser.openAuthSession(page, '', {
      dismissButtonStyle: 'done',
      showTitle: false,
      enableUrlBarHiding: true,
      enableDefaultShare: false,
      forceCloseOnRedirection: false,
      showInRecents: true,
      ephemeralWebSession: true,
    });
  } catch (error) {
    loggers.corvex.log(`Error opening inAppBrowser ${error}`);
  }
}
