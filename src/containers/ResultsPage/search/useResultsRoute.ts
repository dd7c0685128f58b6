import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useCallback } from 'react';

import { SCREENS } from '@/navigation';

import type { ResultsRouteParams } from './types';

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
