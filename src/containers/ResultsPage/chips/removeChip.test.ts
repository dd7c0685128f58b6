/*
 * Runs removeChip against the real store and checks what is left of the search. The tests share
 * that one store, so a fresh search is begun before each of them. They cover query fields, models
 * without a make, nested body parameters and the fate of the search words.
 */
import { store } from '@/store';
import { beginSearch, setBodyParams, setQuery } from '@/store/slices/search';
import { BEAM_VALUE } from '@/utils/search/bodyParams';

import { removeChip } from './removeChip';

/**
 * A function, because the state has to be read again after each dispatch.
 */
const search = () => store.getState().search;

const searchTerm = 'twin diesel yamaha';

beforeEach(() => void store.dispatch(beginSearch({}, { searchTerm })));

// Each row gives a chip id and the fields that should differ afterwards. The condition row expects
// no change, since that chip is not removable.
it.each([
  ['nlp_engine', { engine: '', numberOfEngines: '' }],
  ['nlp_engine_hours', { engineOneHours: '' }],
  ['nlp_city', { city: '', state: '', country: '', zip: '' }],
  ['nlp_model', { multiFacetedMakeModel: '["yamaha"]' }],
  ['ai_body_param:priceRevisedSince', { priceRevisedSince: '' }],
  ['condition', {}],
])('%s takes off its own fields and no other', (id, changed) => {
  const before = {
    engine: 'inboard',
    numberOfEngines: '2',
    engineOneHours: '500',
    city: 'miami',
    state: 'FL',
    condition: 'used',
    priceRevisedSince: '2026-11-25',
    multiFacetedMakeModel: '["yamaha",["242x"]]',
    page: 1,
  };
  store.dispatch(setQuery(before));
  store.dispatch(removeChip(id));
  // Comparing the whole query also catches a field that was reset by mistake, such as engine hours
  // going along with the engine.
  expect(search().queryParams).toEqual({ ...before, ...changed });
});

it('takes off the whole choice when only models were chosen', () => {
  // The empty first entry means no make, so stripping the models leaves nothing worth keeping.
  store.dispatch(setQuery({ multiFacetedMakeModel: '["",["242x"]]' }));
  store.dispatch(removeChip('nlp_model'));
  expect(search().queryParams.multiFacetedMakeModel).toBe('');
});

it('leaves the beam and other safety filters when the passengers go', () => {
  // Seating capacity is the only safety entry here, so the safety key itself must go too.
  const specifications = { [BEAM_VALUE]: { gt: 3 } };
  store.dispatch(setBodyParams({ specifications, safety: { seatingCapacity: { gt: 4 } } }));
  store.dispatch(removeChip('passenger_capacity'));
  expect(search().bodyParams).toEqual({ specifications });
});

it('keeps the search words until the last filter that came from them is gone', () => {
  const bodyParams = { features: { 'predefined.electronics.code': ['gps'] } };
  const words = { searchTerm, nlpAppliedFields: ['fuelType'], bodyParams };
  store.dispatch(beginSearch({ fuelType: 'diesel' }, words));

  store.dispatch(removeChip('nlp_fuel_type'));
  // The fuel type is gone, but the gps feature also came from the words, so they stay for now.
  expect(search().searchTerm).toBe(searchTerm);
  store.dispatch(removeChip('ai_body_param:features.predefined.electronics.code::gps'));
  expect(search()).toMatchObject({ searchTerm: '', bodyParams: {} });
});
