/*
 * Checks the way from the edited filter state to the stored query and body, and the way back from
 * body to texts. The builders below shape bodies as the store holds them, so the cases show only
 * the numbers that matter. Several tests go both ways to show that an unchanged search stays the
 * same.
 */
import { initBodyParamFilterFields, resolveFilterState } from './resolveFilterState';

/**
 * A group that no filter here edits; it has to come through untouched.
 */
const features = { 'predefined.electronics.code': ['vhf'] };
/**
 * The dots are part of the key names, not a path into nested objects.
 */
const beam = (range: object, unit = 'ft') => ({
  specifications: { 'dimensions.beam.value': range, 'dimensions.beam.unit': unit },
});
const seats = (range: object) => ({ safety: { seatingCapacity: range } });

// An upper text at the slider's end, 40 seats or a beam of 30, counts as open. A lower text has no
// such limit, so a beam of 30 still gives gt: 30.
test.each([
  ['a lower bound', { passengerCapacityMin: '4', passengerCapacityMax: '40' }, seats({ gt: 4 })],
  ['an upper bound', { passengerCapacityMin: '0', passengerCapacityMax: '12' }, seats({ lt: 12 })],
  ['the whole range', { passengerCapacityMin: '0', passengerCapacityMax: '40' }, {}],
  ['both beam bounds', { beamMin: '8.5', beamMax: '12' }, beam({ gt: 8.5, lt: 12 })],
  ['a beam above the range', { beamMin: '30', beamMax: '30' }, beam({ gt: 30 })],
  ['no number', { beamMin: 'wide', beamMax: undefined }, {}],
  ['the unit of the search', { beamMin: '3', uom: 'm' }, beam({ gt: 3 }, 'm')],
])('%s in the body', (_, state, body) => {
  expect(resolveFilterState(state).bodyParams).toEqual(body);
});

test('what else the body holds stays, whatever is cleared', () => {
  const stored = {
    features,
    safety: { seatingCapacity: { gt: 2 }, rafts: 1 },
    specifications: { ...beam({ lt: 10 }).specifications, beam: {} },
  };
  // The seat range goes while rafts stays, and specifications disappears because nothing is left
  // in it.
  expect(resolveFilterState({}, stored).bodyParams).toEqual({ features, safety: { rafts: 1 } });
  // The stored body must not be changed in place.
  expect(stored.safety.seatingCapacity).toEqual({ gt: 2 });
});

test('only a beam that was changed takes the unit of the settings', () => {
  const stored = beam({ gt: 8, lt: 12 });
  const state = initBodyParamFilterFields(stored);
  expect(resolveFilterState(state, stored, 'm').bodyParams).toEqual(stored);
  // Only the lower bound changes, yet the whole range takes "m", as both bounds share one unit.
  expect(resolveFilterState({ ...state, beamMin: '3' }, stored, 'm').bodyParams).toEqual(
    beam({ gt: 3, lt: 12 }, 'm'),
  );
});

test('the query keeps every field of the search, cleared and unknown ones included', () => {
  const state = {
    condition: 'used',
    zip: undefined,
    city: 'Miami',
    lat: '25.7',
    dealerName: 'Bay Boats',
    savedSearchName: 'Mine',
    useCurrentLocation: true,
  };
  const { queryParams } = resolveFilterState(state);
  // Strict, because toEqual would also pass if the cleared zip were missing instead of undefined.
  expect(queryParams).toStrictEqual({
    condition: 'used',
    zip: undefined,
    city: 'Miami',
    lat: '25.7',
    dealerName: 'Bay Boats',
  });
});

test('only numbers within the sliders are read back', () => {
  // The "3" is dropped because it is a text, and 40 and 30 because they lie at the sliders' ends.
  const stored = { ...seats({ gt: '3', lt: 40 }), ...beam({ gt: 12.5, lt: 30 }) };
  expect(initBodyParamFilterFields(stored)).toEqual({
    passengerCapacityMin: '',
    passengerCapacityMax: '',
    beamMin: '12.5',
    beamMax: '',
  });
  expect(Object.values(initBodyParamFilterFields(undefined))).toEqual(['', '', '', '']);
});
