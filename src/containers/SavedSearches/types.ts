/*
 * Describes the props of a card that formats its own criteria.
 */
import type { SavedSearchRecord } from '@/queries/savedSearches';
import type { BrowseTypeEntry } from '@/utils/search/typeClass';

import type { RunSavedSearch } from './SavedSearchesList';

export interface CardProps {
  search: SavedSearchRecord;
  /**
   * Needed, like the distance unit, to word the criteria.
   */
  typesMap: readonly BrowseTypeEntry[];
  distanceUnit: string;
  executeSearch: RunSavedSearch;
  /** The row in the list. */
  idx: number;
}
