import { useMemo } from 'react';

import { navigate, SCREENS, TAB_NAMES } from '@/navigation';
import { MY_BOATS_TABS } from '@/shared/constants/texts';
import { MAX_BOATS } from '@/utils/boats/cards';

import { useLikedBoats } from './likedBoats';

const showLikedBoats = () =>
  navigate(SCREENS.MAIN_TABS, {
    screen: TAB_NAMES.PROFILE,
    params: { screen: SCREENS.PROFILE, params: { section: MY_BOATS_TABS.Liked } },
  });

/** The first of the user's liked boats, and the way to all of them. */
export const useBoatsYouLiked = () => {
  const { data } = useLikedBoats();
  const boatsYouLiked = useMemo(() => (data?.boats ?? []).slice(0, MAX_BOATS), [data]);
  return { boatsYouLiked, onViewMoreLikedBoats: showLikedBoats };
};
