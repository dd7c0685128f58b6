/*
 * Places the location control in the filter screen as a section that can be scrolled to, and
 * supplies it from the filter context. A saved search does not offer the toggle for the current
 * location.
 */
import { AnchorSection, FilterAnchor } from '../anchors';
import { FilterSection } from '../FilterSection';
import { useFilterContext } from '../filterState';
import { LocationControl } from './LocationControl';

export const LocationSection = () => {
  const { currentQueryParams, handleChange, isSavedSearch, setLockedScroll } = useFilterContext();
  return (
    <AnchorSection anchor={FilterAnchor.LOCATION}>
      <FilterSection>
        <LocationControl
          showLocationToggle={!isSavedSearch}
          currentQueryParams={currentQueryParams}
          handleChange={handleChange}
          setLockedScroll={setLockedScroll}
        />
      </FilterSection>
    </AnchorSection>
  );
};
