/** The sections of the filters screen that it can be opened at. */
export const FilterAnchor = {
  LOCATION: 'location',
  CONDITION: 'condition',
  LENGTH: 'length',
  YEAR: 'year',
  PRICE: 'price',
  CATEGORY_TYPE: 'category_type',
  MAKE: 'make',
  MODEL: 'model',
  FUEL_TYPE: 'fuel_type',
  ENGINE: 'engine',
  HULL_MATERIAL: 'hull_material',
  HULL_SHAPE: 'hull_shape',
  DRAFT: 'draft',
  BEAM: 'beam',
  PASSENGER_CAPACITY: 'passenger_capacity',
  CABINS: 'cabins',
  WARRANTY: 'warranty',
  SELLER_TYPE: 'seller_type',
} as const;

export type FilterAnchorId = (typeof FilterAnchor)[keyof typeof FilterAnchor];

/** Sections that exist only while the advanced filters are shown. */
export const ADVANCED_FILTER_ANCHORS: ReadonlySet<FilterAnchorId> = new Set([
  FilterAnchor.FUEL_TYPE,
  FilterAnchor.ENGINE,
  FilterAnchor.HULL_MATERIAL,
  FilterAnchor.HULL_SHAPE,
  FilterAnchor.DRAFT,
  FilterAnchor.BEAM,
  FilterAnchor.PASSENGER_CAPACITY,
  FilterAnchor.CABINS,
  FilterAnchor.WARRANTY,
  FilterAnchor.SELLER_TYPE,
]);
