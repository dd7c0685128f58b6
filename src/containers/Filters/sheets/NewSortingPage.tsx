/*
 * Lists the sort options as radio rows and hands the ticked one to the caller when "Apply" is
 * pressed. A tick changes local state alone, so closing from the header drops it. On apply the
 * choice is first reported to analytics, then passed to `onApplySort`, and then the sheet is
 * hidden.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { LabeledRadioBox } from '@/components/inputs/LabeledRadioBox';
import { BottomTabOverlay } from '@/components/sheets/BottomTabOverlay';
import { useOnce } from '@/lib/useOnce';
import { useAppSelector } from '@/store/hooks';
import { legacyColors } from '@/theme';
import {
  DETAILED_PAGE,
  FIREBASE_EVENTS,
  getSortMethodForAnalytics,
  sendEvent,
} from '@/utils/analytics';
import { MY_BOATS_SORT_OPTIONS, NEW_OPTIONS } from '@/utils/search/sortOptions';

interface Props {
  onApplySort: (chosen: { sort: string }) => void;
  onHide: () => void;
  /**
   * Selects both the set of options on offer and the page name that analytics receives.
   */
  isLikedBoats: boolean;
  selectedSort?: string;
}

/** The order of a list of boats. What the choice does is up to the screen that asks. */
export const NewSortingPage = ({ onApplySort, onHide, isLikedBoats, selectedSort }: Props) => {
  const searchSort = useAppSelector(({ search }) => search.queryParams.sort);
  // The caller's key comes before the one in the store. Both are read for the first render only:
  // if either changes while the sheet is open, the tick stays where it is.
  const [sort, setSort] = useState(selectedSort ?? searchSort ?? '');
  const once = useOnce();

  // Reads `sort` from the current render, so it sends the latest tick. An untouched sheet applies
  // the order it opened with.
  const apply = () => {
    sendEvent(FIREBASE_EVENTS.SORT_RESULTS, {
      detailed_page_name: isLikedBoats
        ? DETAILED_PAGE.SAVED_BOAT_LIST
        : DETAILED_PAGE.SEARCH_RESULTS_SCREEN,
      sort_method: getSortMethodForAnalytics(sort),
    });
    onApplySort({ sort });
    onHide();
  };

  return (
    <BottomTabOverlay
      headerTitle="Sort By"
      onPressHeaderAction={onHide}
      applyButtonTitle="Apply"
      onPressApply={() => once(apply)}
    >
      <View testID="new_sorting_component">
        <View testID="sort_view" role="radiogroup">
          {Object.entries(isLikedBoats ? MY_BOATS_SORT_OPTIONS : NEW_OPTIONS).map(
            ([option, label]) => (
              <LabeledRadioBox
                key={`sort_${option}`}
                label={label}
                enabled={option === sort}
                onToggle={() => setSort(option)}
                labelStyle={option === sort ? styles.chosen : styles.other}
              />
            ),
          )}
        </View>
      </View>
    </BottomTabOverlay>
  );
};

const styles = StyleSheet.create({
  chosen: { fontSize: 16, fontWeight: '600', color: legacyColors.dark },
  other: { fontSize: 16, fontWeight: '400', color: legacyColors.dark },
});
