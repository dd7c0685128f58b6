/*
 * Draws shimmering shapes in the rough outline of the seller section: a title, a picture with
 * three lines beside it, and three lines of description. It takes no props and is what Seller
 * shows while its data loads.
 */
import { StyleSheet, View, type DimensionValue } from 'react-native';

import { WrappedShimmerPlaceholder } from '@/components/layout/WrappedShimmerPlaceholder';
import { legacyColors, radius } from '@/theme';

/**
 * Start of the test ids, as in broker_dealer_section_skeleton_card_container.
 */
const ID = 'broker_dealer_section_skeleton';

/**
 * The width goes through the style because it may be a percentage; the height is a plain number.
 */
const Bar = ({ width, height = 12 }: { width: DimensionValue; height?: number }) => (
  <WrappedShimmerPlaceholder height={height} style={{ width }} />
);

export const BrokerDealerSectionSkeleton = () => (
  <View testID={`${ID}_container`} style={styles.section}>
    <Bar width="40%" height={21} />
    <View testID={`${ID}_card_container`} style={styles.card}>
      <WrappedShimmerPlaceholder width={60} height={60} style={styles.picture} />
      <View testID={`${ID}_info_container`} style={styles.info}>
        <Bar width="70%" height={16} />
        <Bar width="50%" />
        <Bar width="50%" />
      </View>
    </View>
    <View testID={`${ID}_description_container`} style={styles.description}>
      <Bar width="100%" />
      <Bar width="100%" />
      <Bar width="80%" />
    </View>
  </View>
);

/**
 * The gap and vertical padding equal those of the real section, which keeps the jump small when it
 * takes over. A radius of 30 on the picture of 60 by 60 makes it a circle.
 */
const styles = StyleSheet.create({
  section: { gap: 16, paddingVertical: 20 },
  card: {
    flexDirection: 'row',
    gap: 16,
    borderRadius: radius.md,
    backgroundColor: legacyColors.card,
  },
  picture: { borderRadius: 30 },
  info: { flex: 1, gap: 8 },
  description: { gap: 8 },
});
