/*
 * Places the location controls in the card that the screen can scroll to as "location", fed from
 * the filter context and without the position switch for a saved search.
 */
import { useFilterContext } from '../state/FilterContext';
import { FilterSection } from './FilterSection';
import { LocationControl } from './LocationControl';

export const LocationSection = () => {
  const { currentQueryParams, handleChange, isSavedSearch, setLockedScroll } = useFilterContext();
  return (
    <FilterSection anchor="location">
      <LocationControl
        showLocationToggle={!isSavedSearch}
        currentQueryParams={currentQueryParams}
        handleChange={handleChange}
        setLockedScroll={setLockedScroll}
      />
    </FilterSection>
  );
};
