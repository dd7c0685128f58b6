import { useCallback, useMemo, useState } from 'react';

import type { FilterAnchorId } from '@/containers/Filters/anchors/filterAnchors';
import { BOTTOM_TAB_TYPE, type BottomTabType } from '@/utils/search/chipIds';

import { useResultsRoute } from './searchBinding';

type OpenFilters = {
  /** The section they are opened at. */
  anchorId?: FilterAnchorId;
  /** They begin with the default search, not with the current one. */
  isNewSearch?: boolean;
};

const NEW_SEARCH: OpenFilters = { isNewSearch: true };

/** The filters screen or the sheet that lies over the results. */
export const useResultsOverlays = () => {
  const { params, setParams } = useResultsRoute();
  const [pressed, setPressed] = useState<OpenFilters | null>(null);
  const [sheet, setSheet] = useState<BottomTabType | null>(null);

  const isAskedFor = params.openFilters === true;
  const closeFilters = useCallback(() => {
    setPressed(null);
    if (isAskedFor) setParams({ openFilters: false });
  }, [isAskedFor, setParams]);

  const openPlace = useCallback(
    ({ anchor, sheet: kind }: { anchor?: FilterAnchorId; sheet?: BottomTabType }) => {
      if (kind) setSheet(kind);
      else if (anchor) setPressed({ anchorId: anchor });
    },
    [],
  );
  const actions = useMemo(
    () => ({
      openFilters: () => setPressed({}),
      openSort: () => setSheet(BOTTOM_TAB_TYPE.SORT),
      openSaveSearch: () => setSheet(BOTTOM_TAB_TYPE.SAVE_SEARCH),
      closeSheet: () => setSheet(null),
    }),
    [],
  );
  const filters = isAskedFor ? NEW_SEARCH : pressed;
  return { filters, sheet, openPlace, closeFilters, ...actions };
};
