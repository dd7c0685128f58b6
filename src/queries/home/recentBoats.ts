import { keyValueStore } from '@/platform/keyValueStore';
import { API_ROUTES } from '@/shared/constants/apiRoutes';
import { STORAGE_KEY_PREFIX } from '@/shared/constants/storage';
import {
  recentBoatsFailure,
  recentBoatsRequest,
  recentBoatsSuccess,
  validateRecentBoatsFailure,
  validateRecentBoatsRequest,
  validateRecentBoatsSuccess,
} from '@/shared/slices/boats';
import type { AppThunk } from '@/store/types';
import type { RecentBoat } from '@/utils/boats/types';
import { addressPiece, isGone } from '@/utils/http';

const STORAGE_KEY = `${STORAGE_KEY_PREFIX}recents`;

const readRecentBoats = async (): Promise<RecentBoat[]> => {
  const text = await keyValueStore.getItem(STORAGE_KEY);
  const boats: unknown = text === null ? null : JSON.parse(text || '""');
  if (boats === null) throw new Error('no recent boats viewed.');
  if (!Array.isArray(boats)) throw new Error('recent boats data is corrupted.');
  return boats;
};

/** Takes boats that are no longer listed from the recently viewed ones. */
export const validateRecentBoats =
  (boats: readonly RecentBoat[]): AppThunk<Promise<void>> =>
  async (dispatch, _getState, http) => {
    if (boats.length === 0) {
      dispatch(validateRecentBoatsSuccess([]));
      return;
    }
    dispatch(validateRecentBoatsRequest());
    const checks = boats.map(({ id }) =>
      http.get(`${API_ROUTES.BOAT}/${addressPiece(id)}`).then(
        () => [],
        (error) => (isGone(error) ? [id] : []),
      ),
    );
    const gone = new Set((await Promise.all(checks)).flat());
    try {
      // Read again: boats may have been viewed in the meantime.
      const stored = await readRecentBoats();
      const kept = stored.filter(({ id }) => !gone.has(id));
      if (kept.length < stored.length) {
        await keyValueStore.setItem(STORAGE_KEY, JSON.stringify(kept));
      }
      dispatch(validateRecentBoatsSuccess(kept));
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
