import branch, { BranchEvent } from 'react-native-branch';

import { onRefusal } from '@/platform/consent/refusals';

import type { LinkAttribution, ReferringParams } from './types';

// Links still open the app while tracking is disabled.
onRefusal('marketing', (isRefused) => branch.disableTracking(isRefused));

let tell = (_params: ReferringParams | null) => {};
/** The parameters of this launch. Asked too early, the SDK would return the previous launch's. */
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
