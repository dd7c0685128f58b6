/*
 * Drives the search reducer through its action creators and thunks and checks the state that
 * results. Each case makes a store of its own, dispatches a few actions in order and compares
 * parts of the search slice, so no store state passes from one case to the next. The cases follow
 * what survives a step: the position, the text and marks that came from words, the place when
 * browsing by type, a search kept aside, and the separate fields of a shown saved search.
 */
import { configureStore } from '@reduxjs/toolkit';

import { BEAM_VALUE, type NumberRange, type SearchBodyParams } from '@/utils/search/bodyParams';
import { DEFAULT_SEARCH_PARAMS, type SearchQueryParams } from '@/utils/search/searchFields';

import { settings } from '../settings';
import * as search from '.';

/**
 * The settings reducer has to sit beside the search: beginWebSearch and the saved-search thunks
 * read the length unit from it. state() asks the store anew at each call, so it shows the slice
 * after the latest dispatch.
 */
const makeStore = () => {
  const store = configureStore({
    reducer: { search: search.searchReducer, settings },
    // The toolkit's defaults still bring the thunk middleware, without which a dispatched thunk
    // would be refused; just the two development checks are off.
    middleware: (defaults) => defaults({ immutableCheck: false, serializableCheck: false }),
  });
  return { ...store, state: () => store.getState().search };
};

it('starts with the default search and lets a permission answer decide the position once', () => {
  const { dispatch, state } = makeStore();
  expect(state().queryParams).toEqual(DEFAULT_SEARCH_PARAMS);
  // useCurrentLocation is null here, so the first answer may set it. After setUseLocation(false)
  // it is decided, and the same action leaves it alone.
  dispatch({ type: 'GET_LOCATION_PERMISSION_SUCCESS' });
  expect(state().useCurrentLocation).toBe(true);
  dispatch(search.setUseLocation(false));
  dispatch({ type: 'GET_LOCATION_PERMISSION_SUCCESS' });
  expect(state().useCurrentLocation).toBe(false);
});

it('goes back to page 1 when a filter changes, and forgets that a reset field came from words', () => {
  const { dispatch, state } = makeStore();
  const nlpAppliedFields = ['beam', 'multiFacetedMakeModel'];
  const words = { nlpAppliedFields, bodyParams: { specifications: { [BEAM_VALUE]: { gt: 8 } } } };
  dispatch(search.beginSearch({ multiFacetedMakeModel: '["scout"]', page: 3 }, words));
  dispatch(search.selectOption('condition', 'used'));
  // The reset empties the field to '' and takes its key off nlpAppliedFields; 'beam', whose range
  // lies in the body, stays marked. The page has already gone from 3 to 1.
  dispatch(search.resetFields(['multiFacetedMakeModel']));
  expect(state()).toMatchObject({
    queryParams: { multiFacetedMakeModel: '', condition: 'used', page: 1 },
    nlpAppliedFields: ['beam'],
  });
});

// The columns are a label, the expected search text, the changed query fields, and the beam before
// and after. An empty text means that the words no longer describe the search.
it.each<[string, string, SearchQueryParams, NumberRange?, NumberRange?]>([
  ['another make', '', { multiFacetedMakeModel: '["cobalt"]' }],
  ['another beam', '', {}, { gt: 8 }, { gt: 9 }],
  ['a year and another spelling', 'wide scouts', { yearMin: '2015', hullShape: 'Deep V' }],
  ['the same beam from 0', 'wide scouts', {}, { gt: 0, lt: 8 }, { lt: 8 }],
  ["the same beam to the slider's end", 'wide scouts', {}, { gt: 8, lt: 30 }, { gt: 8 }],
])('with %s chosen in the filters the search text is "%s"', (_what, text, changes, ...beams) => {
  const { dispatch, state } = makeStore();
  // A row without beams has { gt: 8 } before and after, and a row with one beam would keep it, so
  // a row changes just what it names.
  const [before = { gt: 8 }, after = before] = beams;
  const withBeam = (beam: NumberRange) => ({ specifications: { [BEAM_VALUE]: beam } });
  const query = { multiFacetedMakeModel: '["scout"]', hullShape: 'deep-v' };
  dispatch(
    search.beginSearch(query, {
      searchTerm: 'wide scouts',
      nlpAppliedFields: [...Object.keys(query), 'beam'],
      bodyParams: withBeam(before),
    }),
  );
  // The words go when a field they filled gets another meaning, as from scout to cobalt. 'Deep V'
  // is 'deep-v' in another spelling, and yearMin was not filled by the words, so both leave the
  // text alone. Likewise a lower bound of 0 and an upper bound of 30 count as no bound.
  dispatch(search.setQuery({ ...state().queryParams, ...changes }));
  dispatch(search.setBodyParams(withBeam(after)));
  expect(state().searchTerm).toBe(text);
});

