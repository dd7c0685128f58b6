import { useRoute, type RouteProp } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { navigate, SCREENS, TAB_NAMES } from '@/navigation';
import { AboveKeyboard } from '@/platform/keyboard';
import type { SearchFacets } from '@/queries/facets';
import {
  setBodyParams,
  setQuery,
  setSearchTerm,
  setTypeClass,
  setUseLocation,
} from '@/shared/slices/search';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { SearchMethods } from '@/utils/analytics';
import { BOTTOM_TAB_TYPE, type BottomTabType } from '@/utils/search/chipIds';
import { DEFAULT_SEARCH_PARAMS } from '@/utils/search/searchFields';
import type { FilterAnchorId } from '@/utils/search/searchFields';
import { getTypesOfSearch } from '@/utils/search/typeClass';

import { FiltersModal } from './FiltersModal';
import { SearchButtons } from './SearchButtons';
import { SearchFilters } from './SearchFilters';
import { AdvancedFiltersSection } from './sections/AdvancedFiltersSection';
import { resolveFilterState } from './state/resolveFilterState';
import type { FilterState } from './state/types';
import { useAnalytics } from './useFilterAnalytics';

interface Props {
  displayModal: boolean;
  /** Hide the modal, and forget its anchor. */
  handleClose: () => void;
  /** Start from the default search in place of the current one. */
  defaultFilters?: boolean;
  /** The section to open at. */
  anchorId?: FilterAnchorId;
}

type HostRoute = RouteProp<
  Record<string, { openFilters?: boolean; searchTerm?: string } | undefined>
>;

/** The filters screen: edits the whole search and makes the result the current one. */
export const ResultsFilters = ({
  displayModal,
  handleClose,
  defaultFilters = false,
  anchorId,
}: Props) => {
  const dispatch = useAppDispatch();
  const { openFilters, searchTerm = '' } = useRoute<HostRoute>().params ?? {};
  const [searchMethod] = useState(
    openFilters ? SearchMethods.AdvancedSearch : SearchMethods.ApplyFilter,
  );
  const { reportSearchToIterable, reportSearchToGA4, logBackNavigation } = useAnalytics({
    searchMethod,
  });
  const queryParams = useAppSelector(({ search }) => search.queryParams);
  const bodyParams = useAppSelector(({ search }) => search.bodyParams);
  const lengthUnit = useAppSelector(({ settings }) => settings.settings.length);
  const [sheet, setSheet] = useState<BottomTabType | null>(null);
  const wasReset = useRef(false);

  const close = () => {
    if (!displayModal) return;
    wasReset.current = false;
    setSheet(null);
    logBackNavigation();
    handleClose();
  };

  const handleReset = () => {
    wasReset.current = true;
    dispatch(setSearchTerm(''));
    dispatch(setBodyParams({}));
  };

  const applySearch = (
    { useCurrentLocation = false, ...state }: FilterState,
    facets?: SearchFacets,
  ) => {
    const search = resolveFilterState(state, bodyParams, lengthUnit);
    if (facets) {
      const { multiFacetedBoatTypeClass } = search.queryParams;
      dispatch(setTypeClass(getTypesOfSearch(facets.class, multiFacetedBoatTypeClass)));
    }
    dispatch(setQuery(search.queryParams));
    dispatch(setUseLocation(useCurrentLocation));
    dispatch(setBodyParams(search.bodyParams));
    reportSearchToIterable(search.queryParams);
    reportSearchToGA4(search.queryParams);
    navigate(SCREENS.MAIN_TABS, {
      screen: TAB_NAMES.RESULTS,
      params: { searchTerm: wasReset.current ? '' : searchTerm },
    });
    close();
  };

  const saveSearch = (state: FilterState) => {
    dispatch(setBodyParams(resolveFilterState(state, bodyParams, lengthUnit).bodyParams));
    setSheet(BOTTOM_TAB_TYPE.SAVE_SEARCH);
  };

  return (
    <FiltersModal visible={displayModal} onRequestClose={close}>
      <SearchFilters
        initialState={defaultFilters ? DEFAULT_SEARCH_PARAMS : queryParams}
        handleReset={handleReset}
        handleClose={close}
        anchorId={anchorId}
      >
        <AboveKeyboard style={styles.content}>
          <SearchFilters.SearchHeader />
          <SearchFilters.Container>
            <SearchFilters.Location />
            <SearchFilters.Condition />
            <SearchFilters.MainFilters />
            <AdvancedFiltersSection />
          </SearchFilters.Container>
        </AboveKeyboard>
        <SearchFilters.SearchFooter saveSearchVisible={sheet} onHideTabRenderer={close} />
        <SearchButtons handleClose={saveSearch} handleSearch={applySearch} />
      </SearchFilters>
    </FiltersModal>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1 },
});
