/*
 * Declares the types around a facets request: the search, units and location that go in, and the
 * filter values with the count of boats that come out.
 */
import type { UnitSystem } from '@/shared/constants/units';
import type { LocationPermissionState } from '@/shared/slices/app/types';
import type { SearchBodyParams } from '@/utils/search/bodyParams';
import type { SearchQueryParams } from '@/utils/search/searchFields';
import type { ClassFacet } from '@/utils/search/typeClass';

export type HullFacet = { heading?: string; value?: string };
export type MakeFacet = { value: string };
/**
 * Each model has the shape of a make, an object with a single value.
 */
export type MakeModelFacet = MakeFacet & { model?: MakeFacet[] };

/** The values that each filter can still take. */
export type SearchFacets = {
  /**
   * A list may be absent as well as empty, so readers have to allow for undefined.
   */
  class?: ClassFacet[];
  make?: MakeFacet[];
  makeModel?: MakeModelFacet[];
  hullMaterial?: HullFacet[];
  hullShape?: HullFacet[];
};

export type FacetsResult = { facets: SearchFacets; count: number };

/** What an answer depends on. */
export type FacetsParams = {
  search: {
    queryParams: SearchQueryParams;
    useCurrentLocation?: boolean | null;
    bodyParams?: SearchBodyParams;
  };
  settings: UnitSystem;
  location: LocationPermissionState;
};
