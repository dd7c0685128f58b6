/*
 * Binds the legal screen to the title and configured address of the terms.
 */
import { setting } from '@/platform/settings';

import { LegalScreen } from './LegalScreen';

export const TermsAndConditions = () => (
  <LegalScreen title="Terms & Conditions" url={setting('TERMS_URL')} />
);
