import type { NLPOrigin } from '@/shared/constants/analytics';
import type { SearchQueryParams } from '@/shared/constants/searchParams';

/** The search as its route carries it: always a copy of the store's. */
export type RouteQuery = { selectedOptions: SearchQueryParams; useCurrentLocation: boolean };

/** What the results tab is opened with. */
export type ResultsRouteParams = {
  query?: RouteQuery;
  /** The text that the header shows; the prompt while `nlpPending`. */
  searchTerm?: string;
  /** A prompt in plain words waits to become a search. */
  nlpPending?: boolean;
  nlpOrigin?: (typeof NLPOrigin)[keyof typeof NLPOrigin];
  /** Opens the filters, once, on the default search. */
  openFilters?: boolean;
};
