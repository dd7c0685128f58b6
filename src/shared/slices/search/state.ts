import type { SearchBodyParams } from '@/utils/search/bodyParams';
import { DEFAULT_SEARCH_PARAMS, type SearchQueryParams } from '@/utils/search/searchFields';

import { IDLE, type Status } from '../slice';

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

  savedQueryParams: SearchQueryParams | null;
  savedSearchTerm: string | null;
  savedNlpAppliedFields: string[] | null;
  savedUseCurrentLocation: boolean | null;
  savedBodyParams: SearchBodyParams | null;

  /** The saved search that My Boats shows or edits. */
  savedSearchesQueryParams: SearchQueryParams;
  savedSearchesUseCurrentLocation: boolean;
  savedSearchName: string;
  savedSearchId: string | number | null;

  classesMap?: { id: string; name: string }[];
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
  savedQueryParams: null,
  savedSearchTerm: null,
  savedNlpAppliedFields: null,
  savedUseCurrentLocation: null,
  savedBodyParams: null,
  savedSearchesQueryParams: {},
  savedSearchesUseCurrentLocation: false,
  savedSearchName: '',
  savedSearchId: null,
};
