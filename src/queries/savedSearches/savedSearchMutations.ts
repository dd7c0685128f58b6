/*
 * Creates, updates and deletes saved searches through one shared mutation. It changes the cached
 * lists first, sends the request, puts the lists back on failure and refetches once no other
 * change is pending. Each request is paired with a check against the server's own list, and both
 * go to sendOrFind. The body built for a create or an update serves the request as well as that
 * check.
 */
import { useMutation, useQueryClient } from '@tanstack/react-query';
import isEqual from 'fast-deep-equal';

import { API_ROUTES } from '@/constants/apiRoutes';
import { showToast, ToastTypes } from '@/lib/toast';
import { setting } from '@/platform/settings';
import { http } from '@/store';
import { useAppSelector } from '@/store/hooks';
import { addressPiece, handleQuaymartAPIError, isOfFormerUser, showFailure } from '@/utils/http';
import type { SearchBodyParams, UnknownRecord } from '@/utils/search/bodyParams';
import { buildSavedSearchParams, parseSearch } from '@/utils/search/savedSearchParams';
import { webSearchPath } from '@/utils/search/webSearchPath';

import { sendOrFind } from '../sendOrFind';
import { savedSearchesKeys, type SavedSearchRecord } from './savedSearches';

const DEFAULT_PATH = '/boats-for-sale/';

/**
 * Drops segments that start with "all" before parsing and reads the rest as pairs. For example,
 * '["all"]|["power",["cruiser","trawler"]]' gives { power: ["cruiser", "trawler"] }. A type
 * without a class array gets an empty one.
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
  // Covers both the parsing and the path generator, so a filter that either cannot handle leads to
  // the general listing and the search can still be saved.
  try {
    const selected = typesAndClasses(multiFacetedBoatTypeClass);
    if (Object.keys(selected).length === 0) return DEFAULT_PATH;
    return webSearchPath.generate({ multiFacetedBoatTypeClass: selected });
  } catch {
    return DEFAULT_PATH;
  }
};

/** Where the web site shows a search for these types and classes. */
export const buildSavedSearchUrl = (multiFacetedBoatTypeClass?: string): string =>
  `${setting('WEB_SITE_BASE_URL')}${searchPath(multiFacetedBoatTypeClass)}`;

export type NewSavedSearch = {
  name: string;
  type: 'boats';
  /** The flat search record. */
  search: UnknownRecord;
  bodyParams?: SearchBodyParams;
};

export type SavedSearchUpdateRequest = NewSavedSearch & Pick<SavedSearchRecord, 'id'>;

/**
 * A hook, because the distance unit comes from the store. The function that it returns is plain,
 * so the mutations can call it later, outside rendering.
 */
const useRequestBody = () => {
  const distanceUnit = useAppSelector(({ settings }) => settings.settings.distance) || 'mi';
  return ({ name, type, search, bodyParams }: NewSavedSearch) => {
    const { multiFacetedBoatTypeClass } = search;
    return {
      ...parseSearch({ name, type, search }),
      searchParams: buildSavedSearchParams(search, bodyParams, distanceUnit),
      searchUrl: buildSavedSearchUrl(
        typeof multiFacetedBoatTypeClass === 'string' ? multiFacetedBoatTypeClass : undefined,
      ),
      criteria: '',
    };
  };
};

/**
 * The id passes through addressPiece before it becomes a part of the path.
 */
const addressOf = (id: string) => `${API_ROUTES.SAVED_SEARCH}/${addressPiece(id)}`;

type Change<Variables> = {
  request: (variables: Variables) => Promise<{ data: unknown }>;
  /** What the user reads when it fails. */
  failed: string;
  /** What the user reads when it is done, where nothing else shows that. */
  done?: string;
  context: string;
  /** What the list shows before the server has answered. */
  update?: (list: SavedSearchRecord[], variables: Variables) => SavedSearchRecord[];
};

