import { API_ROUTES } from '@/constants/apiRoutes';
import { STORAGE_KEY_PREFIX } from '@/constants/storage';
import { DEFAULT_CURRENCY } from '@/constants/units';
import { keyValueStore } from '@/platform/keyValueStore';
import type { AppThunk } from '@/store/types';
import type { BoatDetailsApiRecord, RecentBoat } from '@/utils/boats/types';
import { addressPiece, isGone } from '@/utils/http';
import { isPhoto } from '@/utils/images';

import { saveRecentBoatFailure, saveRecentBoatRequest, saveRecentBoatSuccess } from './app/actions';
import {
  recentBoatsFailure,
  recentBoatsRequest,
  recentBoatsSuccess,
  validateRecentBoatsFailure,
  validateRecentBoatsRequest,
  validateRecentBoatsSuccess,
} from './boats';

const STORAGE_KEY = `${STORAGE_KEY_PREFIX}recents`;
const MAX_RECENT_BOATS = 5;

const parseList = (text: string | null): RecentBoat[] => {
  const boats: unknown = text === null ? null : JSON.parse(text || '""');
  if (boats === null) throw new Error('no recent boats viewed.');
  if (!Array.isArray(boats)) throw new Error('recent boats data is corrupted.');
  return boats.filter(Boolean);
};

const readRecentBoats = async () => parseList(await keyValueStore.getItem(STORAGE_KEY));

/** Brings the recently viewed boats up to date, without those that are no longer listed. */
const validateRecentBoats =
  (boats: readonly RecentBoat[]): AppThunk<Promise<void>> =>
  async (dispatch, _getState, http) => {
    if (boats.length === 0) {
      dispatch(validateRecentBoatsSuccess([]));
      return;
    }
    dispatch(validateRecentBoatsRequest());
    const params = { cleanImageURL: true, currency: DEFAULT_CURRENCY };
    /** What takes the boat's place; undefined if that is not known. */
    const update = (id: RecentBoat['id']) =>
      http.get<BoatDetailsApiRecord>(`${API_ROUTES.BOAT}/${addressPiece(id)}`, { params }).then(
        ({ data }) => (data.id ? [toRecentBoat(data)] : undefined),
        (error) => (isGone(error) ? [] : undefined),
      );
    const updates = new Map(
      await Promise.all(boats.map(async ({ id }) => [id, await update(id)] as const)),
    );
    try {
      // Read again: boats may have been viewed in the meantime.
      const stored = await readRecentBoats();
      const current = stored.flatMap((boat) => updates.get(boat.id) ?? boat);
      // Without room on the device they are shown all the same.
      await keyValueStore.setItem(STORAGE_KEY, JSON.stringify(current)).catch(() => undefined);
      dispatch(validateRecentBoatsSuccess(current));
    } catch (error) {
      dispatch(validateRecentBoatsFailure(error));
    }
  };

/** Brings the recently viewed boats from the device, and checks them unless told not to. */
export const getRecentBoats =
  (validate = true): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(recentBoatsRequest());
    try {
      const boats = await readRecentBoats();
      // Shown at once: nearly always all of them are still there.
      dispatch(recentBoatsSuccess(boats));
      if (validate) await dispatch(validateRecentBoats(boats));
    } catch (error) {
      dispatch(recentBoatsFailure(error));
    }
  };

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
  price,
  media: media?.find(isPhoto)?.uri ?? '',
});

const listOrNone = (text: string | null): RecentBoat[] => {
  try {
    return parseList(text);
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
    const stored = listOrNone(await keyValueStore.getItem(STORAGE_KEY));
    const viewed = toRecentBoat(listing);
    const recent = stored.some(({ id }) => id === viewed.id)
      ? stored.map((boat) => (boat.id === viewed.id ? viewed : boat))
      : [viewed, ...stored].slice(0, MAX_RECENT_BOATS);
    await keyValueStore.setItem(STORAGE_KEY, JSON.stringify(recent));
    dispatch(saveRecentBoatSuccess(recent));
  };
