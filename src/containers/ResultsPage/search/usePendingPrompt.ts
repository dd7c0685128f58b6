import { useEffect } from 'react';

import {
  applyPromptAnswer,
  ERROR_MESSAGES,
  reportPromptFailure,
  useNLPSearch,
  type NLPSearchResponse,
} from '@/queries/prompt';
import { useAppDispatch } from '@/store/hooks';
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
 * being resolved. A search that the user begins meanwhile opens the route anew, without the prompt.
 */
export const usePendingPrompt = (): boolean => {
  const dispatch = useAppDispatch();
  const { params, setParams, isSavedSearch } = useResultsRoute();
  const prompt = params.nlpPending && !isSavedSearch ? (params.searchTerm ?? '') : '';
  const isPending = prompt.trim() !== '';
  const { data, error } = useNLPSearch({ prompt, enabled: isPending });

  useEffect(() => {
    if (!isPending || !(data || error)) return;
    try {
      if (error) throw error;
      if (data) dispatch(takeAnswer(data, prompt));
      setParams({ nlpPending: false, searchTerm: undefined });
    } catch (failure) {
      tellFailure(failure);
      setParams({ nlpPending: false });
    }
  }, [isPending, prompt, data, error, dispatch, setParams]);

  return isPending;
};
