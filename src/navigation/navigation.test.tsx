/*
 * Tests the lookup of the active route, and two navigation behaviours in real navigators. The
 * rendering tests attach the shared navigationRef to their own tree first, because navigate has
 * nothing to act on before that.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createStaticNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { useReducer } from 'react';
import { Text } from 'react-native';

import { getDeepestActiveRoute, navigate, navigationRef, SCREENS, useCanNavigateBack } from '.';

const inside = (name: string, index: number | undefined, ...names: string[]) => ({
  name,
  state: { index, routes: names.map((route) => ({ name: route })) },
});

// In the first case index 0 picks ProfileTab and index 1 inside it picks profileSell. A missing
// inner index gives undefined, not the parent route.
test.each([
  [
    'a nested leaf',
    0,
    [inside('ProfileTab', 1, 'profileSavedBoats', 'profileSell')],
    'profileSell',
  ],
  ['no index inside', 0, [inside('mainTabs', undefined, 'HomeTab')], undefined],
  ['an index below', -1, [{ name: 'landing' }], undefined],
  ['an index beyond', 1, [{ name: 'landing' }], undefined],
  ['no routes', 0, [], undefined],
])('%s', (_case, index, routes, name) => {
  expect(getDeepestActiveRoute({ index, routes })?.name).toBe(name);
});

// The stack starts on the tabs and the listing is put on top. Going to the tabs again must return
// to the existing route and drop the listing; the one-element array fails if a second tabs route
// was added instead.
test('the tabs are there once, however often a boat leads to them', async () => {
  const Page = () => null;
  const Navigation = createStaticNavigation(
    createNativeStackNavigator({
      screens: { [SCREENS.MAIN_TABS]: Page, [SCREENS.SINGLE_LISTING]: Page },
    }),
  );
  await render(<Navigation ref={navigationRef} />);
  await act(() => navigate(SCREENS.SINGLE_LISTING, { boatId: '1' }));
  await act(() => navigate(SCREENS.MAIN_TABS, { screen: 'ResultsTab' }));
  expect(navigationRef.getRootState()?.routes).toEqual([
    expect.objectContaining({ name: SCREENS.MAIN_TABS, params: { screen: 'ResultsTab' } }),
  ]);
});

test('a tab can go back whenever it is open, also when it was drawn anew behind the first one', async () => {
  // Replaced by the real dispatch when Results renders, so the test can redraw that screen from
  // outside, even while another tab is in front.
  let redraw = () => {};
  const Results = () => {
    redraw = useReducer((count: number) => count + 1, 0)[1];
    return <Text>{useCanNavigateBack() ? 'back' : 'no way back'}</Text>;
  };
  // With "firstRoute", going back from another tab leads to the first screen listed, so HomeTab
  // has to stay first.
  const Tabs = createBottomTabNavigator({
    backBehavior: 'firstRoute',
    screens: { HomeTab: () => null, ResultsTab: Results },
  });
  const Navigation = createStaticNavigation(
    createNativeStackNavigator({ screens: { [SCREENS.MAIN_TABS]: Tabs } }),
  );
  await render(<Navigation ref={navigationRef} />);
  // Wrapped in act so that the state updates of a navigation are done before the next expectation
  // reads the screen.
  const goTo = (screen: string) => act(() => navigate(SCREENS.MAIN_TABS, { screen }));
  await goTo('ResultsTab');
  expect(screen.getByText('back')).toBeTruthy();

  // Results is redrawn while HomeTab is in front. An answer worked out at that moment and kept
  // would show "no way back" on return.
  await goTo('HomeTab');
  await act(() => redraw());
  await goTo('ResultsTab');
  expect(screen.getByText('back')).toBeTruthy();

  // This time the tab is left by going back instead of by choosing HomeTab, and the next visit
  // must offer the way back again.
  await act(() => navigationRef.goBack());
  await goTo('ResultsTab');
  expect(screen.getByText('back')).toBeTruthy();
});
