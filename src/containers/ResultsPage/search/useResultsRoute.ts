import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useCallback } from 'react';

import type { NLPOrigin } from '@/constants/analytics';
import { SCREENS } from '@/navigation';

/** What a results screen is opened with. */
type ResultsRouteParams = {
  /** A natural-language prompt that has not been turned into a search yet. */
  searchTerm?: string;
  /** True while the prompt in `searchTerm` is being resolved. */
  nlpPending?: boolean;
  nlpOrigin?: (typeof NLPOrigin)[keyof typeof NLPOrigin];
  /** Opens the filters, once, on the default search. */
  openFilters?: boolean;
  /** Set when the screen shows the results of a saved search. */
  savedsearchid?: string;
};

type ResultsRoute = RouteProp<Record<string, ResultsRouteParams | undefined>>;
const NO_PARAMS: ResultsRouteParams = {};

/** The route of a results screen, typed. */
export const useResultsRoute = () => {
  const { name, params = NO_PARAMS } = useRoute<ResultsRoute>();
  const navigation = useNavigation();
  const setParams = useCallback(
    (changed: ResultsRouteParams) => navigation.setParams(changed as never),
    [navigation],
  );
  return { name, params, setParams, isSavedSearch: name === SCREENS.SAVED_SEARCH_RESULTS };
};
