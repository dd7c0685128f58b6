import type { SavedSearchRecord } from '@/queries/savedSearches';
import type { SearchBodyParams } from '@/utils/search/bodyParams';
import type { BottomTabType } from '@/utils/search/chipIds';
import type { SearchApiQuery } from '@/utils/search/searchRequest';

import type { FilterQueryParams } from '../state/types';

export interface BottomTabRendererProps {
  /** The sheet to show. */
  showBottomTab: BottomTabType | null;
  /** The sheet has closed, however that came about: set `showBottomTab` to null. */
  onHide: () => void;

  /** The search that "Save Search" saves: as it was sent, or as the filters hold it. */
  query?: SearchApiQuery;
  searchParams?: FilterQueryParams;
  /** With its filters of the request's body; the store's when absent. */
  bodyParams?: SearchBodyParams;

  /** For "sort": the key that is ticked first; the store's when absent. */
  previousSelectedSort?: string;
  onApplySort?: (chosen: { sort: string }) => void;
  isLikedBoats?: boolean;

  /** For "saved_search_edit". */
  selectedSavedSearch?: SavedSearchRecord | null;
  distanceUnit?: string;
  onViewResults?: () => void;
  onDeleteSavedSearch?: (id: string) => void;
}
