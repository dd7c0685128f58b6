/*
 * Checks the texts in which a saved search is listed, their fixed order and the wording of price
 * ranges. Most cases go through a small helper that fixes the distance unit to miles, and the
 * expected arrays fix the order as well as the texts.
 */
import { formatPriceRange } from './ranges';
import { searchEntriesFormatted } from './searchCriteria';

/**
 * Spreading an absent body gives an empty object, so cases without body parameters can leave the
 * argument out.
 */
const entries = (search: object, body?: object) =>
  searchEntriesFormatted({ ...search }, 'mi', { ...body });

// The input is deliberately out of order. `priceRevisedSince` joins the price text, `page` and
// `uom` get no entry of their own, and `hullShape`, which has no text here, follows the sort with
// its raw value.
it('lists a whole search in its fixed order, then what it does not know', () => {
  expect(
    entries({
      sort: 'price-asc',
      sellerType: 'OWNER',
      hullShape: 'deep-v',
      cabins: '4-999',
      draft: '-3',
      hullMaterial: 'wood,carbon-fiber',
      engineOneHours: '500',
      numberOfEngines: 1,
      engine: 'jet-drive',
      fuelType: 'diesel',
      multiFacetedMakeModel: ['Scout', 'Cobalt'],
      multiFacetedBoatTypeClass: '',
      price: '-50000',
      priceRevisedSince: '2024-01-01',
      year: '2010-',
      length: '20-40',
      condition: 'used',
      class: 'power-center',
      beamMin: '8',
      uom: 'ft',
      distance: '200',
      zip: '33101',
      page: '1',
    }),
  ).toEqual([
    ['LOCATION', '200mi from 33101'],
    ['class', 'power-center'],
    ['condition', 'Used'],
    ['length', '20ft to 40ft long'],
    ['year', 'After 2010'],
    ['price', 'Under $50k, Recent Price Drop'],
    ['multiFacetedMakeModel', 'Scout, Cobalt'],
    ['fuelType', 'Diesel'],
    ['engine', 'Jet-drive'],
    ['numberOfEngines', '1 Engine'],
    ['engineOneHours', 'Engine Hours: < 500h'],
    ['hullMaterial', 'Wood, Carbon Fiber'],
    ['draft', 'Draft: Under 3ft'],
    ['cabins', '4+ Cabins'],
    ['specifications.dimensions.beam.value', 'Over 8ft wide'],
    ['sellerType', 'Owner'],
    ['sort', 'Price: Low to High'],
    ['hullShape', 'deep-v'],
  ]);
});

// One coordinate is enough for "Current Location". The recommended sort and empty fields list
// nothing, while a sort without a text here is still listed, with undefined.
it.each([
  [{ lat: '25', lon: '', distance: '' }, [['LOCATION', 'mi from Current Location']]],
  [{ sort: 'recommended-desc', zip: '', priceRevisedSince: '', sellerType: '' }, []],
  [{ sort: 'saved-desc' }, [['sort', undefined]]],
  [{ length: '20-40', uom: '' }, [['length', '20 to 40 long']]],
])('lists %j', (search, expected) => {
  expect(entries(search)).toEqual(expected);
});

// The limit in the body replaces `beamMin`, so "Over 8ft" must not appear. Codes are trimmed,
// blank and non-text ones are dropped, and the code groups come out by name, not in the order
// given.
it('takes the beam from the body parameters when they hold one', () => {
  expect(
    entries(
      { beamMin: '8' },
      {
        'specifications.dimensions.beam.value': { lt: 10 },
        safety: { seatingCapacity: { gt: 4 } },
        features: {
          'predefined.navigation.code': ['gps ', ' ', 7],
          'predefined.electronics.code': ['vhf', 'radar'],
          'predefined.empty.code': [],
          other: ['x'],
        },
      },
    ),
  ).toEqual([
    ['specifications.dimensions.beam.value', 'Under 10ft wide'],
    ['safety.seatingCapacity', 'more than 4 passengers'],
    ['features.predefined.electronics.code', 'vhf,radar'],
    ['features.predefined.navigation.code', 'gps'],
  ]);
});

// Amounts from a thousand up are shortened to at most one decimal, so 1250000 becomes "$1.3M".
// Text that is no range, such as "1-2-3", just gets the dollar sign.
it.each([
  ['-', '$'],
  ['', '$'],
  ['999', '$999'],
  ['10500-50000', '$10.5k to $50k'],
  ['1000000-2500000', '$1M to $2.5M'],
  ['1250000-', 'Over $1.3M'],
  ['1-2-3', '$1-2-3'],
])('price range %s', (range, text) => {
  expect(formatPriceRange(range)).toBe(text);
});
