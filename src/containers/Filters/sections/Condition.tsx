import { Title } from '@/shared/components/texts/Title';

import { AnchorSection } from '../AnchorSection';
import { FilterAnchor } from '../filterAnchors';
import { useFilterContext } from '../state/FilterContext';
import { FilterPills } from './FilterPills';
import { FilterSection } from './FilterSection';

export const Condition = () => {
  const { currentQueryParams, handleChange } = useFilterContext();
  return (
    <AnchorSection anchor={FilterAnchor.CONDITION}>
      <FilterSection>
        <Title title="Condition" />
        <FilterPills
          filter="condition"
          value={currentQueryParams.condition}
          onChoose={(value) => handleChange('condition', value)}
        />
      </FilterSection>
    </AnchorSection>
  );
};
