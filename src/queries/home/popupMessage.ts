/*
 * Asks the site for its announcement and puts it in the store as the popup, hidden if it is
 * already known or a step fails.
 */
import { STORAGE_KEY_PREFIX } from '@/constants/storage';
import { keyValueStore } from '@/platform/keyValueStore';
import { setPopup, type PopupMessage } from '@/store/slices/boats';
import type { AppThunk } from '@/store/types';

const ROUTE = '/message';
const STORAGE_KEY = `${STORAGE_KEY_PREFIX}popup`;
const NO_MESSAGE: PopupMessage = { hide: true };

/** Shows the site's announcement, each one once on a device. */
export const getPopupMessage = (): AppThunk<Promise<void>> => async (dispatch, _getState, http) => {
  try {
    const { data } = await http.get<PopupMessage & { id: string }>(ROUTE);
    // Only the last id is kept, so an older announcement that returns after another counts as new.
    const isKnown = (await keyValueStore.getItem(STORAGE_KEY)) === data.id;
    if (!isKnown) await keyValueStore.setItem(STORAGE_KEY, data.id);
    dispatch(setPopup(isKnown ? NO_MESSAGE : { ...data, hide: false }));
  } catch {
    dispatch(setPopup(NO_MESSAGE));
  }
};
