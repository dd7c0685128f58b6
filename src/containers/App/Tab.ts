import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';

import { TAB_NAMES } from '@/navigation/routes';

import { lazyScreen, ScreenSuspense } from './lazyScreen';

/** Every main screen draws the navigation bar itself, inside its `ScreenLayout`. */
const NO_TAB_BAR = () => null;

export const Tab = createBottomTabNavigator({
  backBehavior: 'firstRoute',
  tabBar: NO_TAB_BAR,
  screenOptions: { headerShown: false, lazy: true, animation: 'none' },
  screenLayout: ScreenSuspense,
  screens: {
    [TAB_NAMES.HOME]: {
      screen: lazyScreen('HomePage', () => import('@/containers/HomePage/HomePage')),
      options: { title: 'Home' },
    },
    [TAB_NAMES.RESULTS]: {
      screen: lazyScreen(
        'ResultsPageWrapper',
        () => import('@/containers/ResultsPage/ResultsPageWrapper'),
      ),
      options: { title: 'Search' },
    },
    [TAB_NAMES.PROFILE]: {
      screen: lazyScreen('ProfileStack', () => import('@/containers/MyBoats/ProfileStack')),
      options: { title: 'My Boats' },
    },
    [TAB_NAMES.FINANCE]: {
      screen: lazyScreen('FinanceScreen', () => import('@/containers/Finance/FinanceScreen')),
      options: { title: 'Finance' },
    },
    [TAB_NAMES.SELL]: {
      screen: lazyScreen('SellScreen', () => import('@/containers/Sell/SellScreen')),
      options: { title: 'Sell' },
    },
    [TAB_NAMES.WEB_FSBO]: {
      screen: lazyScreen('WebFSBOScreen', () => import('@/containers/WebSell/WebFSBOScreen')),
      options: { title: 'Web FSBO' },
    },
  },
});
