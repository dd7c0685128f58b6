/*
 * Checks the chips and the filter count together, running getActiveFilters and buildChips on small
 * searches laid over the defaults. Most cases are one line of text: the active titles in display
 * order, then the number. That way a wrong title, a wrong order and a wrong count all show up in
 * the same comparison.
 */
import { Systems } from '@/constants/units';
import { BEAM_UNIT, BEAM_VALUE } from '@/utils/search/bodyParams';
import { DEFAULT_SEARCH_PARAMS } from '@/utils/search/searchFields';

import { getActiveFilters, type ChipSearch } from './activeFilters';
import { buildChips } from './buildChips';

/**
 * queryParams comes after the spread of changes, so a case that names one field still gets the
 * defaults for the others; placed before, it would be replaced by the partial object.
 */
const build = (changes: Partial<ChipSearch>) => {
  const search: ChipSearch = {
    bodyParams: {},
    useCurrentLocation: null,
    nlpAppliedFields: [],
    ...changes,
    queryParams: { ...DEFAULT_SEARCH_PARAMS, ...changes.queryParams },
  };
  const active = getActiveFilters(search);
  return buildChips({ search, active, units: Systems.Imperial, typeClassOptions: [] });
};

/** The titles of what is set, in the order shown, and the number on the filter button. */
const summary = (changes: Partial<ChipSearch>) => {
  // Inactive quick filters are left out, so " = 0" means that no chip is active.
  const { chipsList, activeFiltersCount } = build(changes);
  const titles = chipsList.filter(({ active }) => active).map(({ title }) => title);
  return `${titles.join(', ')} = ${activeFiltersCount}`;
};

/**
 * The dotted name is a single flat key, not a path of nested objects.
 */
const codes = (...list: unknown[]) => ({ features: { 'predefined.electronics.code': list } });
const seats = (seatingCapacity: object) => ({ safety: { seatingCapacity } });
const NLP_DROP = ['priceRevisedSince'];

// An empty search still gives chips, but they are inactive and add nothing to the count.
it('always offers the quick filters', () => {
  const { chipsList, activeFiltersCount } = build({});
  expect(chipsList.map(({ title }) => title)).toEqual([
    'Location',
    'Condition',
    'Length',
    'Year',
    'Price',
    'Seller Type',
  ]);
  expect(chipsList.some(({ active }) => active)).toBe(false);
  expect(activeFiltersCount).toBe(0);
});

// The number counts filters, not chips: "Twin Outboard = 2" is one chip for engine and
// numberOfEngines, and "Yamaha - Model (2) = 2" is one for make and model. A price drop counts
// once in either case, under price when picked by hand and under its own name when it came from
// plain words; only then can a price range stand beside it. Of the codes "radar", "gps", " " and
// 5, the blank and the number are dropped.
it.each<[shown: string, search: Partial<ChipSearch>]>([
  ['200mi from you = 1', { useCurrentLocation: true }],
  ['FL = 1', { queryParams: { city: 'miami', state: 'FL' } }],
  [' = 0', { queryParams: { city: 'miami' } }],
  ['Canada = 1', { queryParams: { country: 'Canada' } }],
  ['200mi from Miami = 1', { queryParams: { city: 'Miami', zip: '33101' } }],
  ['200mi from 33101 = 1', { queryParams: { state: 'FL', zip: '33101' } }],
  [
    'Used, 2015 to 2020 = 2',
    { queryParams: { condition: 'used', yearMin: '2015', yearMax: '2020' } },
  ],
  ['Before 2010 = 1', { queryParams: { yearMin: '0', yearMax: '2010' } }],
  ['Catamaran = 1', { queryParams: { hullShape: 'Catamaran' } }],
  ['2 Engines = 1', { queryParams: { numberOfEngines: '2' } }],
  ['Twin Outboard = 2', { queryParams: { engine: 'outboard', numberOfEngines: '2' } }],
  ['Engine Hours: < 5000h = 1', { queryParams: { engineOneHours: '5000' } }],
  [' = 0', { queryParams: { engineOneHours: '10100', priceMin: '0', lengthMax: '-' } }],

  ['Price Drop = 1', { queryParams: { priceRevisedSince: '2026-11-25' } }],
  [
    'Price Drop = 1',
    { queryParams: { priceRevisedSince: '2026-11-25' }, nlpAppliedFields: NLP_DROP },
  ],
  [
    'Price Drop, Over $10K = 2',
    {
      queryParams: { priceRevisedSince: '2026-11-25', priceMin: '10000' },
      nlpAppliedFields: NLP_DROP,
    },
  ],

  [
    'Yamaha - Model (2) = 2',
    { queryParams: { multiFacetedMakeModel: '["yamaha",["242x","ar190"]]' } },
  ],
  [
    'Yamaha, Model (2) = 2',
    {
      queryParams: { multiFacetedMakeModel: '["yamaha",["242x","ar190"]]' },
      nlpAppliedFields: ['multiFacetedMakeModel'],
    },
  ],

  ['GPS, Radar = 2', { bodyParams: codes('radar', 'gps', ' ', 5) }],
  [' = 0', { bodyParams: { ...codes(), specifications: { hull: 'x' } } }],
  ['Hull color = 1', { bodyParams: { 'hull-color': 'white' } }],
  ['Passengers: Over 4 = 1', { bodyParams: seats({ gt: 4 }) }],
  ['Under 40 Seats = 1', { bodyParams: seats({ lt: 40 }) }],
  [
    'Beam: Over 3m = 1',
    { bodyParams: { specifications: { [BEAM_VALUE]: { gt: 3 }, [BEAM_UNIT]: 'm' } } },
  ],
])('%s', (shown, search) => {
  expect(summary(search)).toBe(shown);
});

// Florida and GPS have priority 4, Diesel and 4+ Cabins 3, Hull Material and Passengers 2, and New
// 1, as the condition chip cannot be taken off. The 7 is six active filters plus one feature code;
// two hull materials are still one filter.
it('puts what plain words added first, then what can be taken off, then the quick filters', () => {
  expect(
    summary({
      queryParams: {
        condition: 'new',
        cabins: '4-999',
        state: 'Florida',
        fuelType: 'diesel',
        hullMaterial: 'Steel,Wood',
      },
      bodyParams: { ...codes('gps'), ...seats({ gt: 4, lt: 12 }) },
      nlpAppliedFields: ['state', 'cabins', 'fuelType'],
    }),
  ).toBe('Florida, GPS, Diesel, 4+ Cabins, Hull Material (2), Passengers: 4 to 12, New = 7');
});
