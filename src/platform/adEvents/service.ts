import { setting } from '@/platform/settings';

import { adEvents as standIn } from './standIn';

type Native = typeof import('./native');

// A native SDK fails on import in a build that lacks it.
export const adEvents = setting('FACEBOOK_APP_ID')
  ? (require('./native') as Native).adEvents
  : standIn;
