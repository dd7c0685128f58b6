/*
 * Turns an applied search into two reports, one for marketing and one for analytics, and logs the
 * visit to the screen. The hook hands out functions that dispatch thunks, so the location and the
 * search state are read from the store at the moment of reporting, not at render. Most of the work
 * is bringing the query's strings into the shape each receiver takes. Logging calls that return a
 * promise here swallow their failures, so a failed log does not disturb the screen.
 */
import { useEffect, useMemo } from 'react';

import type { EventParams } from '@/platform/analytics';
import { crashReports } from '@/platform/crashReports';
import { useAppDispatch } from '@/store/hooks';
import { ALL_SELLER_TYPE } from '@/store/slices/search';
import type { AppThunk } from '@/store/types';
import {
  ACTION_LABEL,
  ACTION_TYPE,
  describePage,
  DETAILED_PAGE,
  FIREBASE_EVENTS,
  logInternalLink,
  logScreenView,
  logSiteSearch,
  SCREEN_NAMES,
  sendEvent,
  SITE_PLACE,
  SourceComponents,
  SourcePages,
  type SearchMethods,
} from '@/utils/analytics';
import { isRangeUndefined, nonZeroOrUndefined } from '@/utils/analytics/analyticsDetails';
import { SEARCH_TYPE } from '@/utils/marketing/names';
import { trackSearchApply, type SearchFields } from '@/utils/marketing/track';
import { FILTERS } from '@/utils/search/filters';
import {
  cleanClasses,
  cleanMakes,
  cleanModels,
  convertArrayToStringWithLimit,
} from '@/utils/search/typeClass';

import type { SearchQueryParams } from '@/utils/search/searchFields';

/**
 * An empty list becomes undefined, so that no value is reported in place of an empty one.
 */
const filled = (names: string[]) => (names.length > 0 ? names : undefined);

/** The makes, models and classes of a search as the marketing service gets them. */
export const getMarketingNames = (search: {
  multiFacetedMakeModel?: unknown;
  multiFacetedBoatTypeClass?: unknown;
}): Pick<SearchFields, 'make' | 'model' | 'class'> => {
  // The fallback comes before the conversion, as String(undefined) would give the text
  // "undefined".
  const makeModel = String(search.multiFacetedMakeModel ?? '');
  return {
    make: filled(cleanMakes(makeModel)),
    model: filled(cleanModels(makeModel)),
    class: filled(cleanClasses(String(search.multiFacetedBoatTypeClass ?? ''))),
  };
};

type SearchMethod = (typeof SearchMethods)[keyof typeof SearchMethods];

const SCREEN = SCREEN_NAMES.SEARCH_SCREEN;
/**
 * Each name has exactly one capital M, which the conversion to snake case in reportToAnalytics
 * relies on.
 */
const RANGE_BOUNDS = [
  'lengthMin',
  'lengthMax',
  'priceMin',
  'priceMax',
  'yearMin',
  'yearMax',
] as const;

/**
 * With one bound missing the pair keeps its two places: "2010" and undefined give ["2010", ""],
 * unless isRangeUndefined takes the range as undefined.
 */
const rangeOf = (...bounds: (string | undefined)[]) =>
  isRangeUndefined(bounds) ? undefined : bounds.map((bound) => bound ?? '');

/** Tells the marketing service what is searched for. */
export const reportToMarketing =
  (query: SearchQueryParams, useCurrentLocation?: boolean): AppThunk =>
  (_dispatch, getState) => {
    const { search, app } = getState();
    // An explicit false from the caller counts; the stored flag steps in just for null or
    // undefined.
    const wantsLocation = useCurrentLocation ?? search.useCurrentLocation;
    const { lat, long: lon } = app.permissions.location;
    // The wish alone is not enough: both coordinates must be filled, or no position is sent.
    const isNearUser = wantsLocation === true && lat !== '' && lon !== '';
    void trackSearchApply({
      screen: 'SearchPage',
      search_type: SEARCH_TYPE.SEARCH,
      zipCode: query.zip || undefined,
      engine: query.engine || undefined,
      ...getMarketingNames(query),
      year: rangeOf(query.yearMin, query.yearMax),
      price: rangeOf(query.priceMin, query.priceMax),
      length: rangeOf(query.lengthMin, query.lengthMax),
      search_geo_location: isNearUser ? { lat, lon } : undefined,
    });
  };

const reportToAnalytics =
  (query: SearchQueryParams, searchMethod: SearchMethod, extra?: EventParams): AppThunk =>
  (_dispatch, getState) => {
    // Replaces the first capital M: "priceMin" becomes "price_min". Another capital in a new field
    // name would stay as it is.
    const snakeCased = (field: string) => field.replace('M', '_m');
    // Without a matching choice this is undefined, and the report falls back to the value for all
    // sellers. The extra fields are spread last in the event, so they can replace any of the
    // others.
    const seller = FILTERS.sellerType.choices.find(({ value }) => value === query.sellerType);
    logSiteSearch({
      action_type: ACTION_TYPE.INTERNAL_SEARCH,
      product_class: convertArrayToStringWithLimit(cleanClasses(query.multiFacetedBoatTypeClass)),
      product_make: convertArrayToStringWithLimit(cleanMakes(query.multiFacetedMakeModel)),
      ...Object.fromEntries(
        RANGE_BOUNDS.map((field) => [snakeCased(field), nonZeroOrUndefined(query[field]) ?? '']),
      ),
      search_type: getState().search.typeClasses,
      search_method: searchMethod,
      seller_type: seller?.trackingValue ?? ALL_SELLER_TYPE,
      site_section: 'search',
      site_subsection: 'listing search',
      source_page: SourcePages.Search,
      source_component: SourceComponents.ApplyButton,
      detailed_page_name: DETAILED_PAGE.SEARCH_FILTERS_SCREEN,
      ...extra,
    }).catch(() => {});
  };

/**
 * Needs nothing from the store or the props, so it stands outside the hook and keeps its identity
 * between renders.
 */
const logBackNavigation = () => {
  logInternalLink({
    action_type: ACTION_TYPE.BACK_TO_SAVED_SEARCH,
    action_label: ACTION_LABEL.BACK,
    detailed_page_name: DETAILED_PAGE.SAVED_SEARCHES,
    ...SITE_PLACE.SAVED_SEARCH,
  }).catch(() => {});
};

/** Reports the filters screen: that it was shown, each search that was applied, each close. */
export const useFilterAnalytics = ({ searchMethod }: { searchMethod: SearchMethod }) => {
  const dispatch = useAppDispatch();

  // The empty dependency list makes this run on mount, not on each change of the search.
  useEffect(() => {
    crashReports.log(`Rendering ${SCREEN} Screen`).catch(() => {});
    const page = describePage('/search', SCREEN, DETAILED_PAGE.SEARCH_FILTERS_SCREEN);
    sendEvent(FIREBASE_EVENTS.PAGE_VIEW, page);
    logScreenView(SCREEN).catch(() => {});
  }, []);

  // The same object is returned until the search method changes, so effects that depend on it do
  // not run again on each render.
  return useMemo(
    () => ({
      reportSearchToIterable: (query: SearchQueryParams, isNearUser?: boolean) =>
        dispatch(reportToMarketing(query, isNearUser)),
      reportSearchToGA4: (query: SearchQueryParams, extra?: EventParams) =>
        dispatch(reportToAnalytics(query, searchMethod, extra)),
      logBackNavigation,
    }),
    [dispatch, searchMethod],
  );
};
