import { buildMakeModelSegment, toSlug } from './makeModel';
import { buildSearchParams } from './savedSearchPath';
import type { SearchQueryParams } from './searchFields';
import { makeMultiFacetedTypeClassQuery } from './typeClass';
import { pathnameCleanup, webSearchPath } from './webSearchPath';

/** Beside a type, its classes may go without its name. */
const readTypes = (type = '', classes = ''): string => {
  if (!classes) return type && makeMultiFacetedTypeClassQuery({ query: { type } });
  const slugs = classes
    .split(',')
    .map((slug) => (slug.startsWith(`${type}-`) || !type ? slug : `${type}-${slug}`));
  return makeMultiFacetedTypeClassQuery({ query: { classes: slugs } });
};

/** Makes, models and classes stand where the filters show them, so that the user can change them. */
const asFilters = ({ make, model, type, class: classes, ...search }: SearchQueryParams) => {
  const types = readTypes(type, classes);
  return {
    ...search,
    ...(make
      ? { multiFacetedMakeModel: buildMakeModelSegment(toSlug(make), model ? [toSlug(model)] : []) }
      : { model }),
    ...(types && { multiFacetedBoatTypeClass: types }),
  };
};

/** The search that a web address holds; undefined when it holds none. */
export const readWebSearch = (link: URL): SearchQueryParams | undefined => {
  const search = webSearchPath.parse(pathnameCleanup(link));
  return search && asFilters(buildSearchParams(search));
};

/** The search that the app's own results link holds. */
export const readResultsLink = ({ searchParams }: URL): SearchQueryParams => {
  const read = (name: string) => searchParams.getAll(name).at(-1) ?? '';
  return asFilters({
    make: read('make'),
    model: read('model'),
    class: read('class'),
    zip: read('zip'),
  });
};
