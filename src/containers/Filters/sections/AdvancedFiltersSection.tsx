import { useFilterContext } from '../state/FilterContext';
import { AdvancedFilters } from './AdvancedFilters';
import { ShowMoreButton } from './ShowMoreButton';

export const AdvancedFiltersSection = () => {
  const { displayAdvancedFilters, setDisplayAdvancedFilters } = useFilterContext();
  return (
    <>
      <ShowMoreButton
        show={displayAdvancedFilters}
        handlePress={() => setDisplayAdvancedFilters((shown) => !shown)}
      />
      {displayAdvancedFilters && <AdvancedFilters />}
    </>
  );
};
