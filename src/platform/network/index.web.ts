import { onTestEvent, testValue } from '@/platform/standIn';

import type { Network } from './types';

const getState = () => testValue<boolean | null>('network', globalThis.navigator?.onLine ?? true);

export const network: Network = {
  getState,
  onChange: (listener) => {
    const tell = () => listener(getState());
    const stopTest = onTestEvent('value:network', tell);
    const events = ['online', 'offline'] as const;
    for (const event of events) globalThis.addEventListener?.(event, tell);
    return () => {
      stopTest();
      for (const event of events) globalThis.removeEventListener?.(event, tell);
    };
  },
};
export type * from './types';
