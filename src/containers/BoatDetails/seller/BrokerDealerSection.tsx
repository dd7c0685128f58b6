/*
 * Shows the people behind a listing: the broker with a biography, where there is one, and below
 * that the dealer with listing figures. One hook loads both for the boat id, and the section
 * passes through a skeleton to either nothing or the finished cards. The dealer is required and
 * the broker is optional, so a broker without a dealer is not shown. Both cards report phone
 * presses through the same handler.
 */
import { StyleSheet, Text, View } from 'react-native';

import { legacyColors } from '@/theme';

import type { BrokerDealerSectionProps } from '../types';
import { BrokerCard } from './BrokerCard';
import { BrokerDealerSectionSkeleton } from './BrokerDealerSectionSkeleton';
import { BrokerDescription } from './BrokerDescription';
import { DealerCard } from './DealerCard';
import { DealerListingsStats } from './DealerListingsStats';
import { BrokerImageSizeVariant, DealerCardVariant } from './types';
import { useBrokerDealer } from './useBrokerDealer';

const HEADER_TEXT = { BROKER: 'Meet Your Seller', DEALER: 'Listed By' };

const Seller = ({ boatId, onPhonePress }: BrokerDealerSectionProps) => {
  const { broker, dealer, isLoading, isSalesRepAvailable } = useBrokerDealer({ boatId });
  // Has to come before the dealer check, or a dealer that is still loading would be treated as
  // none and the skeleton would not appear.
  if (isLoading) return <BrokerDealerSectionSkeleton />;
  if (!dealer) return null;

  // The two listing figures are taken out here because they go to the statistics; the remaining
  // fields are spread onto the card.
  const { activeListings, soldListings, ...dealerCard } = dealer;
  // A description of nothing but spaces counts as missing. This one condition picks the title and
  // decides on the broker part, so "Meet Your Seller" never stands above a dealer alone.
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
    fontFamily: legacyColors.title.family,
    fontSize: 18,
    lineHeight: 24,
    fontWeight: '600',
    letterSpacing: 1,
    color: legacyColors.color.gray5,
  },
  part: { gap: 12 },
});
