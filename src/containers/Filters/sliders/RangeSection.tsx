import type { PropsWithChildren } from 'react';

import { AnchorSection } from '../AnchorSection';
import { ExpandingSection } from '../sections/ExpandingSection';
import { useFilterContext } from '../state/FilterContext';
import { RANGES, type RangeName } from './ranges';
import { RangeSlider } from './RangeSlider';

/** A range filter in the filters screen: its summary, and the slider while it is open. */
export const RangeSection = ({ range, children }: PropsWithChildren<{ range: RangeName }>) => {
  const { currentQueryParams, handleChange, setLockedScroll, showFilters } = useFilterContext();
  const { title, name } = RANGES[range];
  return (
    <AnchorSection anchor={name}>
      <ExpandingSection title={title} name={range}>
        <RangeSlider
          range={range}
          currentQueryParams={currentQueryParams}
          handleChange={handleChange}
          setLockedScroll={setLockedScroll}
          hideSelector={!showFilters[range]}
        />
        {children}
      </ExpandingSection>
    </AnchorSection>
  );
};
