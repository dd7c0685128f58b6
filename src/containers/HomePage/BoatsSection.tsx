import type { ComponentProps } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { BoatCarousel } from '@/shared/components/boats/BoatCarousel';

import { CAROUSEL_WITH_DOTS, CarouselPlaceholder } from './CarouselPlaceholder';
import { HomeSection } from './HomeSection';

type Props = Omit<ComponentProps<typeof HomeSection>, 'children'> &
  Omit<ComponentProps<typeof BoatCarousel>, 'width'> & { isLoading: boolean };

/** A card with a carousel of boats, of one height from its placeholders on. */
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
});
