import {
  DEFAULT_CLASS_SUGGESTIONS,
  POPULAR_BRANDS_LIST,
  POPULAR_SEARCHES_LIST,
} from '@/constants/searchParams';
import { beginSearch } from '@/store/slices/search';
import type { AppThunk } from '@/store/types';
import { buildMakeModelSegment, cleanStringForSearch } from '@/utils/search/makeModel';
import { DEFAULT_SEARCH_PARAMS, type SearchQueryParams } from '@/utils/search/searchFields';
import { makeMultiFacetedTypeClassQuery, type ClassFacet } from '@/utils/search/typeClass';

export const HOME_SEARCH_OPTIONS = {
  MAKE: 'make',
  TYPE_CLASS: 'typeclass',
  SUGGESTED: 'suggested',
} as const;

export const HEADINGS = {
  POPULAR_SEARCHES: 'Popular Searches',
  POPULAR_BRANDS: 'Popular Brands',
  TYPE_CLASS: 'Type/Class',
  SAVED_SEARCHES: 'Recently Saved Searches',
} as const;

/** The class of all personal watercraft; it has a row of its own among the whole types. */
export const ALL_PWCS = 'power-pwc';

/** A row of the search modal: a heading, or something to search for. */
export interface HomeSearchOption {
  title: string;
  type?: (typeof HOME_SEARCH_OPTIONS)[keyof typeof HOME_SEARCH_OPTIONS];
  /** The classes of a type. */
  value?: string | readonly string[];
  /** The whole type that is searched while its classes are not known. */
  wholeType?: string;
  header?: boolean;
}

const { MAKE, TYPE_CLASS } = HOME_SEARCH_OPTIONS;

export const createHeading = (title: string): HomeSearchOption => ({ title, header: true });
export const createMakeOption = (title: string): HomeSearchOption => ({ title, type: MAKE });
export const createClassOption = ({ name, value }: ClassFacet): HomeSearchOption => ({
  title: name,
  type: TYPE_CLASS,
  value,
});

const POPULAR_SEARCHES: readonly HomeSearchOption[] = [
  createHeading(HEADINGS.POPULAR_SEARCHES),
  ...POPULAR_SEARCHES_LIST.map((search) => ({ ...search, type: TYPE_CLASS })),
];
const POPULAR_BRANDS: readonly HomeSearchOption[] = [
  createHeading(HEADINGS.POPULAR_BRANDS),
  ...POPULAR_BRANDS_LIST.map(createMakeOption),
];

/** "All Power", "All Sailboats" and "All PWCs", with the classes that there are. */
export const createWholeTypeOptions = (classes: readonly ClassFacet[]): HomeSearchOption[] =>
  DEFAULT_CLASS_SUGGESTIONS.map(({ title, class: prefix }) => ({
    title,
    type: TYPE_CLASS,
    wholeType: prefix,
    value:
      prefix === ALL_PWCS
        ? ALL_PWCS
        : classes.map(({ value }) => value).filter((value) => value.startsWith(prefix)),
  }));

/** What is offered before anything was typed. */
export const createSuggestions = (
  wholeTypes: readonly HomeSearchOption[],
): readonly HomeSearchOption[] => [...POPULAR_SEARCHES, ...wholeTypes, ...POPULAR_BRANDS];

/** The filters that an option stands for. */
export const buildHomeSearchQuery = ({
  type,
  title,
  value = [],
  wholeType,
}: HomeSearchOption): SearchQueryParams => {
  if (!type) return {};
  if (type === MAKE) {
    return {
      multiFacetedMakeModel: buildMakeModelSegment(cleanStringForSearch(title)),
      multiFacetedBoatTypeClass: '',
    };
  }
  const classes = [value].flat();
  const query = classes.length > 0 ? { classes } : { type: wholeType };
  return {
    multiFacetedMakeModel: '',
    multiFacetedBoatTypeClass: makeMultiFacetedTypeClassQuery({ query }),
  };
};

const PICKED_FIELDS = ['multiFacetedMakeModel', 'multiFacetedBoatTypeClass'] as const;

/** Replaces the whole search by what was picked. */
export const applySearchOption =
  (option: HomeSearchOption): AppThunk<typeof DEFAULT_SEARCH_PARAMS> =>
  (dispatch) => {
    const search = { ...DEFAULT_SEARCH_PARAMS, ...buildHomeSearchQuery(option) };
    dispatch(
      beginSearch(search, {
        searchTerm: option.title,
        // Treated like a prompt's filters: removing the last of them clears the search term.
        nlpAppliedFields: PICKED_FIELDS.filter((field) => search[field]),
      }),
    );
    return search;
  };
