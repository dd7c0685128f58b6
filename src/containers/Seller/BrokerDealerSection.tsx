/*
 * Builds the seller section of a boat from the result of one hook. BrokerDealerSection stops a
 * zero id before Seller mounts, so the hook does not run for it. Seller then shows a skeleton
 * while loading, nothing without a dealer, and otherwise the dealer block with its listing counts,
 * below a broker block if there is a broker to present. The phones of both cards report to the
 * same onPhonePress.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/texts/Text';
import { legacyColors, radius } from '@/theme';

import { BrokerCard, BrokerImageSizeVariant } from './BrokerCard';
import { BrokerDealerSectionSkeleton } from './BrokerDealerSectionSkeleton';
import { BrokerDescription } from './BrokerDescription';
import { DealerCard, DealerCardVariant } from './DealerCard';
import { useBrokerDealer } from './useBrokerDealer';

interface BrokerDealerSectionProps {
  /**
   * Compared as a number, so '0' and '00' both mean no boat. Text that is no number becomes NaN,
   * which is not 0, and goes on to the hook.
   */
  boatId: string;
  onPhonePress: () => void;
}

interface DealerListingsStatsProps {
  activeListings: number;
  soldListings: number;
}

const DealerListingsStats = ({ activeListings, soldListings }: DealerListingsStatsProps) => {
  // Active listings are shown even at 0, sold ones only above 0. With 30 active and 0 sold, one
  // tile is left and stretches over the full width.
  const tiles = [
    { label: 'Active Listings', count: activeListings, isShown: true },
    { label: 'Sold Listings', count: soldListings, isShown: soldListings > 0 },
  ];
  return (
    <View style={styles.stats}>
      {tiles
        .filter(({ isShown }) => isShown)
        .map(({ label, count }) => (
          <View key={label} style={styles.tile}>
            <Text style={[styles.statLabel, styles.statCount]}>{count}</Text>
            <Text style={styles.statLabel}>{label}</Text>
          </View>
        ))}
    </View>
  );
};

/**
 * The style sheet below reads these while the module loads, so this line has to stay above it.
 */
const { fontSizes, fontWeights, color } = legacyColors;

const HEADER_TEXT = { BROKER: 'Meet Your Seller', DEALER: 'Listed By' };

const Seller = ({ boatId, onPhonePress }: BrokerDealerSectionProps) => {
  // The flag isSalesRepAvailable only picks the variant of the dealer card; the heading and the
  // broker block go by isBrokerShown.
  const { broker, dealer, isLoading, isSalesRepAvailable } = useBrokerDealer({ boatId });
  // Comes before the dealer check, so that a dealer not yet loaded shows the skeleton and not an
  // empty place.
  if (isLoading) return <BrokerDealerSectionSkeleton />;
  if (!dealer) return null;

  // DealerCard does not accept the counts in its props; they are split off here for the tiles.
  const { activeListings, soldListings, ...dealerCard } = dealer;
  // A broker needs a biography to be presented. One with a description of spaces only is treated
  // like none: the heading is 'Listed By' and the broker card is left out.
  const isBrokerShown = broker !== null && broker.brokerDescription.trim() !== '';

  return (
    <View testID="broker_seller_section_container" style={styles.section}>
      <Text accessibilityRole="header" style={styles.title}>
        {isBrokerShown ? HEADER_TEXT.BROKER : HEADER_TEXT.DEALER}
      </Text>
      {isBrokerShown && (
        <View testID="broker_bio_container" style={styles.part}>
          <BrokerCard
            {...broker}
            brokerImageSize={BrokerImageSizeVariant.LARGE}
            onPhonePress={onPhonePress}
          />
          <BrokerDescription brokerDescription={broker.brokerDescription} />
        </View>
      )}
      <View testID="dealer_bio_container" style={styles.part}>
        <DealerCard
          {...dealerCard}
          variant={isSalesRepAvailable ? DealerCardVariant.SALES_REP : DealerCardVariant.LISTED_BY}
          onPhonePress={onPhonePress}
        />
        <DealerListingsStats activeListings={activeListings} soldListings={soldListings} />
      </View>
    </View>
  );
};

/** Who sells the boat, as far as the dealer is a verified customer. */
export const BrokerDealerSection = (props: BrokerDealerSectionProps) =>
  Number(props.boatId) === 0 ? null : <Seller {...props} />;

/**
 * The tiles share the row equally through flex: 1, whatever the length of their labels.
 */
const styles = StyleSheet.create({
  section: {
    gap: 16,
    marginBottom: 20,
    paddingVertical: 20,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: legacyColors.border,
  },
  title: {
    fontSize: 18,
    lineHeight: 24,
    fontWeight: '600',
    letterSpacing: 1,
    color: legacyColors.color.gray5,
  },
  part: { gap: 12 },
  stats: { flexDirection: 'row', gap: 16 },
  tile: {
    flex: 1,
    alignItems: 'center',
    padding: 12,
    borderRadius: radius.md,
    backgroundColor: color.lightBlueBackground,
  },
  statLabel: {
    fontSize: fontSizes.statsLabel,
    lineHeight: 20,
    color: color.gray5,
  },
  statCount: { fontSize: fontSizes.statsNumber, lineHeight: 24, fontWeight: fontWeights.bold },
});
