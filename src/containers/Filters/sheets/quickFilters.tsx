/*
 * Describes the quick filters as a table: for each sheet its title, the search fields it may
 * change and the control that edits them. `QuickFilterSheet` looks up an entry, gives `fields` to
 * `useBottomTabOverlay` and renders `Control` with the current values and a change handler.
 * `isQuickFilter` tests a sheet's id against the same table, so a new entry is recognized without
 * further changes there.
 */
import type { ComponentType } from 'react';

import { BOTTOM_TAB_TYPE } from '@/utils/search/chipIds';
import { filterTitle, PLACE_FIELDS, type PillFilter } from '@/utils/search/searchFields';

import { YearPicker } from '../pickers/YearPicker';
import { FilterPills } from '../sections/FilterPills';
import { LocationControl } from '../sections/LocationControl';
import { PriceDropToggle } from '../sections/PriceDropToggle';
import { RangeSlider } from '../sliders/RangeSection';
import type { FilterControlProps, FilterField } from '../state/types';

export type QuickFilter = {
  title: string;
  /** The filters that the sheet changes. */
  fields: readonly FilterField[];
  /**
   * Receives the draft's values and reports changes through `handleChange`.
   */
  Control: ComponentType<FilterControlProps>;
  /** One press sets it: there is nothing to reset or to cancel. */
  isSingleChoice?: boolean;
};

/**
 * Runs while the table is built, so each control is created once. Calling it during a render would
 * yield a new component type every time, and React would remount the pills.
 */
const pills = (filter: PillFilter) => {
  const Pills = ({ currentQueryParams, handleChange }: FilterControlProps) => (
    <FilterPills
      filter={filter}
      value={currentQueryParams[filter]}
      onChoose={(value) => handleChange(filter, value)}
    />
  );
  return Pills;
};

/** The filters that have a sheet of their own. */
export const QUICK_FILTERS = {
  [BOTTOM_TAB_TYPE.CONDITION]: {
    title: filterTitle('condition'),
    fields: ['condition'],
    Control: pills('condition'),
    isSingleChoice: true,
  },
  [BOTTOM_TAB_TYPE.SELLER_TYPE]: {
    title: filterTitle('sellerType'),
    fields: ['sellerType'],
    Control: pills('sellerType'),
    isSingleChoice: true,
  },
  [BOTTOM_TAB_TYPE.LENGTH]: {
    title: filterTitle('length'),
    fields: ['lengthMin', 'lengthMax'],
    // This wrapper is created once with the table too, so its identity is stable between renders.
    Control: (control) => <RangeSlider range="length" {...control} />,
  },
  [BOTTOM_TAB_TYPE.LOCATION]: {
    title: 'Location',
    fields: [...PLACE_FIELDS, 'distance', 'useCurrentLocation'],
    // The sheet's header already reads "Location", so the control's own title is turned off.
    Control: (control) => <LocationControl displayTitle={false} {...control} />,
  },
  [BOTTOM_TAB_TYPE.PRICE]: {
    title: 'Price Range',
    fields: ['priceMin', 'priceMax', 'priceRevisedSince'],
    // Two controls share one draft here, which is why `priceRevisedSince` is listed next to the
    // price bounds.
    Control: (control) => (
      <>
        <RangeSlider range="price" {...control} />
        <PriceDropToggle {...control} />
      </>
    ),
  },
  [BOTTOM_TAB_TYPE.YEAR]: {
    title: filterTitle('year'),
    fields: ['yearMin', 'yearMax'],
    Control: YearPicker,
  },
  [BOTTOM_TAB_TYPE.BEAM]: {
    title: filterTitle('beam'),
    fields: ['beamMin', 'beamMax'],
    Control: (control) => <RangeSlider range="beam" {...control} />,
  },
} satisfies Record<string, QuickFilter>;

/**
 * `satisfies` checks the entries without widening the table, so this is the union of its actual
 * keys and not just `string`.
 */
export type QuickFilterId = keyof typeof QUICK_FILTERS;

/**
 * `hasOwn` ignores inherited names: "toString" gives false, where the `in` operator would give
 * true.
 */
export const isQuickFilter = (sheet: string): sheet is QuickFilterId =>
  Object.hasOwn(QUICK_FILTERS, sheet);
