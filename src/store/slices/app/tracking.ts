/*
 * Decides whether an event raises its counter, and writes the counters to the device in a separate
 * step. The flags are read from the store at each event, `neverAskAgain` before the pause, so a
 * lasting refusal wins over a pause that has run out. Counting changes the store alone, so the
 * copy on the device is as old as the last call that persisted it.
 */
import { STORAGE_KEY_PREFIX } from '@/constants/storage';
import { keyValueStore } from '@/platform/keyValueStore';
import type { AppThunk } from '@/store/types';
import { loggers } from '@/utils/logging';

import {
  resetTracking,
  updateTrackingFailure,
  updateTrackingRequest,
  updateTrackingSuccess,
} from './actions';
import type { TrackingCounter } from './types';

/**
 * One second less than 28 days, because the comparison is strict: a pause of exactly 2,419,200
 * seconds has run out.
 */
const LONGEST_PAUSE_SECONDS = 28 * 24 * 60 * 60 - 1;

/** Counts an event towards the rating prompt, unless the user put it off. */
export const updateTracking =
  (condition: TrackingCounter): AppThunk =>
  (dispatch, getState) => {
    dispatch(updateTrackingRequest());
    const { neverAskAgain, isPaused, timePaused } = getState().app.global.tracking;
    if (neverAskAgain) {
      dispatch(updateTrackingFailure('Tracking is disabled via neverAskAgain.'));
    } else if (!isPaused) {
      dispatch(updateTrackingSuccess(condition));
    } else {
      if (Date.now() / 1000 - timePaused > LONGEST_PAUSE_SECONDS) {
        dispatch(resetTracking({ neverAsk: false, pause: false, timePaused: 0 }));
      }
      // Reached as well when the pause has just been lifted, so that event is not counted and the
      // next one is the first.
      dispatch(updateTrackingFailure('Tracking is disabled via isPaused.'));
    }
  };

export const persistTrackingToStorage =
  (): AppThunk<Promise<void>> => async (_dispatch, getState) => {
    try {
      const counters = JSON.stringify(getState().app.global.tracking);
      await keyValueStore.setItem(`${STORAGE_KEY_PREFIX}tracking`, counters);
    } catch (error) {
      loggers.firebase.error(`Error persisting tracking to storage with error: ${error}`);
    }
  };
