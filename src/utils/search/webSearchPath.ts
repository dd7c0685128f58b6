import { isRecord, type UnknownRecord } from './bodyParams';
import { normalizeHullSlugs } from './hullOptions';
import { groupParamsByType, joinRanges } from './paramMappers';
import { isSearchField, RANGE_FIELDS_CONFIG, type SearchQueryParams } from './searchFields';
import { writeSegment } from './segments';

/** Percent-encodes every character that a URI component need not hold as it is. */
export const percentEncode = (text: string): string =>
  // Half a surrogate pair has no encoding and would throw.
  encodeURIComponent(text.replace(/[\uD800-\uDFFF]/gu, '\uFFFD')).replace(
    /[!'()*]/g,
    (character) => `%${character.charCodeAt(0).toString(16).toUpperCase()}`,
  );

/** The path of a web address; some of the site's addresses put "/a/" before it. */
export const pathnameCleanup = ({ pathname }: { pathname?: string }): string =>
  (pathname ?? '').replace(/^\/a\//, '/');

const SEARCH_ROOT = 'boats';
const UNFILTERED_ROOT = 'boats-for-sale';

/** The form that addresses hold: ranges as one text, hull values as slugs, nothing empty. */
const normalize = (search: UnknownRecord): UnknownRecord => {
  const { rangeParams, nonRangeParams } = groupParamsByType(search);
  const fields = normalizeHullSlugs({ ...nonRangeParams, ...joinRanges(rangeParams) });
  return Object.fromEntries(
    Object.entries(fields).filter(
      ([key, value]) => value && (isSearchField(key) || Object.hasOwn(RANGE_FIELDS_CONFIG, key)),
    ),
  );
};

/** A record from type to its classes is as good as the text of a multi-select filter. */
const writeValue = (value: unknown): string =>
  isRecord(value)
    ? Object.entries(value)
        .map(([name, members]) => writeSegment(name, Array.isArray(members) ? members : []))
        .join('|')
    : String(value);

/** A text that is no valid encoding stays as it is. */
export const percentDecode = (text: string): string => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};

const readValue = (key: string, text: string): unknown => {
  if (key === 'page') return Math.trunc(Number(text)) || undefined;
  if (key === 'useMultiFacetedFacets') return text === 'true';
  return text;
};

/** The web site's search addresses: "/boats/" and a "name-value/" for each filter. */
export const webSearchPath = {
  generate: (search: UnknownRecord): string => {
    const segments = Object.entries(normalize(search))
      .map(([key, value]) => [key === 'hullShape' ? 'hulltype' : key, writeValue(value)])
      .filter(([, text]) => text !== '')
      .map(([name, text = '']) => `${name}-${percentEncode(text)}/`);
    return segments.length > 0 ? `/${SEARCH_ROOT}/${segments.join('')}` : `/${UNFILTERED_ROOT}/`;
  },

  /** Undefined when the path is no search. */
  parse: (path: string): SearchQueryParams | undefined => {
    const [root, ...segments] = path.split('/').filter(Boolean);
    if (root !== SEARCH_ROOT && root !== UNFILTERED_ROOT) return undefined;
    const search: UnknownRecord = {};
    for (const segment of segments) {
      const hyphen = segment.indexOf('-');
      if (hyphen < 1) continue;
      const name = segment.slice(0, hyphen);
      const key = name.toLowerCase() === 'hulltype' ? 'hullShape' : name;
      search[key] = readValue(key, percentDecode(segment.slice(hyphen + 1)));
    }
    return normalize(search);
  },
};
