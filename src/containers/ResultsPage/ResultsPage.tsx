import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { navigate, SCREENS } from '@/navigation';
import { buildBoatProductFirebase } from '@/shared/utils/analyticsDetails';
import { legacyColors } from '@/theme';
import { FIREBASE_EVENTS, LISTING_LOCATIONS, sendEvent } from '@/utils/analytics';
import { getTag, type ListingSummary } from '@/utils/boatListing';

import { MonthlyPaymentToast, useMonthlyPaymentToast } from './MonthlyPaymentToast';
import { SearchResultsList } from './ResultList';
import { useResultsPageScroll } from './scroll';
import { useResultsRoute } from './searchBinding';
import { useSearchResults } from './useSearchResults';

export const ResultsPage = () => {
  const { name } = useResultsRoute();
  const results = useSearchResults();
  const { scrollHandler } = useResultsPageScroll();
  const { monthlyPaymentToast, handleMonthlyPaymentPress, handleOnCloseMonthlyPaymentToast } =
    useMonthlyPaymentToast();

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

  return (
    <View style={styles.page}>
      <SearchResultsList
        testID="results_view"
        data={results.records}
        sponsoredData={results.sponsoredBoats}
        spotlightAds={results.spotlightAds}
        searchId={results.searchId}
        isInitialLoading={results.isInitialLoading}
        isRefetching={results.isRefetching}
        isLoadingNextPage={results.isLoadingNextPage}
        nextPageError={results.error?.message}
        onEndReached={results.handleEndReached}
        onRetryNextPage={results.getNextPage}
        onPressBoat={handleBoatPress}
        onPressMonthlyPayment={handleMonthlyPaymentPress}
        getDisplayTag={getTag}
        onScroll={scrollHandler}
      />
      <MonthlyPaymentToast {...monthlyPaymentToast} onClose={handleOnCloseMonthlyPaymentToast} />
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: legacyColors.main } });
