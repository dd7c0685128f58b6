import { useHomeData } from '@/queries/home';
import { BoatCarousel } from '@/shared/components/BoatCarousel';
import { BOATS_NEAR_YOU_TITLE } from '@/shared/slices/boats';
import { useAppSelector } from '@/store/hooks';
import { LISTING_LOCATIONS } from '@/utils/analytics';

import { CarouselPlaceholder } from './CarouselPlaceholder';
import { HomeSection } from './HomeSection';
import { locationMessage } from './locationMessage';
import { useIsPositionPending } from './useIsPositionPending';

export const BoatsNearYouSection = ({ width }: { width: number }) => {
  const { data, isLoading, isPlaceholderData } = useHomeData();
  const { enabled, available } = useAppSelector(({ app }) => app.permissions.location);
  const isPositionPending = useIsPositionPending();
  return (
    <HomeSection title={BOATS_NEAR_YOU_TITLE} isWide>
      {isLoading || isPlaceholderData || isPositionPending ? (
        <CarouselPlaceholder />
      ) : (
        <BoatCarousel
          boats={data?.boatsNearYou ?? []}
          width={width}
          location={LISTING_LOCATIONS.BOATS_NEAR_YOU}
          empty={locationMessage({ isEnabled: enabled, isAvailable: available })}
        />
      )}
    </HomeSection>
  );
};
