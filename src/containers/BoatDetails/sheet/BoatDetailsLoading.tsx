/*
 * Draws four shimmer bars in place of the boat's header, the first two at full width, the others
 * at 65%. Only the first gets the dark colours; the rest keep the placeholder's own.
 */
import { StyleSheet, View } from 'react-native';

import { WrappedShimmerPlaceholder } from '@/shared/components/layout/WrappedShimmerPlaceholder';

import { darkShimmerColors } from '../constants';
import { DETAILS_LOADING_TEST_ID } from '../testIds';

/** Stands for the header: the title, the price, the payment and the place. */
export const BoatDetailsLoading = () => (
  <View testID={DETAILS_LOADING_TEST_ID} style={styles.block}>
    <WrappedShimmerPlaceholder
      shimmerColors={darkShimmerColors}
      shimmerStyle={[styles.bar, styles.long]}
    />
    <WrappedShimmerPlaceholder shimmerStyle={[styles.bar, styles.long]} />
    <WrappedShimmerPlaceholder shimmerStyle={[styles.bar, styles.short]} />
    <WrappedShimmerPlaceholder shimmerStyle={[styles.bar, styles.short]} />
  </View>
);

/**
 * The top padding of 15 and four bars of 17 with 12 below each add up to a height of 131.
 */
const styles = StyleSheet.create({
  block: { paddingTop: 15 },
  bar: { height: 17, marginBottom: 12, borderRadius: 4 },
  long: { width: '100%' },
  short: { width: '65%' },
});
