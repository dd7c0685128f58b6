import { API_ROUTES } from '@/constants/apiRoutes';
import { STORAGE_KEY_PREFIX } from '@/constants/storage';
import { keyValueStore } from '@/platform/keyValueStore';
import { http } from '@/store';
import { addressPiece, handleApiError, requestErrorOf } from '@/utils/http';
import { loggers } from '@/utils/logging';
import { parseSearch } from '@/utils/search/savedSearchParams';
import { parseSavedSearchPath } from '@/utils/search/savedSearchPath';

import type { SavedSearchRecord } from './savedSearches';

const KEYS = {
  likes: `${STORAGE_KEY_PREFIX}likes`,
  searches: `${STORAGE_KEY_PREFIX}search`,
  /** "true" while a migration is unfinished: the account may already hold some of the data. */
  inUpdateUserStatus: `${STORAGE_KEY_PREFIX}in-update-user-status`,
};

type Boat = { id: number | string };
type Search = Omit<SavedSearchRecord, 'id'>;

const getLikedBoatsFromStorage = async (): Promise<(Boat | null)[]> => {
  try {
    const boats: unknown = JSON.parse((await keyValueStore.getItem(KEYS.likes)) ?? '[]');
    return Array.isArray(boats) ? boats : [];
  } catch (error) {
    loggers.utils.error('Error fetching liked boats from local storage', error);
    return [];
  }
};

const getSearchesFromStorage = async (): Promise<Search[]> => {
  try {
    const text = await keyValueStore.getItem(KEYS.searches);
    const searches: (Search | null)[] = JSON.parse(text ?? '[]');
    return searches.filter((search) => search !== null);
  } catch (error) {
    loggers.utils.error('Error getting searches from storage', error);
    return [];
  }
};

const getInUpdateUserStatus = async (): Promise<boolean> =>
  (await keyValueStore.getItem(KEYS.inUpdateUserStatus).catch(() => null)) === 'true';

const setInUpdateUserStatus = (isUnderWay: boolean) =>
  keyValueStore.setItem(KEYS.inUpdateUserStatus, String(isUnderWay));

const keep = (key: string, records: unknown[]) =>
  records.length > 0
    ? keyValueStore.setItem(key, JSON.stringify(records))
    : keyValueStore.removeItem(key);

const isBoat = (boat: Partial<Boat> | null): boat is Boat => Boolean(boat?.id);
const isSearch = ({ search }: Partial<Search>): boolean => typeof search?.path === 'string';

/** The request body for a saved search. Its path is normalised, so field order is irrelevant. */
const toBody = (search: Search) =>
  parseSearch({ ...search, search: parseSavedSearchPath(search.search.path) });

const contentOf = (record: Search): string => {
  const { type, name, search } = toBody(record);
  return JSON.stringify([type, name, search]);
};

const getLikedBoatsFromServer = async (): Promise<Boat[]> => {
  const { data } = await http.get<{ boats?: Boat[] }>(API_ROUTES.LIKED_BOATS);
  return data.boats ?? [];
};

const getSavedSearchesFromServer = async (): Promise<Search[]> => {
  const { data } = await http.get<{ searches?: Search[] }>(API_ROUTES.SAVED_SEARCHES);
  return data.searches ?? [];
};

/** What an interrupted run has brought to the account already. */
const getArrived = async () => {
  const [boats, searches] = await Promise.all([
    getLikedBoatsFromServer(),
    getSavedSearchesFromServer(),
  ]);
  return {
    boats: new Set(boats.map(({ id }) => String(id))),
    searches: new Set(searches.filter(isSearch).map(contentOf)),
  };
};

const saveLikedBoats = async (boats: Boat[]): Promise<void> => {
  if (boats.length === 0) return;
  const ids = boats.map(({ id }) => addressPiece(id)).join(',');
  await http.post(`${API_ROUTES.LIKED_BOATS}?boats=${ids}`);
};

/** Whether the backend refuses the request itself; 401, 403, 408 and 429 refuse only this attempt. */
const isRefused = (error: unknown): boolean => {
  const status = requestErrorOf(error)?.response?.status ?? 0;
  return status >= 400 && status < 500 && ![401, 403, 408, 429].includes(status);
};

/** Answers whether the device may forget the search: it has arrived, or it never will. */
const saveSearch = async (search: Search): Promise<boolean> => {
  try {
    await http.post(API_ROUTES.SAVED_SEARCHES, toBody(search));
    return true;
  } catch (error) {
    handleApiError(error, 'Error posting search to server', 'Sync Searches Error');
    return isRefused(error);
  }
};

/** Answers whether the account has got something new. */
const moveToServer = async (): Promise<boolean> => {
  const [storedBoats, storedSearches, wasInterrupted] = await Promise.all([
    getLikedBoatsFromStorage(),
    getSearchesFromStorage(),
    getInUpdateUserStatus(),
  ]);
  const boats = storedBoats.filter(isBoat);
  const searches = storedSearches.filter(isSearch);
  if (boats.length === 0 && searches.length === 0) return false;

  const arrived = wasInterrupted ? await getArrived() : undefined;
  await setInUpdateUserStatus(true);

  // A list that could not be read is left as it is: the next start may read it.
  let left = 0;
  if (boats.length > 0) {
    await saveLikedBoats(boats.filter(({ id }) => !arrived?.boats.has(String(id))));
    const others = storedBoats.filter((boat) => !isBoat(boat));
    await keep(KEYS.likes, others);
    left += others.length;
  }
  if (searches.length > 0) {
    const isDone = await Promise.all(
      storedSearches.map(
        async (search) =>
          isSearch(search) &&
          (arrived?.searches.has(contentOf(search)) || (await saveSearch(search))),
      ),
    );
    const others = storedSearches.filter((_search, index) => !isDone[index]);
    await keep(KEYS.searches, others);
    left += others.length;
  }
  await setInUpdateUserStatus(left > 0);
  return true;
};

let running: Promise<boolean> | undefined;

/**
 * Brings what an earlier version of the app kept on the device to the account. What did not arrive
 * stays for the next time. Never fails; a call during a run joins it.
 */
export const migrateUserDataToServer = (): Promise<boolean> => {
  running ??= moveToServer()
    .catch((error: unknown) => {
      loggers.utils.error('Error syncing user data to server', error);
      return false;
    })
    .finally(() => {
      running = undefined;
    });
  return running;
};
