import branch, { BranchEvent } from 'react-native-branch';

import { onRefusal } from '@/platform/consent/refusals';

import type { LinkAttribution, ReferringParams } from './types';

// Links still open then.
onRefusal('marketing', (isRefused) => branch.disableTracking(isRefused));

let tell = (_params: ReferringParams | null) => {};
/** What belongs to this start. Until it is known, the SDK answers with the last start's. */
const referringParams = new Promise<ReferringParams | null>((resolve) => {
  tell = resolve;
});

export const linkAttribution: LinkAttribution = {
  subscribe: ({ onOpenStart, onOpenComplete }) =>
    branch.subscribe({
      onOpenStart,
      onOpenComplete: (opened) => {
        onOpenComplete(opened);
        tell((!opened.error && opened.params) || null);
      },
    }),
  getLatestReferringParams: () => referringParams,
  logStandardEvent: async (name, details) => {
    await new BranchEvent(name, undefined, details).logEvent();
  },
};
