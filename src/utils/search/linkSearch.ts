import { asFilters } from './olderFields';
import { buildSearchParams } from './savedSearchPath';
import type { SearchQueryParams } from './searchFields';
import { pathnameCleanup, webSearchPath } from './webSearchPath';

/** The search that a web address holds; undefined when it holds none. */
export const readWebSearch = (link: URL): SearchQueryParams | undefined => {
  const search = webSearchPath.parse(pathnameCleanup(link));
  return search && buildSearchParams(search);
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
