/*
 * Connects a range filter to the generic slider, on its own or as an expanding section. `FILTERS`
 * supplies the track and `boundsOf` the two filter fields; values come from `currentQueryParams`,
 * and a chosen range goes back through `handleChange`, one field at a time. `RangeSection` takes
 * these from the filter context and hides the controls, but not the summary, while the filter's
 * `showFilters` entry is off.
 */
import { useCallback, type PropsWithChildren } from 'react';

import { useAppSelector } from '@/store/hooks';
import { FILTERS, type Filter } from '@/utils/search/filters';
import { boundsOf, filterTitle, type SliderRangeName } from '@/utils/search/searchFields';

import { ExpandingSection } from '../sections/FilterSection';
import { useFilterContext } from '../state/FilterContext';
import type { FilterControlProps } from '../state/types';
import { SliderSelector } from './SliderSelector';
import type { SliderRange } from './sliderState';

interface Props extends FilterControlProps {
  range: SliderRangeName;
  hideSelector?: boolean;
}

/** The slider of a range filter. It is drawn anew only when its own bounds change. */
export const RangeSlider = ({
  range,
  currentQueryParams,
  handleChange,
  setLockedScroll,
  hideSelector,
}: Props) => {
  // The type makes `slider` required, so each `SliderRangeName` needs a slider entry in `FILTERS`.
  const { section, slider }: Pick<Filter, 'section'> & Required<Pick<Filter, 'slider'>> =
    FILTERS[range];
  // `isLength` stays out of the spread; it selects the user's length unit and allows decimals.
  const { isLength, ...track } = slider;
  const [low, high] = boundsOf(range);
  const lengthUnit = useAppSelector(({ settings }) => settings.settings.length);
  // `SliderSelector` is memoized, so a new function on each render would redraw it every time.
  const change = useCallback(
    (bounds: SliderRange) => {
      handleChange(low, bounds.low);
      handleChange(high, bounds.high);
    },
    [handleChange, low, high],
  );
  return (
    <SliderSelector
      {...track}
      name={section}
      min={0}
      unit={isLength ? lengthUnit : undefined}
      hasDecimals={isLength}
      lowValue={currentQueryParams[low]}
      highValue={currentQueryParams[high]}
      onChange={change}
      setLockedScroll={setLockedScroll}
      hideSelector={hideSelector}
    />
  );
};

/** A range filter in the filters screen: its summary, and the slider while it is open. */
export const RangeSection = ({
  range,
  children,
}: PropsWithChildren<{ range: SliderRangeName }>) => {
  const { currentQueryParams, handleChange, setLockedScroll, showFilters } = useFilterContext();
  return (
    <ExpandingSection anchor={FILTERS[range].section} title={filterTitle(range)} name={range}>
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
