/*
 * Draws the tab bar and carries the user's search across My Boats: entering that section from
 * outside sets the search aside, and leaving it by another tab brings it back. A press runs
 * through open, which settles the params, keeps or restores the search, logs, and navigates last.
 * NavBar stands in front and leaves the bar out where the route or the keyboard needs the room.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';

import { isAndroid } from '@/constants/platform';
import { snakeCase } from '@/lib/snakeCase';
import { navigate, pageOf, PAGES, SCREENS, TAB_NAMES, type TabName } from '@/navigation';
import { useUnreadMessages } from '@/queries/inbox';
import { useUpdatedSearches } from '@/queries/updatedSearches';
import { useActions, useAppSelector } from '@/store/hooks';
import { keepSearch, restoreSearch } from '@/store/slices/search';
import { legacyColors } from '@/theme';
import { logNavigationEvent, SCREEN_NAMES } from '@/utils/analytics';
import { trackFSBOPress } from '@/utils/marketing';

import { NavBarIcon } from './NavBarIcon';

/**
 * Pages without a button entry get no place in the bar; the others stand in the order of PAGES.
 */
const BUTTONS = Object.values(PAGES).filter((page) => 'button' in page);
type BarPage = (typeof BUTTONS)[number];

/**
 * A page on top of a tab has a route name of its own, so its `lights` entry tells which tab to
 * show as open.
 */
const isActive = (tab: TabName, routeName: string) =>
  tab === routeName || tab === pageOf(routeName)?.lights;

const searchActions = [keepSearch, restoreSearch] as const;

const NavigationBar = () => {
  const { name: routeName } = useRoute();
  const navigation = useNavigation();
  const [keep, restore] = useActions(searchActions);
  const isSearchKept = useAppSelector(({ search }) => search.keptSearch !== null);
  const { hasUnreadMessages } = useUnreadMessages();
  const { updatedSearchIds, updatedBoatIds } = useUpdatedSearches();
  const hasBoatNews = updatedSearchIds.length > 0 || updatedBoatIds.length > 0;

  const open = ({ tab, button }: BarPage) => {
    const toMyBoats = tab === TAB_NAMES.PROFILE;
    let params: object | undefined = 'params' in button ? button.params : undefined;
    // From a page on top of My Boats back to its sections, as they were left.
    if (toMyBoats && navigation.getState()?.routeNames.includes(SCREENS.PROFILE)) {
      // pop returns to the profile screen already in the stack instead of pushing a second one,
      // and merge keeps the params it has.
      params = { screen: SCREENS.PROFILE, pop: true, merge: true };
    }
    // Keeping only on entry matters: a second press inside My Boats would overwrite the search set
    // aside with one made there.
    const inMyBoats = isActive(TAB_NAMES.PROFILE, routeName);
    if (toMyBoats && !inMyBoats) keep();
    // No search was set aside if My Boats was opened by a link or a push notification.
    if (inMyBoats && !toMyBoats && isSearchKept) restore();
    // Pressing the tab whose own route is showing is not logged, but a press from a page on top of
    // it is.
    if (routeName !== tab) logNavigationEvent(button.analyticsItem, tab);
    if (tab === TAB_NAMES.SELL) trackFSBOPress(SCREEN_NAMES.FSBO_SCREEN).catch(() => {});
    // Without new params the tab keeps its current ones, which may hold a pending search.
    navigate(SCREENS.MAIN_TABS, { screen: tab, params, merge: !params });
  };

  return (
    <View testID="navigation-bar" style={styles.bar}>
      {BUTTONS.map((page) => {
        const isOpen = isActive(page.tab, routeName);
        // The dot sums up three sources: updated searches, updated boats and unread messages. It
        // is silent to a screen reader, so the label says "news" as well.
        const hasNews = page.tab === TAB_NAMES.PROFILE && (hasBoatNews || hasUnreadMessages);
        return (
          <Pressable
            key={page.tab}
            testID={`${snakeCase(page.title)}_tab`}
            role="tab"
            aria-selected={isOpen}
            accessibilityLabel={hasNews ? `${page.title}, news` : undefined}
            onPress={() => open(page)}
            style={styles.button}
          >
            <NavBarIcon title={page.title} active={isOpen} showBadge={hasNews} />
          </Pressable>
        );
      })}
    </View>
  );
};

/**
 * A route that pageOf does not know gives undefined, and the bar shows.
 */
const isHiddenOn = (name: string, params?: { id?: string }) =>
  // An open conversation needs the room; without one the route shows a list.
  name === SCREENS.MESSAGE ? Boolean(params?.id) : pageOf(name)?.hidesBar;

export const NavBar = () => {
  const { name, params } = useRoute();
  const isKeyboardShowing = useAppSelector(({ app }) => app.keyboardShowing);

  if ((isKeyboardShowing && isAndroid) || isHiddenOn(name, params)) return null;
  return <NavigationBar />;
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    alignItems: 'center',
    height: 55,
    borderTopWidth: 1,
    borderTopColor: legacyColors.border,
    backgroundColor: legacyColors.card,
  },
  button: { flex: 1, height: '100%', alignItems: 'center', justifyContent: 'center' },
});
