import {
  createNavigationContainerRef,
  NavigationRouteContext,
  useFocusEffect,
  useNavigation,
} from '@react-navigation/native';
import type { NavigationState, PartialState, Route } from '@react-navigation/native';
import { useCallback, useContext, useState } from 'react';

import { MY_BOATS_TABS } from '@/constants/texts';

import { SCREENS, TAB_NAMES, type PageParams, type ScreenName, type TabName } from './pages';

type AnyState = NavigationState | PartialState<NavigationState>;
type AnyRoute = Pick<Route<string, object | undefined>, 'name' | 'params'>;
type ParamsOf<Name> = Name extends keyof PageParams
  ? [params: PageParams[Name]]
  : [params?: object];

/** The app's one navigation container, for code that is not itself a screen. */
export const navigationRef = createNavigationContainerRef<Record<string, object | undefined>>();

/**
 * Calls before the container is ready are dropped. Navigating to the main tabs pops the screens
 * above them instead of pushing a second set of tabs.
 */
export const navigate = <Name extends string>(
  target: Name | { name: string; params?: object },
  ...[params]: ParamsOf<Name>
): void => {
  if (!navigationRef.isReady()) return;
  const route = typeof target === 'string' ? { name: target, params } : target;
  navigationRef.navigate(route.name, route.params, { pop: route.name === SCREENS.MAIN_TABS });
};

/** Shows the results of the current search. */
export const showResults = (): void => navigate(SCREENS.MAIN_TABS, { screen: TAB_NAMES.RESULTS });

/** Shows the results with the filters over them, on the default search. */
export const startNewSearch = (): void =>
  navigate(SCREENS.MAIN_TABS, { screen: TAB_NAMES.RESULTS, params: { openFilters: true } });

/** Opens a page of the My Boats tab on top of what the tab shows. */
export const openInMyBoats = <Name extends ScreenName>(
  screen: Name,
  ...[params]: ParamsOf<Name>
): void => navigate(SCREENS.MAIN_TABS, { screen: TAB_NAMES.PROFILE, params: { screen, params } });

export type Section = (typeof MY_BOATS_TABS)[keyof typeof MY_BOATS_TABS];

/**
 * What the My Boats tab is given for a section with one of its pages on top: back then leads to the
 * section. A whole state, because a page alone is lost when My Boats was not open before.
 */
export const myBoatsParams = (section: Section, page?: { name: string; params: object }) => ({
  state: { routes: [{ name: SCREENS.PROFILE, params: { section } }, ...(page ? [page] : [])] },
});

export const navigateToMyBoats = (...destination: Parameters<typeof myBoatsParams>) =>
  navigate(SCREENS.MAIN_TABS, {
    screen: TAB_NAMES.PROFILE,
    params: myBoatsParams(...destination),
  });

/** The tabs with one of them open, as a route for `resetNavigationState`; back leads to Home. */
export const createTabNavigationState = (tab: TabName, params?: object) => ({
  name: SCREENS.MAIN_TABS,
  state: { routes: [{ name: tab, params }] },
});

/** Whether the main tabs, which require a session, are in the stack. False before it is ready. */
export const isInsideApp = (): boolean => {
  const routes = navigationRef.isReady() ? navigationRef.getRootState()?.routes : undefined;
  return routes?.some(({ name }) => name === SCREENS.MAIN_TABS) ?? false;
};

/** Replaces the whole state; the navigation library completes a partial one. */
export const resetNavigationState = (state: PartialState<NavigationState>): void => {
  if (navigationRef.isReady()) navigationRef.resetRoot(state);
};

/** The focused leaf of a state, as far as the state is complete. */
export const getDeepestActiveRoute = (state: AnyState | undefined): AnyRoute | undefined => {
  const route = state?.routes[state.index ?? -1];
  return route?.state ? getDeepestActiveRoute(route.state) : route;
};

/** The route the user looks at. */
export const getCurrentRoute = (): AnyRoute | undefined => {
  if (!navigationRef.isReady()) return undefined;
  const route = getDeepestActiveRoute(navigationRef.getRootState());
  // Just after a reset the tabs have not yet put their own state into the root's.
  return route && route.name !== SCREENS.MAIN_TABS ? route : navigationRef.getCurrentRoute();
};

/** The route that the calling component stands on; none outside a navigator. */
export const useRouteName = (): string | undefined => useContext(NavigationRouteContext)?.name;

/** Whether the navigator of the calling screen has somewhere to go back to. */
export const useCanNavigateBack = (): boolean => {
  const navigation = useNavigation();
  const [canGoBack, setCanGoBack] = useState(() => navigation.canGoBack());
  // While a link into the tabs is being followed the navigator still answers for the former tab.
  useFocusEffect(useCallback(() => setCanGoBack(navigation.canGoBack()), [navigation]));
  return canGoBack;
};
