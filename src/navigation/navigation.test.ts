/*
 * Checks that getDeepestActiveRoute follows the index through nested routes, and gives undefined
 * when an index is missing or out of range.
 */
import { getDeepestActiveRoute } from '.';

/**
 * The index points into names: 1 with two names makes the second one active.
 */
const inside = (name: string, index: number | undefined, ...names: string[]) => ({
  name,
  state: { index, routes: names.map((route) => ({ name: route })) },
});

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
