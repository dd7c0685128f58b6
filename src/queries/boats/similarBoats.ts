/*
 * Supplies a capped list of similar boats and a handler that opens the results with a wider
 * search. One query feeds both: its boats fill the list, and the class it reports becomes the
 * filter of the new search, next to the zip of the current one.
 */
import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import { showResults } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { beginSearch } from '@/store/slices/search';
import { MAX_BOATS } from '@/utils/boats/cards';
import { makeMultiFacetedTypeClassQuery } from '@/utils/search/typeClass';

import { boatQueryOptions } from './boatQueries';

/** Boats of the same class as a listing, even a removed one, and a handler to search for more. */
export const useSimilarBoats = (boatId: string) => {
  const dispatch = useAppDispatch();
  const zip = useAppSelector(({ search }) => search.queryParams.zip);
  const { data } = useQuery(boatQueryOptions.similarList(boatId));
  const similarBoats = useMemo(() => (data?.boats ?? []).slice(0, MAX_BOATS), [data]);
  const boatClass = data?.query?.class;

  const onViewMoreSimilarBoats = () => {
    // While no class is known, the spread adds nothing and the search carries the zip alone.
    const search = {
      zip,
      ...(boatClass && {
        multiFacetedBoatTypeClass: makeMultiFacetedTypeClassQuery({
          query: { classes: [boatClass] },
        }),
      }),
    };
    dispatch(beginSearch(search));
    showResults();
  };

  return { similarBoats, onViewMoreSimilarBoats };
};
