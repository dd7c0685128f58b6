import isEqual from 'fast-deep-equal';
import { useEffect, useRef } from 'react';

import {
  applyPromptAnswer,
  ERROR_MESSAGES,
  reportPromptFailure,
  useNLPSearch,
  useNlpDeviceCoords,
  type NLPSearchResponse,
} from '@/queries/prompt';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { showFailure } from '@/utils/http';

import { useResultsRoute } from './useResultsRoute';

const FAILED = 'Something went wrong. Please try again.';

/** An answer without search fields is no better than none. */
const takeAnswer =
  ({ queryParams, body }: NLPSearchResponse, prompt: string): AppThunk =>
  (dispatch) => {
    if (!queryParams) throw new Error(ERROR_MESSAGES.INVALID_RESPONSE);
    dispatch(applyPromptAnswer({ queryParams, body, prompt }));
  };

const tellFailure = (error: unknown) => {
  reportPromptFailure(error instanceof Error ? error.message : String(error), error);
  showFailure(error, FAILED);
};

/**
 * Makes a prompt that the route carries the current search, once. Answers whether one is still
 * being resolved. A search that the user sets up in the meantime is newer and wins.
 */
export const usePendingPrompt = (): boolean => {
  const dispatch = useAppDispatch();
  const { params, setParams, isSavedSearch } = useResultsRoute();
  const prompt = params.nlpPending && !isSavedSearch ? (params.searchTerm ?? '') : '';
  const isPending = prompt.trim() !== '';
  const position = useNlpDeviceCoords();
  const { data, error } = useNLPSearch({ prompt, ...position, enabled: isPending });

  const queryParams = useAppSelector(({ search }) => search.queryParams);
  const bodyParams = useAppSelector(({ search }) => search.bodyParams);
  const asked = useRef<{ search: object; isSettled: boolean }>(undefined);

  useEffect(() => {
    if (!isPending) {
      asked.current = undefined;
      return;
    }
    const search = { queryParams, bodyParams };
    asked.current ??= { search, isSettled: false };
    const isOutdated = !isEqual(search, asked.current.search);
    if (asked.current.isSettled || !(isOutdated || data || error)) return;

    asked.current.isSettled = true;
    try {
      if (error && !isOutdated) throw error;
      if (data && !isOutdated) dispatch(takeAnswer(data, prompt));
      setParams({ nlpPending: false, searchTerm: undefined });
    } catch (failure) {
      tellFailure(failure);
      setParams({ nlpPending: false });
    }
  }, [isPending, prompt, data, error, queryParams, bodyParams, dispatch, setParams]);

  return isPending;
};
