import type { ListingEdits } from '@packages/seller';
import { useState } from 'react';

import { useAppStore } from '@/store/hooks';
import { listingLeft } from '@/store/slices/drafts';

/** Edits outlive a session that the server ends: the same user finds them after signing in again. */
export const useInterruptedEdits = (listingId: string) => {
  const { dispatch, getState } = useAppStore();
  const [edits] = useState(() => getState().drafts.listings[listingId]);
  const onLeave = (left: ListingEdits) => void dispatch(listingLeft(listingId, left));
  return { edits, onLeave };
};
