/*
 * Pins down which edits make a saved search count as changed, and which differences are ignored.
 */
import { checkIfSavedSearchNameParamsChanged as isChanged } from './checkIfSavedSearchNameParamsChanged';

const SAVED = {
  id: '7',
  name: 'Bay boats',
  query: { zip: '33101', condition: '', lat: '27.2', priceRevisedSince: '2027-01-05' },
  bodyParams: { safety: { seatingCapacity: { gt: 4 } } },
  useCurrentLocation: false,
};

// A `query` in a row replaces the saved one entirely: the last row also drops `priceRevisedSince`,
// moves `lat` and has `undefined` for an empty `condition`, yet counts as unchanged.
test.each([
  [{}, false],
  [{ name: 'Bay boats ' }, true],
  [{ bodyParams: {} }, true],
  [{ query: { ...SAVED.query, condition: 'used' } }, true],
  [{ query: { zip: '' } }, true],
  [{ query: { zip: '33101', condition: undefined, lat: '25.7' } }, false],
])('with %j it is another search: %s', (change, expected) => {
  expect(isChanged(SAVED, { ...SAVED, ...change })).toBe(expected);
});
