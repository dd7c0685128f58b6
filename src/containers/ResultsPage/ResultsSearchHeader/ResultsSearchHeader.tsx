/*
 * Draws the header above the results: a moving part with the search bar and a row of chips, and a
 * toolbar fixed to the bottom edge. The search term and the chips come from hooks, while presses
 * go up through the callbacks. One hook gives both animated styles: the panel gets shorter as the
 * moving part slides up, so the toolbar rides up with the panel's lower edge.
 */
import { memo, useEffect, useRef, type ComponentRef } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';
import Animated from 'react-native-reanimated';

import { useAppSelector } from '@/store/hooks';
import { legacyColors } from '@/theme';
import { useNLPSearchFlag } from '@/utils/remoteConfig';

import { ChipsList, NLPEnabledChipsList, useChips, type FilterChip } from '../FilterChips';
import {
  SEARCH_HEADER_ANIMATED_HEIGHT,
  SEARCH_HEADER_STICKY_HEIGHT,
  searchHeaderFullHeight,
} from '../scroll';
import { ResultsSearchBar } from './ResultsSearchBar';
import { ResultsToolbar } from './ResultsToolbar';
import { useHidingHeader } from './useHidingHeader';

/** Up to so many results the header stays where it is. */
const FEW_RESULTS = 3;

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

/** What is searched for; all but the last row leaves while the list is pushed up. */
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
  // The flag picks the chip row. When on, that row gets the filter button and onRemoveChip, and
  // the bar gets no onPressFilter; when off, the bar gets it and onRemoveChip goes unused.
  const { isNLPSearchEnabled } = useNLPSearchFlag();
  const searchTerm = useAppSelector(({ search }) => search.searchTerm);
  const { chipsList, activeFiltersCount } = useChips();
  // An unknown count is taken as 0, so the header stays open after a failed search. With 3 results
  // it stays too; from 4 on it can hide.
  const { panelStyle, movingStyle } = useHidingHeader((count ?? 0) > FEW_RESULTS);

  const chipsRow = useRef<ComponentRef<typeof ScrollView>>(null);
  // Active chips are sorted to the front, so the row goes back to its start to show them. Swapping
  // one filter for another keeps the number and does not scroll.
  useEffect(() => {
    if (activeFiltersCount > 0) chipsRow.current?.scrollTo({ x: 0, animated: true });
  }, [activeFiltersCount]);

  const chips = { ref: chipsRow, chips: chipsList, onSelectChip: onPressChip };
  return (
    <Animated.View testID={testID} style={[styles.panel, panelStyle]}>
      <Animated.View style={[styles.moving, movingStyle]}>
        <ResultsSearchBar
          searchTerm={searchTerm}
          onPress={onPressFilter}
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
      </Animated.View>
      <View style={styles.sticky}>
        <ResultsToolbar
          count={count}
          isLoading={isInitialLoading}
          onPressSave={onPressSave}
          onPressSort={onPressSort}
        />
      </View>
    </Animated.View>
  );
});

/**
 * The sticky row is drawn after the moving part and has its own background, so chips sliding past
 * do not show behind the toolbar.
 */
const styles = StyleSheet.create({
  panel: {
    zIndex: 1,
    height: searchHeaderFullHeight,
    overflow: 'hidden',
    backgroundColor: legacyColors.main,
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.12)',
  },
  moving: { height: SEARCH_HEADER_ANIMATED_HEIGHT },
  sticky: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: SEARCH_HEADER_STICKY_HEIGHT,
    backgroundColor: legacyColors.main,
  },
});
