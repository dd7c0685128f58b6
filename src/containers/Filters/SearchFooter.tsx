import { useMemo } from 'react';

import { useAppSelector } from '@/store/hooks';
import type { BottomTabType } from '@/utils/search/chipIds';
import { DEFAULT_SEARCH_PARAMS } from '@/utils/search/searchFields';
import { buildLocationParams } from '@/utils/search/searchRequest';

import { BottomTabRenderer } from './sheets/BottomTabRenderer';
import { useFilterContext } from './state/FilterContext';
import { resolveFilterState } from './state/resolveFilterState';

interface Props {
  saveSearchVisible: BottomTabType | null;
  onHideTabRenderer: () => void;
}

/** The sheets of the filters screen: they see the search as it is being edited. */
export const SearchFooter = ({ saveSearchVisible, onHideTabRenderer }: Props) => {
  const { currentQueryParams } = useFilterContext();
  const location = useAppSelector(({ app }) => app.permissions.location);
  const searchParams = useMemo(
    () => ({
      ...DEFAULT_SEARCH_PARAMS,
      ...resolveFilterState(currentQueryParams).queryParams,
      ...buildLocationParams(location, currentQueryParams.useCurrentLocation, false),
    }),
    [currentQueryParams, location],
  );
  return (
    <BottomTabRenderer
      showBottomTab={saveSearchVisible}
      onHide={onHideTabRenderer}
      searchParams={searchParams}
    />
  );
};
