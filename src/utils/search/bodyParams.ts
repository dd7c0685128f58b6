/*
 * Brings the body filters of a boat search into one shape and words them for display.
 * `normalizeBodyParams` folds flat keys into groups, `normalizeBeamShape` converts the nested
 * beam, and `parseBeamRange` builds a beam from texts. The title functions read that shape and
 * expect numeric bounds, so they belong after the folding. None of the functions changes its
 * argument.
 */
import { capitalize } from '@/lib/capitalize';

const GROUPED_BODY_PARAM_KEYS = ['features', 'specifications', 'safety'] as const;
/**
 * The trailing dot keeps `groupOf` from matching a bare "features" or a longer word that merely
 * begins with it.
 */
const GROUPED_BODY_PARAM_PREFIXES = GROUPED_BODY_PARAM_KEYS.map((key) => `${key}.`);

/** What a dotted key of a grouped filter begins with. */
export const groupOf = (key: string): string | undefined =>
  GROUPED_BODY_PARAM_PREFIXES.find((prefix) => key.startsWith(prefix));

export type UnknownRecord = Record<string, unknown>;

/** Filters that travel in the request body: groups whose inner keys are dotted paths. */
export type SearchBodyParams = UnknownRecord & {
  features?: unknown;
  specifications?: unknown;
  safety?: unknown;
};

export type NumberRange = { gt?: number; lt?: number };
type TitleStyle = 'compact' | 'verbose';

/**
 * One literal key inside the group, dots included, not a path to walk.
 */
export const BEAM_VALUE = 'dimensions.beam.value';
export const BEAM_UNIT = 'dimensions.beam.unit';
const DEFAULT_UNIT = 'ft';
/**
 * An upper bound from here on means "no limit" and is left out of the titles that test for it.
 */
const NO_LIMIT = 999;

/**
 * Arrays are excluded by hand, since `typeof` calls them objects too.
 */
export const isRecord = (value: unknown): value is UnknownRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isGroup = (key: string | undefined): boolean =>
  GROUPED_BODY_PARAM_KEYS.some((group) => group === key);

/** The bounds of a range are numbers, also where they are sent as texts. */
const readRange = (value: unknown): unknown => {
  if (!isRecord(value)) return value;
  // "4" becomes 4, while a text that is no number, such as "abc", passes through unchanged.
  const read = (bound: unknown) =>
    typeof bound === 'string' && Number(bound) ? Number(bound) : bound;
  return Object.fromEntries(Object.entries(value).map(([key, bound]) => [key, read(bound)]));
};

/** Folds flat dotted keys into their groups. */
export const normalizeBodyParams = (value: unknown): SearchBodyParams => {
  const result: SearchBodyParams = {};
  if (!isRecord(value)) return result;
  // Entries that come later win key by key, and the group is rebuilt as a new object, so the
  // caller's group is not written to. An earlier value that is no object is discarded.
  const merge = (group: string, entries: UnknownRecord) => {
    const earlier = result[group];
    const read = Object.entries(entries).map(([key, entry]) => [key, readRange(entry)]);
    result[group] = { ...(isRecord(earlier) ? earlier : {}), ...Object.fromEntries(read) };
  };
  for (const [key, entry] of Object.entries(value)) {
    // "specifications.dimensions.beam.value" splits into the group "specifications" and a path
    // that is joined again to "dimensions.beam.value".
    const [group = '', ...path] = key.split('.');
    // A whole group is merged so that flat keys seen before it are kept. A bare group name with a
    // plain value, such as `features: 'text'`, matches neither branch and is stored as it is.
    if (isGroup(key) && isRecord(entry)) merge(key, entry);
    else if (isGroup(group) && path.length > 0) merge(group, { [path.join('.')]: entry });
    else result[key] = entry;
  }
  return result;
};

/** Whether a body parameter counts as set. */
export const isActiveBodyParamValue = (value: unknown): boolean => {
  // Booleans answer for themselves, so a filter switched off counts as not set.
  if (typeof value === 'boolean') return value;
  if (typeof value === 'string') return value.trim() !== '';
  if (Array.isArray(value)) return value.length > 0;
  if (isRecord(value)) return Object.keys(value).length > 0;
  // What remains is mostly numbers, and 0 is a real choice.
  return value !== null && value !== undefined;
};

/**
 * Texts are not converted here: a bound of "5" counts as missing unless `normalizeBodyParams` has
 * read it first.
 */
const numberOf = (value: unknown): number | undefined =>
  typeof value === 'number' && !Number.isNaN(value) ? value : undefined;

/**
 * Gives `undefined` when there is nothing worth showing, so callers can leave the title out.
 */
