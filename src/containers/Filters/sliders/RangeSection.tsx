import type { PropsWithChildren } from 'react';

import { FILTERS } from '@/utils/search/filters';
import type { SliderRangeName } from '@/utils/search/searchFields';

import { ExpandingSection } from '../sections/FilterSection';
import { useFilterContext } from '../state/FilterContext';
import { RangeSlider } from './RangeSlider';

/** A range filter in the filters screen: its summary, and the slider while it is open. */
export const RangeSection = ({
  range,
  children,
}: PropsWithChildren<{ range: SliderRangeName }>) => {
  const { currentQueryParams, handleChange, setLockedScroll, showFilters } = useFilterContext();
  const { label, section } = FILTERS[range];
  return (
    <ExpandingSection anchor={section} title={label} name={range}>
      <RangeSlider
        range={range}
        currentQueryParams={currentQueryParams}
        handleChange={handleChange}
        setLockedScroll={setLockedScroll}
        hideSelector={!showFilters[range]}
      />
      {children}
    </ExpandingSection>
  );
};
