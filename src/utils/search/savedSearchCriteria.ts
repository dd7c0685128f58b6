import { SEARCH_VALUES } from '@/shared/constants/searchParams';

import type { SearchBodyParams, UnknownRecord } from './bodyParams';
import { formatFeatureCode } from './featureCodes';
import { getSavedSearchKeyPath, getSavedSearchLabel, isEquipmentPath } from './savedSearchLabels';
import {
  parseSavedSearchPath,
  withoutUnusedPosition,
  type DevicePosition,
  type SavedSearchPathParams,
} from './savedSearchPath';
import { mapMultiFacetedFieldsNewSavedSearch } from './savedSearchSummaries';
import { searchEntriesFormatted, type SearchEntry } from './searchCriteria';
import type { BrowseTypeEntry } from './typeClass';

export type SavedSearchCriterion = { label: string; value: string };

/** A saved search's fields, and what it asks for in the order in which people read it. */
export const formatSavedSearchQuery = (
  path: string,
  browseTypes: readonly BrowseTypeEntry[],
  distanceUnit: string,
  position?: DevicePosition,
  bodyParams?: SearchBodyParams,
): [params: SavedSearchPathParams, entries: SearchEntry[]] => {
  if (!path) return [{}, []];
  const params = parseSavedSearchPath(path, position);
  const shown: UnknownRecord = mapMultiFacetedFieldsNewSavedSearch(withoutUnusedPosition(params));
  return [params, searchEntriesFormatted(shown, browseTypes, distanceUnit, bodyParams)];
};

const toText = (value: unknown): string => {
  if (Array.isArray(value)) return value.map(toText).filter(Boolean).join(', ');
  return ['string', 'number', 'boolean'].includes(typeof value) ? String(value) : '';
};

export const formatSavedSearchValue = (value: unknown): string => {
  const text = toText(value);
  return Object.hasOwn(SEARCH_VALUES, text) ? SEARCH_VALUES[text]! : text;
};

export const formatFeatureCriteriaValue = (value: unknown): string =>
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
  const criterion = { label: getSavedSearchLabel(key), value: formatValue(key, value) };
  return criterion.label && criterion.value ? criterion : undefined;
};

/** All that a search asks for, without labels: "Used, $10k to $50k". */
export const stringifySavedSearchEntries = (entries: readonly SearchEntry[]): string =>
  entries.flatMap(([key, value]) => resolveSavedSearchEntry(key, value)?.value ?? []).join(', ');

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
