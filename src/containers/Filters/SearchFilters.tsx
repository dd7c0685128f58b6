import { useEffect, type PropsWithChildren } from 'react';

import { showToast, TOAST_MESSAGES, ToastTypes } from '@/lib/toast';

import { ContentContainer } from './ContentContainer';
import { FiltersHeader, SavedSearchHeader, SearchHeader } from './FiltersHeader';
import { SearchFooter } from './SearchFooter';
import { AdvancedFilters } from './sections/AdvancedFilters';
import { AdvancedFiltersSection, ShowMoreButton } from './sections/AdvancedFiltersSection';
import { Condition } from './sections/FilterPills';
import { LocationSection } from './sections/LocationControl';
import { MainFilters } from './sections/MainFilters';
import { SavedSearchName } from './sections/SavedSearchName';
import { FilterContext } from './state/FilterContext';
import { useSearchFilters, type SearchFiltersOptions } from './useSearchFilters';

/** Shows a "no results" toast while the count is 0, but not when the count failed to load. */
const useNoResultsToast = ({
  facetsLoading,
  currentCount,
}: {
  facetsLoading: boolean;
  currentCount: number | undefined;
}): void => {
  useEffect(() => {
    if (facetsLoading || currentCount !== 0) return undefined;
    return showToast({ type: ToastTypes.GENERIC_ERROR, text1: TOAST_MESSAGES.NO_SEARCH_RESULTS });
  }, [facetsLoading, currentCount]);
};

/** Edits a copy of a search. The screen around it puts together the parts that it needs. */
export const SearchFilters = ({
  children,
  ...options
}: PropsWithChildren<SearchFiltersOptions>) => {
  const filters = useSearchFilters(options);
  useNoResultsToast(filters);
  return <FilterContext value={filters}>{children}</FilterContext>;
};

/** Every filter in the usual order, the less common ones behind a button. */
const AllSections = () => (
  <>
    <LocationSection />
    <Condition />
    <MainFilters />
    <AdvancedFiltersSection />
  </>
);

SearchFilters.Header = FiltersHeader;
SearchFilters.SearchHeader = SearchHeader;
SearchFilters.SavedSearchHeader = SavedSearchHeader;
SearchFilters.Container = ContentContainer;
SearchFilters.SavedSearchName = SavedSearchName;
SearchFilters.AllSections = AllSections;
SearchFilters.Location = LocationSection;
SearchFilters.Condition = Condition;
SearchFilters.MainFilters = MainFilters;
SearchFilters.AdvancedFilters = AdvancedFilters;
SearchFilters.ShowMoreButton = ShowMoreButton;
SearchFilters.SearchFooter = SearchFooter;
