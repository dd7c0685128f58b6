import type { ComponentProps } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { SkeletonLoader } from '@/components';
import { BoatCarousel } from '@/components/boats/BoatCarousel';

import { HomeSection } from './HomeSection';

/** The height of a carousel with its dots. */
const CAROUSEL_WITH_DOTS = 191;

/** Three cards' worth of a carousel that is on its way. */
const CarouselPlaceholder = () => (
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

type Props = Omit<ComponentProps<typeof HomeSection>, 'children'> &
  Omit<ComponentProps<typeof BoatCarousel>, 'width'> & { isLoading: boolean };

/** A card with a carousel of boats. It has the same height while loading, so nothing jumps. */
export const BoatsSection = ({ boats, location, empty, isLoading, ...section }: Props) => {
  const { width } = useWindowDimensions();
  return (
    <HomeSection {...section}>
      <View style={[styles.room, boats.length === 0 && styles.empty]}>
        {isLoading ? (
          <CarouselPlaceholder />
        ) : (
          <BoatCarousel boats={boats} location={location} width={width} empty={empty} />
        )}
      </View>
    </HomeSection>
  );
};

const styles = StyleSheet.create({
  room: {
    alignSelf: 'stretch',
    minHeight: CAROUSEL_WITH_DOTS,
    marginBottom: 12,
  },
  empty: { justifyContent: 'center' },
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
