/*
 * Puts together the results header: search bar, chips, toolbar and the search modal. The displayed
 * search normally comes from the store, but while a prompt is pending the route parameters supply
 * the words and the actions on the old search are withheld. A pick in the modal first clears the
 * pending prompt and then replaces the search, while a typed prompt goes through
 * useNLPSubmitPrompt. The plain words flag decides which chip list is used and where the filter
 * button sits.
 */
import { memo, useCallback, useEffect, useRef, useState, type ComponentRef } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';

import { reportToMarketing } from '@/containers/Filters/useFilterAnalytics';
import { STARTING_PAGES } from '@/containers/ImageSearch/startingPages';
import { useStartImageSearch } from '@/containers/ImageSearch/useStartImageSearch';
import { HomeSearchModal } from '@/containers/SearchModal/HomeSearchModal';
import {
  applySearchOption,
  HOME_SEARCH_OPTIONS,
  type HomeSearchOption,
} from '@/containers/SearchModal/searchOptions';
import { useNLPSubmitPrompt } from '@/queries/prompt';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { legacyColors } from '@/theme';
import {
  ACTION_TYPE,
  DETAILED_PAGE,
  logSiteSearch,
  NLPOrigin,
  SearchMethods,
  SourceComponents,
  SourcePages,
} from '@/utils/analytics';
import { generateSearchDetailsForGA4 } from '@/utils/analytics/analyticsDetails';
import { useImageRecognitionSearchFlag, useNLPSearchFlag } from '@/utils/remoteConfig';

import type { FilterChip } from '../chips/buildChips';
import { ChipsList, NLPEnabledChipsList } from '../chips/ChipsList';
import { useChips } from '../chips/useChips';
import { useResultsRoute } from '../search/useResultsRoute';
import { SEARCH_HEADER_ANIMATED_HEIGHT, SEARCH_HEADER_STICKY_HEIGHT } from './HidingHeader';
import { ResultsSearchBar } from './ResultsSearchBar';
import { ResultsToolbar } from './ResultsToolbar';

/** Replaces the whole search by what was picked in the search modal. */
const useApplyPick = () => {
  const dispatch = useAppDispatch();
  return useCallback(
    (option: HomeSearchOption) => {
      // The dispatch returns the new search, so both reports below describe what was picked and
      // not the search it replaced.
      const search = dispatch(applySearchOption(option));
      dispatch(reportToMarketing(search));
      const isType = option.type === HOME_SEARCH_OPTIONS.TYPE_CLASS;
      // Not awaited, and a failure is swallowed, so logging can neither delay nor break the pick.
      logSiteSearch({
        ...generateSearchDetailsForGA4(search),
        action_type: ACTION_TYPE.INTERNAL_SEARCH,
        search_type: isType ? String(option.value ?? '') : '',
        search_method: SearchMethods.ApplyFilter,
        source_page: SourcePages.Search,
        source_component: SourceComponents.ApplyButton,
        detailed_page_name: DETAILED_PAGE.SEARCH_FILTERS_SCREEN,
      }).catch(() => {});
    },
    [dispatch],
  );
};

interface Props {
  isInitialLoading: boolean;
  /** None when the search failed. */
  count: number | undefined;
  /**
   * Opens from the search bar or from the chip row depending on the flag, never from both. With
   * the flag on and a prompt pending, neither offers it.
   */
  onPressFilter: () => void;
  /**
   * Withheld from the toolbar while a prompt is pending, as sorting is, because the store still
   * holds the previous search.
   */
  onPressSave: () => void;
  onPressSort: () => void;
  onPressChip?: (chip: FilterChip) => void;
  /**
   * Used only by the chip list for plain words; the other list gets no way to remove a chip.
   */
  onRemoveChip?: (chip: FilterChip) => void;
  testID?: string;
}

