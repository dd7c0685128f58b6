/*
 * Shows the help page for private sellers, giving the shared seller screen its contact details and
 * passing a mailto: or tel: link to openLink when the address or the number is pressed.
 */
import { SupportScreenBase } from '@packages/seller';

import { Header } from '@/components/layout/Header';
import { ScreenLayout } from '@/containers/ScreenLayout/ScreenLayout';
import { openLink } from '@/lib/openLink';
import { setting } from '@/platform/settings';

/**
 * Read once, when the module loads, so a setting that changes later does not reach this screen.
 */
const CUSTOMER_SUPPORT_EMAIL = setting('SUPPORT_EMAIL');
const CUSTOMER_SUPPORT_NUMBER = setting('SUPPORT_PHONE');
const SUPPORT_HOURS = '(9:00 am - 5:30 pm Eastern, Monday - Friday)';

/** Help for private sellers. */
export const SupportScreen = () => (
  <ScreenLayout>
    <Header title="FAQ & Support" variant="newPrimary" capitaliseTitle={false} atStart={false} />
    <SupportScreenBase
      customerSupportEmail={CUSTOMER_SUPPORT_EMAIL}
      customerSupportNumber={CUSTOMER_SUPPORT_NUMBER}
      supportHours={SUPPORT_HOURS}
      onEmailPress={() => openLink(`mailto:${CUSTOMER_SUPPORT_EMAIL}`)}
      onPhoneNumberPress={() => openLink(`tel:${CUSTOMER_SUPPORT_NUMBER}`)}
    />
  </ScreenLayout>
);
