import { useRoute } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';

import { navigate, SCREENS, TAB_NAMES, type TabName } from '@/navigation';
import { FSBO_ENTRY } from '@/shared/constants/sell';
import { restoreSearchInput, saveQueryParams } from '@/shared/slices/search';
import { useActions, useAppSelector } from '@/store/hooks';
import { legacyColors } from '@/theme';
import { logNavigationEvent, SCREEN_NAMES } from '@/utils/analytics';
import { trackFSBOPress } from '@/utils/marketing';

import { NavBarIcon, type NavBarTitle } from './NavBarIcon';

interface NavButton {
  title: NavBarTitle;
  tab: TabName;
  analyticsItem: string;
  params?: object;
}

const BUTTONS: NavButton[] = [
  { title: 'Home', tab: TAB_NAMES.HOME, analyticsItem: TAB_NAMES.HOME },
  { title: 'Search', tab: TAB_NAMES.RESULTS, analyticsItem: 'search' },
  { title: 'My Boats', tab: TAB_NAMES.PROFILE, analyticsItem: TAB_NAMES.PROFILE },
  { title: 'Finance', tab: TAB_NAMES.FINANCE, analyticsItem: 'finance' },
  {
    title: 'Sell',
    tab: TAB_NAMES.SELL,
    analyticsItem: 'sell',
    params: { entry: FSBO_ENTRY.BOTTOM_NAVIGATION },
  },
];

const MY_BOATS_ROUTES = [
  TAB_NAMES.PROFILE,
  SCREENS.PROFILE,
  SCREENS.SAVED_SEARCH_RESULTS,
  SCREENS.MESSAGE,
  SCREENS.EDIT_PROFILE,
  SCREENS.CHANGE_PASSWORD,
  SCREENS.SETTINGS,
];

const isActive = (tab: TabName, routeName: string) =>
  tab === TAB_NAMES.PROFILE
    ? MY_BOATS_ROUTES.some((route) => routeName.includes(route))
    : routeName.includes(tab);

const searchActions = [saveQueryParams, restoreSearchInput] as const;

export const NavigationBar = () => {
  const { name: routeName } = useRoute();
  const [saveSearch, restoreSearch] = useActions(searchActions);
  const hasNews = useAppSelector(
    ({ profile }) => profile.likedBoatsBadge || profile.savedSearchesBadge,
  );

  const open = ({ tab, analyticsItem, params }: NavButton) => {
    const toMyBoats = tab === TAB_NAMES.PROFILE;
    const inMyBoats = isActive(TAB_NAMES.PROFILE, routeName);
    if (toMyBoats && !inMyBoats) saveSearch();
    if (inMyBoats && !toMyBoats) restoreSearch();
    if (!routeName.includes(tab)) logNavigationEvent(analyticsItem, tab);
    if (tab === TAB_NAMES.SELL) trackFSBOPress(SCREEN_NAMES.FSBO_SCREEN).catch(() => {});
    // A tab opened without parameters goes on with its own: a search may still be on its way.
    navigate(SCREENS.MAIN_TABS, { screen: tab, params, merge: !params });
  };

  return (
    <View testID="navigation-bar" style={styles.bar}>
      {BUTTONS.map((button) => (
        <Pressable
          key={button.title}
          role="button"
          accessibilityLabel={`${button.title} Button`}
          onPress={() => open(button)}
          style={styles.button}
        >
          <NavBarIcon
            title={button.title}
            active={isActive(button.tab, routeName)}
            showBadge={button.tab === TAB_NAMES.PROFILE && hasNews}
          />
        </Pressable>
      ))}
    </View>
  );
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
