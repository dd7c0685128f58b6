/*
 * Stands in for the link service without an SDK; a `branchOpen` test event plays the part of an
 * opened link.
 */
import { note, onTestEvent, recorded, testValue } from '@/platform/standIn';

import type { LinkAttribution, OpenCallbacks, ReferringParams } from './types';

type Opened = Parameters<OpenCallbacks['onOpenComplete']>[0];

export const linkAttribution: LinkAttribution = {
  ...recorded('branch', {
    getLatestReferringParams: async () => testValue<ReferringParams>('referringParams', {}),
    logStandardEvent: async () => {},
  }),
  subscribe: ({ onOpenStart, onOpenComplete }) => {
    note('branch.subscribe');
    return onTestEvent<Opened>('branchOpen', (opened) => {
      // An event without a uri, such as one that carries just an error, skips the start callback
      // but still completes.
      if (opened.uri) onOpenStart({ uri: opened.uri });
      onOpenComplete(opened);
    });
  },
};
