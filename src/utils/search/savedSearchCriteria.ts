import {
  MULTIFACETED_FIELD_TYPES,
  MULTIPLE_SELECTION_MESSAGES as MULTIPLE,
  SEARCH_VALUES,
} from '@/shared/constants/searchParams';
import { capitalize } from '@/shared/lib/capitalize';

import { formatFeatureCode, type SearchBodyParams, type UnknownRecord } from './bodyParams';
import { getSavedSearchKeyPath, getSavedSearchLabel, isEquipmentPath } from './savedSearchLabels';
import {
  parseSavedSearchPath,
  withoutUnusedPosition,
  type DevicePosition,
  type SavedSearchPathParams,
} from './savedSearchPath';
import { searchEntriesFormatted, type SearchEntry } from './searchCriteria';
import { parseSegments } from './segments';
import { getSavedDistanceUnit } from './units';

type Kind = (typeof MULTIFACETED_FIELD_TYPES)[keyof typeof MULTIFACETED_FIELD_TYPES];

/** What was chosen under each make, or under each boat type. */
type Choice = ReadonlyMap<string, unknown>;

const { MAKE, MODEL, TYPE, CLASS } = MULTIFACETED_FIELD_TYPES;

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

const hasMembers = (members: unknown): boolean =>
  members !== undefined && members !== null && members !== '';

const parseMultifacetedList = (text: unknown): Choice =>
  new Map(parseSegments(String(text)).map(([name, members]) => [String(name), members]));

const summarizeOne = (name: string, members: unknown, kind: Kind): string => {
  const isMake = kind === MAKE || kind === MODEL;
  const texts = isMake ? MAKE_TEXTS : TYPE_TEXTS;
  const prefix = isMake ? '1 Make selected' : capitalize(name);
  if (Array.isArray(members) && members.length > 1) return `${prefix}, ${texts.many}`;
  if (kind === MAKE || kind === CLASS) return prefix;
  const first: unknown = Array.isArray(members) ? members[0] : members;
  return first ? `${prefix}, ${texts.one}` : capitalize(name);
};

/** A choice in a few words; none when nothing was narrowed down. */
const facetOrMessageNewSavedSearch = (choice: Choice, kind: Kind): string | undefined => {
  const chosen = [...choice].filter(([name]) => name !== 'all');
  const [only] = chosen;
  if (!only) return undefined;
  if (chosen.length === 1) return summarizeOne(...only, kind);

  const texts = kind === MAKE || kind === MODEL ? MAKE_TEXTS : TYPE_TEXTS;
  const members = new Set(chosen.flatMap(([, own]) => own).filter(Boolean));
  if (members.size === 0) return texts.names;
  const what = members.size > 1 ? texts.many : capitalize(String([...members][0]));
  return `${texts.names}, ${what}`;
};

/** The same search, its makes and types summed up for people. */
const mapMultiFacetedFieldsNewSavedSearch = (params: UnknownRecord): UnknownRecord => {
  const summarized = { ...params };
  for (const { key, withMembers, withoutMembers } of FIELDS) {
    delete summarized[key];
    if (!params[key]) continue;
    const choice = parseMultifacetedList(params[key]);
    const kind = [...choice.values()].some(hasMembers) ? withMembers : withoutMembers;
    summarized[key] = facetOrMessageNewSavedSearch(choice, kind);
  }
  return summarized;
};

export type SavedSearchCriterion = { label: string; value: string };

/** A saved search's fields, and what it asks for in the order in which people read it. */
export const formatSavedSearchQuery = (
  path: string,
  distanceUnit: string,
  position?: DevicePosition,
  bodyParams?: SearchBodyParams,
): [params: SavedSearchPathParams, entries: SearchEntry[]] => {
  if (!path) return [{}, []];
  const params = parseSavedSearchPath(path, position);
  const shown: UnknownRecord = mapMultiFacetedFieldsNewSavedSearch(withoutUnusedPosition(params));
  const unit = getSavedDistanceUnit(params.uom, distanceUnit);
  return [params, searchEntriesFormatted(shown, unit, bodyParams)];
};

const toText = (value: unknown): string => {
  if (Array.isArray(value)) return value.map(toText).filter(Boolean).join(', ');
  return ['string', 'number', 'boolean'].includes(typeof value) ? String(value) : '';
};

const formatSavedSearchValue = (value: unknown): string => {
  const text = toText(value);
  return Object.hasOwn(SEARCH_VALUES, text) ? SEARCH_VALUES[text]! : text;
};

const formatFeatureCriteriaValue = (value: unknown): string =>
  toText(value).split(',').map(formatFeatureCode).filter(Boolean).join(', ');

const formatValue = (key: string, value: unknown): string => {
  if (isEquipmentPath(getSavedSearchKeyPath(key))) return formatFeatureCriteriaValue(value);
  const isWarranty = key === 'hullWarranty' && toText(value) === 'true';
  return isWarranty ? 'Warranty Included' : formatSavedSearchValue(value);
};

/** An entry as people read it; nothing when it has no label or no value. */
export const resolveSavedSearchEntry = (
  key: string,
  value: unknown,
): SavedSearchCriterion | undefined => {
  const label = getSavedSearchLabel(key);
  const text = formatValue(key, value);
  if (!label || !text) return undefined;
  // Some texts name themselves, as they do on their chips.
  const name = `${label}: `;
  return { label, value: text.startsWith(name) ? text.slice(name.length) : text };
};

/** All that a search asks for, without labels: "Used, $10k to $50k". */
export const stringifySavedSearchEntries = (entries: readonly SearchEntry[]): string =>
  entries
    .flatMap(([key, value]) => (getSavedSearchLabel(key) && formatValue(key, value)) || [])
    .join(', ');

/** All that a search asks for, with labels: "Condition : Used / Price : $10k to $50k". */
export const generateSavedSearchLabel = (entries: readonly SearchEntry[]): string =>
  entries
    .map(([key, value]) => {
      const known = resolveSavedSearchEntry(key, value);
      const label = known?.label ?? (getSavedSearchLabel(key) || key.toUpperCase());
      const text = known?.value ?? formatSavedSearchValue(value);
      return text ? `${label} : ${text}` : label;
    })
    .filter(Boolean)
    .join(' / ');
