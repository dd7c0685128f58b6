import { groupOf } from './bodyParams';
import { buildMakeModelSegment, toSlug } from './makeModel';
import { arrayToString } from './paramMappers';
import { getSavedSearchKeyPath } from './savedSearchLabels';
import { isSearchField, RANGE_FIELDS_CONFIG, type SearchQueryParams } from './searchFields';
import { parseSegments, writeSegment } from './segments';
import { makeMultiFacetedTypeClassQuery } from './typeClass';

const isField = (key: string): boolean =>
  isSearchField(key) || Object.hasOwn(RANGE_FIELDS_CONFIG, key);

/** Listing property paths whose search field has a different name. */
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

const namesIn = (text: string): string[] => text.split(/ *[,|] */).filter(Boolean);

/** Older saved searches list makes and types without brackets, too. */
export const readOlderValue = (field: string, value: string): string => {
  if (parseSegments(value).length > 0) return value;
  const names = namesIn(value);
  if (field === 'multiFacetedMakeModel') {
    return names.map((name) => writeSegment(toSlug(name))).join('|');
  }
  return field === 'multiFacetedBoatTypeClass'
    ? makeMultiFacetedTypeClassQuery({ query: { classes: names } })
    : value;
};

/** Builds the type and class filter; a class may lack its type prefix when a type is given. */
const readTypes = (type: string, classes: string): string => {
  if (!classes) return type && makeMultiFacetedTypeClassQuery({ query: { type } });
  const slugs = namesIn(classes).map((slug) =>
    slug.startsWith(`${type}-`) || !type ? slug : `${type}-${slug}`,
  );
  return makeMultiFacetedTypeClassQuery({ query: { classes: slugs } });
};

const readMakes = (make: string, model: string): string => {
  const makes = namesIn(make).map(toSlug);
  const models = makes.length === 1 ? namesIn(model).map(toSlug) : [];
  return makes.map((slug) => buildMakeModelSegment(slug, models)).join('|');
};

/**
 * Moves the separate make, model, type and class fields of links and older saved searches into the
 * multi-select fields, so that the filters screen shows them and the user can change them.
 */
export const asFilters = <Search extends SearchQueryParams>(search: Search): Search => {
  const [make, model, type, classes] = [search.make, search.model, search.type, search.class].map(
    (value) => String(arrayToString(value)),
  ) as [string, string, string, string];
  const { multiFacetedMakeModel, multiFacetedBoatTypeClass } = search;
  const makes = !multiFacetedMakeModel && readMakes(make, model);
  const types = !multiFacetedBoatTypeClass && readTypes(type, classes);
  return {
    ...search,
    ...(makes && {
      make: '',
      model: makes.includes('|') ? model : '',
      multiFacetedMakeModel: makes,
    }),
    ...(types && { type: '', class: '', multiFacetedBoatTypeClass: types }),
  };
};
