/*
 * Shows the stored condition as pills and writes a chosen value back to the search through the
 * filter context, keeping no copy of its own.
 */
import { Title } from '@/shared/components/texts/Title';

import { useFilterContext } from '../state/FilterContext';
import { FilterPills } from './FilterPills';
import { FilterSection } from './FilterSection';

export const Condition = () => {
  const { currentQueryParams, handleChange } = useFilterContext();
  return (
    <FilterSection anchor="condition">
      <Title title="Condition" />
      <FilterPills
        filter="condition"
        value={currentQueryParams.condition}
        onChoose={(value) => handleChange('condition', value)}
      />
    </FilterSection>
  );
};
