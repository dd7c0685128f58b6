/*
 * Binds the legal screen to the privacy policy's title and configured address.
 */
import { setting } from '@/platform/settings';

import { LegalScreen } from './LegalScreen';

export const PrivacyPolicy = () => (
  <LegalScreen title="Privacy Policy" url={setting('PRIVACY_URL')} />
);
