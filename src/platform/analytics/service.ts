import { setting } from '@/platform/settings';

import { analytics as standIn } from './standIn';

type Native = typeof import('./native');

// A native SDK fails on import in a build that lacks it.
export const analytics = setting('FIREBASE_SERVICES_FILE')
  ? (require('./native') as Native).analytics
  : standIn;
