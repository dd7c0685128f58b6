import { BOTTOM_TAB_TYPE, type BottomTabType } from '@/utils/search/chipIds';

import { NewSortingPage } from '../SortSheet';
import type { BottomTabRendererProps } from './types';

interface Props extends Omit<BottomTabRendererProps, 'showBottomTab' | 'onHide'> {
  kind: BottomTabType;
  close: () => void;
}

const ignore = () => {};

export const SheetContent = ({
  kind,
  close,
  previousSelectedSort,
  onApplySort = ignore,
  isLikedBoats = false,
}: Props) => {
  switch (kind) {
    case BOTTOM_TAB_TYPE.SORT:
      return (
        <NewSortingPage
          selectedSort={previousSelectedSort}
          onApplySort={onApplySort}
          isLikedBoats={isLikedBoats}
          onHide={close}
        />
      );
    default:
      return null;
  }
};
