import { useState } from 'react';
import { View } from 'react-native';

import { BottomTabOverlay } from '@/shared/components/sheets/BottomTabOverlay';
import { useOnce } from '@/shared/lib/useOnce';
import { useAppSelector } from '@/store/hooks';
import {
  DETAILED_PAGE,
  FIREBASE_EVENTS,
  getSortMethodForAnalytics,
  sendEvent,
} from '@/utils/analytics';
import { MY_BOATS_SORT_OPTIONS, NEW_OPTIONS } from '@/utils/search/sortOptions';

import { SortOptions } from './SortOptions';

interface Props {
  onApplySort: (chosen: { sort: string }) => void;
  onHide: () => void;
  isLikedBoats: boolean;
  selectedSort?: string;
}

/** The order of a list of boats. What the choice does is up to the screen that asks. */
export const NewSortingPage = ({ onApplySort, onHide, isLikedBoats, selectedSort }: Props) => {
  const searchSort = useAppSelector(({ search }) => search.queryParams.sort);
  const [sort, setSort] = useState(selectedSort ?? searchSort ?? '');
  const once = useOnce();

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
        <SortOptions
          options={isLikedBoats ? MY_BOATS_SORT_OPTIONS : NEW_OPTIONS}
          selected={sort}
          onSelect={setSort}
        />
      </View>
    </BottomTabOverlay>
  );
};
