import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useCallback } from 'react';

import { SCREENS } from '@/navigation';
import type { NLPOrigin } from '@/shared/constants/analytics';

/** What a results screen is opened with. */
type ResultsRouteParams = {
  /** The text that the header shows; the prompt while `nlpPending`. */
  searchTerm?: string;
  /** A prompt in plain words waits to become a search. */
  nlpPending?: boolean;
  nlpOrigin?: (typeof NLPOrigin)[keyof typeof NLPOrigin];
  /** Opens the filters, once, on the default search. */
  openFilters?: boolean;
  /** On the results of a saved search. */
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
