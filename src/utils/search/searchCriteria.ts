import {
  BEAM_VALUE,
  getBeamTitle,
  getFeatureCodes,
  getSeatingCapacityTitle,
  isRecord,
  normalizeBodyParams,
  type SearchBodyParams,
  type UnknownRecord,
} from './bodyParams';
import { generatePlaceTitle } from './chipTitles';
import { formatRangeWithOperators } from './ranges';
import { FILTER_ROWS, PLACE_FIELDS } from './searchFields';
import { SORT_OPTIONS, SORT_VALUES } from './sortOptions';

/** A search key and its text; keys without a text of their own keep their value. */
export type SearchEntry = [key: string, value: unknown];

type Context = {
  params: UnknownRecord;
  /** A parameter as text, empty when it is absent. */
  text: (key: string) => string;
  distanceUnit: string;
};
type Criterion = {
  key: string;
  /** The parameters that the text stands for; its own key when absent. */
  reads?: readonly string[];
  write: (context: Context, own: string) => SearchEntry | string | undefined;
};

const BEAM_KEY = `specifications.${BEAM_VALUE}`;

const joined = (value: unknown): string => {
  if (Array.isArray(value)) return value.join(', ');
  return isRecord(value) ? '' : String(value || '');
};

const BEAM: Criterion = {
  key: BEAM_KEY,
  reads: ['beamMin', 'beamMax'],
  write: ({ text }) => {
    const range = `${text('beamMin')}-${text('beamMax')}`;
    return range === '-'
      ? undefined
      : `${formatRangeWithOperators(range, text('uom') || 'ft', 'length')} wide`;
  },
};

/** In the order in which they are listed: that of the filters, the beam before the seller. */
const CRITERIA: readonly Criterion[] = [
  {
    key: 'LOCATION',
    reads: ['lat', 'lon', ...PLACE_FIELDS],
    write: ({ text, distanceUnit }) => {
      return text('lat') || text('lon')
        ? `${text('distance')}${distanceUnit} from Current Location`
        : generatePlaceTitle(text, distanceUnit);
    },
  },
  { key: 'class', write: (_context, own) => own },
  ...FILTER_ROWS.flatMap(([key, { criterion }]): Criterion[] => {
    if (!criterion) return [];
    const own: Criterion = { key, write: ({ text }, value) => criterion(value, text) };
    return key === 'sellerType' ? [BEAM, own] : [own];
  }),
  {
    key: 'sort',
    write: (_context, own) =>
      own && own !== SORT_VALUES.RECOMMENDED_DESC ? ['sort', SORT_OPTIONS[own]] : undefined,
  },
];

/** Keys that never show among a search's criteria. */
const FIELDS_TO_IGNORE = ['page', 'currency', 'uom', 'distance', 'useMultiFacetedFacets'];

const HANDLED_KEYS = new Set([
  ...FIELDS_TO_IGNORE,
  ...CRITERIA.flatMap(({ key, reads }) => reads ?? key),
]);

const bodyEntries = ({ specifications, safety, features }: SearchBodyParams): SearchEntry[] => {
  const entries: SearchEntry[] = [
    [BEAM_KEY, getBeamTitle(specifications, 'verbose')],
    ['safety.seatingCapacity', getSeatingCapacityTitle(safety, 'verbose')],
    ...getFeatureCodes(features).map(([key, codes]): SearchEntry => [
      `features.${key}`,
      codes.join(),
    ]),
  ];
  return entries.filter(([, text]) => text);
};

/** What a saved search asks for, as texts in a fixed order. */
export const searchEntriesFormatted = (
  search: UnknownRecord,
  distanceUnit: string,
  bodyParams?: SearchBodyParams | null,
): SearchEntry[] => {
  const body = normalizeBodyParams(bodyParams);
  const hasBodyBeam = isRecord(body.specifications) && isRecord(body.specifications[BEAM_VALUE]);
  const params = hasBodyBeam ? { ...search, beamMin: '', beamMax: '' } : search;
  const context: Context = {
    params,
    text: (key) => joined(params[key]),
    distanceUnit,
  };

  const written = CRITERIA.flatMap(({ key, write }): SearchEntry[] => {
    const entry = write(context, context.text(key));
    if (!entry) return [];
    return [typeof entry === 'string' ? [key, entry] : entry];
  });
  const keys = new Set(written.map(([key]) => key));
  const untouched = Object.entries(params).filter(
    ([key]) => !HANDLED_KEYS.has(key) && !keys.has(key),
  );
  return [...written, ...untouched, ...bodyEntries(body)];
};
