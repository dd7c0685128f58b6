import { StyleSheet, View } from 'react-native';

import { SkeletonLoader } from '@/shared/components';

/** The height of a carousel with its dots. */
export const CAROUSEL_WITH_DOTS = 191;

/** Three cards' worth of a carousel that is on its way. */
export const CarouselPlaceholder = () => (
  <View testID="carousel_placeholder" style={styles.row}>
    {['left', 'middle', 'right'].map((place) => (
      <View key={place} style={styles.card}>
        <SkeletonLoader width={120} height={120} style={styles.picture} />
        <SkeletonLoader width={96} height={14} />
        <SkeletonLoader width={64} height={12} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 8,
    height: CAROUSEL_WITH_DOTS,
    paddingLeft: 12,
    overflow: 'hidden',
  },
  card: { width: 120, gap: 8 },
  picture: { borderRadius: 8 },
});
