/*
 * Drives the search slice through a real store: the tests dispatch its creators and thunks and
 * compare the state that results. They cover the position, filters filled from words, searches
 * from web links, a search kept aside, single body parameters and saved searches. Tests that need
 * a store make a fresh one, so none relies on what another left behind.
 */
import { configureStore } from '@reduxjs/toolkit';

import type { SearchBodyParams } from '@/utils/search/bodyParams';
import { DEFAULT_SEARCH_PARAMS } from '@/utils/search/searchFields';

import { settings } from '../settings';
import * as search from '.';

const makeStore = () => {
  const store = configureStore({
    reducer: { search: search.searchReducer, settings },
    // Switches off two development checks of the default middleware; the thunk middleware, which
    // the thunks below need, stays.
    middleware: (defaults) => defaults({ immutableCheck: false, serializableCheck: false }),
  });
  // `state` is a function because a value read here would stay as it was before the dispatches.
  return { ...store, state: () => store.getState().search };
};

it('starts with the default search and lets a permission answer decide the position once', () => {
  const { dispatch, state } = makeStore();
  expect(state().queryParams).toEqual(DEFAULT_SEARCH_PARAMS);
  dispatch({ type: 'GET_LOCATION_PERMISSION_SUCCESS' });
  expect(state().useCurrentLocation).toBe(true);
  // An explicit false counts as a decision, so the second permission answer must not turn the
  // position on again.
  dispatch(search.setUseLocation(false));
  dispatch({ type: 'GET_LOCATION_PERMISSION_SUCCESS' });
  expect(state().useCurrentLocation).toBe(false);
});

it('goes back to page 1 when a filter changes, and forgets that a reset field came from words', () => {
  const { dispatch, state } = makeStore();
  dispatch(search.setQuery({ multiFacetedMakeModel: '["scout"]' }));
  // The query is taken as given, so the page 1 expected at the end can only come from the filter
  // changes.
  expect(state().queryParams).not.toHaveProperty('page');
  // Without a `specifications` group the mark on `beam` would vanish at the next filter change,
  // and the test could not tell the two marks apart.
  dispatch(search.setBodyParams({ specifications: { beam: 8 } }));
  dispatch(search.setNlpAppliedFields(['beam', 'multiFacetedMakeModel']));
  dispatch(search.selectOption('condition', 'used'));
  dispatch(search.resetFields(['multiFacetedMakeModel']));
  expect(state()).toMatchObject({
    queryParams: { multiFacetedMakeModel: '', condition: 'used', page: 1 },
    nlpAppliedFields: ['beam'],
  });
});

it('keeps only the place when browsing by type', () => {
  const { dispatch, state } = makeStore();
  // `make` is the filter that has to disappear, while zip and distance have to stay. `toEqual`
  // treats an undefined property like a missing one, so the other place fields need no mention.
  dispatch(search.setQuery({ ...DEFAULT_SEARCH_PARAMS, zip: '33101', distance: '50', make: 'x' }));
  dispatch(search.setBodyParams({ safety: {} }));
  dispatch(search.setBrowseByType({ name: 'Sail', query: { type: 'sail' } }));
  expect(state().bodyParams).toEqual({});
  expect(state().queryParams).toEqual({
    ...DEFAULT_SEARCH_PARAMS,
    zip: '33101',
    distance: '50',
    multiFacetedBoatTypeClass: '["sail"]',
  });
});

describe('a search from a web link', () => {
  const fromLink = () => {
    const store = makeStore();
    store.dispatch(search.handleUniversalLinkSearch({ condition: 'used' }));
    return store;
  };

  it('replaces every filter', () => {
    expect(fromLink().state()).toMatchObject({
      queryParams: { ...DEFAULT_SEARCH_PARAMS, condition: 'used' },
      universalLinkSearch: true,
      useCurrentLocation: false,
    });
  });

  // `setQuery` without its second argument refines the present search, which is why even an empty
  // query keeps the flag. Browsing and image searches start anew and clear it.
  it.each<[string, Parameters<ReturnType<typeof makeStore>['dispatch']>[0], boolean]>([
    ['refined', search.selectOption('sort', 'price-asc'), true],
    ['set by a filter', search.setQuery({}), true],
    ['browsed by type', search.setBrowseByType({ name: '', query: {} }), false],
    ['followed by an image search', search.handleImageSearch({}), false],
  ])('%s is still the link’s: %s', (_name, action, isLink) => {
    const { dispatch, state } = fromLink();
    dispatch(action);
    expect(state().universalLinkSearch).toBe(isLink);
  });

  it('ends with a new search and with a cleared one', () => {
    for (const newSearch of [
      search.setSearchQueryAndClearBodyParams({ make: 'x' }),
      search.clearSearchInput(),
    ]) {
      // Each action gets its own store, since the first would already have cleared the flag for
      // the second.
      const { dispatch, state } = fromLink();
      dispatch(newSearch);
      expect(state().universalLinkSearch).toBe(false);
    }
  });
});

