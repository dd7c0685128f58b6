/*
 * Builds the analytics parameters for a heart press from the listing, the page and the carousel
 * flag.
 */
import {
  ACTION_LABEL,
  ACTION_TYPE,
  DETAILED_PAGE,
  SITE_SECTION,
  SITE_SUBSECTION,
} from '@/utils/analytics';

interface Press {
  listingId: string;
  /** The page's name in analytics. */
  page: string;
  isFromSavedSearchCarousel: boolean;
}

const MY_BOATS_SITE = {
  site_section: SITE_SECTION.SAVED_BOATS,
  site_subsection: SITE_SUBSECTION.MY_BOATS,
};

/** What analytics learns of a pressed heart. */
export const likeEventParams = ({ listingId, page, isFromSavedSearchCarousel }: Press) => {
  // The flag outranks the page: with BOAT_DETAILS and the flag set, the action is SRP_HEART and
  // the page name MY_BOATS.
  const isOnDetails = page === DETAILED_PAGE.BOAT_DETAILS && !isFromSavedSearchCarousel;
  // When this is false the spread below adds nothing, so the site fields are absent rather than
  // undefined.
  const isOnMyBoats = isFromSavedSearchCarousel || page === DETAILED_PAGE.SAVED_SEARCH_RESULTS;
  return {
    action_type: isOnDetails ? ACTION_TYPE.BDP_HEART : ACTION_TYPE.SRP_HEART,
    action_label: ACTION_LABEL.HEART_CLICK,
    detailed_page_name: isFromSavedSearchCarousel ? DETAILED_PAGE.MY_BOATS : page,
    listing_id: listingId,
    ...(isOnMyBoats && MY_BOATS_SITE),
  };
};
