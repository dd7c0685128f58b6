/*
 * Tests the screen frame inside real navigators: where the bar shows, how the status bar follows
 * focus, and what a press on the bar does to the search. The store and the query client live
 * outside the rendered tree, so a test can change them directly and watch the frame react.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createStaticNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StatusBar, Text } from 'react-native';

import { navigate, navigationRef } from '@/navigation';
import { testDoor } from '@/platform/testDoor';
import { updatesQueryOptions } from '@/queries/updatedSearches';
import { store } from '@/store';
import { onKeyboardShowing } from '@/store/slices/app';
import { beginSearch, selectOption } from '@/store/slices/search';

import { AppState, queryClient } from '../../../jest/AppState';
import { ScreenLayout } from './ScreenLayout';

const Page = () => (
  <ScreenLayout>
    <Text>Page</Text>
  </ScreenLayout>
);

/**
 * Builds a stack with a single route of the given name, because the frame takes its decisions from
 * the route's name and params.
 */
const open = async (name: string, initialParams?: object) => {
  const Navigation = createStaticNavigation(
    createNativeStackNavigator({ screens: { [name]: { screen: Page, initialParams } } }),
  );
  await render(<Navigation />, { wrapper: AppState });
};
/**
 * The query form returns null for a missing bar, where a get form would throw.
 */
const bar = () => screen.queryByTestId('navigation-bar');
/**
 * A string name must match in full, so "My Boats" no longer finds that tab once its label ends in
 * "news".
 */
const press = (title: string) => fireEvent.press(screen.getByRole('tab', { name: title }));

beforeEach(() => testDoor.reset());

test.each([
  ['HomeTab', undefined, true],
  ['sell', undefined, true],
  ['savedSearchResults', undefined, true],
  ['message', undefined, true],
  ['message', { id: '7' }, false],
  ['singlelisting', undefined, false],
  ['settings', undefined, false],
  ['WebFSBOTab', undefined, false],
])('the bar on "%s" with %j shows: %s', async (name, params, isShown) => {
  await open(name, params);
  expect(bar() !== null).toBe(isShown);
});

test('the status bar is light on the dark home tab, also after another tab', async () => {
  const setBarStyle = jest.spyOn(StatusBar, 'setBarStyle').mockReturnValue();
  // Tabs stay mounted after the first visit, so the third style can only come from regained focus,
  // not from a new mount. The exact list also shows that a page out of focus sets nothing.
  const Navigation = createStaticNavigation(
    createBottomTabNavigator({ tabBar: () => null, screens: { HomeTab: Page, FinanceTab: Page } }),
  );
  await render(<Navigation ref={navigationRef} />, { wrapper: AppState });
  await act(async () => navigate('FinanceTab'));
  await act(async () => navigate('HomeTab'));
  expect(setBarStyle.mock.calls.map(([style]) => style)).toEqual([
    'light-content',
    'dark-content',
    'light-content',
  ]);
});

test('the keyboard takes the place of the bar', async () => {
  await open('HomeTab');
  await act(async () => void store.dispatch(onKeyboardShowing(true)));
  expect(bar()).toBeNull();
  await act(async () => void store.dispatch(onKeyboardShowing(false)));
  expect(bar()).not.toBeNull();
});

test('news of saved boats put a dot on "My Boats" alone', async () => {
  await open('HomeTab');
  expect(screen.queryByTestId('my-boats-badge')).toBeNull();
  // One updated boat is enough; no search needs to have changed.
  const news = { updatedSearchIds: [], updatedBoatIds: ['7'] };
  await act(async () => void queryClient.setQueryData(updatesQueryOptions.queryKey, news));
  expect(screen.getAllByTestId(/-badge$/)).toHaveLength(1);
  expect(screen.getByTestId('my-boats-badge')).toBeTruthy();
  const names = ['Home', 'Search', 'My Boats, news', 'Finance', 'Sell'];
  // The same names serve to check that the dot does not make My Boats the selected tab.
  const openTabs = names.filter((name) => screen.queryByRole('tab', { name, selected: true }));
  expect(openTabs).toEqual(['Home']);
  expect(screen.getByRole('tab', { name: 'My Boats, news' })).toBeTruthy();
});

test('the search is kept aside in My Boats and comes back after it', async () => {
  const condition = () => store.getState().search.queryParams.condition;
  store.dispatch(beginSearch({ condition: 'used' }));
  await open('ResultsTab');
  // This press sets the "used" search aside.
  await press('My Boats');

  store.dispatch(selectOption('condition', 'new'));
  // The stack above has only one route, so arriving in My Boats is played by rendering its page.
  await open('profile');
  // Already inside My Boats, this press must leave the kept search alone; otherwise "new" would
  // replace "used", and the return to Search below would bring back the wrong one.
  await press('My Boats');
  expect(condition()).toBe('new');
  await press('Search');
  expect(condition()).toBe('used');

  // Three presses give three events. The second counts because the open route is "profile", not
  // "ProfileTab".
  const logged = testDoor.calls('firebase.logEvent').map(({ args }) => args[1]);
  expect(logged).toEqual([
    expect.objectContaining({ navigation_item: 'ProfileTab', navigation_location: 'ProfileTab' }),
    expect.objectContaining({ navigation_item: 'ProfileTab', navigation_location: 'ProfileTab' }),
    expect.objectContaining({ navigation_item: 'search', navigation_location: 'ResultsTab' }),
  ]);
});
