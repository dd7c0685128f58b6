/*
 * Shows the condition filter as a row of pills under a title. The chosen value is read from the
 * filter context and written back under 'condition'; the anchor around it lets the screen scroll
 * here.
 */
import { Title } from '@/shared/components/Title';

import { AnchorSection, FilterAnchor } from '../anchors';
import { FilterPills } from '../FilterPills';
import { FilterSection } from '../FilterSection';
import { useFilterContext } from '../filterState';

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
