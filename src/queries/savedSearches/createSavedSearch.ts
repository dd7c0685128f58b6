/*
 * Saves a search under a name and then refreshes the saved searches. The flat search record is
 * turned into a request body with the user's distance unit and a web address, which depends only
 * on the boat types and classes. If that filter is absent or unreadable, the address falls back to
 * the general listing, so it cannot stop the save. A rejected mutation ends in an error toast.
 */
import { useMutation, useQueryClient } from '@tanstack/react-query';

import { setting } from '@/platform/settings';
import { API_ROUTES } from '@/shared/constants/apiRoutes';
import { showToast, ToastTypes } from '@/shared/lib/toast';
import { http } from '@/store';
import { useAppSelector } from '@/store/hooks';
import { handleQuaymartAPIError } from '@/utils/http';
import type { SearchBodyParams, UnknownRecord } from '@/utils/search/bodyParams';
import { buildSavedSearchParams, parseSearch } from '@/utils/search/savedSearchParams';
import { webSearchPath } from '@/utils/search/webSearchPath';

import { savedSearchesKeys } from './savedSearches';

const DEFAULT_PATH = '/boats-for-sale/';

/**
 * Reads segments divided by "|", each a JSON array of a type and its classes. For example,
 * '["power",["cruiser"]]|["sail"]' gives { power: ["cruiser"], sail: [] }. If a type occurs twice,
 * its last segment wins.
 */
const typesAndClasses = (text: string): Record<string, string[]> => {
  const segments = text
    .split('|')
    .filter((segment) => !segment.startsWith('["all"'))
    .map((segment): unknown => JSON.parse(segment))
    .filter(Array.isArray);
  return Object.fromEntries(
    segments.map(([type, classes]) => [type, Array.isArray(classes) ? classes : []]),
  );
};

const searchPath = (multiFacetedBoatTypeClass: string | undefined): string => {
  if (!multiFacetedBoatTypeClass) return DEFAULT_PATH;
  // A malformed segment makes JSON.parse throw; catching it here keeps the failure out of the save
  // request.
  try {
    const selected = typesAndClasses(multiFacetedBoatTypeClass);
    // A filter that held only "all" segments leaves nothing selected and needs no path of its own.
    if (Object.keys(selected).length === 0) return DEFAULT_PATH;
    return webSearchPath.generate({ multiFacetedBoatTypeClass: selected });
  } catch {
    return DEFAULT_PATH;
  }
};

/** Where the web site shows a search for these types and classes. */
export const buildSavedSearchUrl = (multiFacetedBoatTypeClass?: string): string =>
  `${setting('WEB_SITE_BASE_URL')}${searchPath(multiFacetedBoatTypeClass)}`;

/**
 * Serves both as the default message for the error handler and as the text of the toast.
 */
const FAILED = 'Unable to save your search.';

export type NewSavedSearch = {
  name: string;
  type: 'boats';
  /** The flat search record. */
  search: UnknownRecord;
  bodyParams?: SearchBodyParams;
};

/**
 * Taken from the function that uses the unit, so that the two cannot drift apart.
 */
type DistanceUnit = Parameters<typeof buildSavedSearchParams>[2];

const createSavedSearch = async (
  { name, type, search, bodyParams }: NewSavedSearch,
  distanceUnit: DistanceUnit,
) => {
  // Values of the flat record are of unknown type, so this one is passed on below only if it is a
  // string.
  const { multiFacetedBoatTypeClass } = search;
  try {
    const { data } = await http.post(API_ROUTES.SAVED_SEARCHES, {
      ...parseSearch({ name, type, search }),
      searchParams: buildSavedSearchParams(search, bodyParams, distanceUnit),
      searchUrl: buildSavedSearchUrl(
        typeof multiFacetedBoatTypeClass === 'string' ? multiFacetedBoatTypeClass : undefined,
      ),
      criteria: '',
    });
    return data;
  } catch (apiError) {
    return handleQuaymartAPIError({
      apiError,
      defaultErrorMessage: FAILED,
      context: 'createSavedSearch',
    });
  }
};

/** Saves a search under a name; a failure tells the user by itself. */
export const useCreateSavedSearchMutation = () => {
  const queryClient = useQueryClient();
  // An empty or missing setting counts as miles.
  const distanceUnit = useAppSelector(({ settings }) => settings.settings.distance) || 'mi';

  return useMutation({
    mutationFn: (search: NewSavedSearch) => createSavedSearch(search, distanceUnit),
    // Returning the promise keeps the mutation pending until the active lists have been fetched
    // again.
    onSuccess: () => queryClient.invalidateQueries({ queryKey: savedSearchesKeys.all }),
    onError: () => showToast({ type: ToastTypes.GENERIC_ERROR, text1: FAILED }),
  });
};
