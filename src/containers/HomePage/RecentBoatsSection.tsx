import { useEffect, useEffectEvent, useMemo } from 'react';

import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getRecentBoats } from '@/store/slices/recentBoats';
import { LISTING_LOCATIONS } from '@/utils/analytics';
import { formatRecentBoats } from '@/utils/boats/prices';

import { BoatsSection } from './BoatsSection';

interface Props {
  /** Action of the empty state, shown when the user has not viewed any boat yet. */
  onExplore: () => void;
}

export const RecentBoatsSection = ({ onExplore }: Props) => {
  const dispatch = useAppDispatch();
  const recent = useAppSelector(({ boats }) => boats.recent);
  const isKnown = useAppSelector(({ boats }) => boats.success || boats.errors);
  const boats = useMemo(() => formatRecentBoats(recent), [recent]);
  const isEmpty = recent.length === 0;

  const load = useEffectEvent(() => {
    if (isEmpty) void dispatch(getRecentBoats());
  });
  // Once: boats that could not be checked or stored must not be asked for over and over.
  useEffect(() => load(), []);

  return (
    <BoatsSection
      title="Recently Viewed"
      isLoading={isEmpty && !isKnown}
      boats={boats}
      location={LISTING_LOCATIONS.RECENTLY_VIEWED_BOATS}
      empty={{
        message: 'You have no recently viewed boats.',
        tag: "That's easy to fix.",
        link: 'Explore',
        action: onExplore,
      }}
    />
  );
};
