/*
 * Draws one boat of a carousel as a picture, a title and a price, at a fixed width or filling its
 * slot. The list's name and the card's position come from the parent and go into test ids and
 * analytics. A press opens the listing and then reports the selection. Since the card is memoized,
 * a boat changed in place does not show; it takes a new object.
 */
import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { snakeCase } from '@/lib/snakeCase';
import { navigate, SCREENS } from '@/navigation';
import { legacyColors } from '@/theme';
import { FIREBASE_EVENTS, sendEvent } from '@/utils/analytics';
import { buildBoatProductFirebase } from '@/utils/analytics/analyticsDetails';
import { IMAGE_SIZES, normalizeBoatImageUrl } from '@/utils/images';

import { LoadingImage } from '../pictures/LoadingImage';

import { Text } from '../texts/Text';
import { BOAT_CARD_WIDTH } from './carouselSizes';

const LISTING_TYPE = 'Standard';

export interface CarouselBoat {
  id?: number | string;
  make?: string;
  model?: string;
  year?: number;
  /**
   * Only a string is shown; see the check in the card.
   */
  price?: unknown;
  img?: string;
  media?: unknown;
}

interface CardProps {
  boat: CarouselBoat;
  /** The list's name. */
  location: string;
  /**
   * The position in the list, counted from 0; it also keeps the recycling keys of a repeated boat
   * apart.
   */
  iteration: number;
  /** The route that the list stands on. */
  route: string;
  /** Fills its slot, with a square picture. */
  flexible?: boolean;
}

/**
 * An empty img falls through to media, and media counts only if it is a string. Otherwise the
 * empty string goes to the normalizer.
 */
const pictureOf = ({ img, media }: CarouselBoat) =>
  normalizeBoatImageUrl(img || (typeof media === 'string' ? media : ''), IMAGE_SIZES.CAROUSEL_CARD);

export const Card = memo(function Card({
  boat,
  location,
  iteration,
  route,
  flexible = false,
}: CardProps) {
  const { id, make, model, year } = boat;
  // A missing id, an empty one and 0 all render nothing, as there is no listing to open; a slot
  // around the card stays in the row.
  if (!id) return null;
  // A number such as 50000 gives an empty price, both on the card and in its label.
  const price = typeof boat.price === 'string' ? boat.price : '';

  // The listing's route takes the id as a string, and the event takes the position as one: the
  // third card sends "2".
  const handlePress = () => {
    navigate(SCREENS.SINGLE_LISTING, { boatId: String(id), location, listingType: LISTING_TYPE });
    sendEvent(FIREBASE_EVENTS.SELECT_ITEM, {
      detailed_page_name: route,
      item_list_name: location,
      items: [{ ...buildBoatProductFirebase({ ...boat, id }), index: String(iteration) }],
    });
  };

  // The label skips missing parts, so make Scout and year 2020 without model or price read "Scout
  // 2020". It includes the model, which the visible title leaves out.
  return (
    <View style={flexible ? styles.flexible : styles.fixed}>
      <TouchableOpacity
        testID={`${snakeCase(location)}_card`}
        accessibilityRole="button"
        accessibilityLabel={[make, model, year, price].filter(Boolean).join(' ')}
        activeOpacity={0.8}
        onPress={handlePress}
      >
        <LoadingImage
          source={pictureOf(boat)}
          resizeMode="cover"
          style={styles.picture}
          cachePolicy="disk"
          recyclingKey={`carousel-${id}-${iteration}`}
        />
        <Text allowFontScaling={false} numberOfLines={1} ellipsizeMode="tail" style={styles.title}>
          {`${make ?? ''} ${year ?? ''}`}
        </Text>
        <Text
          testID={`${snakeCase(location)}_boat_price`}
          allowFontScaling={false}
          numberOfLines={1}
          style={styles.price}
        >
          {price}
        </Text>
      </TouchableOpacity>
    </View>
  );
});

/**
 * The picture takes the card's full width and, with an aspect ratio of 1, the same height, so it
 * grows with a flexible slot.
 */
const styles = StyleSheet.create({
  fixed: { width: BOAT_CARD_WIDTH },
  flexible: { width: '100%' },
  picture: { width: '100%', aspectRatio: 1, borderRadius: 8 },
  title: {
    marginTop: 8,
    color: legacyColors.font.light,
    fontSize: 14,
    lineHeight: 18,
    // "Boston Whaler 2017" fits.
    letterSpacing: -0.4,
  },
  price: {
    marginTop: 2,
    color: legacyColors.color.primary,
    fontSize: 12,
    lineHeight: 16,
    fontWeight: '500',
    letterSpacing: 1,
  },
});
