/*
 * Maps a chip id to what belongs to it: the search fields behind the chip and the section of the
 * filters screen it leads to. getChipPlace asks first whether the id has a bottom sheet of its
 * own, and just the others are looked up in the map. An unknown id does not throw; it gives
 * undefined fields and an undefined anchor.
 */
import { FilterAnchor, type FilterAnchorId } from '@/containers/Filters/filterAnchors';
import type { SearchQueryParams } from '@/shared/constants/searchParams';
import {
  BODY_PARAM_FILTER_CHIPS,
  CHIP_TYPE,
  isBottomTabFilterChipId,
  type BottomTabType,
} from '@/utils/search/chipIds';

import { PRICE_DROP_CHIP_ID } from './organizeChips';

/**
 * Both parts are optional, so a chip can have a place without fields, or fields without a place.
 */
type ChipFilter = {
  /** The section of the filters screen that a press opens. */
  anchor?: FilterAnchorId;
  /** The search fields that go with the chip. */
  fields?: readonly (keyof SearchQueryParams)[];
};

/**
 * MODEL lists no fields, as the models sit in multiFacetedMakeModel under MAKE_MODEL. CITY has
 * fields but no anchor.
 */
const CHIP_FILTERS = new Map<string, ChipFilter>([
  [CHIP_TYPE.HULL_MATERIAL, { anchor: FilterAnchor.HULL_MATERIAL, fields: ['hullMaterial'] }],
  [CHIP_TYPE.HULL_SHAPE, { anchor: FilterAnchor.HULL_SHAPE, fields: ['hullShape'] }],
  [CHIP_TYPE.HULL_WARRANTY, { anchor: FilterAnchor.WARRANTY, fields: ['hullWarranty'] }],
  [CHIP_TYPE.FUEL_TYPE, { anchor: FilterAnchor.FUEL_TYPE, fields: ['fuelType'] }],
  [CHIP_TYPE.ENGINE, { anchor: FilterAnchor.ENGINE, fields: ['engine', 'numberOfEngines'] }],
  [CHIP_TYPE.ENGINE_HOURS, { anchor: FilterAnchor.ENGINE, fields: ['engineOneHours'] }],
  [
    CHIP_TYPE.TYPE_AND_CLASS,
    { anchor: FilterAnchor.CATEGORY_TYPE, fields: ['multiFacetedBoatTypeClass'] },
  ],
  [CHIP_TYPE.MAKE_MODEL, { anchor: FilterAnchor.MAKE, fields: ['multiFacetedMakeModel'] }],
  [CHIP_TYPE.MODEL, { anchor: FilterAnchor.MODEL }],
  [CHIP_TYPE.CITY, { fields: ['city', 'state'] }],
  [CHIP_TYPE.DRAFT, { anchor: FilterAnchor.DRAFT, fields: ['draft'] }],
  [CHIP_TYPE.CABINS, { anchor: FilterAnchor.CABINS, fields: ['cabins'] }],
  [PRICE_DROP_CHIP_ID, { anchor: FilterAnchor.PRICE, fields: ['priceRevisedSince'] }],
  [BODY_PARAM_FILTER_CHIPS.PASSENGER_CAPACITY, { anchor: FilterAnchor.PASSENGER_CAPACITY }],
]);

/**
 * Gives undefined for an unknown id as well as for an entry without fields, so callers cannot tell
 * the two apart.
 */
export const getChipFields = (id: string) => CHIP_FILTERS.get(id)?.fields;

/** Where a press on the chip leads; some chips only sum up. */
export const getChipPlace = (id: string): { anchor?: FilterAnchorId; sheet?: BottomTabType } =>
  isBottomTabFilterChipId(id) ? { sheet: id } : { anchor: CHIP_FILTERS.get(id)?.anchor };
