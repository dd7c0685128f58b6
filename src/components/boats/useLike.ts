/*
 * Joins the liked state of a boat with the handler for its heart. A press first builds the
 * analytics parameters from the route, then either unlikes at once or reports the like to the
 * outside services and sends it afterwards. A ref locks the handler from the press until the heart
 * changes or the request settles. Failures inside `attempt` are recorded and do not hold up the
 * like.
 */
import { useEffect, useRef } from 'react';

import { DEFAULT_CURRENCY } from '@/constants/units';
import { SCREENS, useRouteName } from '@/navigation';
import { adEvents } from '@/platform/adEvents';
import { crashReports } from '@/platform/crashReports';
import { useIsLiked, useLikeBoatMutation, useUnlikeBoatMutation } from '@/queries/boats';
import { useAppDispatch, useIsGuest } from '@/store/hooks';
import { promptGuestSignup } from '@/store/slices/app/actions';
import {
  ACTION_LABEL,
  ACTION_TYPE,
  DETAILED_PAGE,
  FIREBASE_EVENTS,
  sendEvent,
  SITE_PLACE,
} from '@/utils/analytics';
import { formatBoatProductName } from '@/utils/boats/texts';
import { trackLikeBoat } from '@/utils/marketing';
import { branchEvents } from '@/utils/marketing/branchEvents';

import { useNotificationPrompt } from '../messages/useNotificationPrompt';

/** The analytics page that a component stands on. */
const useRouteContext = () => {
  // Without a route name the press counts as one on the search results.
  const name = useRouteName() ?? SCREENS.RESULTS;
  if (name.includes(SCREENS.SAVED_SEARCH_RESULTS)) return DETAILED_PAGE.SAVED_SEARCH_RESULTS;
  if (name.includes(SCREENS.SINGLE_LISTING)) return DETAILED_PAGE.BOAT_DETAILS;
  return DETAILED_PAGE.SEARCH_RESULTS;
};

interface Press {
  listingId: string;
  /** The page's name in analytics. */
  page: string;
  isFromSavedSearchCarousel: boolean;
}

/** What analytics learns of a pressed heart. */
const likeEventParams = ({ listingId, page, isFromSavedSearchCarousel }: Press) => {
  // The carousel flag outweighs the page: a heart pressed there is never a details press, even on
  // the details route.
  const isOnDetails = page === DETAILED_PAGE.BOAT_DETAILS && !isFromSavedSearchCarousel;
  // When this is false, the spread below adds nothing to the parameters.
  const isOnMyBoats = isFromSavedSearchCarousel || page === DETAILED_PAGE.SAVED_SEARCH_RESULTS;
  return {
    action_type: isOnDetails ? ACTION_TYPE.BDP_HEART : ACTION_TYPE.SRP_HEART,
    action_label: ACTION_LABEL.HEART_CLICK,
    detailed_page_name: isFromSavedSearchCarousel ? DETAILED_PAGE.MY_BOATS : page,
    listing_id: listingId,
    ...(isOnMyBoats && SITE_PLACE.LIKED_BOATS),
  };
};

interface ReportedBoat {
  id?: number | string;
  make?: string;
  model?: string;
  class?: string;
  year?: number;
}

const ADDED_TO_CART = 'fb_mobile_add_to_cart';

/** A service that fails is reported, and the like goes on. */
const attempt = async (report: () => unknown): Promise<void> => {
  // The `await` inside the `try` catches a rejected promise as well as a direct throw.
  try {
    await report();
  } catch (error) {
    // A failure to record the error is swallowed too, so it cannot surface as an unhandled
    // rejection.
    crashReports.recordError(error, 'Error reporting a like').catch(() => {});
  }
};

/** Tells the outside services about a like, in this order. */
const reportLike = async (boat: ReportedBoat, eventParams: Record<string, string>) => {
  const id = String(boat.id ?? '');
  const { make = '', model, year } = boat;

  // Started without waiting, so its speed does not matter to the steps after it.
  void attempt(() =>
    branchEvents.trackSaveBoatEvent({
      sku: id,
      product_name: formatBoatProductName(boat),
      product_brand: make,
    }),
  );
  // The one report that is waited for: the event below and the like itself follow once it has
  // finished or failed.
  await attempt(() => trackLikeBoat({ imtId: id, class: boat.class, make, model, year }));
  sendEvent(FIREBASE_EVENTS.BOAT_SAVED, eventParams);
  void attempt(() =>
    adEvents.logEvent(ADDED_TO_CART, {
      fb_content_id: id,
      fb_content_type: 'product',
      fb_currency: DEFAULT_CURRENCY,
    }),
  );
};

/**
 * Reports can do without an id, but the mutations need one, so it is required here.
 */
export type LikedBoat = ReportedBoat & { id: number | string };

/** Whether the user likes a boat, and what a press on its heart does. */
export const useLike = (boat: LikedBoat, isFromSavedSearchCarousel: boolean) => {
  const page = useRouteContext();
  const isGuest = useIsGuest();
  const dispatch = useAppDispatch();
  const isLiked = useIsLiked(boat);
  const like = useLikeBoatMutation(boat.id);
  const unlike = useUnlikeBoatMutation(boat.id);
  const promptForNotifications = useNotificationPrompt('boat_save');
  const listingId = String(boat.id ?? '');

  // Two presses before the heart has changed count as one.
  const isPressed = useRef(false);
  const release = () => {
    isPressed.current = false;
  };
  // Opens the lock as soon as the heart changes, which may be before the request has settled.
  // `onSettled` opens it too, for a request that leaves the heart as it was.
  useEffect(release, [isLiked]);

  const handlePress = async () => {
    if (isPressed.current) return;
    // Set before the first `await`, so a second press during the reports already finds it. A ref
    // takes effect at once, while state would wait for the next render.
    isPressed.current = true;
    const eventParams = likeEventParams({ listingId, page, isFromSavedSearchCarousel });
    // An unlike goes out right away and sends only the analytics event; the other services hear of
    // likes alone.
    if (isLiked) {
      unlike.mutate(boat, { onSettled: release });
      sendEvent(FIREBASE_EVENTS.BOAT_SAVED, eventParams);
      return;
    }
    await reportLike(boat, eventParams);
    like.mutate(boat, {
      onSettled: release,
      onSuccess: () => {
        // A guest is asked to sign up instead.
        if (!isGuest) void promptForNotifications();
      },
    });
    // Does not wait for the mutation's outcome.
    if (isGuest) dispatch(promptGuestSignup(true));
  };

  return { isLiked, handlePress };
};
