/*
 * Shows the range sliders and the single-value slider with local state. Range keeps the state for
 * one SliderSelector, so a sample needs to give just its settings and a starting range.
 */
import { useState, type ComponentProps } from 'react';

import { SingleValueSlider, SliderSelector } from '@/containers/Filters/sliders/SliderSelector';
import type { SliderRange } from '@/containers/Filters/sliders/sliderState';

import { Section, Specimen } from '../Specimen';

/**
 * The starting range is read on the first render only; after that onChange replaces both ends
 * together. The ends are texts, and an empty one leaves that end open.
 */
const Range = ({
  from,
  ...slider
}: Omit<ComponentProps<typeof SliderSelector>, 'onChange'> & { from: SliderRange }) => {
  const [{ low, high }, setRange] = useState(from);
  return <SliderSelector {...slider} lowValue={low} highValue={high} onChange={setRange} />;
};

/**
 * The price track of 1,004,000 in 251 steps comes to 4,000 a step. Its mask turns "120000" into
 * "$120,000" and returns an empty text as it is, so an open end does not read "$0". The length
 * sample starts at 150, above its max of 101.
 */
export default function FilterSliders() {
  const [distance, setDistance] = useState('200');
  return (
    <Section title="Filter sliders">
      <Specimen title="SliderSelector: open, set, beyond the track, collapsed">
        <Range
          name="beam"
          min={0}
          max={30}
          numberSteps={30}
          unit="ft"
          from={{ low: '', high: '' }}
        />
        <Range
          name="price"
          min={0}
          max={1_004_000}
          numberSteps={251}
          unit="USD"
          displayUom={false}
          mask={(digits) => digits && `$${Number(digits).toLocaleString('en-US')}`}
          formatLabel={(value) => `$${value.toLocaleString('en-US')}`}
          from={{ low: '120000', high: '640000' }}
        />
        <Range
          name="length"
          min={0}
          max={101}
          numberSteps={100}
          unit="ft"
          from={{ low: '40', high: '150' }}
        />
        <Range
          name="closed"
          hideSelector
          min={0}
          max={40}
          numberSteps={40}
          from={{ low: '4', high: '' }}
        />
      </Specimen>
      <Specimen title="SingleValueSlider">
        <SingleValueSlider
          name="distance"
          min={5}
          max={1000}
          numberSteps={95}
          unit="Miles"
          value={distance}
          onChange={({ low }) => setDistance(low)}
        />
      </Specimen>
    </Section>
  );
}
