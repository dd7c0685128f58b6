import { useMemo } from 'react';

import { DEFAULT_SEARCH_PARAMS } from '@/utils/search/searchFields';
import { normalizeHullSlugs } from '@/utils/search/hullOptions';

import type { FilterQueryParams } from './types';

/** The query that is counted: hull values go out as slugs. */
export const useSearchFilterQueryParams = ({
  searchParams,
}: {
  searchParams: FilterQueryParams;
}): FilterQueryParams =>
  useMemo(() => normalizeHullSlugs({ ...DEFAULT_SEARCH_PARAMS, ...searchParams }), [searchParams]);
