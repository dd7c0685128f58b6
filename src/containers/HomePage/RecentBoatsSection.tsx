import { useEffect, useMemo } from 'react';

import { getRecentBoats } from '@/queries/home';
import { BoatCarousel } from '@/shared/components/BoatCarousel';
import {
  NO_RECENTLY_VIEWED_BOATS_LINK,
  NO_RECENTLY_VIEWED_BOATS_MESSAGE,
  NO_RECENTLY_VIEWED_BOATS_TAG,
  RECENTLY_VIEWED_TITLE,
} from '@/shared/slices/boats';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LISTING_LOCATIONS } from '@/utils/analytics';
import { formatRecentBoats } from '@/utils/formatters';

import { CarouselPlaceholder } from './CarouselPlaceholder';
import { HomeSection } from './HomeSection';

interface Props {
  width: number;
  /** What who has not looked at any boat is invited to. */
  onExplore: () => void;
}

export const RecentBoatsSection = ({ width, onExplore }: Props) => {
  const dispatch = useAppDispatch();
  const recent = useAppSelector(({ boats }) => boats.recent);
  const isKnown = useAppSelector(({ boats }) => boats.success || boats.errors);
  const boats = useMemo(() => formatRecentBoats(recent), [recent]);
  const isEmpty = recent.length === 0;

  useEffect(() => {
    if (isEmpty) void dispatch(getRecentBoats());
  }, [isEmpty, dispatch]);

  return (
    <HomeSection title={RECENTLY_VIEWED_TITLE}>
      {isEmpty && !isKnown ? (
        <CarouselPlaceholder />
      ) : (
        <BoatCarousel
          boats={boats}
          width={width}
          location={LISTING_LOCATIONS.RECENTLY_VIEWED_BOATS}
          empty={{
            message: NO_RECENTLY_VIEWED_BOATS_MESSAGE,
            tag: NO_RECENTLY_VIEWED_BOATS_TAG,
            link: NO_RECENTLY_VIEWED_BOATS_LINK,
            action: onExplore,
          }}
        />
      )}
    </HomeSection>
  );
};