/** What is searched for, how much was found, and what to do with it. */
export const ResultsSearchHeader = memo(function ResultsSearchHeader({
  isInitialLoading,
  count,
  onPressFilter,
  onPressSave,
  onPressSort,
  onPressChip,
  onRemoveChip,
  testID = 'search-header',
}: Props) {
  const { isNLPSearchEnabled } = useNLPSearchFlag();
  const { params, setParams } = useResultsRoute();
  const currentTerm = useAppSelector(({ search }) => search.searchTerm);
  // Shows the words being resolved as soon as they are sent; the store's term still belongs to the
  // previous search.
  const searchTerm = params.nlpPending ? (params.searchTerm ?? '') : currentTerm;
  const { chipsList, activeFiltersCount } = useChips();

  const [isSearchOpen, setIsSearchOpen] = useState(false);
  // Kept stable because it is handed on to the prompt hook and the modal.
  const closeSearch = useCallback(() => setIsSearchOpen(false), []);
  const applyPick = useApplyPick();
  // Clears both parameters together: the flag, so that the header goes back to the store, and the
  // words, so that the modal no longer gets them as an unanswered prompt.
  const dropPrompt = () => setParams({ nlpPending: false, searchTerm: undefined });
  // Without dropping the prompt, the header would go on showing the pending words instead of the
  // picked search.
  const pick = (option: HomeSearchOption) => {
    dropPrompt();
    applyPick(option);
  };
  const { handleNLPSubmitPrompt } = useNLPSubmitPrompt(closeSearch, NLPOrigin.Search);
  const { isImageRecognitionSearchEnabled } = useImageRecognitionSearchFlag();
  // Passes the results page as the starting point of the image search; the camera is offered only
  // if its flag is on.
  const startImageSearch = useStartImageSearch(STARTING_PAGES.results);

  const chipsRow = useRef<ComponentRef<typeof ScrollView>>(null);
  // Brings the row back to its start when the number of active filters changes, since a row
  // scrolled far to the side could hide the chips at the front. With no active filter the row
  // stays where it is.
  useEffect(() => {
    if (activeFiltersCount > 0) chipsRow.current?.scrollTo({ x: 0, animated: true });
  }, [activeFiltersCount]);

  // The props both chip lists share. The same ref goes to whichever list is rendered, so the
  // scroll above works with either.
  const chips = { ref: chipsRow, chips: chipsList, onSelectChip: onPressChip };
  // While a prompt is being resolved the store still holds the previous search: nothing changes it.
  return (
    <View testID={testID} style={styles.panel}>
      <View style={styles.moving}>
        <ResultsSearchBar
          searchTerm={searchTerm}
          onPress={() => setIsSearchOpen(true)}
          onPressImageRecognition={isImageRecognitionSearchEnabled ? startImageSearch : undefined}
          onPressFilter={isNLPSearchEnabled ? undefined : onPressFilter}
          activeFiltersCount={activeFiltersCount}
        />
        {isNLPSearchEnabled && !params.nlpPending && (
          <NLPEnabledChipsList
            {...chips}
            onRemoveChip={onRemoveChip}
            onPressFilter={onPressFilter}
            activeFiltersCount={activeFiltersCount}
          />
        )}
        {!isNLPSearchEnabled && <ChipsList {...chips} />}
      </View>
      <View style={styles.sticky}>
        <ResultsToolbar
          count={count}
          isLoading={isInitialLoading}
          onPressSave={params.nlpPending ? undefined : onPressSave}
          onPressSort={params.nlpPending ? undefined : onPressSort}
        />
      </View>
      <HomeSearchModal
        visible={isSearchOpen}
        unansweredPrompt={params.searchTerm}
        handleCancel={closeSearch}
        onPress={pick}
        onPressResetFilter={dropPrompt}
        onNLPSubmitPrompt={handleNLPSubmitPrompt}
      />
    </View>
  );
});

/**
 * The heights are fixed and shared with HidingHeader, which slides the header up by exactly the
 * height of the moving part. If that part had another height, the sticky toolbar would not end at
 * the top edge. Of its 90 points the search bar takes 50, which leaves 40 for the chips.
 */
const styles = StyleSheet.create({
  panel: {
    backgroundColor: legacyColors.main,
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.12)',
  },
  moving: { height: SEARCH_HEADER_ANIMATED_HEIGHT },
  sticky: { height: SEARCH_HEADER_STICKY_HEIGHT },
});
