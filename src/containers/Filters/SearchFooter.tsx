import { useMemo } from 'react';

import { useAppSelector } from '@/store/hooks';
import type { BottomTabType } from '@/utils/search/chipIds';
import { DEFAULT_SEARCH_PARAMS } from '@/utils/search/searchFields';
import { buildLocationParams } from '@/utils/search/searchRequest';

import { BottomTabRenderer } from './sheets/BottomTabRenderer';
import { useFilterContext } from './state/FilterContext';

interface Props {
  saveSearchVisible: BottomTabType | null;
  onHideTabRenderer: () => void;
}

/** The sheets of the filters screen: they see the search as it is being edited. */
export const SearchFooter = ({ saveSearchVisible, onHideTabRenderer }: Props) => {
  const { currentQueryParams, search } = useFilterContext();
  const lengthUnit = useAppSelector(({ settings }) => settings.settings.length);
  const location = useAppSelector(({ app }) => app.permissions.location);
  const searchParams = useMemo(
    () => ({
      ...DEFAULT_SEARCH_PARAMS,
      ...search.queryParams,
      ...buildLocationParams(location, currentQueryParams.useCurrentLocation, false),
      uom: lengthUnit,
    }),
    [search, currentQueryParams.useCurrentLocation, location, lengthUnit],
  );
  return (
    <BottomTabRenderer
      showBottomTab={saveSearchVisible}
      onHide={onHideTabRenderer}
      searchParams={searchParams}
      bodyParams={search.bodyParams}
    />
  );
};
