/*
 * A thunk puts a viewed boat at the head of a list in device storage and dispatches the resulting
 * list on success. The list is read, changed and written back as a whole; a missing boat ends in
 * the failure action before storage is touched.
 */
import { keyValueStore } from '@/platform/keyValueStore';
import { STORAGE_KEY_PREFIX } from '@/shared/constants/storage';
import type { AppThunk } from '@/store/types';
import type { BoatDetailsApiRecord, RecentBoat } from '@/utils/boats/types';

import { saveRecentBoatFailure, saveRecentBoatRequest, saveRecentBoatSuccess } from './actions';

const STORAGE_KEY = `${STORAGE_KEY_PREFIX}recents`;
const MAX_RECENT_BOATS = 5;

const toRecentBoat = ({
  id,
  make,
  model,
  year,
  price,
  media,
}: BoatDetailsApiRecord): RecentBoat => ({
  id,
  make,
  model,
  year,
  price: price as RecentBoat['price'],
  media: media?.find(({ mediaType }) => mediaType === 'image')?.uri ?? '',
});

/**
 * Missing, malformed or non-array text becomes an empty list, and falsy entries are dropped
 * because the duplicate check destructures `id` from each one.
 */
const parseList = (text: string | null): RecentBoat[] => {
  try {
    const list: unknown = JSON.parse(text ?? '[]');
    return Array.isArray(list) ? list.filter(Boolean) : [];
  } catch {
    return [];
  }
};

/** Keeps a viewed listing on the device; one that is in the list already keeps its place. */
export const saveRecentBoat =
  (listing: BoatDetailsApiRecord | undefined): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(saveRecentBoatRequest());
    if (!listing) {
      dispatch(saveRecentBoatFailure('no recent boat viewed.'));
      return;
    }
    const stored = parseList(await keyValueStore.getItem(STORAGE_KEY));
    if (stored.some(({ id }) => id === listing.id)) {
      dispatch(saveRecentBoatSuccess(stored));
      return;
    }
    // With five boats stored, a sixth goes first and the last one falls off the end.
    const recent = [toRecentBoat(listing), ...stored].slice(0, MAX_RECENT_BOATS);
    await keyValueStore.setItem(STORAGE_KEY, JSON.stringify(recent));
    dispatch(saveRecentBoatSuccess(recent));
  };
