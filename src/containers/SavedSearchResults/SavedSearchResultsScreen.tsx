/*
 * Shows one saved search: its boats, a sort sheet and the editor. The route gives the id,
 * `useShownRecord` finds the record, and once that search is shown `useSearchResults` reads it
 * from the store and requests the boats. A new order goes through `useUpdateSavedSearch` with the
 * rest of the stored search. The open states of the sort sheet and the editor are kept apart from
 * the results, so the list stays in place beneath them.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Header } from '@/components/layout/Header';
import { DoMoreCard } from '@/components/messages/DoMoreCard';
import { ErrorButton } from '@/components/messages/ErrorButton';
import { BottomTabRenderer } from '@/containers/Filters/sheets/BottomTabRenderer';
import {
  MonthlyPaymentToast,
  useMonthlyPaymentToast,
} from '@/containers/ResultsPage/list/MonthlyPaymentToast';
import { NoResultsFound } from '@/containers/ResultsPage/list/NoResultsFound';
import { SearchResultsList } from '@/containers/ResultsPage/list/SearchResultsList';
import { useResultsRoute } from '@/containers/ResultsPage/search/useResultsRoute';
import { useSearchResults } from '@/containers/ResultsPage/search/useSearchResults';
import { UNNAMED } from '@/containers/SavedSearches/cardParts';
import { ScreenLayout } from '@/containers/ScreenLayout/ScreenLayout';
import { navigate, SCREENS } from '@/navigation';
import { useUpdatedSearches } from '@/queries/updatedSearches';
import { useAppSelector, useAppStore, useIsGuest } from '@/store/hooks';
import { legacyColors } from '@/theme';
import { getTag } from '@/utils/boats/tags';
import { formatResultsCount, NumberFormatStyle } from '@/utils/boats/texts';
import type { ListingSummary } from '@/utils/boats/types';
import { BOTTOM_TAB_TYPE } from '@/utils/search/chipIds';
import { NEW_OPTIONS, SORT_VALUES } from '@/utils/search/sortOptions';

import { ResultsCountAndSort } from './ResultsCountAndSort';
import { SavedSearchFilters } from './SavedSearchFilters';
import { useEditSavedSearch } from './useEditSavedSearch';
import { useSavedSearchResultsAnalytics } from './useSavedSearchResultsAnalytics';
import { useShownRecord } from './useShownRecord';
import { useUpdateSavedSearch } from './useUpdateSavedSearch';

/**
 * Stands in wherever the search has no order of its own, both for the label in the row and for the
 * option preselected in the sheet. The two uses must agree, or the sheet would mark another order
 * than the row names.
 */
const DEFAULT_SORT_OPTION = SORT_VALUES.MODIFIED_DESC;

