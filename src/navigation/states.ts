import { SCREENS, type TabName } from './routes';

/** The tabs with one of them open, as a route for `resetNavigationState`. */
export const createTabNavigationState = (tab: TabName, params?: object) => ({
  name: SCREENS.MAIN_TABS,
  state: { routes: [{ name: tab, params }] },
});
