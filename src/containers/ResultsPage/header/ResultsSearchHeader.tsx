import { memo, useCallback, useEffect, useRef, useState, type ComponentRef } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';

import { useStartImageSearch } from '@/containers/ImageSearch/useStartImageSearch';
import { HomeSearchModal } from '@/containers/SearchModal/HomeSearchModal';
import { useNLPSubmitPrompt } from '@/queries/prompt';
import { useAppSelector } from '@/store/hooks';
import { legacyColors } from '@/theme';
import { NLPOrigin } from '@/utils/analytics';
import { useImageRecognitionSearchFlag, useNLPSearchFlag } from '@/utils/remoteConfig';

import { ChipsList, NLPEnabledChipsList } from '../chips/ChipsList';
import type { FilterChip } from '../chips/types';
import { useChips } from '../chips/useChips';
import { SEARCH_HEADER_ANIMATED_HEIGHT, SEARCH_HEADER_STICKY_HEIGHT } from './headerHeights';
import { RESULTS_CONTEXT } from './resultsContext';
import { ResultsSearchBar } from './ResultsSearchBar';
import { ResultsToolbar } from './ResultsToolbar';
import { useApplyPick } from './useApplyPick';

interface Props {
  isInitialLoading: boolean;
  /** None when the search failed. */
  count: number | undefined;
  onPressFilter: () => void;
  onPressSave: () => void;
  onPressSort: () => void;
  onPressChip?: (chip: FilterChip) => void;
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
  const searchTerm = useAppSelector(({ search }) => search.searchTerm);
  const { chipsList, activeFiltersCount } = useChips();

  const [isSearchOpen, setIsSearchOpen] = useState(false);
  const closeSearch = useCallback(() => setIsSearchOpen(false), []);
  const applyPick = useApplyPick();
  const { handleNLPSubmitPrompt } = useNLPSubmitPrompt(closeSearch, NLPOrigin.Search);
  const { isImageRecognitionSearchEnabled } = useImageRecognitionSearchFlag();
  const startImageSearch = useStartImageSearch(RESULTS_CONTEXT);

  const chipsRow = useRef<ComponentRef<typeof ScrollView>>(null);
  useEffect(() => {
    if (activeFiltersCount > 0) chipsRow.current?.scrollTo({ x: 0, animated: true });
  }, [activeFiltersCount]);

  const chips = { ref: chipsRow, chips: chipsList, onSelectChip: onPressChip };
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
        {isNLPSearchEnabled ? (
          <NLPEnabledChipsList
            {...chips}
            onRemoveChip={onRemoveChip}
            onPressFilter={onPressFilter}
            activeFiltersCount={activeFiltersCount}
          />
        ) : (
          <ChipsList {...chips} />
        )}
      </View>
      <View style={styles.sticky}>
        <ResultsToolbar
          count={count}
          isLoading={isInitialLoading}
          onPressSave={onPressSave}
          onPressSort={onPressSort}
        />
      </View>
      <HomeSearchModal
        visible={isSearchOpen}
        handleCancel={closeSearch}
        onPress={applyPick}
        onNLPSubmitPrompt={handleNLPSubmitPrompt}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  panel: {
    backgroundColor: legacyColors.main,
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.12)',
  },
  moving: { height: SEARCH_HEADER_ANIMATED_HEIGHT },
  sticky: { height: SEARCH_HEADER_STICKY_HEIGHT },
});
