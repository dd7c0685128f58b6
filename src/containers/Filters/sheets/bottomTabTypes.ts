import type { SavedSearchRecord } from '@/queries/savedSearches';
import type { SearchBodyParams } from '@/utils/search/bodyParams';
import type { BottomTabType } from '@/utils/search/chipIds';
import type { SearchApiQuery } from '@/utils/search/searchRequest';

export interface BottomTabRendererProps {
  /** The sheet to show. */
  showBottomTab: BottomTabType | null;
  /** The sheet has closed, however that came about: set `showBottomTab` to null. */
  onHide: () => void;

  /** The search that "Save Search" saves. */
  query?: SearchApiQuery;
  /** The body parameters saved with `query`; defaults to those in the store. */
  bodyParams?: SearchBodyParams;

  /** For "sort": the key that is ticked first; the store's when absent. */
  previousSelectedSort?: string;
  onApplySort?: (chosen: { sort: string }) => void;
  isLikedBoats?: boolean;

  /** For "saved_search_edit". */
  selectedSavedSearch?: SavedSearchRecord | null;
  onViewResults?: () => void;
  onDeleteSavedSearch?: (id: string) => void;
}
