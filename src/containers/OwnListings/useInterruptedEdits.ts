import type { ListingEdits } from '@packages/seller';
import { useState } from 'react';

import { useAppStore } from '@/store/hooks';

let kept: { email: string; listingId: string; edits: ListingEdits } | undefined;

/**
 * Edits outlive a session that the server ends: the same user finds them after signing in again.
 * They never leave the memory.
 */
export const useInterruptedEdits = (listingId: string) => {
  const { getState } = useAppStore();
  const [edits] = useState(() =>
    kept?.email === getState().auth.user.email && kept.listingId === listingId
      ? kept.edits
      : undefined,
  );
  const onLeave = (left: ListingEdits) => {
    const { promptAuthExpiration, user } = getState().auth;
    kept = promptAuthExpiration ? { email: user.email, listingId, edits: left } : undefined;
  };
  return { edits, onLeave };
};
