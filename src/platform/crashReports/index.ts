import { setting } from '@/platform/settings';

import { crashReports as standIn } from './standIn';

type Native = typeof import('./native');

// A native SDK fails on import in a build that lacks it.
export const crashReports = setting('FIREBASE_SERVICES_FILE')
  ? (require('./native') as Native).crashReports
  : standIn;
export type * from './types';
