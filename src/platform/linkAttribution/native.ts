import branch, { BranchEvent } from 'react-native-branch';

import type { LinkAttribution } from './types';

export const linkAttribution: LinkAttribution = {
  subscribe: (callbacks) => branch.subscribe(callbacks),
  getLatestReferringParams: () => branch.getLatestReferringParams(),
  logStandardEvent: async (name, details) => {
    await new BranchEvent(name, undefined, details).logEvent();
  },
};