export const getBeamTitle = (
  specifications: unknown,
  style: TitleStyle = 'compact',
): string | undefined => {
  const range = isRecord(specifications) ? specifications[BEAM_VALUE] : undefined;
  if (!isRecord(specifications) || !isRecord(range)) return undefined;
  const lower = numberOf(range.gt);
  const upper = numberOf(range.lt);
  const givenUnit = specifications[BEAM_UNIT];
  const unit = typeof givenUnit === 'string' && givenUnit.trim() ? givenUnit : DEFAULT_UNIT;

  if (style === 'verbose') {
    // With both bounds present a lower 0 is worded too: 0 and 10 give "0ft to 10ft wide".
    if (lower !== undefined && upper !== undefined) {
      return `${lower}${unit} to ${upper}${unit} wide`;
    }
    if (lower !== undefined && lower > 0) return `Over ${lower}${unit} wide`;
    if (upper !== undefined && upper < NO_LIMIT) return `Under ${upper}${unit} wide`;
    return undefined;
  }
  // Bounds of 0 or without limit drop out, and the rest are joined: 5 and 10 give "Beam 5-10ft". A
  // single bound gives "Beam 12ft", whether it is the lower or the upper one.
  const bounds = [
    lower !== undefined && lower > 0 ? lower : undefined,
    upper !== 0 && upper !== undefined && upper < NO_LIMIT ? upper : undefined,
  ].filter((bound) => bound !== undefined);
  return bounds.length > 0 ? `Beam ${bounds.join('-')}${unit}` : undefined;
};

export const getSeatingCapacityTitle = (
  safety: unknown,
  style: TitleStyle = 'compact',
): string | undefined => {
  const range = isRecord(safety) ? safety.seatingCapacity : undefined;
  if (!isRecord(range)) return undefined;
  // Missing, non-numeric and negative bounds all become 0, which the tests below treat as no
  // bound: 0 and 6 give "Under 6 Seats".
  const lower = Math.max(numberOf(range.gt) ?? 0, 0);
  const upper = Math.max(numberOf(range.lt) ?? 0, 0);
  const verbose = style === 'verbose';
  if (lower && upper)
    return verbose ? `${lower} to ${upper} passengers` : `${lower}-${upper} Seats`;
  if (lower) return verbose ? `more than ${lower} passengers` : `Over ${lower} Seats`;
  if (upper) return verbose ? `up to ${upper} passengers` : `Under ${upper} Seats`;
  return undefined;
};

/** Rewrites the nested beam of older saved searches to the dotted keys. */
export const normalizeBeamShape = <Value>(bodyParams: Value): Value | SearchBodyParams => {
  if (!isRecord(bodyParams)) return bodyParams;
  // Rest copies are made here and for the inner group, so the writes to `kept` do not reach the
  // saved search.
  const { specifications, ...others } = bodyParams;
  // A group that is no object is dropped, not passed on.
  if (!isRecord(specifications)) return others;
  const { beam, ...kept } = specifications;
  // The old `beam` key is gone either way; its content moves over if it holds a range, and then
  // replaces dotted beam keys already present.
  if (isRecord(beam) && isRecord(beam.value)) {
    kept[BEAM_VALUE] = beam.value;
    kept[BEAM_UNIT] = typeof beam.unit === 'string' ? beam.unit : DEFAULT_UNIT;
  }
  return { ...others, specifications: kept };
};

/**
 * `parseFloat` reads the leading number, so " 12m" gives 12. Zero and NaN are falsy and turn into
 * `undefined`, meaning no bound.
 */
const boundOf = (text: unknown): number | undefined =>
  (typeof text === 'string' && Number.parseFloat(text)) || undefined;

/** The beam range of a saved-search path, as the `specifications` group holds it. */
export const parseBeamRange = (
  minimum: unknown,
  maximum: unknown,
  unit: unknown,
): { [BEAM_VALUE]: NumberRange; [BEAM_UNIT]: string } | undefined => {
  const gt = boundOf(minimum);
  const lt = boundOf(maximum);
  if (gt === undefined && lt === undefined) return undefined;
  // A missing bound leaves its key out instead of holding `undefined`: "8.5" with no maximum gives
  // `{ gt: 8.5 }`.
  return {
    [BEAM_VALUE]: { ...(gt === undefined ? {} : { gt }), ...(lt === undefined ? {} : { lt }) },
    [BEAM_UNIT]: typeof unit === 'string' ? unit : DEFAULT_UNIT,
  };
};

/**
 * Needs something between the two dots: "predefined.x.code" matches, "predefined.code" does not.
 */
const CODE_KEY = /^predefined\..*\.code$/;
/**
 * Two to four letters without a, e, i, o or u, in either case: "gps" matches, "bow" does not.
 */
const ABBREVIATION = /^(?!.*[aeiou])[a-z]{2,4}$/i;

/**
 * Splits the two cases of `formatFeatureCode`: "gps" becomes "GPS", and "bow" goes to
 * `capitalize`.
 */
const formatToken = (token: string): string =>
  ABBREVIATION.test(token) ? token.toUpperCase() : capitalize(token);

/** Equipment codes as words: "bow-thruster" gives "Bow Thruster", "gps" gives "GPS". */
export const formatFeatureCode = (code: string): string =>
  code
    .split('-')
    .flatMap((token) => token.trim() || [])
    .map(formatToken)
    .join(' ');

/** The equipment codes that a search's features ask for, by feature. */
export const getFeatureCodes = (features: unknown): [featureKey: string, codes: string[]][] =>
  Object.entries(isRecord(features) ? features : {})
    .filter(([key, codes]) => CODE_KEY.test(key) && Array.isArray(codes))
    .sort(([a], [b]) => a.localeCompare(b))
    .map(([key, codes]) => [
      key,
      (codes as unknown[]).flatMap((code) => (typeof code === 'string' && code.trim()) || []),
    ]);
