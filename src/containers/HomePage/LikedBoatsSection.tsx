/*
 * Shows the user's liked boats in a carousel, a failure with a retry, or nothing at all. One hook
 * tells how the loading went, the other gives the boats and the action behind View All.
 */
import { useBoatsYouLiked, useLikedBoats } from '@/queries/boats';
import { LISTING_LOCATIONS } from '@/utils/analytics';

import { BoatsSection } from './BoatsSection';
import { HomeSection } from './HomeSection';
import { SectionFailure } from './SectionFailure';

const TITLE = 'Liked Boats';

export const LikedBoatsSection = () => {
  const { data, isLoading, isError, refetch } = useLikedBoats();
  const { boatsYouLiked, onViewMoreLikedBoats } = useBoatsYouLiked();
  // Comes before the empty check, which would otherwise hide a failed first load.
  if (isError && !data) {
    return (
      <HomeSection title={TITLE}>
        <SectionFailure what="Your liked boats" retry={refetch} />
      </HomeSection>
    );
  }
  if (!isLoading && boatsYouLiked.length === 0) return null;
  return (
    <BoatsSection
      testID="liked_boats"
      title={TITLE}
      action="View All"
      handlePress={onViewMoreLikedBoats}
      isLoading={isLoading}
      boats={boatsYouLiked}
      location={LISTING_LOCATIONS.BOATS_I_LIKE}
    />
  );
};
