/*
 * Prepares a search for saving in two forms: a query string with sorted keys, and a typed record
 * in which numbers, flags and lists are no longer text. Both clean the distance in the same way,
 * but the typed copy leaves out the page and empty texts, which the query string keeps. It also
 * builds the search for boats similar to a listing, starting from the default search.
 */
import type { SearchBodyParams, UnknownRecord } from './bodyParams';
import { buildMakeModelSegment, cleanStringForSearch } from './makeModel';
import { DEFAULT_SEARCH_PARAMS, type SearchQueryParams } from './searchFields';
import { makeMultiFacetedTypeClassQuery } from './typeClass';
import { percentEncode } from './webSearchPath';

export const cleanDistance = (distance: string): string => distance.replace(/\D/g, '');

/**
 * Calls itself for each item of an array, so `b: ["x", "y"]` becomes "b=x" and "b=y", and an empty
 * array writes nothing.
 */
const writePair = (key: string, value: unknown): string[] => {
  if (value === undefined) return [];
  if (Array.isArray(value)) return value.flatMap((item) => writePair(key, item));
  const name = percentEncode(key);
  return [value === null ? name : `${name}=${percentEncode(String(value))}`];
};

/** The search as a query string, keys in ascending order. */
const writeSearchPath = (search: UnknownRecord): string => {
  // Works on a copy, so the caller's search keeps its distance as it was, for example "1,050 mi".
  const flat = search.distance
    ? { ...search, distance: cleanDistance(String(search.distance)) }
    : search;
  // Sorting makes the text independent of the order in which the fields were set; the items of an
  // array keep their order.
  return Object.entries(flat)
    .sort(([a], [b]) => (a < b ? -1 : 1))
    .flatMap(([key, value]) => writePair(key, value))
    .join('&');
};

export const parseSearch = <Input extends { search: UnknownRecord }>(
  input: Input,
): Omit<Input, 'search'> & { search: string } => ({
  ...input,
  search: writeSearchPath(input.search),
});

/** The segments of a multi-select text without select-all marks; throws on a broken segment. */
const readSegments = (text: string): unknown[] =>
  text
    .split('|')
    .map((segment): unknown => JSON.parse(segment))
    .filter((segment) => !Array.isArray(segment) || segment[0] !== 'all');

/** The typed copy of a search that is saved beside its query string. */
export const buildSavedSearchParams = (
  search: UnknownRecord,
  bodyParams?: SearchBodyParams | null,
  distanceUnit?: 'mi' | 'km',
): UnknownRecord => {
  const params: UnknownRecord = {};
  for (const [key, value] of Object.entries(search)) {
    if (key === 'page' || value === '') continue;
    // Stored unchanged first; the steps below replace or delete it for the few keys that need a
    // type, so other fields pass through.
    params[key] = value;
    if (typeof value !== 'string') continue;
    if (key === 'lat' || key === 'lon') params[key] = Number.parseFloat(value);
    if (key === 'distance') params[key] = cleanDistance(value) + (distanceUnit ?? '');
    if (key === 'multiFacetedBoatTypeClass' || key === 'multiFacetedMakeModel') {
      // For `["all",["all"]]|["sail"]` the first segment is dropped and `[["sail"]]` remains. When
      // none remains, the key goes too, as no restriction is left.
      const segments = readSegments(value);
      if (segments.length > 0) params[key] = segments;
      else delete params[key];
    }
    if (key === 'useMultiFacetedFacets') {
      if (value === 'true') params[key] = true;
      else if (value === 'false') delete params[key];
    }
  }
  // Empty or absent body parameters add no key. The copy is shallow, so the groups inside are
  // still shared with the caller.
  return bodyParams && Object.keys(bodyParams).length > 0
    ? { ...params, bodyParams: { ...bodyParams } }
    : params;
};

/** The search for more boats like a listing. */
export const buildQueryFromBoat = (boat: { class?: string; make?: string }): SearchQueryParams => ({
  ...DEFAULT_SEARCH_PARAMS,
  multiFacetedMakeModel: buildMakeModelSegment(cleanStringForSearch(boat.make ?? '')),
  multiFacetedBoatTypeClass: makeMultiFacetedTypeClassQuery({
    query: { classes: boat.class ? [boat.class] : [] },
  }),
});
