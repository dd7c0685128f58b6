/*
 * Describes the sections of the page in one table and reads and changes the current one. The
 * section lives in the params of the page's route, not in a store, so a link or a navigation call
 * can choose it. The tab bar, navigator and analytics all look up routes and names in this table.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useCallback } from 'react';

import { MY_BOATS_TABS } from '@/constants/texts';
import { SCREENS, type Section } from '@/navigation';
import { NAVIGATION_ITEM } from '@/utils/analytics';

/** The tabs of My Boats, in their order. On two lines all of them fit on a small phone. */
export const SECTIONS = {
  [MY_BOATS_TABS.Liked]: {
    route: SCREENS.PROFILE_SAVED_BOATS,
    title: 'Saved\nBoats',
    testID: 'tab_like_button',
    analyticsItem: NAVIGATION_ITEM.SAVED_BOATS,
  },
  [MY_BOATS_TABS.Saved]: {
    route: SCREENS.PROFILE_SAVED_SEARCHES,
    title: 'Saved\nSearches',
    testID: 'tab_save_button',
    analyticsItem: NAVIGATION_ITEM.SAVED_SEARCH,
  },
  [MY_BOATS_TABS.Sell]: {
    route: SCREENS.PROFILE_SELL,
    title: 'Selling',
    testID: 'tab_sale_button',
    analyticsItem: NAVIGATION_ITEM.SELLING,
  },
  [MY_BOATS_TABS.Inbox]: {
    route: SCREENS.PROFILE_MESSAGES,
    title: 'Messages',
    testID: 'tab_inbox_button',
    analyticsItem: NAVIGATION_ITEM.MESSAGES,
  },
} as const;

/**
 * String keys keep the order in which they are written, so moving an entry above moves its tab.
 */
export const ALL_SECTIONS = Object.keys(SECTIONS) as Section[];

type ProfileRoute = RouteProp<Record<string, { section?: string } | undefined>>;

/** The section that the page's route names; the tabs follow it. */
export const useSection = () => {
  // This is the route of the nearest screen. The hook therefore belongs in the page or its tab
  // bar; inside a tab's own screen it would read that tab's params.
  const { params } = useRoute<ProfileRoute>();
  const navigation = useNavigation();
  // Params can be absent or hold any text. An unknown name, like none at all, gives the liked
  // boats.
  const section = ALL_SECTIONS.find((name) => name === params?.section) ?? MY_BOATS_TABS.Liked;
  // Changes the params of the page in place, so no page is added to the stack.
  const showSection = useCallback(
    (next: Section) => navigation.setParams({ section: next } as never),
    [navigation],
  );
  return { section, showSection };
};
