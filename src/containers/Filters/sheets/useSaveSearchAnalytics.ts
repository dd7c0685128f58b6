/*
 * Builds a reporter that announces one saved search to the branch events, the analytics events and
 * the marketing tracker. The search details come from `queryOptions` and go to the marketing
 * tracker, with undefined for ranges that were not set.
 */
import { SEARCH_RANGE_VALUES } from '@/constants/searchParams';
import { useSavedSearches } from '@/queries/savedSearches';
import { DETAILED_PAGE, FIREBASE_EVENTS, sendEvent } from '@/utils/analytics';
import { isRangeUndefined, rangeValueOrUndefined } from '@/utils/analytics/analyticsDetails';
import { branchEvents } from '@/utils/marketing/branchEvents';
import { trackSearchSave } from '@/utils/marketing/track';

import { getMarketingNames } from '../useFilterAnalytics';
import type { SavedSearchOptions } from './savedSearchOptions';

/** Reports a search that was saved. */
export const useSaveSearchAnalytics = ({ queryOptions }: { queryOptions: SavedSearchOptions }) => {
  // Empty until the query has data; the count sent below is then 1.
  const { data: savedSearches = [] } = useSavedSearches();

  const logSaveSearch = () => {
    // A missing option reads as an empty string, which `|| undefined` below turns back into no
    // value.
    const text = (key: string): string => String(queryOptions[key] ?? '');
    const range = (key: string) => {
      // Minimum first, then maximum, both taken from the one option that holds the range.
      const bounds = [
        rangeValueOrUndefined(text(key), SEARCH_RANGE_VALUES.MIN),
        rangeValueOrUndefined(text(key), SEARCH_RANGE_VALUES.MAX),
      ];
      return isRangeUndefined(bounds) ? undefined : bounds;
    };
    const { lat, lon } = queryOptions;

    branchEvents.trackSaveSearchEvent();
    sendEvent(FIREBASE_EVENTS.SEARCH_SAVED, {
      detailed_page_name: DETAILED_PAGE.SEARCH_RESULTS_SCREEN,
      saved_searches: savedSearches.length + 1,
    });
    void trackSearchSave({
      screen: 'ResultsPage',
      zipCode: text('zip') || undefined,
      engine: text('engine') || undefined,
      ...getMarketingNames(queryOptions),
      year: range('year'),
      price: range('price'),
      length: range('length'),
      search_geo_location: lat && lon ? { lat: Number(lat), lon: Number(lon) } : undefined,
    });
  };

  return { logSaveSearch };
};
