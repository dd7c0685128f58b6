import { useEffect } from 'react';

import { setSearchTerm } from '@/shared/slices/search';
import { useAppDispatch } from '@/store/hooks';

import { useResultsRoute } from './search/useResultsRoute';

/** The words that the tab was opened with become the search's. */
export const useRouteSearchTerm = () => {
  const dispatch = useAppDispatch();
  const { searchTerm } = useResultsRoute().params;
  useEffect(() => {
    if (searchTerm) dispatch(setSearchTerm(searchTerm));
  }, [searchTerm, dispatch]);
};
