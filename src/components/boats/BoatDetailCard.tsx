/*
 * Draws a boat as a fixed-width card: the picture on top, make, year and price in a panel below,
 * and a like button over the picture's corner. The whole card is one touch target that passes the
 * boat's id to the parent, while the like button gets the boat itself.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { legacyColors } from '@/theme';
import { IMAGE_SIZES, normalizeBoatImageUrl } from '@/utils/images';

import { ErrorResilientImage } from '../pictures/ErrorResilientImage';
import { Text } from '../texts/Text';
import { CardTag } from './CardTag';
import { Like } from './Like';
import type { LikedBoat } from './useLike';

import { getBoatImage, type PicturedBoat } from './getBoatImage';

/**
 * Shared by the card, the picture's upper corners and the panel's lower ones, so that their
 * outlines coincide.
 */
const RADIUS = 10;

/**
 * Joins what the like button and the picture lookup each need, so one object serves both.
 */
export type CardBoat = LikedBoat & PicturedBoat & { price?: string };

interface BoatDetailCardProps {
  boat: CardBoat;
  onPress: (id: CardBoat['id']) => void;
  /**
   * A missing or empty text draws no tag.
   */
  displayTag?: string;
  isFromSavedSearchCarousel?: boolean;
}

/** The compact card of the horizontal strips. */
export const BoatDetailCard = ({
  boat,
  onPress,
  displayTag,
  isFromSavedSearchCarousel,
}: BoatDetailCardProps) => (
  <TouchableOpacity
    testID={`boat_detail_card_${boat.id}`}
    activeOpacity={0.8}
    onPress={() => onPress(boat.id)}
    style={styles.card}
  >
    {displayTag ? <CardTag tagTitle={displayTag} /> : null}
    <ErrorResilientImage
      source={normalizeBoatImageUrl(getBoatImage(boat), IMAGE_SIZES.LIST_ITEM)}
      style={styles.picture}
    />
    <Like
      boat={boat}
      likeIterationLabel="like_button"
      color="#FFF"
      isFromSavedSearchCarousel={isFromSavedSearchCarousel}
      style={styles.like}
    />
    <View style={styles.panel}>
      <Text style={styles.title} numberOfLines={2}>
        {`${boat.make ?? ''} ${boat.year ?? ''}`}
      </Text>
      <Text style={styles.price} numberOfLines={1}>
        {boat.price}
      </Text>
    </View>
  </TouchableOpacity>
);

/**
 * The picture takes 130 of the 220 points, and the panel grows to fill the other 90. Two title
 * lines and the price need 40 + 4 + 20 points, with padding and border 73, so a long title still
 * leaves the cards equally high at normal font size.
 */
const styles = StyleSheet.create({
  card: {
    width: 195,
    minHeight: 220,
    borderRadius: RADIUS,
    backgroundColor: legacyColors.card,
  },
  picture: {
    width: '100%',
    height: 130,
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
  },
  like: { position: 'absolute', top: 0, right: 5, zIndex: 10 },
  panel: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: 4,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: legacyColors.gray,
    borderBottomLeftRadius: RADIUS,
    borderBottomRightRadius: RADIUS,
  },
  title: {
    color: legacyColors.color.greyText,
    fontSize: 16,
    lineHeight: 20,
    fontWeight: '500',
  },
  price: {
    color: legacyColors.color.darkText,
    fontSize: 16,
    lineHeight: 20,
    fontWeight: '700',
  },
});