/** The boats of one saved search. Another order is saved with it. */
export const SavedSearchResultsScreen = () => {
  const navigation = useNavigation();
  const isGuest = useIsGuest();
  const { savedsearchid = '' } = useResultsRoute().params;
  const { record, isShown, hasFailed, isMissing, retry } = useShownRecord(savedsearchid);
  const { markSavedSearchAsRead } = useUpdatedSearches();
  // `void` discards the return value, since React takes what an effect returns for its cleanup
  // function. The effect runs again when the route switches to another saved search.
  useEffect(
    () => void markSavedSearchAsRead(savedsearchid),
    [markSavedSearchAsRead, savedsearchid],
  );
  // The query comes from the store, not from `record`. Without `isReady` the requests could start
  // for whatever search the store held before this one.
  const results = useSearchResults({ isReady: isShown });
  const { records, count } = results;
  const analytics = useSavedSearchResultsAnalytics(savedsearchid);
  const { displayFilters, editSavedSearch, closeFilters } = useEditSavedSearch();
  const { monthlyPaymentToast, handleMonthlyPaymentPress, handleOnCloseMonthlyPaymentToast } =
    useMonthlyPaymentToast();

  const { getState } = useAppStore();
  const update = useUpdateSavedSearch();
  const sort = useAppSelector(({ search }) => search.savedSearchesQueryParams.sort);
  const [isSorting, setIsSorting] = useState(false);
  // Reports the order in force before the sheet opens, not the one that is chosen in it.
  const openSort = () => {
    analytics.onSortChangeAnalytics(sort);
    setIsSorting(true);
  };
  // An update carries the whole search, so the filters, body params and location flag are sent
  // along and only `sort` is replaced. With the query `{ zip: '33101', sort: 'x' }` and `y`
  // chosen, `{ zip: '33101', sort: 'y' }` is saved. Nothing is saved for an empty choice or before
  // the record is known.
  const applySort = (chosen: { sort: string }) => {
    if (!chosen.sort || !record) return;
    // Read at the moment of choosing, so the latest filters are saved and the screen need not
    // render again for each change to them.
    const { search } = getState();
    update({
      id: record.id,
      name: record.name,
      query: { ...search.savedSearchesQueryParams, sort: chosen.sort },
      bodyParams: search.savedSearchesBodyParams,
      useCurrentLocation: search.savedSearchesUseCurrentLocation,
    });
  };

  const handleBoatPress = useCallback(
    (boat: ListingSummary, index: number) => {
      analytics.onBoatPressAnalytics({ boat, index, count, resultsBoats: records });
      navigate(SCREENS.SINGLE_LISTING, { boatId: String(boat.id) });
    },
    [analytics, count, records],
  );

  // The order of the checks matters: a guest gets the card even if the record failed to load, and
  // a failure is shown before a missing record.
  const renderContent = () => {
    if (isGuest) return <DoMoreCard />;
    if (hasFailed) {
      return (
        <ErrorButton
          message="Failed to load search results"
          actionText="Try Again"
          handlePress={retry}
          style={styles.failure}
        />
      );
    }
    if (isMissing) return <NoResultsFound />;
    // Two failures are kept apart. `hasFailed` concerns the record and replaces the whole content;
    // `results.hasFailed` concerns the boats and only hides the count, because a 0 would read as
    // an answer. The list gets that error's message and the retry through `results.list`.
    return (
      <>
        <ResultsCountAndSort
          isLoading={results.isInitialLoading}
          count={results.hasFailed ? undefined : formatResultsCount(count, NumberFormatStyle.Round)}
          currentSort={NEW_OPTIONS[sort ?? ''] ?? NEW_OPTIONS[DEFAULT_SORT_OPTION]}
          onPressSort={isShown && record ? openSort : undefined}
        />
        <SearchResultsList
          testID="saved-search-results-list"
          {...results.list}
          onPressBoat={handleBoatPress}
          onPressMonthlyPayment={handleMonthlyPaymentPress}
          getDisplayTag={getTag}
        />
      </>
    );
  };

  // Until the record is there the title is empty and "Edit" is absent; `UNNAMED` is for a loaded
  // record with an empty name. The sort sheet is placed outside the inner view, whose `overflow:
  // 'hidden'` would clip it.
  return (
    <ScreenLayout>
      <SavedSearchFilters displayModal={displayFilters} handleClose={closeFilters} />
      <View testID="saved-search-results-screen" style={styles.screen}>
        <Header
          variant="newPrimary"
          atStart={false}
          capitaliseTitle={false}
          title={record ? record.name || UNNAMED : ''}
          actionText={record && 'Edit'}
          onAction={() => record && editSavedSearch(record)}
          onBack={() => {
            analytics.onBackNavigationAnalytics();
            // The screen can be the first in its stack, for instance when opened from outside the
            // app; the press is then logged and nothing else happens.
            if (navigation.canGoBack()) navigation.goBack();
          }}
          wapperStyle={styles.header}
        />
        {renderContent()}
        <MonthlyPaymentToast {...monthlyPaymentToast} onClose={handleOnCloseMonthlyPaymentToast} />
      </View>
      <BottomTabRenderer
        showBottomTab={isSorting ? BOTTOM_TAB_TYPE.SORT : null}
        onHide={() => setIsSorting(false)}
        previousSelectedSort={sort ?? DEFAULT_SORT_OPTION}
        onApplySort={applySort}
      />
    </ScreenLayout>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: legacyColors.main },
  failure: { marginTop: 24 },
  header: { marginBottom: 8, borderBottomWidth: 0 },
});
