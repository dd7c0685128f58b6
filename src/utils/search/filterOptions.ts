/** Search keys that the request builder and the filter screens treat specially. */
export const FILTER_OPTION = {
  HULL_MATERIAL: 'hullMaterial',
  HULL_SHAPE: 'hullShape',
  DISTANCE: 'distance',
  MAKE: 'make',
  MODEL: 'model',
  MULTI_FACETED_MAKE_MODEL: 'multiFacetedMakeModel',
  MULTI_FACETED_BOAT_TYPE_CLASS: 'multiFacetedBoatTypeClass',
  TYPE_AND_CLASS: 'typeAndClass',
  CONDITION: 'condition',
  HULL_WARRANTY: 'hullWarranty',
  CABINS: 'cabins',
  NUMBER_OF_ENGINES: 'numberOfEngines',
  PRICE: 'price',
  DRAFT: 'draft',
  YEAR: 'year',
  LENGTH: 'length',
  PRICE_REVISED_SINCE: 'priceRevisedSince',
  ENGINE_HOURS: 'engineOneHours',
  PASSENGER_CAPACITY_MIN: 'passengerCapacityMin',
  PASSENGER_CAPACITY_MAX: 'passengerCapacityMax',
} as const;

/**
 * These are the range filters whose bounds travel in the query; beam and passenger capacity are
 * ranges too, but `FILTERS` marks them as body parameters.
 */
export const RANGE_FILTER_KEYS = ['price', 'year', 'length'] as const;
/**
 * Both fields are marked `hasNoDefault`, so code reading them must expect a search without them.
 */
export const LOCATION_KEYS = ['lat', 'lon'] as const;
