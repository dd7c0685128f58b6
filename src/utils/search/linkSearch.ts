import { buildMakeModelSegment, cleanStringForSearch } from './makeModel';
import { buildSearchParams } from './savedSearchPath';
import type { SearchQueryParams } from './searchFields';
import { writeSegment } from './segments';
import { pathnameCleanup, webSearchPath } from './webSearchPath';

/** Links name makes and models as people do, or as the search does. */
const toSlug = (name = ''): string =>
  /[\p{Lu}\s&]/u.test(name) ? cleanStringForSearch(name) : name;

/** Makes, models and classes stand where the filters show them, so that the user can change them. */
const asFilters = ({ make, model, type, class: boatClass, ...search }: SearchQueryParams) => {
  const classes = boatClass ? [boatClass] : [];
  const [category = '', ...members] = type ? [type, ...classes] : classes;
  return {
    ...search,
    ...(make
      ? { multiFacetedMakeModel: buildMakeModelSegment(toSlug(make), model ? [toSlug(model)] : []) }
      : { model }),
    ...(category && { multiFacetedBoatTypeClass: writeSegment(category, members) }),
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
