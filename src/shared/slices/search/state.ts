import type { SearchBodyParams } from '@/utils/search/bodyParams';
import { DEFAULT_SEARCH_PARAMS, type SearchQueryParams } from '@/utils/search/searchFields';

import { IDLE, type Status } from '../slice';

/** A saved search around a position brings its own, for a device that does not know where it is. */
export type SavedSearchQueryParams = SearchQueryParams & { lat?: string; lon?: string };

export type SearchSliceState = Status & {
  queryParams: SearchQueryParams;
  bodyParams: SearchBodyParams;
  /** Null while nothing has decided it. */
  useCurrentLocation: boolean | null;
  searchTerm: string;
  /** Search keys that a search in plain words filled. */
  nlpAppliedFields: string[];
  typeClasses: string;
  /** The search came from a web link. */
  universalLinkSearch: boolean;

  /** The main search as it was when the user went to My Boats. */
  savedQueryParams: SearchQueryParams | null;
  savedSearchTerm: string | null;
  savedNlpAppliedFields: string[] | null;
  savedUseCurrentLocation: boolean | null;
  savedBodyParams: SearchBodyParams | null;

  /** The saved search that My Boats shows or edits: nothing of it reaches the main search. */
  savedSearchesQueryParams: SavedSearchQueryParams;
  savedSearchesBodyParams: SearchBodyParams;
  savedSearchesUseCurrentLocation: boolean;
  savedSearchName: string;
  savedSearchId: string | number | null;

  classesMap?: { id: string; name: string }[];
};

export const NOTHING_KEPT = {
  savedQueryParams: null,
  savedSearchTerm: null,
  savedNlpAppliedFields: null,
  savedUseCurrentLocation: null,
  savedBodyParams: null,
};

export const initialState: SearchSliceState = {
  ...IDLE,
  queryParams: { ...DEFAULT_SEARCH_PARAMS },
  bodyParams: {},
  useCurrentLocation: null,
  searchTerm: '',
  nlpAppliedFields: [],
  typeClasses: '',
  universalLinkSearch: false,
  ...NOTHING_KEPT,
  savedSearchesQueryParams: {},
  savedSearchesBodyParams: {},
  savedSearchesUseCurrentLocation: false,
  savedSearchName: '',
  savedSearchId: null,
};
