/*
 * Draws the row above a saved search's boats, with a spinner or the count at the start and the
 * sort button at the end. It keeps no state: the props alone decide which parts appear.
 */
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native';

import { icons } from '@/components/icons';
import { DecorativeText } from '@/components/texts/DecorativeText';
import { legacyColors } from '@/theme';

const TEST_ID = 'saved-search-results-count-sort';

interface Props {
  /**
   * Wins over `count`: while it is true the spinner is drawn, even if a count is passed as well.
   */
  isLoading: boolean;
  /** None while it is not known. */
  count: string | undefined;
  /** The order as people read it. */
  currentSort: string | undefined;
  /** Absent while the order cannot be changed. */
  onPressSort?: () => void;
}

/** How many boats a saved search finds, and in which order. */
export const ResultsCountAndSort = ({ isLoading, count, currentSort, onPressSort }: Props) => (
  <View testID={TEST_ID} style={styles.row}>
    <View testID={`${TEST_ID}-title`}>
      {isLoading && <ActivityIndicator size="small" color="#139AF4" />}
      {!isLoading && count !== undefined && (
        <DecorativeText
          accessibilityLiveRegion="polite"
          style={styles.count}
        >{`${count} results`}</DecorativeText>
      )}
    </View>
    {onPressSort && (
      <TouchableOpacity
        testID={`${TEST_ID}-sort-button`}
        accessibilityRole="button"
        onPress={onPressSort}
        style={styles.sort}
      >
        <icons.SortSearchIcon size={12} color={legacyColors.accent} />
        <DecorativeText numberOfLines={1} style={styles.sortText}>
          {currentSort ?? 'Sort'}
        </DecorativeText>
      </TouchableOpacity>
    )}
  </View>
);

/**
 * With `minHeight` equal to the button's height, the row stays 48 high when the button or the
 * count is absent, so the list below does not jump. `flexShrink` on the button and its text cuts a
 * long order short instead of pushing the count aside.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    minHeight: 48,
    paddingHorizontal: 16,
  },
  count: { color: legacyColors.font.light, fontSize: 16 },
  sort: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6, height: 48 },
  sortText: { flexShrink: 1, color: legacyColors.accent, fontSize: 16 },
});
