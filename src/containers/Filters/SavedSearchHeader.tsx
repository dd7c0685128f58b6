/*
 * Draws a back arrow and the title from the filter context; pressing the arrow passes the search
 * as edited so far to handleBack, which decides what happens to the changes.
 */
import { icons } from '@/shared/components/icons';

import { Header } from './FiltersHeader';
import { useFilterContext } from './state/FilterContext';

/** Header while a saved search is edited. */
export const SavedSearchHeader = () => {
  const { title, currentQueryParams, handleBack } = useFilterContext();
  return (
    <Header>
      <Header.LeftAction
        testID="back_arrow_button"
        accessibilityLabel="Back Button"
        onPress={() => handleBack(currentQueryParams)}
      >
        <icons.BackButtonIcon size={20} testID="icon" />
      </Header.LeftAction>
      <Header.Title text={title} />
    </Header>
  );
};
