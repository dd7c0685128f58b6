/*
 * Draws the slider for engine hours and translates between the stored limit and the thumb. The
 * stored text gives both the position and the wording, while a change writes the low value back to
 * the search. The top of the track stands for no limit, which is stored as an empty string.
 */
import { useCallback, useState } from 'react';
import { View } from 'react-native';

import { Title } from '@/components/texts/Title';
import { ENGINE_HOURS } from '@/constants/searchParams';
import { getLoneBound } from '@/utils/search/ranges';
import { filterTitle } from '@/utils/search/searchFields';

import { SingleValueSlider } from '../sliders/SliderSelector';
import type { SliderRange } from '../sliders/sliderState';
import { useFilterContext } from '../state/FilterContext';

const { minHours, anyValueThreshold, numberOfSteps } = ENGINE_HOURS;

/** Where the thumb stands for a stored limit: "700", "0-800", "500-", or none. */
export const getEngineHours = (stored: string): string =>
  getLoneBound(stored) || String(anyValueThreshold);

/** "700 h or less"; a stored minimum reads "500 h or more" until it is changed. */
export const formatEngineHours = (hours: number, unit: string, isMinimum: boolean): string => {
  // Zero takes no suffix, so it reads "0 h" in either direction.
  if (hours === 0) return `${hours} ${unit}`;
  return `${hours} ${unit} or ${isMinimum ? 'more' : 'less'}`;
};

export const EngineHours = () => {
  const { currentQueryParams, handleChange, setLockedScroll } = useFilterContext();
  const { engineOneHours = '' } = currentQueryParams;
  // Counts the returns to "any" and serves as the slider's key, so each one forces a fresh mount.
  const [returns, setReturns] = useState(0);
  const change = useCallback(
    ({ low }: SliderRange) => {
      handleChange('engineOneHours', low);
      if (low === '') setReturns((count) => count + 1);
    },
    [handleChange],
  );
  // A trailing dash marks a minimum: "500-" reads "500 h or more", while "700" and "0-800" read as
  // upper limits.
  const isMinimum = engineOneHours.endsWith('-');
  const formatLabel = useCallback(
    (hours: number, unit: string) => formatEngineHours(hours, unit, isMinimum),
    [isMinimum],
  );
  return (
    <View>
      <Title title={filterTitle('engineOneHours')} />
      <SingleValueSlider
        // An empty value means "any": remounting moves the thumb back to the end of the track.
        key={returns}
        name="engine_hours"
        unit="h"
        min={minHours}
        max={anyValueThreshold}
        numberSteps={numberOfSteps}
        anyValueThreshold={anyValueThreshold}
        value={getEngineHours(engineOneHours)}
        formatLabel={formatLabel}
        onChange={change}
        setLockedScroll={setLockedScroll}
      />
    </View>
  );
};
