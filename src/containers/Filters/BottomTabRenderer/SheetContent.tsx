/*
 * Picks the content of a bottom sheet by its kind: a quick filter, the sort page or the form for
 * saving a search. Each of them receives close, and thus ends by dismissing the sheet around it.
 */
import { useMemo } from 'react';

import { BOTTOM_TAB_TYPE, type BottomTabType } from '@/utils/search/chipIds';

import { isQuickFilter, QuickFilterSheet } from '../QuickFilterSheet';
import {
  convertProcessedQueryToSelectedOptions,
  convertSearchParamsToSelectedOptions,
  SaveSearch,
} from '../SaveSearch';
import { NewSortingPage } from '../SortSheet';
import type { BottomTabRendererProps } from './types';
import { useApplyQuickFilter } from './useApplyQuickFilter';

interface Props extends Omit<BottomTabRendererProps, 'showBottomTab' | 'onHide'> {
  kind: BottomTabType;
  close: () => void;
}

/**
 * Kept outside the component so that the default for onApplySort is the same function on every
 * render.
 */
const ignore = () => {};

export const SheetContent = ({
  kind,
  close,
  query,
  searchParams,
  previousSelectedSort,
  onApplySort = ignore,
  isLikedBoats = false,
}: Props) => {
  const applyQuickFilter = useApplyQuickFilter();
  // If both are given, searchParams win over query; with neither, the options are those of an
  // empty query.
  const savedOptions = useMemo(
    () =>
      searchParams
        ? convertSearchParamsToSelectedOptions(searchParams)
        : convertProcessedQueryToSelectedOptions(query ?? {}),
    [query, searchParams],
  );

  // Quick filters are handled before the switch, which is left with the other kinds.
  if (isQuickFilter(kind)) {
    return (
      <QuickFilterSheet
        filter={kind}
        onPressCancel={close}
        onPressApply={(payload) => {
          applyQuickFilter(payload);
          close();
        }}
      />
    );
  }
  switch (kind) {
    case BOTTOM_TAB_TYPE.SORT:
      return (
        <NewSortingPage
          selectedSort={previousSelectedSort}
          onApplySort={onApplySort}
          isLikedBoats={isLikedBoats}
          onHide={close}
        />
      );
    case BOTTOM_TAB_TYPE.SAVE_SEARCH:
      return <SaveSearch queryOptions={savedOptions} onHide={close} />;
    // A kind without content here leaves the sheet empty.
    default:
      return null;
  }
};
