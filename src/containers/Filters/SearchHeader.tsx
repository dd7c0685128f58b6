/*
 * Draws the close button, title and reset button above the filters, all fed by the filter context.
 * Closing hands the search as edited so far to handleBack, while a reset changes the edited search
 * and leaves the screen open.
 */
import { icons } from '@/shared/components/icons';

import { Header } from './FiltersHeader';
import { useFilterContext } from './state/FilterContext';

const RESET_BUTTON_LABEL = 'Reset';

/** Header of the filters screen. */
export const SearchHeader = () => {
  const { title, currentQueryParams, handleBack, resetSearch } = useFilterContext();
  return (
    <Header>
      <Header.LeftAction
        testID="back_button"
        accessibilityLabel="Close Button"
        onPress={() => handleBack(currentQueryParams)}
      >
        <icons.CloseButtonIcon size={14} testID="icon" />
      </Header.LeftAction>
      <Header.Title text={title} />
      <Header.RightAction
        testID="reset_button"
        accessibilityLabel="Reset All Button"
        onPress={resetSearch}
      >
        <Header.ActionText text={RESET_BUTTON_LABEL} />
      </Header.RightAction>
    </Header>
  );
};
