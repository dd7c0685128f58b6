/*
 * Lays out one listing as a pressable card: picture, optional tag and heart on top, then title,
 * price, payment, place and an optional footer. The lines that depend on data are decided from the
 * listing at render time, and the card holds no state of its own. Presses go back to the parent
 * with the listing itself. The exported component is memoized on its props, so a parent that
 * passes new callbacks or a new `boat` object on a render makes the card draw again.
 */
import { memo, type ReactNode } from 'react';
import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';

import { LoadingImage } from '@/components/pictures/LoadingImage';
import { Text } from '@/components/texts/Text';
import { legacyColors } from '@/theme';
import { formatBoatProductName } from '@/utils/boats/texts';
import type { ListingSummary } from '@/utils/boats/types';
import { hideRule } from '@/utils/financing';
import { getImageSourceObjects, IMAGE_SIZES } from '@/utils/images';

import { BoatMonthlyPayment } from './BoatMonthlyPayment';
import { CardTag } from './CardTag';
import { Like } from './Like';

/**
 * Generic over the listing, so a list with a richer boat type gets that same type back in its
 * callbacks and footer.
 */
interface BoatResultCardProps<Boat extends ListingSummary = ListingSummary> {
  boat: Boat;
  /** The card's place in its list. */
  iteration: number;
  /**
   * `index` is the card's `iteration`, handed back unchanged.
   */
  onPress: (boat: Boat, index: number) => void;
  /**
   * When left out, the payment line receives `undefined` instead of a wrapper, so it can tell that
   * there is no handler.
   */
  onPressMonthlyPayment?: (boat: Boat) => void;
  /**
   * An empty string draws no tag, and `isUpdated` then has no effect, because the tag is what
   * shows it.
   */
  displayTag?: string;
  /** The listing has changed since the user saw it last. */
  isUpdated?: boolean;
  /**
   * Drawn inside the card's pressable, below the texts and within their padding.
   */
  renderFooter?: (card: { boat: Boat; iteration: number }) => ReactNode;
  isLargerHeart?: boolean;
  /**
   * Applied after the card's own style, so it wins where both set the same property.
   */
  cardContainerStyle?: ViewProps['style'];
}

/**
 * Prefers the list picture and otherwise takes the first image found in `media`, sized for a list
 * item. An empty `img` also falls through, hence `||` and not `??`. Without any usable picture the
 * result is `undefined`.
 */
const pictureOf = ({ img, media }: ListingSummary) =>
  img || getImageSourceObjects(media, IMAGE_SIZES.LIST_ITEM)[0]?.source.uri;

/** Whether a card has a line for the monthly payment. */
export const hasPayment = ({ monthlyPayment, year, price }: ListingSummary) =>
  Boolean(monthlyPayment) && !hideRule(year, price);

/**
 * The cast on the export below is needed because `memo` would otherwise lose the type parameter.
 */
const Card = <Boat extends ListingSummary>({
  boat,
  iteration,
  onPress,
  onPressMonthlyPayment,
  displayTag,
  isUpdated,
  renderFooter,
  isLargerHeart = false,
  cardContainerStyle,
}: BoatResultCardProps<Boat>) => {
  // Missing or empty parts are dropped before joining, so no stray separator appears: "Stuart, FL"
  // with an empty broker stays "Stuart, FL". If both are missing the result is an empty string and
  // the line is left out.
  const place = [boat.location, boat.broker].filter(Boolean).join(' | ');

  return (
    <Pressable
      testID={`boat_result_card_${iteration}`}
      onPress={() => onPress(boat, iteration)}
      style={[styles.card, cardContainerStyle]}
    >
      {displayTag ? <CardTag tagTitle={displayTag} isUpdated={isUpdated} /> : null}
      <LoadingImage source={pictureOf(boat)} style={styles.picture} />
      <Like
        boat={boat}
        isLargerHeart={isLargerHeart}
        likeIterationLabel="like_button"
        color={legacyColors.card}
        selectedColor={legacyColors.card}
        fillColor={legacyColors.toolbarSemiTransparent}
        style={styles.like}
      />
      <View style={styles.texts}>
        <Text style={styles.title} numberOfLines={1}>
          {formatBoatProductName(boat)}
        </Text>
        <Text testID={`boat_price_${iteration}`} style={styles.price}>
          {boat.price}
        </Text>
        {hasPayment(boat) ? (
          <BoatMonthlyPayment
            normalizedBoat={boat}
            onPressMonthlyPrice={onPressMonthlyPayment && (() => onPressMonthlyPayment(boat))}
          />
        ) : null}
        {place ? (
          <Text testID={`location_broker_${iteration}`} style={styles.place} numberOfLines={1}>
            {place}
          </Text>
        ) : null}
        {renderFooter?.({ boat, iteration })}
      </View>
    </Pressable>
  );
};

/** One listing in a list of results. */
export const BoatResultCard = memo(Card) as typeof Card;

/**
 * The heart is positioned absolutely, so it lies over the picture's top right corner and takes no
 * room in the column.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 8, backgroundColor: legacyColors.card },
  picture: { width: '100%', aspectRatio: 3 / 2 },
  like: { position: 'absolute', top: 8, right: 10 },
  texts: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 16 },
  title: {
    color: legacyColors.color.greyText,
    fontSize: 18,
    lineHeight: 24,
    fontWeight: '500',
  },
  price: {
    color: legacyColors.color.darkText,
    fontSize: 20,
    lineHeight: 26,
    fontWeight: '700',
  },
  place: {
    marginTop: 6,
    color: legacyColors.color.lightGreyText,
    fontSize: 14,
    lineHeight: 18,
  },
});
