import { OPTIONS } from '@/shared/slices/search';

/** The filters with a few exclusive values, each with the pill that takes it off. */
export const FILTER_PILLS = {
  condition: { title: 'Condition', none: 'All', testID: 'condition-pill-bar' },
  fuelType: { title: 'Fuel Type', none: 'All' },
  engine: { title: 'Engine Type', none: 'All', testID: 'engine-type-pill-bar' },
  numberOfEngines: {
    title: 'Number of Engines',
    none: 'Any',
    testID: 'number-of-engines-pill-bar',
  },
  cabins: { title: 'Cabins', none: 'Any' },
  sellerType: { title: 'Seller Type', none: 'All' },
} as const satisfies Partial<
  Record<keyof typeof OPTIONS, { title: string; none: string; testID?: string }>
>;

export type PillFilter = keyof typeof FILTER_PILLS;
