/*
 * Creates the state of one filter editing session and offers it to the children through context.
 * The parts attached below are put together by the screen; Container, Location and Condition, for
 * example, read that context, so they have to be rendered inside SearchFilters.
 */
import type { PropsWithChildren } from 'react';

import { AdvancedFilters, ShowMoreButton } from '../AdvancedFilters';
import { Condition } from '../Condition';
import { ContentContainer } from '../ContentContainer';
import { Header, SavedSearchHeader, SearchHeader } from '../FilterHeader';
import { FilterContext } from '../filterState';
import { LocationSection } from '../LocationSection';
import { MainFilters } from '../MainFilters';
import { SavedSearchName } from '../SavedSearchName';
import { SearchFooter } from './SearchFooter';
import { useNoResultsToast } from './useNoResultsToast';
import { useSearchFilters, type SearchFiltersOptions } from './useSearchFilters';

/** Edits a copy of a search. The screen around it puts together the parts that it needs. */
export const SearchFilters = ({
  children,
  ...options
}: PropsWithChildren<SearchFiltersOptions>) => {
  const filters = useSearchFilters(options);
  // Gets the filters as an argument, because this component stands above its own provider and
  // could not read them from the context.
  useNoResultsToast(filters);
  return <FilterContext value={filters}>{children}</FilterContext>;
};

// Attached as properties, so that a screen needs a single import for the frame and its parts.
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
