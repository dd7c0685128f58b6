import { setting } from '@/platform/settings';

import { marketing as standIn } from './standIn';

type Native = typeof import('./native');

// A native SDK fails on import in a build that lacks it.
export const marketing = setting('ITERABLE_API_KEY')
  ? (require('./native') as Native).marketing
  : standIn;
