/*
 * Shortens the make and type lists of a search to a few words for display. Each list is parsed
 * into a map from name to members, the presence of members decides which kind of summary applies,
 * and the map is then put into words. One chosen name and several chosen names are worded
 * differently. The other fields of the search are passed on unchanged.
 */
import {
  MULTIFACETED_FIELD_TYPES,
  MULTIPLE_SELECTION_MESSAGES as MULTIPLE,
} from '@/shared/constants/searchParams';
import { capitalize } from '@/shared/lib/capitalize';

import type { UnknownRecord } from './bodyParams';
import { parseSegments } from './segments';

type Kind = (typeof MULTIFACETED_FIELD_TYPES)[keyof typeof MULTIFACETED_FIELD_TYPES];

/** What was chosen under each make, or under each boat type. */
type Choice = ReadonlyMap<string, unknown>;

const { MAKE, MODEL, TYPE, CLASS } = MULTIFACETED_FIELD_TYPES;

/**
 * `one` and `many` speak of the models under the makes, `names` of several makes; the types below
 * use the same three slots.
 */
const MAKE_TEXTS = {
  one: '1 Model selected',
  many: MULTIPLE.MULTIPLE_MODELS,
  names: MULTIPLE.MULTIPLE_MAKES,
};
const TYPE_TEXTS = {
  one: '1 Type selected',
  many: MULTIPLE.MULTIPLE_TYPES,
  names: MULTIPLE.MULTIPLE_CLASSES,
};

const FIELDS = [
  { key: 'multiFacetedBoatTypeClass', withMembers: TYPE, withoutMembers: CLASS },
  { key: 'multiFacetedMakeModel', withMembers: MODEL, withoutMembers: MAKE },
] as const;

/**
 * Undefined, null and an empty text count as no members; any other value counts as present.
 */
const hasMembers = (members: unknown): boolean =>
  members !== undefined && members !== null && members !== '';

/**
 * In a map a repeated name keeps the members of its last segment.
 */
export const parseMultifacetedList = (text: unknown): Choice =>
  new Map(parseSegments(String(text)).map(([name, members]) => [String(name), members]));

/**
 * For scout with ["195"] and the kind MODEL this gives "1 Make selected, 1 Model selected".
 */
const summarizeOne = (name: string, members: unknown, kind: Kind): string => {
  const isMake = kind === MAKE || kind === MODEL;
  const texts = isMake ? MAKE_TEXTS : TYPE_TEXTS;
  const prefix = isMake ? '1 Make selected' : capitalize(name);
  if (Array.isArray(members) && members.length > 1) return `${prefix}, ${texts.many}`;
  if (kind === MAKE || kind === CLASS) return prefix;
  const first: unknown = Array.isArray(members) ? members[0] : members;
  // Reached without a member when, for example, a removed "all" entry was the one that had
  // members; the name alone is shown then.
  return first ? `${prefix}, ${texts.one}` : capitalize(name);
};

/** A choice in a few words; none when nothing was narrowed down. */
export const facetOrMessageNewSavedSearch = (choice: Choice, kind: Kind): string | undefined => {
  // "all" narrows nothing down, so it must go before the names are counted.
  const chosen = [...choice].filter(([name]) => name !== 'all');
  const [only] = chosen;
  if (!only) return undefined;
  if (chosen.length === 1) return summarizeOne(...only, kind);

  const texts = kind === MAKE || kind === MODEL ? MAKE_TEXTS : TYPE_TEXTS;
  // Flattens the member lists into one set, so a member found under two names counts once and
  // names without members add nothing.
  const members = new Set(chosen.flatMap(([, own]) => own).filter(Boolean));
  if (members.size === 0) return texts.names;
  // A single member among several names is shown itself instead of a count.
  const what = members.size > 1 ? texts.many : capitalize(String([...members][0]));
  return `${texts.names}, ${what}`;
};

/** The same search, its makes and types summed up for people. */
export const mapMultiFacetedFieldsNewSavedSearch = (params: UnknownRecord): UnknownRecord => {
  const summarized = { ...params };
  for (const { key, withMembers, withoutMembers } of FIELDS) {
    // Deleted first so that the raw list does not stay behind when it is empty.
    delete summarized[key];
    if (!params[key]) continue;
    const choice = parseMultifacetedList(params[key]);
    // One entry with members is enough to treat the whole list as having them.
    const kind = [...choice.values()].some(hasMembers) ? withMembers : withoutMembers;
    summarized[key] = facetOrMessageNewSavedSearch(choice, kind);
  }
  return summarized;
};
