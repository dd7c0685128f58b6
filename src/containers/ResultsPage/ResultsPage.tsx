/*
 * Puts together the page of search results: a header that can hide, the list, and the filters,
 * sheets and toast that lie over them. Hooks supply the results, the state of the overlays and the
 * actions of the chips, and this page mostly passes them on to the components. Pressing a boat
 * reports the choice and opens its listing, while choosing a sort order goes to the store. The
 * page reads scroll state from a context, so it has to be drawn through the wrapper at the end,
 * which sets up the providers.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { ResultsFilters } from '@/containers/Filters/ResultsFilters';
import { BottomTabRenderer } from '@/containers/Filters/sheets/BottomTabRenderer';
import { ImageRecognitionProvider } from '@/containers/ImageSearch/ImageRecognitionProvider';
import { ImageRecognitionModal } from '@/containers/ImageSearch/modal/ImageRecognitionModal';
import { STARTING_PAGES } from '@/containers/ImageSearch/startingPages';
import { ScreenLayout } from '@/containers/ScreenLayout/ScreenLayout';
import { navigate, SCREENS } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { forgetKeptSearch, selectOption } from '@/store/slices/search';
import { legacyColors } from '@/theme';
import { FIREBASE_EVENTS, LISTING_LOCATIONS, sendEvent } from '@/utils/analytics';
import { buildBoatProductFirebase } from '@/utils/analytics/analyticsDetails';
import { getTag } from '@/utils/boats/tags';
import type { ListingSummary } from '@/utils/boats/types';

import {
  HidingHeader,
  ResultsPageScrollProvider,
  useResultsPageScroll,
} from './header/HidingHeader';
import { ResultsSearchHeader } from './header/ResultsSearchHeader';
import { MonthlyPaymentToast, useMonthlyPaymentToast } from './list/MonthlyPaymentToast';
import { SearchResultsList } from './list/SearchResultsList';
import { useResultsRoute } from './search/useResultsRoute';
import { useSearchResults } from './search/useSearchResults';
import { useChipActions } from './useChipActions';
import { useResultsOverlays } from './useResultsOverlays';

/** Up to so many results the header stays where it is. */
const FEW_RESULTS = 3;

export const ResultsPage = () => {
  const dispatch = useAppDispatch();
  // The name of the current route goes into the analytics event, so the callback below is rebuilt
  // when it changes.
  const { name } = useResultsRoute();
  // Discard the search that was set aside on entering My Boats: the one shown here is newer.
  useFocusEffect(useCallback(() => void dispatch(forgetKeptSearch()), [dispatch]));
  const results = useSearchResults();
  // Read from the store so that the sort sheet can mark the present choice.
  const sort = useAppSelector(({ search }) => search.queryParams.sort);
  // One object holds the state of both the filters and the bottom sheet, and both are dismissed
  // through the same close.
  const overlays = useResultsOverlays();
  const { handlePressChip, handleRemoveChip } = useChipActions(overlays.openPlace);
  const { scrollHandler, resetScroll } = useResultsPageScroll();
  const { monthlyPaymentToast, handleMonthlyPaymentPress, handleOnCloseMonthlyPaymentToast } =
    useMonthlyPaymentToast();

  // Kept stable by useCallback, since it is handed to the list. The index is the boat's place in
  // the results; it is reported as text, and the id is turned into text for the route as well.
  const handleBoatPress = useCallback(
    (boat: ListingSummary, index: number) => {
      sendEvent(FIREBASE_EVENTS.SELECT_ITEM, {
        detailed_page_name: name,
        item_list_name: LISTING_LOCATIONS.SEARCH_RESULTS,
        items: [{ ...buildBoatProductFirebase(boat), index: String(index) }],
      });
      navigate(SCREENS.SINGLE_LISTING, { boatId: String(boat.id) });
    },
    [name],
  );
  // Only stores the choice under 'sort'; nothing is fetched from here.
  const handleApplySort = useCallback(
    (chosen: { sort: string }) => void dispatch(selectOption('sort', chosen.sort)),
    [dispatch],
  );
  // A list that loads begins at its top, where no drag could bring the header back.
  useEffect(resetScroll, [results.searchId, results.isInitialLoading, resetScroll]);

  // With three results the header stays, and from four on it may hide. After a failure the header
  // gets no count, so that it does not show a number for results that never came. The filters are
  // open as long as `overlays.filters` is defined, and its values choose the starting filters and
  // the place to open at. The overlays come after the list, which puts them above it.
  return (
    <View style={styles.page}>
      <HidingHeader
        canHide={results.count > FEW_RESULTS}
        header={
          <ResultsSearchHeader
            isInitialLoading={results.isInitialLoading}
            count={results.hasFailed ? undefined : results.count}
            onPressFilter={overlays.openFilters}
            onPressSave={overlays.openSaveSearch}
            onPressSort={overlays.openSort}
            onPressChip={handlePressChip}
            onRemoveChip={handleRemoveChip}
          />
        }
      >
        <SearchResultsList
          testID="results_view"
          {...results.list}
          onPressBoat={handleBoatPress}
          onPressMonthlyPayment={handleMonthlyPaymentPress}
          getDisplayTag={getTag}
          onScroll={scrollHandler}
        />
      </HidingHeader>
      <MonthlyPaymentToast {...monthlyPaymentToast} onClose={handleOnCloseMonthlyPaymentToast} />
      <ResultsFilters
        displayModal={overlays.filters !== undefined}
        handleClose={overlays.close}
        defaultFilters={overlays.filters?.isNewSearch}
        anchorId={overlays.filters?.anchorId}
      />
      <BottomTabRenderer
        showBottomTab={overlays.sheet}
        onHide={overlays.close}
        query={results.query}
        previousSelectedSort={sort}
        onApplySort={handleApplySort}
      />
    </View>
  );
};

/**
 * The scroll provider has to be above ResultsPage, which uses its context through
 * useResultsPageScroll. The image recognition provider wraps both its modal and the page, and is
 * told that it was started from the results.
 */
export const ResultsPageWrapper = () => (
  <ScreenLayout>
    <ResultsPageScrollProvider>
      <ImageRecognitionProvider locationInAppContext={STARTING_PAGES.results}>
        <ImageRecognitionModal />
        <ResultsPage />
      </ImageRecognitionProvider>
    </ResultsPageScrollProvider>
  </ScreenLayout>
);

/**
 * Clipping keeps whatever slides past the edge of the page, such as a header on its way out, from
 * being drawn outside it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: legacyColors.main },
});
