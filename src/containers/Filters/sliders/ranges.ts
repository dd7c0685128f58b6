import { DEFAULT_CURRENCY } from '@/shared/constants/units';
import { formatPrice } from '@/utils/boats/prices';

import type { FilterAnchorId } from '../filterAnchors';
import { BEAM_MAX_VALUE, PASSENGER_CAPACITY_MAX_VALUE } from '../state/resolveFilterState';
import type { SliderSelectorProps } from './SliderSelector';

/** "$1,250,000" from the digits in the box. */
const currencyMask = (digits: string) => formatPrice(digits, DEFAULT_CURRENCY);

export type Range = Pick<SliderSelectorProps, 'displayUom' | 'mask' | 'formatLabel'> & {
  title: string;
  /** Also the anchor of its section. */
  name: FilterAnchorId;
  /** The filters that hold the two bounds. */
  fields: readonly [low: RangeField, high: RangeField];
  /** The last position of the track, which means "no maximum". */
  max: number;
  numberSteps: number;
  isLength?: boolean;
};

type RangeField = `${'length' | 'price' | 'beam' | 'passengerCapacity'}${'Min' | 'Max'}`;

/** The filters between two numbers, all from 0. */
export const RANGES = {
  length: {
    title: 'Length',
    name: 'length',
    fields: ['lengthMin', 'lengthMax'],
    max: 101,
    numberSteps: 100,
    isLength: true,
    formatLabel: (value, unit) => value + unit,
  },
  price: {
    title: 'Price',
    name: 'price',
    fields: ['priceMin', 'priceMax'],
    max: 1_004_000,
    numberSteps: 251,
    mask: currencyMask,
    formatLabel: (value) => formatPrice(value, DEFAULT_CURRENCY),
  },
  beam: {
    title: 'Beam',
    name: 'beam',
    fields: ['beamMin', 'beamMax'],
    max: BEAM_MAX_VALUE,
    numberSteps: BEAM_MAX_VALUE,
    isLength: true,
  },
  passengerCapacity: {
    title: 'Passenger Capacity',
    name: 'passenger_capacity',
    fields: ['passengerCapacityMin', 'passengerCapacityMax'],
    max: PASSENGER_CAPACITY_MAX_VALUE,
    numberSteps: PASSENGER_CAPACITY_MAX_VALUE,
  },
} as const satisfies Record<string, Range>;

export type RangeName = keyof typeof RANGES;