/**
 * A plain action, made once and dispatched by two rows; its whole place is marked as coming from
 * words.
 */
const inMiami = search.beginSearch(
  { zip: '33101', city: 'Miami', state: 'FL' },
  { nlpAppliedFields: ['zip', 'city', 'state'] },
);

// The second column is the zip that remains. One that came from words goes, while 10001, entered
// afterwards, and the zip of a saved search stay.
it.each<[string, string, (dispatch: ReturnType<typeof makeStore>['dispatch']) => void]>([
  ['a sentence', '', (dispatch) => dispatch(inMiami)],
  [
    'a zip that was entered after a sentence',
    '10001',
    (dispatch) => {
      dispatch(inMiami);
      dispatch(search.setQuery({ zip: '10001' }));
    },
  ],
  ['a saved search', '1', (dispatch) => dispatch(search.executeSavedSearch({ path: 'zip=1' }))],
])('browsing by type after %s searches around "%s"', (_name, zip, before) => {
  const { dispatch, state } = makeStore();
  before(dispatch);
  // The type 'sail' becomes the list '["sail"]'. Comparing with the full defaults also shows that
  // Miami's city and state are gone.
  dispatch(search.setBrowseByType({ name: 'Sail', query: { type: 'sail' } }));
  const multiFacetedBoatTypeClass = '["sail"]';
  expect(state().queryParams).toEqual({ ...DEFAULT_SEARCH_PARAMS, zip, multiFacetedBoatTypeClass });
});

