/*
 * Gathers the route names of the root navigator and its two groups, the tabs, the boats stack and
 * the sections, and checks that each entry of PAGES leads to one of them.
 */
import { MyBoatsStack } from '@/containers/MyBoats/ProfileStack';
import { SECTIONS } from '@/containers/MyBoats/sections';
import { PAGES } from '@/navigation/pages';

import { RootStack } from './RootStack';
import { Tab } from './Tab';

// Navigating to a page that has no screen would fail silently.
test('every page has its screen in a navigator', () => {
  const { SignedIn, SignedOut } = RootStack.config.groups;
  const holders = [RootStack.config, SignedIn, SignedOut, Tab.config, MyBoatsStack.config];
  const routes = new Set<string>([
    ...holders.flatMap(({ screens }) => Object.keys(screens)),
    ...Object.values(SECTIONS).map(({ route }) => route),
  ]);
  // A page that names a tab is looked up by that tab.
  const pages = Object.entries(PAGES).map(([name, page]) => [
    name,
    'tab' in page ? page.tab : page.route,
  ]);
  // Comparing the leftovers with an empty list makes a failure name the pages concerned.
  expect(pages.filter(([, route]) => !routes.has(route!))).toEqual([]);
});
