import { useHomeData } from '@/queries/home';
import { BOATS_NEAR_YOU_TITLE } from '@/shared/slices/boats';
import { useAppSelector } from '@/store/hooks';
import { LISTING_LOCATIONS } from '@/utils/analytics';

import { BoatsSection } from './BoatsSection';
import { locationMessage } from './locationMessage';
import { useIsPositionPending } from './useIsPositionPending';

export const BoatsNearYouSection = () => {
  const { data, isLoading, isPlaceholderData } = useHomeData();
  const { enabled, available } = useAppSelector(({ app }) => app.permissions.location);
  const isPositionPending = useIsPositionPending();
  return (
    <BoatsSection
      title={BOATS_NEAR_YOU_TITLE}
      isLoading={isLoading || isPlaceholderData || isPositionPending}
      boats={data?.boatsNearYou ?? []}
      location={LISTING_LOCATIONS.BOATS_NEAR_YOU}
      empty={locationMessage({ isEnabled: enabled, isAvailable: available })}
    />
  );
};