it('keeps a search aside and brings it back, also after a saved search ran', () => {
  const { dispatch, state } = makeStore();
  dispatch(search.setQuery({ make: 'x', page: 2 }));
  dispatch(search.setSearchTerm('words'));
  dispatch(search.setNlpAppliedFields(['beam']));
  dispatch(search.setBodyParams({ safety: { seatingCapacity: { gt: 1 } } }));
  dispatch(search.setUseLocation(true));
  dispatch(search.saveQueryParams());
  // These values are read now because the next two searches replace them, and the comparison at
  // the end needs the old ones.
  const { queryParams, nlpAppliedFields, bodyParams } = state();

  // The link search empties the filters and turns the position off, so a position that is true at
  // the end must come from the kept copy.
  dispatch(search.handleUniversalLinkSearch({}));
  // `newSearchState` builds on the initial state, so running it also ends the link's flag.
  dispatch(search.executeSavedSearch(search.newSearchState({ make: 'y' })));
  expect(state()).toMatchObject({ queryParams: { make: 'y' }, universalLinkSearch: false });

  dispatch(search.restoreSearchInput());
  expect(state()).toMatchObject({
    queryParams,
    nlpAppliedFields,
    bodyParams,
    useCurrentLocation: true,
    searchTerm: '',
  });
});

it('restores the defaults when nothing was kept aside', () => {
  const { dispatch, state } = makeStore();
  dispatch(search.setQuery({ make: 'x' }));
  dispatch(search.setBodyParams({ safety: {} }));
  dispatch(search.restoreSearchInput());
  // Comparing the whole state also catches a leftover body parameter, mark or flag, not just a
  // wrong query.
  expect(state()).toEqual(search.initialState);
});

/**
 * The feature name contains dots itself, so the cases fail if a key is split at dots instead of at
 * "::".
 */
const code = 'predefined.electronics.code';
const features = { [code]: ['gps', 'vhf'] };

// `radar` is not in the list, and the key without "::" is neither a code nor the name of a group,
// so both leave the parameters unchanged. A bare `safety` or `features` removes the whole group.
it.each([
  [`features.${code}::gps`, { features: { [code]: ['vhf'] }, safety: 1 }],
  [`features.${code}::radar`, { features, safety: 1 }],
  [`features.${code}`, { features, safety: 1 }],
  ['safety', { features }],
  ['features', { safety: 1 }],
])('removes the body parameter %s', (key, bodyParams) => {
  const { dispatch, state } = makeStore();
  dispatch(search.setBodyParams({ features, safety: 1 }));
  dispatch(search.removeBodyParam(key));
  expect(state().bodyParams).toEqual(bodyParams);
});

// Neither an empty code list nor an empty `features` object may remain, as the last code takes
// both with it.
it('drops an emptied feature group', () => {
  const { dispatch, state } = makeStore();
  dispatch(search.setBodyParams({ features: { a: ['b'] } }));
  dispatch(search.removeBodyParam('features.a::b'));
  expect(state().bodyParams).toEqual({});
});

describe('the state of a saved search', () => {
  // Puts the real clock back even when a test fails, so the fixed date cannot leak into later
  // tests.
  afterEach(() => jest.useRealTimers());

  it('keeps known keys, marks filled filters and renews the price-drop day', () => {
    // Months count from 0, so this is noon on 31 March 2024 in local time. The expected 2024-03-01
    // lies thirty days earlier; the stored '1' only says that a date is wanted.
    jest.useFakeTimers({ now: new Date(2024, 2, 31, 12) });
    const state = search.newSearchState({
      page: '4',
      lat: '',
      city: 'Miami',
      draft: '3',
      hullMaterial: 'Wood',
      priceRevisedSince: '1',
    });
    // `page` is dropped as one of the app's own keys. The empty `lat` still turns the position on,
    // because only the presence of the key is tested. The marks follow the fixed order of the
    // applied fields, not the order of the input.
    expect(state).toEqual({
      ...search.initialState,
      queryParams: {
        ...DEFAULT_SEARCH_PARAMS,
        city: 'Miami',
        draft: '3',
        hullMaterial: 'Wood',
        priceRevisedSince: '2024-03-01',
      },
      nlpAppliedFields: ['hullMaterial', 'draft', 'city'],
      useCurrentLocation: true,
    });
  });

  it('is about no place and no price drop that was not asked for', () => {
    expect(search.newSearchState({ type: 'x', priceRevisedSince: '' })).toMatchObject({
      useCurrentLocation: false,
      queryParams: { priceRevisedSince: '' },
    });
  });
});

describe('a saved search that My Boats shows', () => {
  const show = (path: string, bodyParams?: SearchBodyParams) => {
    const { dispatch, state } = makeStore();
    // Gives the main search a filter of its own, so that a shown search spilling into it would be
    // noticed.
    dispatch(search.setQuery({ make: 'x' }));
    dispatch(search.showSavedSearch({ id: '7', name: 'Mine', search: { path, bodyParams } }));
    return state();
  };

  // Coordinates count only when filled and when no zip stands beside them. The last row expects an
  // open price range, `-5000`, to become a maximum of 5000, and `50km` to lose its unit.
  it.each([
    ['lat=27.2&lon=-80.25', { lat: '27.2', lon: '-80.25' }, true],
    ['lat=27.2&lon=-80.25&zip=33101', { zip: '33101' }, false],
    ['lat=&lon=&useMultiFacetedFacets=true&page=4', {}, false],
    ['price=-5000&distance=50km', { priceMax: '5000', distance: '50' }, false],
  ])('is around the place that "%s" names', (path, query, useCurrentLocation) => {
    const state = show(path);
    expect(state.savedSearchesQueryParams).toEqual({ ...DEFAULT_SEARCH_PARAMS, ...query });
    expect(state.savedSearchesUseCurrentLocation).toBe(useCurrentLocation);
  });

  it('has grouped filters of its own and leaves the main search alone', () => {
    const safety = { seatingCapacity: { gt: 4 } };
    const state = show('', { safety });
    expect(state).toMatchObject({
      queryParams: { make: 'x' },
      bodyParams: {},
      savedSearchesBodyParams: { safety },
      savedSearchId: '7',
      savedSearchName: 'Mine',
    });
  });
});
