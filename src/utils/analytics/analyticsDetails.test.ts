/*
 * Pins how the two sides of a range are read and what the analytics details contain, above all
 * when a side is missing or no number.
 */
import {
  buildBoatProductFirebase,
  generateSearchDetailsForGA4,
  isRangeUndefined,
  rangeValueOrUndefined,
} from './analyticsDetails';

it.each([
  ['-40', undefined, 40],
  ['0-40', undefined, 40],
  ['20-', 20, undefined],
  ['a-b', undefined, undefined],
  ['', undefined, undefined],
  [undefined, undefined, undefined],
])('sides of the range %s', (range, min, max) => {
  // Side 0 is the minimum and 1 the maximum: '20-' splits into '20' and '', which gives 20 and
  // undefined.
  expect(rangeValueOrUndefined(range, 0)).toBe(min);
  expect(rangeValueOrUndefined(range, 1)).toBe(max);
});

// ['20'] counts as not set although it holds a value, because a range needs two bounds.
it.each([
  [['', undefined], true],
  [['', '40'], false],
  [['20'], true],
  [undefined, true],
])('range %j is not set: %s', (range, unset) => {
  expect(isRangeUndefined(range)).toBe(unset);
});

// The year is left out altogether, and its bounds must still appear as empty text.
it('tells analytics about a search and a boat', () => {
  expect(
    generateSearchDetailsForGA4({
      length: '20-',
      price: '-5000',
      multiFacetedMakeModel: '["scout"]|["cobalt"]',
      multiFacetedBoatTypeClass: '["power",["power-center"]]',
    }),
  ).toEqual({
    product_class: 'power-center',
    product_make: 'scout,cobalt',
    length_min: 20,
    length_max: '',
    price_min: '',
    price_max: 5000,
    year_min: '',
    year_max: '',
  });
  expect(buildBoatProductFirebase({ id: 7, year: 2019, make: 'Scout', model: '195' })).toEqual({
    item_id: '7',
    item_name: '2019 Scout 195',
    item_brand: 'Scout',
  });
});
