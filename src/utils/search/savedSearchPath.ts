import { SELLER_TYPES } from '@/constants/searchParams';

import {
  groupOf,
  normalizeBodyParams,
  parseBeamRange,
  type SearchBodyParams,
  type UnknownRecord,
} from './bodyParams';
import { formatHullOptions, formatHullShapeOptions } from './hullOptions';
import { asFilters, findField, readOlderValue } from './olderFields';
import { arrayToString, mapRangeParamsToMinMax } from './paramMappers';
import { readUpTo } from './ranges';
import { cleanDistance } from './savedSearchParams';
import {
  DEFAULT_SEARCH_PARAMS,
  FILTER_ROWS,
  RANGE_FIELDS_CONFIG,
  type SearchQueryParams,
} from './searchFields';
import { MY_BOATS_SORT_OPTIONS, NEW_OPTIONS, SORT_OPTIONS } from './sortOptions';

/** A repeated key has the array of its values; those of a multi-facet field are one text. */
export type SavedSearchPathParams = Record<string, string | string[]>;

const SORTS = new Set(Object.keys({ ...SORT_OPTIONS, ...NEW_OPTIONS, ...MY_BOATS_SORT_OPTIONS }));
const SELLERS = new Set<unknown>(Object.values(SELLER_TYPES));
const CODES_SUFFIX = '.code';
/** The beam's limits are sent in the request body, so they are left out of the query fields. */
const BEAM_BOUNDS = new Set(['beamMin', 'beamMax']);
/** Fields whose value is itself a list, with "|" between its entries. */
const MULTI_FACET_FIELDS = new Set(['multiFacetedMakeModel', 'multiFacetedBoatTypeClass']);

const textOf = (value: unknown): string => String(arrayToString(value));

/** False for keys such as "constructor" or "__proto__", which would shadow an object's built-ins. */
const isPlainKey = (key: string): boolean => !(key in Object.prototype);

const joinFacets = (...lists: string[]): string =>
  [...new Set(lists.flatMap((list) => list.split('|')))].filter(Boolean).join('|');

const readPath = (path: string): SavedSearchPathParams => {
  const params: SavedSearchPathParams = {};
  for (const [name, text] of new URLSearchParams(path)) {
    if (!isPlainKey(name)) continue;
    const key = findField(name);
    const value = key === name ? text : readOlderValue(key, text);
    const earlier = params[key];
    if (earlier === undefined) params[key] = value;
    else if (MULTI_FACET_FIELDS.has(key)) params[key] = joinFacets(textOf(earlier), value);
    else params[key] = [earlier, value].flat();
  }
  return params;
};

/** Whether the search is around its stored coordinates; a zip code takes precedence over them. */
export const usesCurrentLocation = ({ lat, lon, zip }: UnknownRecord): boolean =>
  Boolean(lat && lon && !zip);

/** Drops `lat` and `lon` unless the search uses them. */
export const withoutUnusedPosition = (params: UnknownRecord): UnknownRecord => {
  if (usesCurrentLocation(params)) return params;
  const { lat, lon, ...others } = params;
  return others;
};

export const parseSavedSearchPath = (path: string): SavedSearchPathParams => {
  const params = readPath(path);
  if (params.distance) params.distance = cleanDistance(textOf(params.distance));
  return params;
};

/** Matches values to the filters' choices, ignoring case: "Used" becomes "used", "all" becomes "". */
const readChoices = (params: UnknownRecord): SearchQueryParams =>
  Object.fromEntries(
    FILTER_ROWS.flatMap(([name, { choices, noChoice }]) => {
      if (!choices || !params[name]) return [];
      const text = textOf(params[name]);
      const isSame = (other = '') => other.toLowerCase() === text.toLowerCase();
      const choice = choices.find(({ value }) => isSame(value))?.value;
      return [[name, choice ?? (isSame(noChoice) ? '' : text)]];
    }),
  );

/** The fields of a saved search as a search state that can be run or edited. */
export const buildSearchParams = (params: UnknownRecord): SearchQueryParams & UnknownRecord => {
  const flat = Object.entries(params).filter(
    ([key]) => !groupOf(key) && !Object.hasOwn(RANGE_FIELDS_CONFIG, key) && !BEAM_BOUNDS.has(key),
  );
  const { hullMaterial, hullShape, draft, engineOneHours, sort } = params;
  const choices = readChoices(params);
  return asFilters({
    ...DEFAULT_SEARCH_PARAMS,
    ...Object.fromEntries(flat),
    ...choices,
    ...mapRangeParamsToMinMax(params),
    hullMaterial: formatHullOptions(textOf(hullMaterial)),
    hullShape: formatHullShapeOptions(textOf(hullShape)),
    draft: readUpTo(textOf(draft)),
    engineOneHours: readUpTo(textOf(engineOneHours)),
    sort: SORTS.has(String(sort)) ? String(sort) : DEFAULT_SEARCH_PARAMS.sort,
    sellerType: SELLERS.has(choices.sellerType) ? choices.sellerType : SELLER_TYPES.ALL,
  });
};

export const mapSavedSearchPathToQuery = (path: string): SearchQueryParams & UnknownRecord =>
  path ? buildSearchParams(parseSavedSearchPath(path)) : { ...DEFAULT_SEARCH_PARAMS };

/** A saved search as it is stored: its query string, and the filters for the request body. */
export type SavedSearchContent = { path: string; bodyParams?: SearchBodyParams };

/** Turns "8-12" into `{ gt: 8, lt: 12 }`; a value that is no range is returned unchanged. */
const readBodyRange = (value: unknown): unknown => {
  const [, min, max] = /^([\d.]*)-([\d.]*)$/.exec(textOf(value)) ?? [];
  return min || max ? { ...(min && { gt: Number(min) }), ...(max && { lt: Number(max) }) } : value;
};

const readCodes = (codes: string): string[] =>
  codes.split(',').flatMap((code) => code.trim() || []);

/** The grouped filters that older saved searches hold in their path. */
export const mapSavedSearchPathToBodyParams = (path: string): SearchBodyParams => {
  const params = readPath(path);
  const groups: Record<string, UnknownRecord> = {};
  for (const [key, value] of Object.entries(params)) {
    const prefix = groupOf(key);
    const inner = key.slice(prefix?.length);
    if (!prefix || !inner || !isPlainKey(inner) || value === '') continue;
    const isCodeList =
      prefix === 'features.' && inner.endsWith(CODES_SUFFIX) && typeof value === 'string';
    (groups[prefix.slice(0, -1)] ??= {})[inner] = isCodeList
      ? readCodes(value)
      : readBodyRange(value);
  }
  const beam = parseBeamRange(params.beamMin, params.beamMax, params.uom || undefined);
  if (beam) groups.specifications = { ...groups.specifications, ...beam };
  return groups;
};

/** The grouped filters of a saved search, from both its path and its `bodyParams`. */
export const savedSearchBodyParams = ({ path, bodyParams }: SavedSearchContent): SearchBodyParams =>
  normalizeBodyParams({ ...mapSavedSearchPathToBodyParams(path), ...bodyParams });
