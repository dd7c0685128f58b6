/*
 * Turns the facets of an otherwise default search into rows for the search modal. One memo builds
 * makes, types and suggestions whenever the facets change; a second one filters makes and types by
 * the typed text, so typing alone does not rebuild the lists.
 */
import { useMemo } from 'react';

import { useFacets } from '@/queries/facets';
import { useAppSelector } from '@/store/hooks';
import { DEFAULT_SEARCH_PARAMS } from '@/utils/search/searchFields';
import { searchList } from '@/utils/search/searchList';

import {
  ALL_PWCS,
  createClassOption,
  createHeading,
  createMakeOption,
  createSuggestions,
  createWholeTypeOptions,
  HEADINGS,
  type HomeSearchOption,
} from './searchOptions';

/** The makes and types that a typed text finds, and the suggestions for who typed none. */
export const useSearchOptions = (input: string) => {
  const useCurrentLocation = useAppSelector(({ search }) => search.startsNearUser);
  const settings = useAppSelector((state) => state.settings.settings);
  const location = useAppSelector(({ app }) => app.permissions.location);
  const { data } = useFacets({
    search: { queryParams: DEFAULT_SEARCH_PARAMS, useCurrentLocation },
    settings,
    location,
  });

  const { makes, types, suggestions } = useMemo(() => {
    // Whole types bring their own row for this class; left in, it would be listed twice among the
    // types.
    const classes = (data?.facets.class ?? []).filter(({ value }) => value !== ALL_PWCS);
    const wholeTypes = createWholeTypeOptions(classes);
    return {
      makes: (data?.facets.make ?? []).map(({ value }) => value),
      types: [...classes.map(createClassOption), ...wholeTypes],
      suggestions: createSuggestions(wholeTypes),
    };
  }, [data]);

  // Makes come first and have no heading. The Type/Class heading is added only when a type
  // matches, so it never stands above nothing.
  const found = useMemo((): readonly HomeSearchOption[] => {
    if (input === '') return [];
    const foundTypes = searchList(types, input, { field: 'title' });
    return [
      ...searchList(makes, input).map(createMakeOption),
      ...(foundTypes.length > 0 ? [createHeading(HEADINGS.TYPE_CLASS), ...foundTypes] : []),
    ];
  }, [makes, types, input]);

  // Suggestions are usable before the facets arrive: whole types then have no classes, and picking
  // one searches by its wholeType.
  return { found, suggestions, isLoaded: data !== undefined };
};
