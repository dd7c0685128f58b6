/*
 * Reads the searches stored on the device, which have no id. Nothing stored gives an empty list,
 * and so does a failure, after it has been logged.
 */
import { keyValueStore } from '@/platform/keyValueStore';
import { STORAGE_KEY_PREFIX } from '@/shared/constants/storage';
import { loggers } from '@/utils/logging';

import type { SavedSearchRecord } from './savedSearches';

type StoredSearch = Omit<SavedSearchRecord, 'id'>;

/** The searches that the device kept before the user had an account. */
export const getSearchesFromStorage = async (): Promise<StoredSearch[]> => {
  try {
    const text = await keyValueStore.getItem(`${STORAGE_KEY_PREFIX}search`);
    const searches: (StoredSearch | null)[] = JSON.parse(text ?? '[]');
    // Text that holds no list, such as "null", throws here and ends in the catch as well.
    return searches.filter((search) => search !== null);
  } catch (error) {
    loggers.utils.error('Error getting searches from storage', error);
    return [];
  }
};
