/*
 * Writes a changed saved search to the store first and then sends it to the server, so the screen
 * need not wait for the answer.
 */
import { toSavedSearchOptions } from '@/containers/Filters/sheets/savedSearchOptions';
import { useSavedSearchMutation } from '@/queries/savedSearches';
import { useAppStore } from '@/store/hooks';
import { setSavedSearchesParams, type ShownSavedSearch } from '@/store/slices/search';
import { makeQuery } from '@/utils/search/searchRequest';

/** Shows a changed saved search at once, and saves it. */
export const useUpdateSavedSearch = () => {
  const { dispatch, getState } = useAppStore();
  const { mutate } = useSavedSearchMutation();

  return (changed: ShownSavedSearch) => {
    dispatch(setSavedSearchesParams(changed));
    // The state is read at the time of the call, not of the last render, so the query is built
    // with the current settings and location permission.
    const { settings, app } = getState();
    const { id, name, query: queryParams, bodyParams, useCurrentLocation } = changed;
    const query = makeQuery({
      search: { queryParams, useCurrentLocation },
      settings: settings.settings,
      location: app.permissions.location,
    });
    const search = toSavedSearchOptions(query);
    mutate({ id: String(id), name, type: 'boats', search, bodyParams });
  };
};
