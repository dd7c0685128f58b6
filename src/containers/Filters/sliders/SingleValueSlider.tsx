import { SliderSelector, type SliderSelectorProps } from './SliderSelector';

type Props = Omit<SliderSelectorProps, 'lowValue' | 'highValue' | 'rangeDisabled'> & {
  value: string;
};

/** A slider with one thumb; the low side of its range is the value. */
export const SingleValueSlider = ({ value, displayLabel = true, ...slider }: Props) => (
  <SliderSelector {...slider} displayLabel={displayLabel} rangeDisabled lowValue={value} />
);
