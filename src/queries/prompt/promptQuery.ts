/*
 * Sends a typed prompt to the search service and caches what it answers. The request function
 * rejects a blank prompt up front, and reports each later failure before throwing it on with the
 * original error as its cause. The query options build on that function with a key per prompt, an
 * hour of caching and limited retries, and the hook runs them under a switch of its caller.
 */
import { queryOptions, useQuery, type UseQueryOptions } from '@tanstack/react-query';

import { API_ROUTES } from '@/constants/apiRoutes';
import { reportFailure } from '@/lib/reportFailure';
import { http } from '@/store';

import { retryUpTo } from '../retries';

import type { NLPSearchResponse } from './types';

const ONE_HOUR = 3_600_000;
export const NLP_STALE_TIME = ONE_HOUR;
export const NLP_CACHE_TIME = ONE_HOUR;
/**
 * Counts the tries after the first one, so a failing prompt is sent at most three times.
 */
export const NLP_RETRY_COUNT = 2;

export const ERROR_MESSAGES = {
  EMPTY_PROMPT: 'Search prompt cannot be empty',
  NETWORK_ERROR: 'Network error while parsing search',
  INVALID_RESPONSE: 'Invalid response from NLP service',
} as const;

type Prompt = { prompt: string };

/**
 * Each longer key starts with this one, so invalidating it reaches the answers to all prompts.
 */
const all = ['nlpSearch'] as const;
const search = () => [...all, 'search'] as const;

export const nlpSearchKeys = {
  all,
  search,
  // Keys are compared by content, so a new object with the same prompt finds the same cache entry.
  searchWithParams: (params: Prompt) => [...search(), params] as const,
};

export const reportPromptFailure = (message: string, cause: unknown): void => {
  reportFailure(`NLP Search Error: ${message}`, cause);
};

/** Asks the service to turn a natural-language prompt into search parameters. */
export const fetchNLPSearch = async ({ prompt }: Prompt): Promise<NLPSearchResponse> => {
  // Stands before the try block, so a blank prompt is not reported as a failure of the service.
  if (!prompt?.trim()) throw new Error(ERROR_MESSAGES.EMPTY_PROMPT);
  try {
    const { data } = await http.get<NLPSearchResponse>(API_ROUTES.NLP_SEARCH, {
      params: { prompt },
    });
    // Thrown inside the try block, so an empty answer is reported and wrapped like a failed
    // request.
    if (!data) throw new Error(ERROR_MESSAGES.INVALID_RESPONSE);
    return data;
  } catch (error) {
    const message = error instanceof Error ? error.message : ERROR_MESSAGES.NETWORK_ERROR;
    reportPromptFailure(message, error);
    throw new Error(message, { cause: error });
  }
};

type ExtraOptions = Partial<Omit<UseQueryOptions<NLPSearchResponse>, 'queryKey' | 'queryFn'>>;

export const nlpSearchQueryOptions = {
  // The extra options are spread last and win over the defaults; their type rules out another key
  // or request function.
  search: (params: Prompt, extra?: ExtraOptions) =>
    queryOptions<NLPSearchResponse>({
      queryKey: nlpSearchKeys.searchWithParams(params),
      queryFn: () => fetchNLPSearch(params),
      staleTime: NLP_STALE_TIME,
      gcTime: NLP_CACHE_TIME,
      retry: retryUpTo(NLP_RETRY_COUNT),
      enabled: Boolean(params.prompt.trim()),
      ...extra,
    }),
};

/**
 * The caller's switch replaces the blank check in the options, which leaves a blank prompt to be
 * rejected by fetchNLPSearch.
 */
export const useNLPSearch = ({ enabled, ...params }: Prompt & { enabled: boolean }) =>
  useQuery(nlpSearchQueryOptions.search(params, { enabled }));
