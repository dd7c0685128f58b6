/*
 * Watches the tracking counters and starts the rating questions when they are due. It draws
 * nothing itself; the dispatched askForRating does the asking.
 */
import { useEffect } from 'react';

import { USER_TRACKING_LIMIT } from '@/constants/ratingPrompt';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setHasShownModal, type TrackingCounters } from '@/store/slices/app';

import { askForRating } from './askForRating';

const { VIEWED_BOATS_COUNT, VIEWED_PHOTOS_COUNT, USER_SESSION_COUNT } = USER_TRACKING_LIMIT;

/** Whether somebody has used the app enough to be asked how they like it. */
export const isRatingDue = (tracking: TrackingCounters): boolean => {
  const { viewBoat, viewPhoto, userSession } = tracking;
  if (!tracking.feedbackModalEnabled || tracking.neverAskAgain || tracking.hasShownModal) {
    return false;
  }
  // The counts must match exactly: with a limit of 10, an eleventh boat no longer makes the
  // question due.
  return (
    viewBoat === VIEWED_BOATS_COUNT ||
    viewPhoto === VIEWED_PHOTOS_COUNT ||
    (userSession === USER_SESSION_COUNT && (viewBoat > 0 || viewPhoto > 0))
  );
};

/** Asks once between two resets of the counters. */
export const FeedbackModal = () => {
  const dispatch = useAppDispatch();
  const isDue = useAppSelector(({ app }) => isRatingDue(app.global.tracking));

  useEffect(() => {
    if (!isDue) return;
    // Marked before asking: this turns isDue false, so counters that change during the questions
    // cannot start them again.
    dispatch(setHasShownModal(true));
    dispatch(askForRating());
  }, [dispatch, isDue]);

  return null;
};
