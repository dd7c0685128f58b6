/*
 * Draws the top of the sheet in the older layout: name, price with any price drop, monthly payment
 * and location. The price is made into text once, for display and for the rule that decides about
 * the monthly payment. Payment and location take no space when they are missing.
 */
import { StyleSheet, View } from 'react-native';

import { BoatMonthlyPayment } from '@/components/boats/BoatMonthlyPayment';
import { PriceDrop } from '@/components/boats/PriceDrop';
import { Text } from '@/components/texts/Text';
import { DEFAULT_CURRENCY } from '@/constants/units';
import { legacyColors } from '@/theme';
import type { NormalizedBoatDetails } from '@/utils/boats/details';
import { formatPrice } from '@/utils/boats/prices';
import { getPriceDrop } from '@/utils/boats/tags';
import { formatBoatProductName } from '@/utils/boats/texts';
import { hideRule } from '@/utils/financing';

/** What the collapsed sheet shows: the boat, its price and where it lies. */
export const BoatDetailHeader = ({ normalizedBoat }: { normalizedBoat: NormalizedBoatDetails }) => {
  // Both conditions below start with a double negation, since a payment of 0 or an empty location
  // would otherwise be rendered as a bare value outside a text element, which React Native
  // rejects. The monthly payment component expects formatted text, so it gets a copy of the boat
  // with that one field replaced, and the original keeps its raw payment.
  const { year, monthlyPayment, location } = normalizedBoat;
  // Any falsy price, 0 included, becomes an empty text; the price row still renders and can show a
  // price drop.
  const price = String(normalizedBoat.price || '');
  return (
    <View style={styles.header}>
      <Text accessibilityRole="header" style={[styles.text, styles.title]}>
        {formatBoatProductName(normalizedBoat)}
      </Text>
      <View style={styles.priceRow}>
        <Text style={[styles.text, styles.price]}>{price}</Text>
        <PriceDrop amount={getPriceDrop(normalizedBoat)} />
      </View>
      {!!monthlyPayment && !hideRule(year, price) && (
        <BoatMonthlyPayment
          normalizedBoat={{
            ...normalizedBoat,
            monthlyPayment: formatPrice(monthlyPayment, DEFAULT_CURRENCY),
          }}
        />
      )}
      {!!location && <Text style={[styles.text, styles.location]}>{location}</Text>}
    </View>
  );
};

/**
 * The shared text style sets only the colour; it comes first in each style array, so the specific
 * styles after it win where they overlap.
 */
const styles = StyleSheet.create({
  header: { backgroundColor: legacyColors.card },
  text: { color: legacyColors.color.gray5 },
  title: { fontSize: 17, lineHeight: 24, fontWeight: '600' },
  priceRow: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 2 },
  price: { fontSize: 17, lineHeight: 24, fontWeight: '900' },
  location: { marginTop: 6, fontSize: 15, lineHeight: 20, fontWeight: '400' },
});
