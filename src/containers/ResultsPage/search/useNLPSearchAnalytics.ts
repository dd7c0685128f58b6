/*
 * Notes a prompt while the route carries it and logs it with the result count once loading has
 * ended.
 */
import { useEffect, useRef } from 'react';

import {
  ACTION_TYPE,
  DETAILED_PAGE,
  logSiteSearch,
  NLPOrigin,
  SearchMethods,
  SourceComponents,
  SourcePages,
} from '@/utils/analytics';

import { useResultsRoute } from './useResultsRoute';

const PAGES = {
  [NLPOrigin.Home]: {
    detailed_page_name: DETAILED_PAGE.HOME_SCREEN,
    source_page: SourcePages.Home,
  },
  [NLPOrigin.Search]: {
    detailed_page_name: DETAILED_PAGE.SEARCH_FILTERS_SCREEN,
    source_page: SourcePages.Search,
  },
};

/** Reports each prompt once, when its results are there. */
export const useNLPSearchAnalytics = ({
  isLoading,
  count,
}: {
  isLoading: boolean;
  count: number;
}): void => {
  const { nlpPending, nlpOrigin, searchTerm } = useResultsRoute().params;
  // A ref, because the prompt must outlive the route params, which are cleared once it is
  // resolved, and noting it needs no redraw.
  const prompt = useRef<{ origin: keyof typeof PAGES; keyword: string }>(undefined);

  // Runs before the effect below in the same commit, so `isLoading` must already be true while a
  // prompt is pending, or the old count would be sent.
  useEffect(() => {
    if (nlpPending && nlpOrigin && searchTerm) {
      prompt.current = { origin: nlpOrigin, keyword: searchTerm };
    }
  }, [nlpPending, nlpOrigin, searchTerm]);

  useEffect(() => {
    if (!prompt.current || isLoading) return;
    const { origin, keyword } = prompt.current;
    // Emptied before logging, so a later change of `count` sends nothing more.
    prompt.current = undefined;
    logSiteSearch({
      search_method: SearchMethods.NLSearch,
      action_type: ACTION_TYPE.HEADER_INPUT,
      ...PAGES[origin],
      source_component: SourceComponents.NLSearchInput,
      keyword,
      result_count: count,
    }).catch(() => {});
  }, [isLoading, count]);
};
