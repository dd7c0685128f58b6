/*
 * Shows the seller of a boat as a broker's card or, when there is no broker, as a dealer's card.
 * One boat id feeds two queries: the first finds broker and dealer, the second gives the year and
 * price that decide whether the picture is left out. A skeleton stands in while the seller is
 * loading.
 */
import { StyleSheet, View } from 'react-native';

import { WrappedShimmerPlaceholder } from '@/components/layout/WrappedShimmerPlaceholder';
import { BrokerCard } from '@/containers/Seller/BrokerCard';
import { DealerCard, DealerCardVariant } from '@/containers/Seller/DealerCard';
import { useBrokerDealer } from '@/containers/Seller/useBrokerDealer';
import { useBoat } from '@/queries/boats';
import { legacyColors } from '@/theme';
import { hideRule } from '@/utils/financing';

const BrokerDealerSkeleton = () => (
  <View testID="broker_dealer_skeleton" style={styles.skeleton}>
    <WrappedShimmerPlaceholder shimmerStyle={styles.image} />
    <View style={styles.lines}>
      <WrappedShimmerPlaceholder shimmerStyle={styles.name} />
      <WrappedShimmerPlaceholder shimmerStyle={styles.line} />
      <WrappedShimmerPlaceholder shimmerStyle={styles.line} />
    </View>
  </View>
);

interface Props {
  boatId: string;
  /**
   * Handed to whichever of the two cards is shown.
   */
  onPhonePress?: () => void;
}

/** Shows the broker or dealer whom the buyer writes to; only for verified dealers. */
export const BrokerDealerCard = ({ boatId, onPhonePress }: Props) => {
  // Nothing waits for this query: the card can appear before the boat's record does, hence the
  // optional reads below.
  const { normalizedBoat } = useBoat({ id: boatId });
  const { broker, dealer, isLoading } = useBrokerDealer({ boatId });
  if (isLoading) return <BrokerDealerSkeleton />;
  // The dealer decides whether there is a card at all: a broker without a dealer shows nothing
  // either.
  if (!dealer) return null;

  // Hides the broker's image or the dealer's logo. Before the boat has loaded, the rule gets an
  // undefined year and an empty price; a price of 0 still goes in as '0', because `??` replaces
  // only null and undefined.
  const isPlain = hideRule(normalizedBoat?.year, String(normalizedBoat?.price ?? ''));
  return (
    <View testID="broker_dealer_card_container" style={styles.card}>
      {broker ? (
        <View testID="broker_dealer_broker_card">
          <BrokerCard {...broker} hideImage={isPlain} onPhonePress={onPhonePress} />
        </View>
      ) : (
        <View testID="broker_dealer_dealer_card">
          <DealerCard
            {...dealer}
            variant={DealerCardVariant.CONTACT_SELLER}
            hideLogo={isPlain}
            onPhonePress={onPhonePress}
          />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  card: { paddingTop: 15 },
  skeleton: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderRadius: 8,
    backgroundColor: legacyColors.card,
  },
  image: { width: 80, height: 80, borderRadius: 8 },
  lines: { flex: 1 },
  name: { width: '80%', height: 16, marginBottom: 12, borderRadius: 8 },
  line: { width: '60%', height: 12, marginBottom: 8, borderRadius: 6 },
});
