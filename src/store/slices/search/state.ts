import type { SearchBodyParams } from '@/utils/search/bodyParams';
import { DEFAULT_SEARCH_PARAMS, type SearchQueryParams } from '@/utils/search/searchFields';

import { IDLE, type Status } from '../slice';

/** A search, whether it came from typed text, filters, a photo, a link or a saved search. */
export type Search = {
  queryParams: SearchQueryParams;
  bodyParams: SearchBodyParams;
  /** Null while nothing has decided it. */
  useCurrentLocation: boolean | null;
  /** The words that the search field shows. */
  searchTerm: string;
  /** Search keys that a search in plain words filled. */
  nlpAppliedFields: string[];
};

/** A saved search as My Boats shows and edits it. */
export type ShownSavedSearch = {
  id: string | number;
  name: string;
  query: SearchQueryParams;
  bodyParams: SearchBodyParams;
  useCurrentLocation: boolean;
};

export type SearchSliceState = Status &
  Search & {
    /** Whether a new search that names no place is around the user; null while nobody can tell. */
    startsNearUser: boolean | null;
    typeClasses: string;
    /** The main search as it was when the user went to My Boats. */
    keptSearch: Search | null;

    /** The saved search that My Boats shows or edits: nothing of it reaches the main search. */
    savedSearchesQueryParams: SearchQueryParams;
    savedSearchesBodyParams: SearchBodyParams;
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
  startsNearUser: null,
  typeClasses: '',
  keptSearch: null,
  savedSearchesQueryParams: {},
  savedSearchesBodyParams: {},
  savedSearchesUseCurrentLocation: false,
  savedSearchName: '',
  savedSearchId: null,
};
