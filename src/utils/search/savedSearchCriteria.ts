import { SEARCH_VALUES } from '@/constants/searchParams';

import { formatFeatureCode, type UnknownRecord } from './bodyParams';
import { describeMakeModels } from './makeModel';
import { getSavedSearchKeyPath, getSavedSearchLabel, isEquipmentPath } from './savedSearchLabels';
import {
  parseSavedSearchPath,
  withoutUnusedPosition,
  type SavedSearchContent,
} from './savedSearchPath';
import { searchEntriesFormatted, type SearchEntry } from './searchCriteria';
import {
  getTypeAndClassNames,
  makeTypeAndClassOptions,
  withChosenClasses,
  type ClassFacet,
} from './typeClass';
import { getSavedDistanceUnit } from './units';

export type SavedSearchCriterion = { label: string; value: string };

/** What a saved search asks for, in the order in which people read it. */
export const listSavedSearchEntries = (
  { path, bodyParams }: SavedSearchContent,
  classes?: readonly ClassFacet[],
): SearchEntry[] => {
  if (!path) return [];
  const params = withoutUnusedPosition(parseSavedSearchPath(path));
  const types = String(params.multiFacetedBoatTypeClass ?? '');
  const typeOptions = makeTypeAndClassOptions(withChosenClasses(classes, types));
  const shown: UnknownRecord = {
    ...params,
    multiFacetedBoatTypeClass: getTypeAndClassNames(typeOptions, types).join(', '),
    multiFacetedMakeModel: describeMakeModels(String(params.multiFacetedMakeModel ?? '')),
  };
  return searchEntriesFormatted(shown, getSavedDistanceUnit(params.uom), bodyParams);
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
  // Some values already begin with their label, as on their chips; it is not repeated.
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
