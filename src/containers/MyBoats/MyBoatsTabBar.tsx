/*
 * Draws the row of tabs and keeps two states in step: the section that the page's route names and
 * the tab that is open in the navigator. A press reports itself and changes the section; an effect
 * then sees the difference and sends the navigator to that section's tab. A section set through
 * the route from elsewhere opens its tab the same way. The highlight comes from the navigator's
 * state, while counts and badges are gathered from several queries by one hook.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useCallback, useEffect, useRef, type ComponentRef } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { Text } from '@/components/texts/Text';
import { useUserListings } from '@/containers/OwnListings/useUserListings';
import { NavBadge } from '@/containers/ScreenLayout/NavBadge';
import type { Section } from '@/navigation';
import { useLikedBoats } from '@/queries/boats';
import { useUnreadMessages } from '@/queries/inbox';
import { useSavedSearches } from '@/queries/savedSearches';
import { useUpdatedSearches } from '@/queries/updatedSearches';
import { legacyColors } from '@/theme';
import {
  ACTION_TYPE,
  describeUser,
  DETAILED_PAGE,
  FIREBASE_EVENTS,
  sendEvent,
} from '@/utils/analytics';

import { ALL_SECTIONS, SECTIONS, useSection } from './sections';

/**
 * Both are optional: a missing count, like 0, shows no number, and missing news shows no badge.
 */
type News = { count?: number; hasNews?: boolean };

/**
 * Counts stay undefined until their query has data, so a tab first appears with its bare title.
 * The return type demands an entry for each section, so a new section does not compile without one
 * here.
 */
const useNews = (): Record<Section, News> => {
  const { data: liked } = useLikedBoats();
  const { data: searches } = useSavedSearches();
  const { updatedSearchIds, updatedBoatIds } = useUpdatedSearches();
  const { hasUnreadMessages } = useUnreadMessages();
  const { activeListingLength } = useUserListings();
  return {
    liked: { count: liked?.boats.length, hasNews: updatedBoatIds.length > 0 },
    saved: { count: searches?.length, hasNews: updatedSearchIds.length > 0 },
    sell: { count: activeListingLength },
    inbox: { hasNews: hasUnreadMessages },
  };
};

const reportPress = (section: Section) =>
  sendEvent(FIREBASE_EVENTS.USER_ENGAGEMENT, {
    action_type: ACTION_TYPE.CLICK,
    action_label: `my_boats_tab_${section}`,
    detailed_page_name: DETAILED_PAGE.MY_BOATS,
    ...describeUser(),
  });

/** The tabs of My Boats. A press changes the page's section, and the open tab follows that. */
export const MyBoatsTabBar = ({ state, navigation }: BottomTabBarProps) => {
  const { section, showSection } = useSection();
  const news = useNews();
  // This may be a route the navigator does not have, such as selling while that tab is switched
  // off. The check of `routeNames` below then keeps the open tab where it is.
  const { route } = SECTIONS[section];
  // Navigate only when the tab differs: navigating also brings My Boats in front of other pages.
  const isElsewhere = state.routeNames.includes(route) && state.routeNames[state.index] !== route;

  // Runs after the render that brought the new section. Once the navigator has moved,
  // `isElsewhere` is false and the effect has nothing more to do.
  useEffect(() => {
    if (isElsewhere) navigation.navigate(route);
  }, [isElsewhere, navigation, route]);

  // With large texts the row is wider than the phone.
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  // With four tabs, indexes 0 and 1 scroll to the start and 2 and 3 to the end; with three, 0 and
  // 1 are below 1.5 and 2 goes to the end.
  const isInFirstHalf = state.index < state.routes.length / 2;
  const showOpenTab = useCallback(() => {
    if (isInFirstHalf) row.current?.scrollTo({ x: 0 });
    else row.current?.scrollToEnd();
  }, [isInFirstHalf]);
  // Scrolls on mount and when the open tab moves to the other half. The same function runs on a
  // change of content size, since a count that arrives later makes the row wider.
  useEffect(showOpenTab, [showOpenTab]);

  return (
    <View style={styles.bar}>
      <ScrollView
        ref={row}
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        onContentSizeChange={showOpenTab}
        contentContainerStyle={styles.row}
      >
        {ALL_SECTIONS.map((tab) => {
          const { title, testID } = SECTIONS[tab];
          const index = state.routeNames.indexOf(SECTIONS[tab].route);
          // A section without a screen in the navigator gives -1 and gets no tab.
          if (index < 0) return null;
          const { count, hasNews } = news[tab];
          const isOpen = index === state.index;
          // A count of 3 gives "Saved\nBoats (3)"; 0 and undefined leave the title alone. The line
          // break suits the eye, so the spoken label below replaces it with a space.
          const text = count ? `${title} (${count})` : title;
          return (
            <Pressable
              key={tab}
              testID={testID}
              role="tab"
              aria-selected={isOpen}
              accessibilityLabel={hasNews ? `${text.replace('\n', ' ')}, news` : undefined}
              onPress={() => {
                reportPress(tab);
                showSection(tab);
              }}
              style={[styles.tab, isOpen && styles.openTab]}
            >
              <View style={styles.label}>
                <Text style={[styles.text, isOpen && styles.openText]}>{text}</Text>
                <NavBadge visible={hasNews} testID={`${testID}_badge`} />
              </View>
            </Pressable>
          );
        })}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { height: 48, backgroundColor: legacyColors.card },
  row: { flexGrow: 1 },
  tab: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 2,
    borderBottomWidth: 1,
    borderBottomColor: legacyColors.border,
  },
  openTab: { borderBottomColor: legacyColors.black },
  label: { paddingHorizontal: 8 },
  text: { color: legacyColors.grey, fontSize: 14, lineHeight: 18, textAlign: 'center' },
  openText: { fontWeight: '500' },
});
