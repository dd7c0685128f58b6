import { useCallback, useState } from 'react';
import { View } from 'react-native';

import { Title } from '@/shared/components/texts/Title';
import { OPTIONS } from '@/shared/slices/search';

import { SingleValueSlider } from '../sliders/SingleValueSlider';
import type { SliderRange } from '../sliders/sliderState';
import { useFilterContext } from '../state/FilterContext';
import { formatEngineHours, getEngineHours } from './engineHours';

const { minHours, anyValueThreshold, numberOfSteps } = OPTIONS.engineOneHours;

export const EngineHours = () => {
  const { currentQueryParams, handleChange, setLockedScroll } = useFilterContext();
  const { engineOneHours = '' } = currentQueryParams;
  const [returns, setReturns] = useState(0);
  const change = useCallback(
    ({ low }: SliderRange) => {
      handleChange('engineOneHours', low);
      if (low === '') setReturns((count) => count + 1);
    },
    [handleChange],
  );
  const isMinimum = engineOneHours.endsWith('-');
  const formatLabel = useCallback(
    (hours: number, unit: string) => formatEngineHours(hours, unit, isMinimum),
    [isMinimum],
  );
  return (
    <View>
      <Title title="Engine Hours" />
      <SingleValueSlider
        // No hours mean any: the thumb goes back to the end.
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
