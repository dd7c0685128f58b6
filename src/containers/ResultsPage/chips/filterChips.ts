/*
 * Builds the chips of filters that appear only while they are set. FILTER_ROWS ties a chip id to
 * its query field, a test on the active flags and a title writer; filterChips walks the rows in
 * table order and gets zero, one or two chips from each. A new filter of this kind usually needs
 * just another row.
 */
import type { SearchQueryParams } from '@/shared/constants/searchParams';
import { CHIP_TYPE } from '@/utils/search/chipIds';
import { getTypeAndClassChipLabel } from '@/utils/search/typeClass';

import type { ActiveFilters } from './activeFilters';
import { textOf, type ChipContext } from './chipContext';
import type { FilterChip } from './types';
import * as titles from '.';

/**
 * The write function gets both field texts and the context, but a row's writer may take fewer
 * arguments, as the hull and fuel ones do.
 */
type FilterRow = {
  field: keyof SearchQueryParams;
  secondField?: keyof SearchQueryParams;
  id: string;
  isOn: (active: ActiveFilters) => boolean;
  write: (value: string, secondValue: string, context: ChipContext) => string;
};

/** Filters that have a chip only while they are set. */
const FILTER_ROWS: readonly FilterRow[] = [
  {
    field: 'hullMaterial',
    id: CHIP_TYPE.HULL_MATERIAL,
    isOn: (active) => active.isHullMaterialActive,
    write: titles.generateHullMaterialTitle,
  },
  {
    field: 'hullShape',
    id: CHIP_TYPE.HULL_SHAPE,
    isOn: (active) => active.isHullShapeActive,
    write: titles.generateHullShapeTitle,
  },
  {
    field: 'fuelType',
    id: CHIP_TYPE.FUEL_TYPE,
    isOn: (active) => active.isFuelActive,
    write: titles.generateFuelTypeTitle,
  },
  {
    field: 'engine',
    secondField: 'numberOfEngines',
    id: CHIP_TYPE.ENGINE,
    // Either field is enough: a number of engines without an engine type still gets this chip.
    isOn: (active) => active.isEngineActive || active.isNumberOfEnginesActive,
    write: titles.generateEngineTitle,
  },
  {
    field: 'multiFacetedBoatTypeClass',
    id: CHIP_TYPE.TYPE_AND_CLASS,
    isOn: (active) => active.isTypeAndClassActive,
    write: (value, _second, context) => getTypeAndClassChipLabel(context.typeClassOptions, value),
  },
  {
    field: 'multiFacetedMakeModel',
    id: CHIP_TYPE.MAKE_MODEL,
    isOn: (active) => active.isMakeActive,
    write: titles.generateMakeModelTitle,
  },
  {
    field: 'city',
    secondField: 'state',
    id: CHIP_TYPE.CITY,
    isOn: (active) => active.isCityActive,
    write: titles.generateCityTitle,
  },
  {
    field: 'cabins',
    id: CHIP_TYPE.CABINS,
    isOn: (active) => active.isCabinsActive,
    write: titles.generateCabinsTitle,
  },
  {
    field: 'engineOneHours',
    id: CHIP_TYPE.ENGINE_HOURS,
    isOn: (active) => active.isEngineHoursActive,
    write: titles.generateEngineHoursTitle,
  },
  {
    field: 'draft',
    id: CHIP_TYPE.DRAFT,
    isOn: (active) => active.isDraftActive,
    // Here units.length is the unit for lengths, not a count of items.
    write: (value, _second, { units }) => titles.generateDraftTitle(value, units.length),
  },
  {
    field: 'hullWarranty',
    id: CHIP_TYPE.HULL_WARRANTY,
    isOn: (active) => active.isWarrantyActive,
    write: titles.generateWarrantyTitle,
  },
];

export const filterChips = (context: ChipContext): FilterChip[] =>
  FILTER_ROWS.flatMap(({ field, secondField, id, isOn, write }) => {
    const { search, active } = context;
    const value = textOf(search, field);
    const secondValue = textOf(search, secondField);
    // With a zip, quickFilterChips shows the location chip, so the city chip gives way. Without
    // one, an active city removes the location chip instead, and the two never stand together.
    const isHidden = id === CHIP_TYPE.CITY && textOf(search, 'zip') !== '';
    // An active flag is not enough: if both texts are empty there is nothing to name, so no chip
    // is made.
    if (!isOn(active) || isHidden || !(value || secondValue)) return [];

    // One field set by plain words marks the whole chip, even if the other was not. The name check
    // skips rows without a second field.
    const nlpSourced = [field, secondField].some(
      (name) => name && search.nlpAppliedFields.includes(name),
    );
    const chip = { id, active: true, nlpSourced };
    // Only a make and model that came from plain words is split in two, so that the models can be
    // removed while the makes stay.
    if (id !== CHIP_TYPE.MAKE_MODEL || !nlpSourced) {
      return [{ ...chip, title: write(value, secondValue, context) }];
    }
    const { makeTitle, modelTitle } = titles.getSplitMakeModelTitles(value);
    return [
      { ...chip, title: makeTitle },
      ...(modelTitle ? [{ ...chip, id: CHIP_TYPE.MODEL, title: modelTitle }] : []),
    ];
  });
