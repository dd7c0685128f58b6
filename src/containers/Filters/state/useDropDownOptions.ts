/*
 * Turns the facets of a search answer into the lists that the pickers show. One lookup function
 * reads a facet by name, and the hook returns it together with lists already built from it, all
 * memoised on the facets object.
 */
import { useMemo } from 'react';

import type { MakeModelFacet, SearchFacets } from '@/queries/facetTypes';
import { organizeHullOptions } from '@/utils/search/hullOptions';

import type { DropDownOptions, FilterOptions } from './types';

type ListFacet = 'make' | 'hullMaterial' | 'hullShape' | 'class';

const makeDropDownOptions = (facets: SearchFacets | undefined): DropDownOptions => {
  const textsOf = (name: ListFacet): string[] => {
    const isHull = name === 'hullMaterial' || name === 'hullShape';
    // A facet that is missing, or facets that have not arrived, read as an empty list.
    const entries: { heading?: string; value?: string }[] = facets?.[name] ?? [];
    // Headings for hull facets, values for the rest; an entry without that text is skipped.
    return entries.flatMap(({ heading, value }) => (isHull ? heading : value) || []);
  };
  // Callers asking for "model" get records typed as such, without a cast.
  function optionsOf(name: 'model'): MakeModelFacet[];
  function optionsOf(name: ListFacet): string[];
  function optionsOf(name: 'model' | ListFacet) {
    return name === 'model' ? (facets?.makeModel ?? []) : textsOf(name);
  }
  return optionsOf;
};

/** What the pickers offer: the values that the search can still match. */
export const useDropDownOptions = (
  facets: SearchFacets | undefined,
): { dropDownOptions: DropDownOptions; filterOptions: FilterOptions } =>
  useMemo(() => {
    const dropDownOptions = makeDropDownOptions(facets);
    return {
      dropDownOptions,
      filterOptions: {
        makeOptions: dropDownOptions('make'),
        modelOptions: dropDownOptions('model'),
        hullOptions: organizeHullOptions(dropDownOptions('hullMaterial')),
        hullShapeOptions: dropDownOptions('hullShape'),
      },
    };
  }, [facets]);
