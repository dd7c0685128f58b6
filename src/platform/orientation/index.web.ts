import { onTestEvent, recorded } from '@/platform/standIn';

import type { Orientation } from './types';

export const orientation: Orientation = {
  ...recorded('device.orientation', { lock: async () => {} }),
  onChange: (listener) => onTestEvent('orientation', listener),
};
export type * from './types';
