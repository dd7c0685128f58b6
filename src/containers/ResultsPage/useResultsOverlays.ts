import { useCallback, useMemo, useState } from 'react';

import { BOTTOM_TAB_TYPE, type BottomTabType } from '@/utils/search/chipIds';
import type { FilterAnchorId } from '@/utils/search/searchFields';

import { useResultsRoute } from './search/useResultsRoute';

type OpenFilters = {
  /** The section at which the filters screen opens. */
  anchorId?: FilterAnchorId;
  /** The filters screen starts from the default search instead of the current one. */
  isNewSearch?: boolean;
};
type Overlay = { filters?: OpenFilters; sheet?: BottomTabType };

const NEW_SEARCH: Overlay = { filters: { isNewSearch: true } };

/** The filters screen or the sheet that lies over the results. */
export const useResultsOverlays = () => {
  const { params, setParams } = useResultsRoute();
  const [pressed, setPressed] = useState<Overlay | null>(null);

  const isAskedFor = params.openFilters === true;
  const close = useCallback(() => {
    setPressed(null);
    if (isAskedFor) setParams({ openFilters: false });
  }, [isAskedFor, setParams]);

  const actions = useMemo(() => {
    // Of two quick presses the first one counts.
    const open = (overlay: Overlay) => setPressed((current) => current ?? overlay);
    return {
      openFilters: () => open({ filters: {} }),
      openSort: () => open({ sheet: BOTTOM_TAB_TYPE.SORT }),
      openSaveSearch: () => open({ sheet: BOTTOM_TAB_TYPE.SAVE_SEARCH }),
      openPlace: ({ anchor, sheet }: { anchor?: FilterAnchorId; sheet?: BottomTabType }) => {
        if (sheet) open({ sheet });
        else if (anchor) open({ filters: { anchorId: anchor } });
      },
    };
  }, []);
  const { filters, sheet = null } = (isAskedFor ? NEW_SEARCH : pressed) ?? {};
  return { filters, sheet, close, ...actions };
};
