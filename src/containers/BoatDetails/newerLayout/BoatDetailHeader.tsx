/*
 * Draws the top of the sheet in the newer layout: name, price with any price drop, monthly payment
 * and location. The price is turned into text once and used both for display and for the rule that
 * may hide the monthly payment. Payment and location are left out when they are missing.
 */
import { StyleSheet, View } from 'react-native';

import { BoatMonthlyPaymentNew } from '@/components/boats/BoatMonthlyPaymentNew';
import { PriceDropNew } from '@/components/boats/PriceDropNew';
import { DEFAULT_CURRENCY } from '@/constants/units';
import { semanticColors, spacing, ThemedText } from '@/theme';
import type { NormalizedBoatDetails } from '@/utils/boats/details';
import { formatPrice } from '@/utils/boats/prices';
import { getPriceDrop } from '@/utils/boats/tags';
import { formatBoatProductName } from '@/utils/boats/texts';
import { hideRule } from '@/utils/financing';

/**
 * Handed to getPriceDrop as its formatter. Rounding comes first, so 999.6 becomes 1000 and reads
 * "$1,000".
 */
const inWholeDollars = (amount: number) => formatPrice(Math.round(amount), DEFAULT_CURRENCY);

/** What the collapsed sheet shows: the boat, its price and where it lies. */
export const BoatDetailHeader = ({ normalizedBoat }: { normalizedBoat: NormalizedBoatDetails }) => {
  // Payment and location are tested with a double negation below because a bare 0 or empty string
  // would otherwise be rendered outside a text element, which React Native does not allow. The
  // payment is formatted into a copy of the boat, so the object that the parent passed stays
  // unchanged.
  const { year, monthlyPayment, location } = normalizedBoat;
  // A missing price becomes an empty string, where String alone would show "undefined".
  const price = String(normalizedBoat.price || '');
  return (
    <View style={styles.header}>
      <ThemedText variant="boatname" accessibilityRole="header">
        {formatBoatProductName(normalizedBoat)}
      </ThemedText>
      <View style={styles.priceRow}>
        <ThemedText variant="heavy" style={styles.price}>
          {price}
        </ThemedText>
        <PriceDropNew amount={getPriceDrop(normalizedBoat, inWholeDollars)} />
      </View>
      {!!monthlyPayment && !hideRule(year, price) && (
        <BoatMonthlyPaymentNew
          normalizedBoat={{
            ...normalizedBoat,
            monthlyPayment: formatPrice(monthlyPayment, DEFAULT_CURRENCY),
          }}
        />
      )}
      {!!location && (
        <ThemedText variant="smallDefault" color={semanticColors.basic.text.tertiary}>
          {location}
        </ThemedText>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  header: { gap: spacing.s2 },
  priceRow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  price: { fontSize: 17, lineHeight: 19 },
});
