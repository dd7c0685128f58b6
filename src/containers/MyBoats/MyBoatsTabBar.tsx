import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { useLikedBoats } from '@/queries/boats';
import { useUnreadMessages } from '@/queries/inbox';
import { useSavedSearches } from '@/queries/savedSearches';
import { useUpdatedSearches } from '@/queries/updatedSearches';
import { Text } from '@/shared/components/texts/Text';
import { legacyColors } from '@/theme';
import { ACTION_TYPE, DETAILED_PAGE, FIREBASE_EVENTS, sendEvent } from '@/utils/analytics';
import { describeUser } from '@/utils/analytics/events';

import { ALL_SECTIONS, SECTIONS, useSection, type Section } from './sections';

export const TAB_BAR_HEIGHT = 48;

interface TabNews {
  count?: number;
  hasNews?: boolean;
}

const useNews = (): Partial<Record<Section, TabNews>> => {
  const { data: liked } = useLikedBoats();
  const { data: searches } = useSavedSearches();
  const { updatedSearchIds, updatedBoatIds } = useUpdatedSearches();
  const { hasUnreadMessages } = useUnreadMessages();
  return {
    liked: { count: liked?.boats.length, hasNews: updatedBoatIds.length > 0 },
    saved: { count: searches?.length, hasNews: updatedSearchIds.length > 0 },
    inbox: { hasNews: hasUnreadMessages },
  };
};

/** The tabs of My Boats. The section decides which of them is open, a press only the section. */
export const MyBoatsTabBar = ({ state, navigation }: BottomTabBarProps) => {
  const { section, showSection } = useSection();
  const news = useNews();
  const { route } = SECTIONS[section];
  const isThere = state.routeNames.includes(route);

  useEffect(() => {
    if (isThere) navigation.navigate(route);
  }, [isThere, navigation, route]);

  const press = (pressed: Section, target: string) => {
    navigation.emit({ type: 'tabPress', target, canPreventDefault: true });
    sendEvent(FIREBASE_EVENTS.USER_ENGAGEMENT, {
      action_type: ACTION_TYPE.CLICK,
      action_label: `my_boats_tab_${pressed}`,
      detailed_page_name: DETAILED_PAGE.MY_BOATS,
      ...describeUser(),
    });
    showSection(pressed);
  };

  return (
    <View style={styles.bar}>
      <ScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.tabs}
      >
        {state.routes.map(({ key, name }, index) => {
          const tab = ALL_SECTIONS.find((one) => SECTIONS[one].route === name);
          if (!tab) return null;
          const { title, testID } = SECTIONS[tab];
          const { count, hasNews } = news[tab] ?? {};
          const isOpen = index === state.index;
          return (
            <Pressable
              key={key}
              testID={testID}
              role="tab"
              aria-selected={isOpen}
              onPress={() => press(tab, key)}
              style={[styles.tab, isOpen && styles.openTab]}
            >
              <Text style={[styles.label, isOpen && styles.openLabel]}>
                {count ? `${title} (${count})` : title}
              </Text>
              {hasNews && <View testID={`${testID}_dot`} style={styles.dot} />}
            </Pressable>
          );
        })}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { height: TAB_BAR_HEIGHT, backgroundColor: legacyColors.card },
  tabs: { flexGrow: 1 },
  tab: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: legacyColors.border,
  },
  openTab: { borderBottomColor: legacyColors.black },
  label: { color: legacyColors.grey, fontSize: 14 },
  openLabel: { fontWeight: '500' },
  dot: {
    alignSelf: 'flex-start',
    width: 8,
    height: 8,
    marginTop: 12,
    marginLeft: 2,
    borderRadius: 4,
    backgroundColor: legacyColors.color.redDot,
  },
});
