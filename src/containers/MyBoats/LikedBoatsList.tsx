/*
 * Draws a scrolling list of liked boats, one card to a boat, and marks those that have news. A
 * press on a card is first reported to analytics with the boat's details and its place in the
 * list, then handed to the parent by id. The list holds no state of its own: boats, their order
 * and the updated ids come in as props.
 */
import { StyleSheet } from 'react-native';

import { BoatResultCard } from '@/components/boats/BoatResultCard';
import { List } from '@/components/layout/List';
import { useShieldOnRemoval } from '@/components/sheets/PressShield';
import { useRouteName } from '@/navigation';
import { FIREBASE_EVENTS, LISTING_LOCATIONS, sendEvent } from '@/utils/analytics';
import { buildBoatProductFirebase } from '@/utils/analytics/analyticsDetails';
import { getLikedBoatTag } from '@/utils/boats/tags';
import type { ListingSummary } from '@/utils/boats/types';

interface Props {
  likedBoats: readonly ListingSummary[];
  onItemPress: (listingId: ListingSummary['id']) => void;
  /**
   * Ids as text, whatever type the listings themselves use.
   */
  boatsWithUpdates: readonly string[];
}

export const LikedBoatsList = ({ likedBoats, onItemPress, boatsWithUpdates }: Props) => {
  const route = useRouteName();
  // The hook gets nothing but the number of boats, so a new sort order, which keeps that number,
  // is no change to it.
  useShieldOnRemoval(likedBoats.length);

  const openBoat = (boat: ListingSummary, index: number) => {
    sendEvent(FIREBASE_EVENTS.SELECT_ITEM, {
      detailed_page_name: route,
      item_list_name: LISTING_LOCATIONS.BOATS_I_LIKE,
      items: [{ ...buildBoatProductFirebase(boat), index: String(index) }],
    });
    onItemPress(boat.id);
  };

  return (
    <List
      testID="liked_boats_view"
      data={likedBoats}
      extraData={boatsWithUpdates}
      keyExtractor={({ id }) => String(id)}
      // Or a row whose removal was refused would come back above the visible ones.
      maintainVisibleContentPosition={{ disabled: true }}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
      renderItem={({ item, index }) => {
        // The id is made text first because `includes` compares strictly: 42 would not be found in
        // ['42']. As rows read this array, it is also the list's `extraData`, so that they are
        // drawn again when it changes while the boats stay the same.
        const isUpdated = boatsWithUpdates.includes(String(item.id));
        return (
          <BoatResultCard
            boat={item}
            iteration={index}
            displayTag={getLikedBoatTag(item, isUpdated)}
            isUpdated={isUpdated}
            isLargerHeart
            cardContainerStyle={styles.card}
            onPress={openBoat}
          />
        );
      }}
    />
  );
};

const styles = StyleSheet.create({
  content: { paddingTop: 12, paddingBottom: 60 },
  card: { marginTop: 3, marginBottom: 17 },
});
