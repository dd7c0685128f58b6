/*
 * Builds a query from the search being edited and passes it with the body parameters to the bottom
 * sheets, so that they work on the edits and not on the search in the store. The parent decides
 * which sheet is open.
 */
import { useMemo } from 'react';

import { useAppSelector } from '@/store/hooks';
import type { BottomTabType } from '@/utils/search/chipIds';
import { makeQuery } from '@/utils/search/searchRequest';

import { BottomTabRenderer } from './sheets/BottomTabRenderer';
import { useFilterContext } from './state/FilterContext';

interface Props {
  saveSearchVisible: BottomTabType | null;
  onHideTabRenderer: () => void;
}

/** The sheets of the filters screen: they see the search as it is being edited. */
export const SearchFooter = ({ saveSearchVisible, onHideTabRenderer }: Props) => {
  const { currentQueryParams, search } = useFilterContext();
  // The location flag is read from the edited parameters and handed to makeQuery beside
  // queryParams, not as a part of them.
  const { useCurrentLocation } = currentQueryParams;
  const settings = useAppSelector((state) => state.settings.settings);
  const location = useAppSelector(({ app }) => app.permissions.location);
  // The query keeps its identity until one of its inputs changes, so a mere opening or hiding of a
  // sheet does not build a new one.
  const query = useMemo(
    () =>
      makeQuery({
        search: { queryParams: search.queryParams, useCurrentLocation },
        settings,
        location,
      }),
    [search, useCurrentLocation, settings, location],
  );
  return (
    <BottomTabRenderer
      showBottomTab={saveSearchVisible}
      onHide={onHideTabRenderer}
      query={query}
      bodyParams={search.bodyParams}
    />
  );
};
