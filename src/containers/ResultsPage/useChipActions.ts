/*
 * Gives the filter chips their two handlers. A press logs an analytics event and then passes the
 * place behind the chip to the caller's `openPlace`; a removal goes to the store by way of
 * `removeChip`. The press handler is renewed only when `openPlace` changes, so callers should pass
 * a stable function.
 */
import { useCallback } from 'react';

import { useAppDispatch } from '@/store/hooks';
import {
  ACTION_TYPE,
  DETAILED_PAGE,
  FIREBASE_EVENTS,
  sendEvent,
  SITE_PLACE,
} from '@/utils/analytics';
import { getChipPlace } from '@/utils/search/chipIds';

import type { FilterChip } from './chips/buildChips';
import { removeChip } from './chips/removeChip';

/** What pressing a chip and taking it off do. */
export const useChipActions = (openPlace: (place: ReturnType<typeof getChipPlace>) => void) => {
  const dispatch = useAppDispatch();
  const handlePressChip = useCallback(
    ({ id }: FilterChip) => {
      // The label is the id with each underscore turned into a space: `a_b` is reported as `a b`.
      sendEvent(FIREBASE_EVENTS.INTERNAL_LINK, {
        action_type: ACTION_TYPE.QUICK_FILTER_PILLS,
        action_label: id.replaceAll('_', ' '),
        detailed_page_name: DETAILED_PAGE.SEARCH_RESULTS_SCREEN,
        ...SITE_PLACE.LISTINGS,
      });
      openPlace(getChipPlace(id));
    },
    [openPlace],
  );
  const handleRemoveChip = useCallback(
    ({ id }: FilterChip) => void dispatch(removeChip(id)),
    [dispatch],
  );
  return { handlePressChip, handleRemoveChip };
};
