/*
 * Draws the slider of one entry in `RANGES`. The entry names the two filter fields that hold the
 * bounds, which are read from `currentQueryParams` and written back through `handleChange`, the
 * low one first.
 */
import { useCallback } from 'react';

import { useAppSelector } from '@/store/hooks';

import type { FilterControlProps } from '../state/types';
import { RANGES, type Range, type RangeName } from './ranges';
import { SliderSelector } from './SliderSelector';
import type { SliderRange } from './sliderState';

interface Props extends FilterControlProps {
  range: RangeName;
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
  // The title is taken out so that it is not passed on with the slider's props.
  const { title: _title, fields, isLength, ...slider }: Range = RANGES[range];
  const [low, high] = fields;
  const lengthUnit = useAppSelector(({ settings }) => settings.settings.length);
  // Kept stable while `handleChange` is, or the memoized `SliderSelector` would redraw on each
  // render.
  const change = useCallback(
    (bounds: SliderRange) => {
      handleChange(low, bounds.low);
      handleChange(high, bounds.high);
    },
    [handleChange, low, high],
  );
  return (
    <SliderSelector
      {...slider}
      min={0}
      unit={isLength ? lengthUnit : undefined}
      lowValue={currentQueryParams[low]}
      highValue={currentQueryParams[high]}
      onChange={change}
      setLockedScroll={setLockedScroll}
      hideSelector={hideSelector}
    />
  );
};
