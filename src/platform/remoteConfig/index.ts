import { setting } from '@/platform/settings';

import { remoteConfig as standIn } from './standIn';

type Native = typeof import('./native');

// A native SDK fails on import in a build that lacks it.
export const remoteConfig = setting('FIREBASE_SERVICES_FILE')
  ? (require('./native') as Native).remoteConfig
  : standIn;
export type * from './types';
