import { openLink } from '@/lib/openLink';
import { useIsOverdue } from '@/lib/useIsOverdue';
import { setting } from '@/platform/settings';
import { useHomeData } from '@/queries/home';
import { useAppSelector } from '@/store/hooks';
import { LISTING_LOCATIONS } from '@/utils/analytics';

import { BoatsSection } from './BoatsSection';
import { HomeSection } from './HomeSection';
import { SectionFailure } from './SectionFailure';

const TITLE = 'Boats Near You';
const NOT_FOUND = "We couldn't find boats near you.";
const openLocationHelp = () => openLink(setting('LOCATION_HELP_URL'));

/** Why there are no boats near the user, and what can be done about it. */
const locationMessage = ({
  isEnabled,
  isAvailable,
}: {
  isEnabled: boolean;
  isAvailable: boolean;
}) => {
  if (!isEnabled) {
    return {
      message: NOT_FOUND,
      tag: "That's Easy to Fix",
      link: 'Enable Location',
      action: openLocationHelp,
    };
  }
  return { message: isAvailable ? NOT_FOUND : "Please check your phone's location settings" };
};

/** How long to wait for the device's position before giving up. */
const LONGEST_WAIT_MS = 7000;

/** Whether the device's position may still arrive; until then no empty state is shown. */
const useIsPositionPending = (): boolean => {
  const { initialized, enabled, available, lat } = useAppSelector(
    ({ app }) => app.permissions.location,
  );
  const isPending = !initialized || (enabled && available && lat === '');
  const isOverdue = useIsOverdue(isPending, LONGEST_WAIT_MS);
  return isPending && !isOverdue;
};

export const BoatsNearYouSection = () => {
  const { data, dataUpdatedAt, isFetching, isError, refetch } = useHomeData();
  const { enabled, available } = useAppSelector(({ app }) => app.permissions.location);
  const isPositionPending = useIsPositionPending();
  const boats = data?.boatsNearYou ?? [];
  // An empty list means "no boats" only once the feed for this position has loaded.
  const isUnknown = boats.length === 0 && dataUpdatedAt === 0;
  if (isUnknown && isError && !isFetching) {
    return (
      <HomeSection title={TITLE}>
        <SectionFailure what="Boats near you" retry={refetch} />
      </HomeSection>
    );
  }
  return (
    <BoatsSection
      title={TITLE}
      isLoading={isUnknown || (boats.length === 0 && isPositionPending)}
      boats={boats}
      location={LISTING_LOCATIONS.BOATS_NEAR_YOU}
      empty={locationMessage({ isEnabled: enabled, isAvailable: available })}
    />
  );
};
