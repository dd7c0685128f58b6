/*
 * Shows the search filters in a modal and, once the user asks for the boats, makes the edited
 * search the current one. SearchFilters keeps the edits in its own state and shares them through a
 * context, so the footer is a separate component placed inside it: Buttons reads that context and
 * passes it whole to applySearch. Only then does the code here write to the store, report the
 * search, show the results and close. The parent owns displayModal, so closing means asking it
 * through handleClose.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';

import { showResults } from '@/navigation';
import { AboveKeyboard } from '@/platform/keyboard';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  beginSearch,
  setBodyParams,
  setQuery,
  setTypeClass,
  setUseLocation,
} from '@/store/slices/search';
import { SearchMethods } from '@/utils/analytics';
import { BOTTOM_TAB_TYPE, type BottomTabType } from '@/utils/search/chipIds';
import { DEFAULT_SEARCH_PARAMS } from '@/utils/search/searchFields';
import type { FilterAnchorId } from '@/utils/search/searchFields';
import { getTypesOfSearch } from '@/utils/search/typeClass';

import { FiltersModal } from './FiltersModal';
import { SearchButtons } from './SearchButtons';
import { SearchFilters } from './SearchFilters';
import { useFilterContext } from './state/FilterContext';
import type { FilterContextValue } from './state/types';
import { useFilterAnalytics } from './useFilterAnalytics';

interface Props {
  displayModal: boolean;
  /** Hide the modal, and forget its anchor. */
  handleClose: () => void;
  /** Start from the default search in place of the current one. */
  defaultFilters?: boolean;
  /** The section to open at. */
  anchorId?: FilterAnchorId;
}

/** Saving leaves the current search alone; its sheet lies over the filters, which stay. */
const Buttons = ({ onView }: { onView: (filters: FilterContextValue) => void }) => {
  const filters = useFilterContext();
  // Null means that no sheet is open. The state lives here because one child opens the sheet and
  // the other hides it.
  const [sheet, setSheet] = useState<BottomTabType | null>(null);
  return (
    <>
      <SearchFilters.SearchFooter
        saveSearchVisible={sheet}
        onHideTabRenderer={() => setSheet(null)}
      />
      <SearchButtons
        handleClose={() => setSheet(BOTTOM_TAB_TYPE.SAVE_SEARCH)}
        handleSearch={() => onView(filters)}
      />
    </>
  );
};

/** The filters screen: edits the whole search and makes the result the current one. */
export const ResultsFilters = ({
  displayModal,
  handleClose,
  defaultFilters = false,
  anchorId,
}: Props) => {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // A route opened without parameters gives undefined, and its searches are then reported as
  // ApplyFilter.
  const { params } = useRoute<RouteProp<Record<string, { openFilters?: boolean } | undefined>>>();
  const { reportSearchToIterable, reportSearchToGA4, logBackNavigation } = useFilterAnalytics({
    searchMethod: params?.openFilters ? SearchMethods.AdvancedSearch : SearchMethods.ApplyFilter,
  });
  const queryParams = useAppSelector(({ search }) => search.queryParams);

  const close = () => {
    // The blur listener stays subscribed while the modal is hidden, so without this check leaving
    // the screen would log a back navigation and call handleClose with nothing open.
    if (!displayModal) return;
    logBackNavigation();
    handleClose();
  };
  // The sign-in prompt can lead to another page, which open filters would cover.
  const handleBlur = useEffectEvent(close);
  // The effect event sees the latest displayModal and handleClose, so the listener need not be
  // renewed when they change. addListener returns its own unsubscribe function, which the effect
  // hands back as its cleanup.
  useEffect(() => navigation.addListener('blur', () => handleBlur()), [navigation]);

  const applySearch = ({
    search,
    isNewSearch,
    currentQueryParams: { useCurrentLocation = false },
    facets,
  }: FilterContextValue) => {
    // Without facets there is nothing to work the type class out from, so the one in the store
    // stays as it was.
    if (facets) {
      const { multiFacetedBoatTypeClass } = search.queryParams;
      dispatch(setTypeClass(getTypesOfSearch(facets.class, multiFacetedBoatTypeClass)));
    }
    if (isNewSearch) dispatch(beginSearch(search.queryParams));
    else dispatch(setQuery(search.queryParams));
    // A search that lacks the flag is stored as false, so the choice of an earlier search does not
    // linger.
    dispatch(setUseLocation(useCurrentLocation));
    dispatch(setBodyParams(search.bodyParams));
    reportSearchToIterable(search.queryParams);
    reportSearchToGA4(search.queryParams);
    showResults();
    close();
  };

  return (
    <FiltersModal visible={displayModal} onRequestClose={close}>
      <SearchFilters
        initialState={defaultFilters ? DEFAULT_SEARCH_PARAMS : queryParams}
        isNewSearch={defaultFilters}
        handleClose={close}
        anchorId={anchorId}
      >
        <AboveKeyboard style={styles.content}>
          <SearchFilters.SearchHeader />
          <SearchFilters.Container>
            <SearchFilters.AllSections />
          </SearchFilters.Container>
        </AboveKeyboard>
        <Buttons onView={applySearch} />
      </SearchFilters>
    </FiltersModal>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1 },
});
