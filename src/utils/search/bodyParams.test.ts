/*
 * Pins down how body filters are folded, judged as set, titled and converted from older or textual
 * forms. Most cases are tables of input and expected result, and the title tables check the
 * compact and the verbose wording of the same input side by side.
 */
import {
  getBeamTitle,
  getSeatingCapacityTitle,
  isActiveBodyParamValue,
  normalizeBeamShape,
  normalizeBodyParams,
  parseBeamRange,
} from './bodyParams';

/**
 * Leaves the unit key out entirely when none is given, which is how a search without a unit looks.
 */
const beam = (value: unknown, unit?: string) => ({
  'dimensions.beam.value': value,
  ...(unit === undefined ? {} : { 'dimensions.beam.unit': unit }),
});

it('folds flat, grouped and mixed body parameters', () => {
  // The flat beam value comes first and the group after it: the group's `gt: 2` replaces `gt: 1`,
  // while the flat unit "ft" survives. The text "4" becomes a number, and dotted keys outside the
  // three groups stay flat.
  expect(
    normalizeBodyParams({
      'specifications.dimensions.beam.value': { gt: 1 },
      'specifications.dimensions.beam.unit': 'ft',
      specifications: beam({ gt: 2 }),
      'safety.seatingCapacity': { lt: '4' },
      features: 'text',
      other: 1,
      'other.key': 2,
    }),
  ).toEqual({
    specifications: beam({ gt: 2 }, 'ft'),
    safety: { seatingCapacity: { lt: 4 } },
    features: 'text',
    other: 1,
    'other.key': 2,
  });
  expect(normalizeBodyParams(['features'])).toEqual({});
});

// The number 0 and a list holding 0 count as set; `false`, blank text and empty containers do not.
it.each([
  [true, true],
  [false, false],
  ['  ', false],
  ['a', true],
  [[], false],
  [[0], true],
  [{}, false],
  [{ a: 1 }, true],
  [null, false],
  [undefined, false],
  [0, true],
])('%j counts as set: %s', (value, active) => {
  expect(isActiveBodyParamValue(value)).toBe(active);
});

// A lower bound of 0 vanishes from the compact title but appears in the verbose one when both
// bounds exist. 999 stands for no upper limit, a blank unit gives way to "ft", and a bound still
// held as text is not read.
it.each([
  [beam({ gt: 5, lt: 10 }, 'm'), 'Beam 5-10m', '5m to 10m wide'],
  [beam({ gt: 0, lt: 10 }, ' '), 'Beam 10ft', '0ft to 10ft wide'],
  [beam({ gt: 5.5 }), 'Beam 5.5ft', 'Over 5.5ft wide'],
  [beam({ lt: 12 }), 'Beam 12ft', 'Under 12ft wide'],
  [beam({ lt: 999 }), undefined, undefined],
  [beam({ gt: '5' }), undefined, undefined],
  [beam(5), undefined, undefined],
  [undefined, undefined, undefined],
])('beam titles of %j', (group, compact, verbose) => {
  expect(getBeamTitle(group)).toBe(compact);
  expect(getBeamTitle(group, 'verbose')).toBe(verbose);
});

// Here a lower bound of 0 counts as none in both styles, so 0 to 6 reads "Under 6 Seats".
it.each([
  [{ gt: 4, lt: 8 }, '4-8 Seats', '4 to 8 passengers'],
  [{ gt: 4 }, 'Over 4 Seats', 'more than 4 passengers'],
  [{ gt: 0, lt: 6 }, 'Under 6 Seats', 'up to 6 passengers'],
  [{ gt: 0 }, undefined, undefined],
  [undefined, undefined, undefined],
])('seat titles of %j', (seatingCapacity, compact, verbose) => {
  expect(getSeatingCapacityTitle({ seatingCapacity })).toBe(compact);
  expect(getSeatingCapacityTitle({ seatingCapacity }, 'verbose')).toBe(verbose);
});

// An old beam without a unit gets "ft"; one that is no object, like 7, is dropped while its
// neighbour `length` stays.
it.each([
  [{ value: { lt: 12 } }, { ...beam({ lt: 12 }, 'ft'), length: 1 }],
  [
    { value: { lt: 12 }, unit: 'm' },
    { ...beam({ lt: 12 }, 'm'), length: 1 },
  ],
  [7, { length: 1 }],
])('rewrites the older beam %j', (old, specifications) => {
  expect(normalizeBeamShape({ safety: 1, specifications: { beam: old, length: 1 } })).toEqual({
    safety: 1,
    specifications,
  });
});

it('leaves what holds no specifications alone', () => {
  expect(normalizeBeamShape(undefined)).toBeUndefined();
  // A `specifications` that is no object is removed, and the rest is kept.
  expect(normalizeBeamShape({ safety: 1, specifications: 'x' })).toEqual({ safety: 1 });
});

// "0" and "wide" give no bound, and without a bound there is no range, even when a unit is given.
// " 12m" is read as 12, with the unit coming from its own argument.
it.each([
  ['0', '', undefined, undefined],
  ['8.5', '', undefined, beam({ gt: 8.5 }, 'ft')],
  [undefined, ' 12m', 'm', beam({ lt: 12 }, 'm')],
  ['wide', undefined, 'm', undefined],
])('beam range of %s to %s', (minimum, maximum, unit, range) => {
  expect(parseBeamRange(minimum, maximum, unit)).toEqual(range);
});
