import { useBoatsYouLiked, useLikedBoats } from '@/queries/boats';
import { BoatCarousel } from '@/shared/components/BoatCarousel';
import { LIKED_BOATS_TITLE } from '@/shared/slices/boats';
import { LISTING_LOCATIONS } from '@/utils/analytics';

import { CarouselPlaceholder } from './CarouselPlaceholder';
import { HomeSection } from './HomeSection';

export const LikedBoatsSection = ({ width }: { width: number }) => {
  const { isLoading } = useLikedBoats();
  const { boatsYouLiked, onViewMoreLikedBoats } = useBoatsYouLiked();
  if (!isLoading && boatsYouLiked.length === 0) return null;
  return (
    <HomeSection
      testID="liked_boats"
      title={LIKED_BOATS_TITLE}
      action="View All"
      handlePress={onViewMoreLikedBoats}
    >
      {isLoading ? (
        <CarouselPlaceholder />
      ) : (
        <BoatCarousel
          boats={boatsYouLiked}
          width={width}
          location={LISTING_LOCATIONS.BOATS_I_LIKE}
        />
      )}
    </HomeSection>
  );
};
