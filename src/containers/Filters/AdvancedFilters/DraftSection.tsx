/*
 * Lets the user set the draft filter with a single-value slider in an expanding section. The value
 * comes from the shared filter context and a change goes back there, so the section keeps no state
 * itself.
 */
import { useCallback } from 'react';

import { useAppSelector } from '@/store/hooks';

import { AnchorSection, FilterAnchor } from '../anchors';
import { ExpandingSection } from '../FilterSection';
import { useFilterContext } from '../filterState';
import { SingleValueSlider, type SliderRange } from '../SliderSelector';

export const DraftSection = () => {
  const { currentQueryParams, handleChange, setLockedScroll, showFilters } = useFilterContext();
  const lengthUnit = useAppSelector(({ settings }) => settings.settings.length);
  // The slider reports a range even for a single value, and low carries it. The callback stays the
  // same until handleChange does.
  const change = useCallback(({ low }: SliderRange) => handleChange('draft', low), [handleChange]);
  return (
    <AnchorSection anchor={FilterAnchor.DRAFT}>
      <ExpandingSection title="Draft" name="draft">
        <SingleValueSlider
          name="draft"
          unit={lengthUnit}
          min={0}
          max={20}
          numberSteps={19}
          value={currentQueryParams.draft ?? ''}
          onChange={change}
          setLockedScroll={setLockedScroll}
          hideSelector={!showFilters.draft}
        />
      </ExpandingSection>
    </AnchorSection>
  );
};
