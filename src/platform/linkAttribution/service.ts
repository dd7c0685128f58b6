import { setting } from '@/platform/settings';

import { linkAttribution as standIn } from './standIn';

type Native = typeof import('./native');

// A native SDK fails on import in a build that lacks it.
export const linkAttribution = setting('BRANCH_KEY')
  ? (require('./native') as Native).linkAttribution
  : standIn;
