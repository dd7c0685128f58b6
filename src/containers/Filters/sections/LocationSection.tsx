import { AnchorSection } from '../AnchorSection';
import { FilterAnchor } from '../filterAnchors';
import { useFilterContext } from '../state/FilterContext';
import { FilterSection } from './FilterSection';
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