/** Changes the saved searches. A failure tells the user by itself and leaves the list as it was. */
const useSavedSearchesMutation = <Variables>({
  request,
  failed,
  done,
  context,
  update = (list) => list,
}: Change<Variables>) => {
  const queryClient = useQueryClient();
  // Used twice: it marks each mutation made here, and it is the filter that counts them in
  // onSettled. Creates, updates and deletes therefore count together.
  const changes = { mutationKey: savedSearchesKeys.all };
  const lists = { queryKey: savedSearchesKeys.all };

  return useMutation({
    ...changes,
    // One after the other, so that the last change decides.
    scope: { id: 'savedSearches' },
    // Fail at once when offline: a paused mutation could be lost without the user knowing.
    networkMode: 'always',
    // The error handler gets the raw error along with this change's own message and context.
    mutationFn: async (variables: Variables) => {
      try {
        return (await request(variables)).data;
      } catch (apiError) {
        return handleQuaymartAPIError({ apiError, defaultErrorMessage: failed, context });
      }
    },
    // Runs before the request. The order matters: cancel fetches, take the snapshot, then change
    // the lists; a snapshot taken later would already hold the change.
    onMutate: async (variables) => {
      // An answer that is under way would bring the old list back.
      await queryClient.cancelQueries(lists);
      const before = queryClient.getQueriesData<SavedSearchRecord[]>(lists);
      // A query without data yet stays that way, because the updater returns undefined and nothing
      // is written.
      queryClient.setQueriesData<SavedSearchRecord[]>(
        lists,
        (list) => list && update(list, variables),
      );
      // React Query hands this snapshot to onError as its third argument.
      return before;
    },
    onSuccess: () => {
      if (done) showToast({ type: ToastTypes.GENERIC_SUCCESS, text1: done });
    },
    // The snapshot is missing if onMutate itself failed; the empty default then leaves nothing to
    // restore.
    onError: (error, _variables, before = []) => {
      // For such an error the lists are not restored and no message is shown.
      if (isOfFormerUser(error)) return;
      // Each list goes back under its own key, since several queries can share the prefix.
      for (const [queryKey, list] of before) queryClient.setQueryData(queryKey, list);
      showFailure(error, failed);
    },
    onSettled: () => {
      // Refetch only after the last pending change, when the server has them all.
      if (queryClient.isMutating(changes) > 1) return;
      // Not awaited, so the mutation finishes without waiting for the new list.
      void queryClient.invalidateQueries(lists);
    },
  });
};

/**
 * Pairs a request with a look at the server's list that tells whether the change is there. A match
 * yields an object shaped like a response without data, and anything else yields false.
 */
const send = (
  request: () => Promise<{ data: unknown }>,
  isDone: (searches: SavedSearchRecord[]) => boolean,
) =>
  sendOrFind(request, async () => {
    // Asks the server instead of the cache, because the cache may already show the change that is
    // being checked.
    const { data } = await http.get<{ searches?: SavedSearchRecord[] }>(API_ROUTES.SAVED_SEARCHES);
    return isDone(data.searches ?? []) && { data: undefined };
  });

/**
 * Recognises a search by name, path and body filters. The filters are compared by content, and
 * absent ones equal an empty object, so a record without bodyParams matches a request without
 * them.
 */
const isSaved = (
  { name, search }: SavedSearchRecord,
  body: ReturnType<ReturnType<typeof useRequestBody>>,
) =>
  name === body.name &&
  search.path === body.search &&
  isEqual(search.bodyParams ?? {}, body.searchParams.bodyParams ?? {});

/** Ids of the service can be numbers. */
const hasId = (record: SavedSearchRecord, id: string) => String(record.id) === String(id);

/**
 * Gives no update function, so the list stays as it is until the refetch brings the new record;
 * the toast confirms the save meanwhile.
 */
export const useCreateSavedSearchMutation = () => {
  const toBody = useRequestBody();
  return useSavedSearchesMutation({
    request: (search: NewSavedSearch) => {
      // Built once, so that the check looks for exactly what was sent.
      const body = toBody(search);
      return send(
        () => http.post(API_ROUTES.SAVED_SEARCHES, body),
        (searches) => searches.some((record) => isSaved(record, body)),
      );
    },
    failed: 'Unable to save your search.',
    done: 'Search saved.',
    context: 'createSavedSearch',
  });
};

/** Saves a changed search under the name that it has now. */
export const useSavedSearchMutation = () => {
  const toBody = useRequestBody();
  return useSavedSearchesMutation({
    // The id is split off because it belongs in the address, not in the body. The check needs it
    // as well: another record with the same name and filters does not prove that this one was
    // changed.
    request: ({ id, ...search }: SavedSearchUpdateRequest) => {
      const body = toBody(search);
      return send(
        () => http.put(addressOf(id), body),
        (searches) => searches.some((record) => hasId(record, id) && isSaved(record, body)),
      );
    },
    failed: 'Error updating your saved search.',
    context: 'updateSavedSearch',
    // Rebuilds the record in the form that the list holds: parseSearch turns the flat search into
    // a path, and the new path and body filters replace the old search as a whole. The record's
    // other fields and the order of the list stay.
    update: (list, { id, name, bodyParams, ...changed }) => {
      const { search: path } = parseSearch({ search: changed.search });
      return list.map((record) =>
        hasId(record, id) ? { ...record, name, search: { path, bodyParams } } : record,
      );
    },
  });
};

export const useDeleteSavedSearchMutation = () =>
  useSavedSearchesMutation({
    // The change counts as done when no record on the server has this id.
    request: ({ id }: Pick<SavedSearchRecord, 'id'>) =>
      send(
        () => http.delete(addressOf(id)),
        (searches) => !searches.some((one) => hasId(one, id)),
      ),
    failed: 'Unable to remove your saved search.',
    context: 'deleteSavedSearch',
    // Removes the record from view at once. The comparison is by text, so a numeric 12 in the list
    // matches the id "12".
    update: (list, { id }) => list.filter((record) => !hasId(record, id)),
  });
