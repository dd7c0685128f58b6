import type { SpotlightAd } from '@/utils/ads';
import type { ListingSummary } from '@/utils/boats/types';
import type { SearchApiQuery } from '@/utils/search/searchRequest';

/** One page of results; the promoted listings belong to the first. */
export type SearchResultsPage = {
  records: ListingSummary[];
  sponsoredBoats: ListingSummary[];
  spotlightAds: SpotlightAd[];
  /** How many listings the whole search finds. */
  count: number;
  /** The financing rate of the payments, once it is known. */
  rate?: number;
  /** Only on a page that could not be fetched. */
  error?: string;
  failure?: unknown;
};

/** The inputs that determine a search request. */
export type SearchArgs = {
  params: SearchApiQuery;
  /** The list's name in analytics. */
  routeNameForTracking: string;
  isAdbutlerEnabled: boolean;
  isSavedSearch: boolean;
};
