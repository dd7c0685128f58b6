/*
 * Defines the main tabs, which RootStack mounts as one screen for signed-in users. The navigator
 * only keeps track of the current tab: it draws no bar and no header, and it mounts a tab when the
 * user first comes to it.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';

import { lazyScreen, TabFrame } from '@/containers/ScreenLayout/ScreenFrame';
import { pageOf, TAB_NAMES } from '@/navigation/pages';

/** Every main screen draws the navigation bar itself, inside its `ScreenLayout`. */
const NO_TAB_BAR = () => null;

/**
 * Going back from another tab leads to the first one declared below, Home, so reordering the
 * screens changes where back goes.
 */
export const Tab = createBottomTabNavigator({
  backBehavior: 'firstRoute',
  tabBar: NO_TAB_BAR,
  // A route without a page gets an undefined title, and the navigator then falls back to the
  // route's name.
  screenOptions: ({ route }) => ({
    title: pageOf(route.name)?.title,
    headerShown: false,
    lazy: true,
    animation: 'none',
  }),
  screenLayout: TabFrame,
  screens: {
    [TAB_NAMES.HOME]: lazyScreen('HomePage', () => import('@/containers/HomePage/HomePage')),
    [TAB_NAMES.RESULTS]: lazyScreen(
      'ResultsPageWrapper',
      () => import('@/containers/ResultsPage/ResultsPage'),
    ),
    [TAB_NAMES.PROFILE]: lazyScreen(
      'ProfileStack',
      () => import('@/containers/MyBoats/ProfileStack'),
    ),
    [TAB_NAMES.FINANCE]: lazyScreen(
      'FinanceScreen',
      () => import('@/containers/Finance/FinanceScreen'),
    ),
    [TAB_NAMES.SELL]: lazyScreen('WebFSBO', () => import('@/containers/WebSell/WebFSBO')),
    [TAB_NAMES.WEB_FSBO]: lazyScreen('WebFSBO', () => import('@/containers/WebSell/WebFSBO')),
  },
});
