/*
 * Connects the facets of a search answer with the search being edited. Two effects correct the
 * chosen hull values once facets are there: shapes become headings, and materials that are no
 * longer offered go. The other hooks derive the counted query and the lists for the pickers and
 * change no state. An effect's own update runs it again, so each one stops when nothing is left to
 * correct.
 */
import { useEffect, useMemo, type Dispatch, type SetStateAction } from 'react';

import type { MakeModelFacet, SearchFacets } from '@/queries/facets';
import {
  mapHullShapeSlugsToHeadings,
  normalizeHullSlugs,
  organizeHullOptions,
} from '@/utils/search/hullOptions';
import { DEFAULT_SEARCH_PARAMS, type SearchQueryParams } from '@/utils/search/searchFields';

import type { DropDownOptions, FilterOptions, FilterState } from './types';

/** Materials are compared without regard to case and blanks. */
const normalizeHullMaterial = (material: string): string =>
  material.trim().toLowerCase().replace(/\s+/g, ' ');

/** The materials that are offered, each written as its option. */
const filterHullMaterials = (materials: string, options: readonly string[]): string => {
  // Without options there is nothing to judge by, so the choice stays.
  if (!materials || options.length === 0) return materials;
  // Keyed by the normalised text, with the option's own spelling as value. For the options
  // Fiberglass and Aluminum, "fiberglass, Wood" becomes "Fiberglass": a material without a match
  // yields an empty array, which flatMap drops.
  const offered = new Map(options.map((option) => [normalizeHullMaterial(option), option]));
  return materials
    .split(',')
    .flatMap((material) => offered.get(normalizeHullMaterial(material)) || [])
    .join();
};

type Editing = {
  currentQueryParams: FilterState;
  setCurrentQueryParams: Dispatch<SetStateAction<FilterState>>;
};

/** Other screens write hull shapes as slugs; the picker knows them by their headings. */
export const useHullShapeSlugMapping = ({
  currentQueryParams: { hullShape },
  facetsLookup,
  setCurrentQueryParams,
}: Editing & { facetsLookup: SearchFacets | undefined }): void => {
  const entries = facetsLookup?.hullShape;
  useEffect(() => {
    // Without entries the slugs wait; the effect runs again when the facets arrive.
    if (!hullShape || !entries?.length) return;
    const mapped = mapHullShapeSlugsToHeadings(hullShape, entries);
    // Ends the cycle: headings have to map to themselves, or each update would start another one.
    if (mapped !== hullShape) {
      // Builds on the latest state, so an update queued by the material cleanup in the same pass
      // is kept.
      setCurrentQueryParams((state) => ({ ...state, hullShape: mapped }));
    }
  }, [hullShape, entries, setCurrentQueryParams]);
};

/** A hull shape can rule out materials that were chosen before. */
export const useHullMaterialCleanup = ({
  currentQueryParams: { hullShape, hullMaterial },
  facets,
  setCurrentQueryParams,
}: Editing & { facets: SearchFacets | undefined }): void => {
  const entries = facets?.hullMaterial;
  useEffect(() => {
    if (!hullShape || !hullMaterial || !entries) return;
    const options = entries.flatMap(({ heading }) => heading || []);
    // Entries without any heading say nothing about what is offered, so the choice is not cleared.
    if (options.length === 0) return;

    const offered = new Set(options.map(normalizeHullMaterial));
    const chosen = hullMaterial.split(',').filter(Boolean);
    // Leaves the spelling alone when every material is offered, and stops the effect after its own
    // update, whose materials all match.
    if (chosen.every((material) => offered.has(normalizeHullMaterial(material)))) return;
    const kept = filterHullMaterials(hullMaterial, options);
    // If no material is left this stores "", which means "off" and ends the effect at its first
    // check.
    setCurrentQueryParams((state) => ({ ...state, hullMaterial: kept }));
  }, [entries, hullShape, hullMaterial, setCurrentQueryParams]);
};

/** The query that is counted: hull values go out as slugs. */
export const useSearchFilterQueryParams = ({
  searchParams,
}: {
  /**
   * The memo compares this object by identity, so a new object on each render builds a new query
   * each time. A key that is present but undefined still replaces its default.
   */
  searchParams: SearchQueryParams;
}): SearchQueryParams =>
  useMemo(() => normalizeHullSlugs({ ...DEFAULT_SEARCH_PARAMS, ...searchParams }), [searchParams]);

type ListFacet = 'make' | 'hullMaterial' | 'hullShape' | 'class';

const makeDropDownOptions = (facets: SearchFacets | undefined): DropDownOptions => {
  const textsOf = (name: ListFacet): string[] => {
    const isHull = name === 'hullMaterial' || name === 'hullShape';
    const entries: { heading?: string; value?: string }[] = facets?.[name] ?? [];
    // Hull facets are shown by heading and the others by value; entries that lack the needed text
    // are left out.
    return entries.flatMap(({ heading, value }) => (isHull ? heading : value) || []);
  };
  // The overloads let "model" return records with their makes while the other names return plain
  // texts.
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
    // The function answers with empty lists before the facets arrive, but filterOptions is then
    // {}, so a picker can tell "not loaded" from "nothing offered".
    const dropDownOptions = makeDropDownOptions(facets);
    return {
      dropDownOptions,
      filterOptions: !facets
        ? {}
        : {
            makeOptions: dropDownOptions('make'),
            modelOptions: dropDownOptions('model'),
            hullOptions: organizeHullOptions(dropDownOptions('hullMaterial')),
            hullShapeOptions: dropDownOptions('hullShape'),
          },
    };
  }, [facets]);
