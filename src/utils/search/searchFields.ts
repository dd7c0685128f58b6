import { FILTERS, OTHER_FIELDS, type Filter, type SearchFieldRow } from './filters';

type Filters = typeof FILTERS;
export type FilterName = keyof Filters;

/** The filters whose row has the property. */
type FiltersWith<Property extends string> = {
  [Name in FilterName]: Filters[Name] extends Record<Property, unknown> ? Name : never;
}[FilterName];

export type PillFilter = FiltersWith<'choices'>;
export type SliderRangeName = Extract<FiltersWith<'slider'>, FiltersWith<'isRange'>>;
type BoundsOf<Range extends string> = `${Range}Min` | `${Range}Max`;
export type BodyFilter = FiltersWith<'isBodyParam'>;
export type BodyRangeField = BoundsOf<BodyFilter>;

/** What stands above the filter's controls. */
export const filterTitle = (name: FilterName): string => {
  const { label = '', title = label }: Filter = FILTERS[name];
  return title;
};

type QueryRange = Exclude<FiltersWith<'isRange'>, BodyFilter>;
type SearchField =
  Exclude<FilterName, FiltersWith<'isRange'>> | BoundsOf<QueryRange> | keyof typeof OTHER_FIELDS;
type SearchValues = Record<Exclude<SearchField, 'page' | 'useMultiFacetedFacets'>, string> & {
  page: number;
  useMultiFacetedFacets: boolean;
};

/** The current search as a flat record; links and saved searches may leave any key out. */
export type SearchQueryParams = Partial<SearchValues & Record<QueryRange, string>>;

/** What can name a place, the closest first. */
export const PLACE_FIELDS = ['zip', 'city', 'state', 'country'] as const;

export const namesPlace = (search: SearchQueryParams): boolean =>
  PLACE_FIELDS.some((field) => search[field]);

export const boundsOf = <Range extends string>(range: Range) =>
  [`${range}Min`, `${range}Max`] as const;

export const FILTER_ROWS = Object.entries(FILTERS) as [FilterName, Filter][];
const QUERY_FILTERS = FILTER_ROWS.filter(([, { isBodyParam }]) => !isBodyParam);
const QUERY_RANGES = QUERY_FILTERS.filter(([, { isRange }]) => isRange);

/** Every field that belongs to a search, for saving, reading, requests and filters alike. */
const SEARCH_FIELDS = new Map<string, SearchFieldRow>([
  ...QUERY_FILTERS.filter(([, { isRange }]) => !isRange),
  ...QUERY_RANGES.flatMap(([range, { label }]): [string, SearchFieldRow][] => [
    [`${range}Min`, { label: `Min ${label}` }],
    [`${range}Max`, { label: `Max ${label}` }],
  ]),
  ...Object.entries(OTHER_FIELDS),
]);

export const isSearchField = (key: string): boolean => SEARCH_FIELDS.has(key);

/** The fields whose row has the property, each with its value there. */
export const fieldsWith = <Property extends keyof SearchFieldRow>(property: Property) =>
  new Map(
    [...SEARCH_FIELDS].flatMap(([field, { [property]: value }]) =>
      value === undefined ? [] : [[field, value as NonNullable<SearchFieldRow[Property]>]],
    ),
  );

/** The search that a fresh start and every reset return to. */
export const DEFAULT_SEARCH_PARAMS = Object.fromEntries(
  [...SEARCH_FIELDS].flatMap(([field, { hasNoDefault, default: value = '' }]) =>
    hasNoDefault ? [] : [[field, value]],
  ),
) as Omit<SearchValues, 'city' | 'state' | 'country' | 'lat' | 'lon'>;

/** The search keys that hold the two bounds of each range. */
export const RANGE_FIELDS_CONFIG = Object.fromEntries(
  QUERY_RANGES.map(([range]) => [range, { min: `${range}Min`, max: `${range}Max` }]),
) as { readonly [Range in QueryRange]: { min: `${Range}Min`; max: `${Range}Max` } };

/** The display label of each query key. */
export const SEARCH_PARAMS_KEY_MAP: Readonly<Record<string, string>> = {
  LOCATION: 'Location',
  Location: 'Location',
  ...Object.fromEntries(QUERY_RANGES.map(([range, { label = '' }]) => [range, label])),
  ...Object.fromEntries(fieldsWith('label')),
};

export type FilterAnchorId = Filters[FiltersWith<'section'>]['section'];

/** Advanced sections whose rows give neither pills nor a slider. */
export type BareAnchorId = Exclude<
  Filters[FiltersWith<'isAdvanced'>]['section'],
  Filters[PillFilter | SliderRangeName]['section']
>;

/** The sections of the filters screen that it can be opened at. */
export const FilterAnchor = Object.fromEntries(
  FILTER_ROWS.flatMap(([, { section }]) => (section ? [[section.toUpperCase(), section]] : [])),
) as { readonly [Id in FilterAnchorId as Uppercase<Id>]: Id };

/** Sections that exist only while the advanced filters are shown, in their order. */
export const ADVANCED_FILTER_ANCHORS: ReadonlySet<FilterAnchorId> = new Set(
  FILTER_ROWS.flatMap(([, { section, isAdvanced }]) =>
    section && isAdvanced ? [section as FilterAnchorId] : [],
  ),
);
