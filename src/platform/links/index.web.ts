import { onTestEvent, recorded, testValue } from '@/platform/standIn';

import type { Links } from './types';

const OWN_LINK = /^quaymart:/i;
const listeners = new Set<(url: string) => void>();
const arrive = (url: string) => {
  for (const listener of [...listeners]) listener(url);
};
onTestEvent<{ url: string }>('link', ({ url }) => arrive(url));

export const links: Links = {
  ...recorded('device.links', {
    getLaunchLink: async () => testValue<string | null>('launchLink', null),
    canOpen: async (_url: string) => true,
    open: async (url: string) => {
      if (OWN_LINK.test(url)) arrive(url);
      else if (/^https?:/i.test(url)) globalThis.open?.(url, '_blank', 'noopener');
    },
  }),
  onLink: (listener) => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};
export type * from './types';
