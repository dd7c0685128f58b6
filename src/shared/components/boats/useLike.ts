/*
 * Ties a boat's heart to the liked-boats query and to the like and unlike mutations. The liked
 * state is read from the query, and a press picks the mutation by it. `isPressed` is the lock
 * between them: a press sets it, and a settled mutation or a changed liked state clears it.
 */
import { useEffect, useRef } from 'react';

import { useLikeBoatMutation, useLikedBoats, useUnlikeBoatMutation } from '@/queries/boats';
import { promptGuestSignup } from '@/shared/slices/app/actions';
import { useAppDispatch, useIsGuest } from '@/store/hooks';
import { FIREBASE_EVENTS, sendEvent } from '@/utils/analytics';

import { likeEventParams } from './likeEventParams';
import { reportLike, type ReportedBoat } from './reportLike';
import { useRouteContext } from './useRouteContext';

export type LikedBoat = ReportedBoat & { id: number | string };

/** Whether the user likes a boat, and what a press on its heart does. */
export const useLike = (boat: LikedBoat, isFromSavedSearchCarousel: boolean) => {
  const page = useRouteContext();
  const isGuest = useIsGuest();
  const dispatch = useAppDispatch();
  const { data } = useLikedBoats();
  const like = useLikeBoatMutation();
  const unlike = useUnlikeBoatMutation();
  const listingId = String(boat.id ?? '');
  // Ids are compared as strings, so 42 matches '42'. Until the data arrives the boat counts as not
  // liked.
  const isLiked = data?.boats.some(({ id }) => String(id) === listingId) ?? false;

  // Two presses before the heart has changed count as one.
  const isPressed = useRef(false);
  const release = () => {
    isPressed.current = false;
  };
  useEffect(release, [isLiked]);

  const handlePress = async () => {
    if (isPressed.current) return;
    // A ref changes at once, so a second press within the same render already sees it; state would
    // not show until the next one.
    isPressed.current = true;
    const eventParams = likeEventParams({ listingId, page, isFromSavedSearchCarousel });
    if (isLiked) {
      unlike.mutate(boat, { onSettled: release });
      sendEvent(FIREBASE_EVENTS.BOAT_SAVED, eventParams);
      return;
    }
    // The mutation starts only after this wait, and the lock covers the gap.
    await reportLike(boat, eventParams);
    like.mutate(boat, { onSettled: release });
    if (isGuest) dispatch(promptGuestSignup(true));
  };

  return { isLiked, handlePress };
};
