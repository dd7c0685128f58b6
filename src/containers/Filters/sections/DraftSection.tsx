/*
 * Draws a collapsible section with one slider for the draft limit, wrapped in the anchor for that
 * filter. The stored draft and the open state come from the filter context, the unit comes from
 * the settings, and a change goes back through handleChange.
 */
import { useCallback } from 'react';

import { useAppSelector } from '@/store/hooks';

import { AnchorSection } from '../AnchorSection';
import { FilterAnchor } from '../filterAnchors';
import { SingleValueSlider } from '../sliders/SingleValueSlider';
import type { SliderRange } from '../sliders/sliderState';
import { useFilterContext } from '../state/FilterContext';
import { ExpandingSection } from './ExpandingSection';

export const DraftSection = () => {
  const { currentQueryParams, handleChange, setLockedScroll, showFilters } = useFilterContext();
  const lengthUnit = useAppSelector(({ settings }) => settings.settings.length);
  // A single-value slider reports its value as the low end of a range, so high is ignored.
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
