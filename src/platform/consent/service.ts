import { setting } from '@/platform/settings';

import { consent as standIn } from './standIn';

type Native = typeof import('./native');

// A build that lacks one of the keys lacks the native module, too.
export const consent =
  setting('CONSENT_API_KEY') && setting('CONSENT_NOTICE_ID')
    ? (require('./native') as Native).consent
    : standIn;
