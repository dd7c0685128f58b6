/*
 * Checks that the helpers for chip ids agree on which ids carry a body parameter, open a sheet or
 * can be removed.
 */
import {
  getBodyParamChipId,
  getBodyParamKeyFromChipId,
  isBodyParamChipId,
  isBottomTabFilterChipId,
  isRemovableChipType,
} from './chipIds';

it('carries a body parameter key through a chip id', () => {
  // The dots and colons inside the key must survive, because decoding cuts off just the leading
  // prefix and never splits at a separator.
  const key = 'features.predefined.a:b.code::gps';
  expect(isBodyParamChipId(getBodyParamChipId(key))).toBe(true);
  expect(getBodyParamKeyFromChipId(getBodyParamChipId(key))).toBe(key);
  expect(getBodyParamKeyFromChipId('nlp_model')).toBe('');
});

it.each([
  ['sort', true, false],
  ['nlp_model', false, true],
  ['passenger_capacity', false, true],
  [getBodyParamChipId('safety'), false, true],
  ['unknown', false, false],
])('%s opens a sheet: %s, can be removed: %s', (id, sheet, removable) => {
  expect(isBottomTabFilterChipId(id)).toBe(sheet);
  expect(isRemovableChipType(id)).toBe(removable);
});
