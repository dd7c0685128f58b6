/*
 * Renders the block of further listings under a boat's details and reports it to analytics. The
 * boats come in from the parent; one list derived from them feeds the view, the analytics event
 * and the test for emptiness, so what is reported is what is handed on for display. Pressing "view
 * more" leads away from the block, to a search built from the boat on screen.
 */
import { useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { AdditionalBoats } from '@/components/boats/AdditionalBoats';
import { showResults } from '@/navigation';
import { useAppDispatch } from '@/store/hooks';
import { beginSearch } from '@/store/slices/search';
import {
  ACTION_TYPE,
  DETAILED_PAGE,
  FIREBASE_EVENTS,
  sendEvent,
  SITE_PLACE,
} from '@/utils/analytics';
import type { NormalizedBoatDetails } from '@/utils/boats/details';
import { isDealer } from '@/utils/boats/sellerType';
import type { ListingSummary } from '@/utils/boats/types';
import { buildQueryFromBoat } from '@/utils/search/savedSearchParams';

import { SHEET_INSET } from '../constants';

const ADDITIONAL_BOATS_TITLES = {
  MORE_FROM_SELLER: 'More From This Seller',
  SIMILAR_BOATS: 'Similar Boats',
} as const;

/**
 * Limits similar boats only; a dealer's own boats are passed on uncut, however many there are.
 */
const MOST_SIMILAR_BOATS = 6;

interface Props {
  boats: readonly ListingSummary[];
  areFromDealer: boolean;
  normalizedBoat: NormalizedBoatDetails;
}

/** Further boats: the dealer's own, or some like this one. */
export const MoreBoats = ({ boats, areFromDealer, normalizedBoat }: Props) => {
  const dispatch = useAppDispatch();
  // Memoized because slice returns a new array each time: without it, the effect below would send
  // its event again on every render.
  const shown = useMemo(
    () => (areFromDealer ? boats : boats.slice(0, MOST_SIMILAR_BOATS)),
    [boats, areFromDealer],
  );

  useEffect(() => {
    if (shown.length === 0) return;
    // Index counts from 0 in display order. A missing make or year becomes an empty string, so a
    // boat with neither is named by a single space, not "undefined undefined".
    sendEvent(FIREBASE_EVENTS.VIEW_ITEM_LIST, {
      detailed_page_name: DETAILED_PAGE.BOAT_DETAILS,
      item_list_name: areFromDealer ? 'more from dealer slider' : 'similar boats',
      items: shown.map(({ id, make = '', year = '' }, index) => ({
        item_id: String(id),
        item_name: `${make} ${year}`,
        index,
        item_brand: make,
      })),
    });
  }, [shown, areFromDealer]);

  const handleViewMore = () => {
    // The search is begun before the results are shown, so that screen opens on the new query.
    dispatch(beginSearch(buildQueryFromBoat(normalizedBoat)));
    showResults();
    // The label depends on who sells the boat on screen, not on which kind of list is shown.
    sendEvent(FIREBASE_EVENTS.INTERNAL_LINK, {
      action_label: `${isDealer(normalizedBoat.attributes) ? 'dealer' : 'private'} listing - view more`,
      action_type: ACTION_TYPE.CLICK,
      detailed_page_name: DETAILED_PAGE.BOAT_DETAILS,
      ...SITE_PLACE.LISTINGS,
    });
  };

  // Has to stay below the hooks, which React must call in the same order on every render.
  if (shown.length === 0) return null;
  return (
    <View style={styles.block}>
      <AdditionalBoats
        title={
          areFromDealer
            ? ADDITIONAL_BOATS_TITLES.MORE_FROM_SELLER
            : ADDITIONAL_BOATS_TITLES.SIMILAR_BOATS
        }
        data={shown}
        bleed={SHEET_INSET}
        isFromDealer={areFromDealer}
        onPressViewMore={handleViewMore}
      />
    </View>
  );
};

const styles = StyleSheet.create({ block: { marginBottom: 20 } });
