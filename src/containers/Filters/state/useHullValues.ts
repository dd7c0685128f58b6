/*
 * Corrects the hull values of an edited search once the facets are known. Both hooks are effects
 * without a result: they read the current hull values, compare them with what the facets offer,
 * and write back through the state setter. Each write changes a value its own effect depends on,
 * so the effect runs again and has to find nothing left to do.
 */
import { useEffect, type Dispatch, type SetStateAction } from 'react';

import type { SearchFacets } from '@/queries/facetTypes';
import { mapHullShapeSlugsToHeadings } from '@/utils/search/hullOptions';

import { filterHullMaterials, normalizeHullMaterial } from './hullMaterials';
import type { DropDownOptions, FilterState } from './types';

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
    // Without entries there is nothing to map against. The effect depends on them too, so a slug
    // that was set early is mapped when they arrive.
    if (!hullShape || !entries?.length) return;
    const mapped = mapHullShapeSlugsToHeadings(hullShape, entries);
    // Strings compare by value, so the writing ends once the mapping returns its input unchanged.
    if (mapped !== hullShape) {
      setCurrentQueryParams((state) => ({ ...state, hullShape: mapped }));
    }
  }, [hullShape, entries, setCurrentQueryParams]);
};

/** A hull shape can rule out materials that were chosen before. */
export const useHullMaterialCleanup = ({
  currentQueryParams: { hullShape, hullMaterial },
  facetsLoading,
  dropDownOptions,
  setCurrentQueryParams,
}: Editing & { facetsLoading: boolean; dropDownOptions: DropDownOptions }): void => {
  useEffect(() => {
    if (facetsLoading || !hullShape || !hullMaterial) return;
    const options = dropDownOptions('hullMaterial');
    // An empty list would make each chosen material look ruled out.
    if (options.length === 0) return;

    const offered = new Set(options.map(normalizeHullMaterial));
    const chosen = hullMaterial.split(',').filter(Boolean);
    // Leaves the state object alone when nothing has to go, as each write causes another render.
    if (chosen.every((material) => offered.has(normalizeHullMaterial(material)))) return;
    const kept = filterHullMaterials(hullMaterial, options);
    setCurrentQueryParams((state) => ({ ...state, hullMaterial: kept }));
  }, [facetsLoading, hullShape, hullMaterial, dropDownOptions, setCurrentQueryParams]);
};
