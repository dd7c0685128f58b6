/*
 * Merges what the user has selected into the facets that came back. The stored selection strings
 * are split into values, compared with the offered entries in a normalized form, and the absent
 * ones are appended after them. The inputs are not changed: new arrays and rows are returned.
 */
import type { MakeFacet, MakeModelFacet, SearchFacets } from '@/queries/facets';
import { cleanStringForSearch, nameOfSlug } from '@/utils/search/makeModel';
import { withChosenClasses } from '@/utils/search/typeClass';

import { loadSelection } from '../pickers/makeModelSelection';
import type { FilterState } from './types';

type Named = MakeFacet;

/** Adds an entry to `names` for each slug that is not among them. */
const withSlugs = <Name extends Named>(
  names: readonly Name[] = [],
  slugs: readonly string[],
  create: (name: string) => Name,
): Name[] => {
  // Names are cleaned before comparing, so the slugs passed in must already be in that cleaned
  // form.
  const offered = new Set(names.map(({ value }) => cleanStringForSearch(value)));
  const missing = slugs.filter((slug) => !offered.has(slug));
  return [...names, ...missing.map((slug) => create(nameOfSlug(slug)))];
};

const withHeadings = (
  hulls: SearchFacets['hullShape'] = [],
  chosen = '',
): SearchFacets['hullShape'] => {
  const offered = new Set(hulls.map(({ heading }) => heading?.toLowerCase()));
  const headings = chosen.split(',').map((heading) => heading.trim());
  // Case and outer spaces do not count, and empty parts are dropped: "Vee,, flat " against an
  // offered "Flat" adds just "Vee".
  const missing = headings.filter((heading) => heading && !offered.has(heading.toLowerCase()));
  return [...hulls, ...missing.map((heading) => ({ heading }))];
};

const named = (value: string): Named => ({ value });

/** Adds the selected values to the facets, so that one without matches can be deselected. */
export const withChosen = (
  facets: SearchFacets,
  { multiFacetedMakeModel, multiFacetedBoatTypeClass, hullMaterial, hullShape }: FilterState,
): SearchFacets => {
  const chosen = loadSelection(multiFacetedMakeModel ?? '');
  const makes = [...chosen.keys()].filter(Boolean);
  return {
    class: withChosenClasses(facets.class, multiFacetedBoatTypeClass),
    make: withSlugs(facets.make, makes, named),
    makeModel: withSlugs<MakeModelFacet>(facets.makeModel, makes, named).map((row) => {
      // Runs over the list that already has the missing makes, so a make added a moment ago gets
      // its chosen models as well.
      const models = chosen.get(cleanStringForSearch(row.value));
      return models ? { ...row, model: withSlugs(row.model, models, named) } : row;
    }),
    hullMaterial: withHeadings(facets.hullMaterial, hullMaterial),
    hullShape: withHeadings(facets.hullShape, hullShape),
  };
};
