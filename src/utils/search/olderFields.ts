import { groupOf } from './bodyParams';
import { toSlug } from './makeModel';
import { getSavedSearchKeyPath } from './savedSearchLabels';
import { isSearchField, RANGE_FIELDS_CONFIG } from './searchFields';
import { parseSegments, writeSegment } from './segments';
import { makeMultiFacetedTypeClassQuery } from './typeClass';

const isField = (key: string): boolean =>
  isSearchField(key) || Object.hasOwn(RANGE_FIELDS_CONFIG, key);

/** Listings name them otherwise than searches do. */
const FIELDS_BY_PATH = new Map([
  ['hull.shape', 'hullShape'],
  ['subdivision', 'state'],
  ['specifications.numberOfEngines', 'numberOfEngines'],
  ['specifications.engines.hours', 'engineOneHours'],
  ['specifications.dimensions.maxDraft.value', 'draft'],
]);

/** The field that a key of an older saved search stands for; a key that nobody knows stays. */
export const findField = (key: string): string => {
  if (isField(key)) return key;
  const path = getSavedSearchKeyPath(key);
  const field = FIELDS_BY_PATH.get(path) ?? path;
  return isField(field) || groupOf(field) ? field : key;
};

/** Older saved searches list makes and types without brackets, too. */
export const readOlderValue = (field: string, value: string): string => {
  if (parseSegments(value).length > 0) return value;
  const names = value.split(/ *[,|] */).filter(Boolean);
  if (field === 'multiFacetedMakeModel') {
    return names.map((name) => writeSegment(toSlug(name))).join('|');
  }
  return field === 'multiFacetedBoatTypeClass'
    ? makeMultiFacetedTypeClassQuery({ query: { classes: names } })
    : value;
};
