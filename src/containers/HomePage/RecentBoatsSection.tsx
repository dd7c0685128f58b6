import { useEffect, useEffectEvent, useMemo } from 'react';

import { getRecentBoats } from '@/queries/home';
import {
  NO_RECENTLY_VIEWED_BOATS_LINK,
  NO_RECENTLY_VIEWED_BOATS_MESSAGE,
  NO_RECENTLY_VIEWED_BOATS_TAG,
  RECENTLY_VIEWED_TITLE,
} from '@/shared/slices/boats';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LISTING_LOCATIONS } from '@/utils/analytics';
import { formatRecentBoats } from '@/utils/boats/prices';

import { BoatsSection } from './BoatsSection';

interface Props {
  /** What who has not looked at any boat is invited to. */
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
      title={RECENTLY_VIEWED_TITLE}
      isLoading={isEmpty && !isKnown}
      boats={boats}
      location={LISTING_LOCATIONS.RECENTLY_VIEWED_BOATS}
      empty={{
        message: NO_RECENTLY_VIEWED_BOATS_MESSAGE,
        tag: NO_RECENTLY_VIEWED_BOATS_TAG,
        link: NO_RECENTLY_VIEWED_BOATS_LINK,
        action: onExplore,
      }}
    />
  );
};