it('keeps only the place when browsing by type', () => {
  const { dispatch, state } = makeStore();
  // zip and distance form the place and survive; make and the body's safety group do not.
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

describe('a new search', () => {
  const granted = { type: 'GET_LOCATION_PERMISSION_SUCCESS' };
  const SCOUT = { ...DEFAULT_SEARCH_PARAMS, multiFacetedMakeModel: '["scout"]' };

  // The last column tells whether a following search without a place is around the user. Only the
  // switch used by itself is remembered as a refusal; switching off after a zip code or a link is
  // not.
  it.each<[string, (dispatch: ReturnType<typeof makeStore>['dispatch']) => void, boolean]>([
    ['a named place', (dispatch) => dispatch(search.beginSearch({ state: 'FL' })), true],
    ['a link', (dispatch) => dispatch(search.beginWebSearch({ condition: 'used' })), true],
    ['a saved search', (dispatch) => dispatch(search.executeSavedSearch({ path: 'zip=1' })), true],
    [
      'a zip code in the filters',
      (dispatch) => {
        dispatch(search.setQuery({ zip: '33101' }));
        dispatch(search.setUseLocation(false));
      },
      true,
    ],
    ['the switch', (dispatch) => dispatch(search.setUseLocation(false)), false],
    [
      'filters that were changed after a link',
      (dispatch) => {
        dispatch(search.beginWebSearch({ condition: 'used' }));
        dispatch(search.setUseLocation(false));
      },
      true,
    ],
  ])('after %s is around the user again: %s', (_name, before, isNearUser) => {
    const { dispatch, state } = makeStore();
    dispatch(granted);
    before(dispatch);
    // Without this check, a row that never turned the position off would pass as if it had come
    // back.
    expect(state().useCurrentLocation).toBe(false);
    dispatch(search.beginSearch({ multiFacetedMakeModel: '["scout"]' }));
    expect(state()).toMatchObject({ queryParams: SCOUT, useCurrentLocation: isNearUser });
  });
});

it('keeps a search aside and brings it back', () => {
  const { dispatch, state } = makeStore();
  // Spread into the search and again into the expected state, so text, marks, body and position
  // must all return together.
  const words = {
    searchTerm: 'words',
    nlpAppliedFields: ['beam'],
    bodyParams: { safety: { seatingCapacity: { gt: 1 } } },
    useCurrentLocation: true,
  };
  dispatch(search.beginSearch({ make: 'x', page: 2 }, words));
  dispatch(search.keepSearch());
  dispatch(search.setQuery({ zip: '33101' }));
  dispatch(search.setBodyParams({}));
  // The edits reach the main search and empty its text, so a restore that did nothing would fail
  // below.
  expect(state()).toMatchObject({ queryParams: { zip: '33101' }, searchTerm: '' });

  dispatch(search.restoreSearch());
  expect(state()).toMatchObject({ queryParams: { make: 'x', page: 2 }, ...words });
});

it('restores the defaults when nothing was kept aside', () => {
  const { dispatch, state } = makeStore();
  dispatch(search.setQuery({ make: 'x' }));
  dispatch(search.setBodyParams({ safety: {} }));
  dispatch(search.restoreSearch());
  expect(state()).toEqual(search.initialState);
});

/**
 * The code has dots of its own, so a key cannot be cut at every dot: the group is all that lies
 * between the first dot and '::'.
 */
const code = 'predefined.electronics.code';
const features = { [code]: ['gps', 'vhf'] };

// With '::' one value leaves its group, and a value that is not there changes nothing. A group
// named without a value is left alone too, while a bare top-level name removes everything under
// it.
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

it('drops an emptied feature group', () => {
  const { dispatch, state } = makeStore();
  dispatch(search.setBodyParams({ features: { a: ['b'] } }));
  // The last value takes its group along, and the last group takes features, so no empty list or
  // object is left.
  dispatch(search.removeBodyParam('features.a::b'));
  expect(state().bodyParams).toEqual({});
});

it('reads a saved search with its place, marks filled filters and renews the price-drop day', () => {
  // Months count from 0, so this is 31 March. The expected 1 March is 30 days earlier; going back
  // one calendar month would roll over from 31 February to 2 March.
  jest.useFakeTimers({ now: new Date(2024, 2, 31, 12) });
  // The page is not taken over, 'draft=0-3' keeps just its upper end, and coordinates without a
  // zip mean a search around the user.
  const path = 'page=4&lat=27&lon=-80&draft=0-3&hullMaterial=wood&priceRevisedSince=1&dealerName=A';
  expect(search.readSavedSearch({ path }, 'ft')).toEqual({
    queryParams: {
      ...DEFAULT_SEARCH_PARAMS,
      lat: '27',
      lon: '-80',
      draft: '3',
      hullMaterial: 'Wood',
      priceRevisedSince: '2024-03-01',
      dealerName: 'A',
    },
    bodyParams: {},
    nlpAppliedFields: ['hullMaterial', 'draft'],
    useCurrentLocation: true,
  });
  // Later cases would otherwise run on the fake clock.
  jest.useRealTimers();
});

describe('a saved search that My Boats shows', () => {
  const show = (path: string, bodyParams?: SearchBodyParams) => {
    const { dispatch, state } = makeStore();
    // Gives the main search a value of its own, so that a case can tell whether showing a saved
    // search touched it.
    dispatch(search.setQuery({ make: 'x' }));
    dispatch(search.showSavedSearch({ id: '7', name: 'Mine', search: { path, bodyParams } }));
    return state();
  };

  // A zip wins over coordinates, which are then dropped, and empty coordinates name no place.
  // '-5000' has an upper end only, and '50km' loses its unit.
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
