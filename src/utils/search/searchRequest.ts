import { SEARCH_QUERY_FIELDS } from '@/constants/searchParams';
import { DEFAULT_CURRENCY, type UnitSystem } from '@/constants/units';

import { isRecord, type SearchBodyParams, type UnknownRecord } from './bodyParams';
import { normalizeHullSlugs } from './hullOptions';
import { groupParamsByType, joinRanges } from './paramMappers';
import { fieldsWith, type SearchQueryParams } from './searchFields';

type Units = Pick<UnitSystem, 'distance' | 'length'>;
type DeviceLocation = {
  lat: number | string;
  long: number | string;
  enabled: boolean;
  available: boolean;
};

/** The search as query fields, in the order in which they were written. */
export type SearchApiQuery = UnknownRecord & { bodyParams?: SearchBodyParams };

export type SearchRequestOptions = {
  params: UnknownRecord;
  body: UnknownRecord;
  requestConfig: {
    params: UnknownRecord;
    paramsSerializer: (params: UnknownRecord) => string;
    isQuestion: true;
  };
};

const FIXED_FIELDS = Object.fromEntries(
  SEARCH_QUERY_FIELDS.split('&').map((field) => field.split('=')),
);

const VALUE_MAPPERS = fieldsWith('request');
const BODY_PATHS = fieldsWith('requestPath');

const isEmpty = (value: unknown): boolean =>
  !value || value === '-' || (Array.isArray(value) && value.length === 0);

/** Whether the device's position is known. */
export const hasPosition = ({ enabled, available, lat }: DeviceLocation): boolean =>
  enabled && available && lat !== '';

/** Not sent with a zip code: they would narrow its radius search or move its centre. */
const UNUSED_BESIDE_ZIP = new Set(['lat', 'lon', 'state', 'country']);

/** Whether the search is around the user, or around where they saved it. */
export const isNearPosition = (
  { zip, lat }: SearchQueryParams,
  useCurrentLocation: boolean | null | undefined,
  location: DeviceLocation,
): boolean => !zip && Boolean(lat || (useCurrentLocation && hasPosition(location)));

/** The search state as query fields; what is not set is left out. */
export const makeQuery = ({
  search: { queryParams, useCurrentLocation },
  settings,
  location,
}: {
  search: { queryParams?: SearchQueryParams | null; useCurrentLocation?: boolean | null };
  settings: Units;
  /** Only needed for a search around the user. */
  location?: DeviceLocation;
}): SearchApiQuery => {
  const { rangeParams, nonRangeParams } = groupParamsByType(queryParams ?? {});
  const query: SearchApiQuery = joinRanges(rangeParams);
  const hasZip = Boolean(queryParams?.zip);
  for (const [key, value] of Object.entries(nonRangeParams)) {
    if (isEmpty(value) || (hasZip && UNUSED_BESIDE_ZIP.has(key))) continue;
    const mapper = VALUE_MAPPERS.get(key);
    const mapped = mapper ? mapper(value, settings) : value;
    if (mapped !== '') query[key] = mapped;
  }
  return {
    ...query,
    uom: settings.length,
    currency: DEFAULT_CURRENCY,
    ...(!hasZip &&
      useCurrentLocation &&
      location &&
      hasPosition(location) && { lat: String(location.lat), lon: String(location.long) }),
  };
};

/** The server searches by zip and distance; the city is only for show. */
function cleanWebQueryParams<Params extends { city?: unknown }>(
  params: Params,
): Omit<Params, 'city'> {
  const rest = { ...params };
  delete rest.city;
  return rest;
}

export const buildSearchQuery = (query: UnknownRecord): SearchApiQuery =>
  normalizeHullSlugs({ ...FIXED_FIELDS, ...cleanWebQueryParams(query) });

/** A count such as that of cabins as inclusive bounds; undefined when the value is no range. */
export const parseCabinsRange = (value: unknown): { gt: number; lt: number } | undefined => {
  if (typeof value !== 'string') return undefined;
  const match = /^(\d+)(?:\s*-\s*(\d+))?$/.exec(value.trim());
  if (!match) return undefined;
  const first = Number(match[1]);
  const second = Number(match[2] ?? first);
  const lt = Math.max(first, second);
  return lt === 0 ? undefined : { gt: Math.min(first, second), lt };
};

/** Stores a value at a path, copying every record on the way: the store's own stay untouched. */
const setAtPath = (target: UnknownRecord, path: readonly string[], value: unknown): void => {
  const last = path.length - 1;
  let node = target;
  path.forEach((piece, index) => {
    const existing = Object.hasOwn(node, piece) ? node[piece] : undefined;
    const next: UnknownRecord = isRecord(existing) ? { ...existing } : {};
    node[piece] = index === last ? value : next;
    node = next;
  });
};

export const buildSearchRequestPayload = (
  query: UnknownRecord,
): { params: UnknownRecord; body: UnknownRecord } => {
  const { bodyParams, ...params } = query;
  const body: UnknownRecord = {};
  if (isRecord(bodyParams)) {
    for (const [key, value] of Object.entries(bodyParams)) {
      setAtPath(body, key.split('.').filter(Boolean), value);
    }
  }
  for (const [field, path] of BODY_PATHS) {
    const range = parseCabinsRange(params[field]);
    if (!range) continue;
    setAtPath(body, path.split('.'), range);
    delete params[field];
  }
  return { params, body };
};

// The backend reads brackets, quotes, "|" and a ready "%26" as they are; what would break out of
// its field is escaped.
const escapeValue = (text: string): string =>
  text.replace(/[&#\s\p{Cc}]|%(?![0-9a-f]{2})/giu, encodeURIComponent);
const escapeName = (text: string): string => escapeValue(text).replace(/=/g, '%3D');

export const searchRequestParamsSerializer = (params: UnknownRecord): string =>
  Object.entries(params)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${escapeName(name)}=${escapeValue(String(value))}`)
    .join('&');

export const buildSearchRequestOptions = (query: UnknownRecord): SearchRequestOptions => {
  const payload = buildSearchRequestPayload(query);
  return {
    ...payload,
    requestConfig: {
      params: payload.params,
      paramsSerializer: searchRequestParamsSerializer,
      isQuestion: true,
    },
  };
};
