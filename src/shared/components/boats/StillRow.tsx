/*
 * Lays out a short list of boats as a plain row of cards, and tells each card its position.
 */
import { StyleSheet, View } from 'react-native';

import { Card, type CarouselBoat } from './BoatCarouselCard';
import { BOAT_CARD_WIDTH, CAROUSEL_HORIZONTAL_PADDING, GAP } from './carouselSizes';

interface StillRowProps {
  boats: readonly CarouselBoat[];
  location: string;
  route: string;
}

/** One to three boats need no carousel. */
export const StillRow = ({ boats, location, route }: StillRowProps) => {
  // Three boats share the row's width evenly through flex 1; one or two keep the fixed card width,
  // so a lone card does not stretch.
  const isFull = boats.length === 3;
  // The index in the key keeps two entries with the same id apart.
  return (
    <View accessibilityLabel={`${location} Static Container`} style={styles.row}>
      {boats.map((boat, index) => (
        <View key={`${boat.id}-${index}`} style={isFull ? styles.share : styles.slot}>
          <Card boat={boat} location={location} iteration={index} route={route} flexible />
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: GAP,
    paddingHorizontal: CAROUSEL_HORIZONTAL_PADDING,
  },
  slot: { width: BOAT_CARD_WIDTH },
  share: { flex: 1 },
});
