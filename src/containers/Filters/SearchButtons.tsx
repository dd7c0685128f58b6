/*
 * Draws the two footer buttons of the filters and passes the edited search to whichever callback
 * was pressed. The view button waits for the facets and stays disabled at a count of 0, but an
 * undefined count does not disable it once loading has ended.
 */
import { FooterButtonBar } from '@/components/buttons/FooterButtonBar';
import { BUTTONS_VARIANTS } from '@/components/buttons/tapButtonVariants';
import type { SearchFacets } from '@/queries/facets';
import { viewBoats } from '@/utils/boats/texts';

import { useAfterTyping } from './sliders/typing';
import { useFilterContext } from './state/FilterContext';
import type { FilterState } from './state/types';

interface Props {
  /** What the first button does with the edited search. */
  closeText?: string;
  /**
   * Called by the first button, whatever its text says; ResultsFilters uses it to open the save
   * sheet, not to close anything.
   */
  handleClose: (state: FilterState) => void;
  handleSearch: (state: FilterState, facets: SearchFacets | undefined) => void;
}

/** Saves or drops the edited search, or shows what it finds. */
export const SearchButtons = ({ closeText = 'Save Search', handleClose, handleSearch }: Props) => {
  const { currentQueryParams, currentCount, facetsLoading, facets } = useFilterContext();
  // A slider's text box may still have the focus when a button is pressed, so both handlers go
  // through useAfterTyping to take in what was typed there first.
  const save = useAfterTyping(() => handleClose(currentQueryParams));
  const view = useAfterTyping(() => handleSearch(currentQueryParams, facets));

  return (
    <FooterButtonBar
      hideOnShowKeyboard
      buttonList={[
        {
          text: closeText,
          testID: 'cancel_button',
          variant: BUTTONS_VARIANTS.secondary,
          handlePress: save,
        },
        {
          text: viewBoats(currentCount),
          testID: 'search_button',
          disabled: facetsLoading || currentCount === 0,
          isLoading: facetsLoading,
          handlePress: view,
        },
      ]}
    />
  );
};
