import type { PropsWithChildren } from 'react';

import { ContentContainer } from './ContentContainer';
import { Header } from './FiltersHeader';
import { SavedSearchHeader } from './SavedSearchHeader';
import { SearchFooter } from './SearchFooter';
import { SearchHeader } from './SearchHeader';
import { AdvancedFilters } from './sections/AdvancedFilters';
import { Condition } from './sections/Condition';
import { LocationSection } from './sections/LocationSection';
import { MainFilters } from './sections/MainFilters';
import { SavedSearchName } from './sections/SavedSearchName';
import { ShowMoreButton } from './sections/AdvancedFiltersSection';
import { FilterContext } from './state/FilterContext';
import { useNoResultsToast } from './useNoResultsToast';
import { useSearchFilters, type SearchFiltersOptions } from './useSearchFilters';

/** Edits a copy of a search. The screen around it puts together the parts that it needs. */
export const SearchFilters = ({
  children,
  ...options
}: PropsWithChildren<SearchFiltersOptions>) => {
  const filters = useSearchFilters(options);
  useNoResultsToast(filters);
  return <FilterContext value={filters}>{children}</FilterContext>;
};

SearchFilters.Header = Header;
SearchFilters.SearchHeader = SearchHeader;
SearchFilters.SavedSearchHeader = SavedSearchHeader;
SearchFilters.Container = ContentContainer;
SearchFilters.SavedSearchName = SavedSearchName;
SearchFilters.Location = LocationSection;
SearchFilters.Condition = Condition;
SearchFilters.MainFilters = MainFilters;
SearchFilters.AdvancedFilters = AdvancedFilters;
SearchFilters.ShowMoreButton = ShowMoreButton;
SearchFilters.SearchFooter = SearchFooter;
