import type { ComponentRef, Dispatch, RefObject, SetStateAction } from 'react';
import type { ScrollView } from 'react-native';

import type { MakeModelFacet, SearchFacets } from '@/queries/facets';
import type { SearchBodyParams } from '@/utils/search/bodyParams';
import type {
  BodyRangeField,
  FilterAnchorId,
  FilterName,
  SearchQueryParams,
} from '@/utils/search/searchFields';

/** The ranges that travel in the request body, as the sliders' texts. */
export type BodyRangeFields = Record<BodyRangeField, string>;

/** The search as one flat record while it is edited; no value and "" both mean "off". */
export type FilterState = SearchQueryParams &
  Partial<BodyRangeFields> & { useCurrentLocation?: boolean; savedSearchName?: string };

export type FilterField = keyof FilterState;

/** The two records in which the store holds a search. */
export type ResolvedFilterState = { queryParams: SearchQueryParams; bodyParams: SearchBodyParams };

/** Which expanding sections are open. */
export type ShownFilters = Partial<Record<FilterName, boolean>>;

export type DropDownOptions = {
  (facet: 'model'): MakeModelFacet[];
  (facet: 'make' | 'hullMaterial' | 'hullShape' | 'class'): string[];
};

/** Each list is undefined until it has loaded. */
export type FilterOptions = Partial<{
  makeOptions: string[];
  modelOptions: MakeModelFacet[];
  hullOptions: string[];
  hullShapeOptions: string[];
}>;

/** What the filters screen gives to its sections. */
export type FilterContextValue = {
  currentQueryParams: FilterState;
  handleChange: <Field extends FilterField>(field: Field, value: FilterState[Field]) => void;
  /** Clears the fields and goes back to page 1. */
  onReset: (fields: readonly FilterField[]) => void;
  resetSearch: () => void;
  resetCount: number;
  /** The search as it would be applied now. */
  search: ResolvedFilterState;
  /** True if editing began from the default search or was reset: applying starts a new search. */
  isNewSearch: boolean;

  /** None while it loads and after a failure. */
  currentCount: number | undefined;
  /** Turns false after a time limit, because the filters are usable without a count. */
  facetsLoading: boolean;
  facets: SearchFacets | undefined;
  filterOptions: FilterOptions;
  dropDownOptions: DropDownOptions;

  isSavedSearch: boolean;
  title: string;
  handleBack: (state: FilterState) => void;
  onBack: () => void;
  handleClose: () => void;

  showFilters: ShownFilters;
  setShowFilters: Dispatch<SetStateAction<ShownFilters>>;
  displayAdvancedFilters: boolean;
  setDisplayAdvancedFilters: Dispatch<SetStateAction<boolean>>;
  /** The screen does not scroll while a slider is dragged. */
  lockedScroll: boolean;
  setLockedScroll: (locked: boolean) => void;
  scrollViewRef: RefObject<ComponentRef<typeof ScrollView> | null>;
  registerAnchorLayout: (anchor: FilterAnchorId, top: number) => void;
};

/** What a control needs to show and change its filters, in the filters screen or a sheet. */
export type FilterControlProps = Pick<FilterContextValue, 'currentQueryParams' | 'handleChange'> &
  Partial<Pick<FilterContextValue, 'setLockedScroll'>>;
