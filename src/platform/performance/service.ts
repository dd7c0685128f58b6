import { setting } from '@/platform/settings';

import { performance as standIn } from './standIn';

type Native = typeof import('./native');

// A native SDK fails on import in a build that lacks it.
export const performance = setting('FIREBASE_SERVICES_FILE')
  ? (require('./native') as Native).performance
  : standIn;
