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

/** A key that the path holds more than once has the list of its values. */
export type SavedSearchPathParams = Record<string, string | string[]>;

const SORTS = new Set(Object.keys({ ...SORT_OPTIONS, ...NEW_OPTIONS, ...MY_BOATS_SORT_OPTIONS }));
const SELLERS = new Set<unknown>(Object.values(SELLER_TYPES));
const CODES_SUFFIX = '.code';
/** They belong to the body. */
const BEAM_BOUNDS = new Set(['beamMin', 'beamMax']);

const textOf = (value: unknown): string => String(arrayToString(value));

/** A key such as "constructor" would change what the record itself can do. */
const isPlainKey = (key: string): boolean => !(key in Object.prototype);

const readPath = (path: string): SavedSearchPathParams => {
  const params: SavedSearchPathParams = {};
  for (const [name, text] of new URLSearchParams(path)) {
    if (!isPlainKey(name)) continue;
    const key = findField(name);
    const value = key === name ? text : readOlderValue(key, text);
    const earlier = params[key];
    params[key] = earlier === undefined ? value : [earlier, value].flat();
  }
  return params;
};

/** A zip goes before a position that was stored with it. */
export const usesCurrentLocation = ({ lat, lon, zip }: UnknownRecord): boolean =>
  Boolean(lat && lon && !zip);

/** The search without a position that it does not search around. */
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

/** Values that the filters offer are written as there: "Used" is "used", and "all" is no choice. */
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

/** What a saved search holds. */
export type SavedSearchContent = { path: string; bodyParams?: SearchBodyParams };

/** "8-12" as the body holds it. */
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

/** The grouped filters of a saved search, wherever it holds them. */
export const savedSearchBodyParams = ({ path, bodyParams }: SavedSearchContent): SearchBodyParams =>
  normalizeBodyParams({ ...mapSavedSearchPathToBodyParams(path), ...bodyParams });
