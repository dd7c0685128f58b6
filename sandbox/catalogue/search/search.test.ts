/** @jest-environment node */
import { createCaller, idsOf } from '../../testing/catalogue.ts';

/**
 * These searches run over 25 boats, few enough for a row to name every id it expects.
 */
const { search } = createCaller(0);
/**
 * A page of 100 holds all 25 boats, so no list is cut at the default of ten. The query is spread
 * last and may still set its own size.
 */
const found = (query: Record<string, string>, body?: unknown) =>
  idsOf(search({ pageSize: '100', ...query }, body).search.records);

// No row names a sort, so the ids must come in stock order. The rows also pin the syntax: 1024
// fits "365000-400000" but not "389000", which is a least price without an upper end, and
// "power-pontoon" finds boats as a member of "power" but nothing as a head.
test.each<[query: Record<string, string>, ids: number[]]>([
  [{ price: '-13000' }, [1021, 1022]],
  [{ price: '365000-400000' }, [1012, 1024]],
  [{ price: '389000' }, [1012, 1019]],
  [{ year: '2026-' }, [1004, 1016, 1017]],
  [{ length: '12.8-', uom: 'm' }, [1019, 1020, 1024]],
  [{ draft: '6-' }, [1018, 1020]],
  [{ engineOneHours: '1200-' }, [1019, 1024]],
  [{ condition: 'new', sellerType: 'dealer' }, [1004, 1016, 1017]],
  [{ fuelType: 'electric,diesel' }, [1018, 1019, 1020, 1023, 1024]],
  [{ engine: 'jet-drive' }, [1017]],
  [{ numberOfEngines: 'other' }, [1013, 1022]],
  [{ hullMaterial: 'aluminum,plastic' }, [1013, 1016, 1021, 1022, 1025]],
  [{ hullMaterial: 'fiberglass', hullShape: 'catamaran' }, [1019]],
  [{ hullWarranty: 'true' }, [1004, 1012, 1016, 1017]],
  [{ priceRevisedSince: '2026-12-20' }, [1006]],
  [{ priceRevisedSince: '2026-12-21' }, []],
  [{ multiFacetedBoatTypeClass: '["sail"]|["power",["power-pwc"]]' }, [1017, 1018, 1019, 1020]],
  [{ multiFacetedBoatTypeClass: '["pwc"]' }, [1017]],
  [{ multiFacetedBoatTypeClass: '["power-pontoon"]' }, []],
  [{ multiFacetedBoatTypeClass: '["power",["power-pontoon"]]' }, [1013, 1016]],
  [{ multiFacetedMakeModel: '["sea ray"]' }, []],
  [{ multiFacetedMakeModel: '["sea-ray"]|["cobalt",["r8"]]' }, [1001, 1002, 1007, 1015]],
  [{ multiFacetedMakeModel: '["bay$sea",["18"-skiff"]]' }, [1011]],
  [{ multiFacetedMakeModel: '["bay$sea",["18\\"-skiff"]]' }, [1011]],
  [{ make: 'Grady White', model: 'freedom-235' }, [1004]],
  [{ zip: '34994', distance: '20mi', price: '-40000' }, [1009, 1011, 1014, 1021]],
  [
    { lat: '25.77', lon: '-80.19', distance: '250km', sellerType: 'owner', year: '2020-' },
    [1021, 1022, 1025],
  ],
  [{ zip: '00000' }, []],
  [{ state: 'Washington', condition: 'new' }, [1004, 1016]],
  [{ state: 'WA', zip: '33101', distance: '10', condition: 'new' }, []],
])('%j finds %j', (query, ids) => {
  expect(found(query)).toEqual(ids);
});

// Groups may hold nested records or dotted keys, and both ends of a bound count: cabins with gt 3
// and lt 3 finds the boat with exactly three.
test.each<[body: unknown, ids: number[]]>([
  [{ safety: { seatingCapacity: { gt: 13 } } }, [1012, 1016]],
  [{ safety: { seatingCapacity: { gt: 1, lt: 3 } } }, [1017, 1022]],
  [
    { specifications: { 'dimensions.beam.value': { gt: 4.2 }, 'dimensions.beam.unit': 'm' } },
    [1019, 1020, 1024],
  ],
  [{ accommodation: { cabins: { gt: 4, lt: 999 } } }, [1019]],
  [{ accommodation: { cabins: { gt: 3, lt: 3 } } }, [1020]],
  [
    {
      features: {
        'predefined.electronics.code': ['radar', 'autopilot'],
        'predefined.inside-equipment.code': ['heating'],
      },
    },
    [1012, 1024],
  ],
])('the body %j finds %j', (body, ids) => {
  expect(found({}, body)).toEqual(ids);
});

// Only the first three ids are compared. "recommended" has no entry in the sort table, so that row
// expects the stock order.
test.each([
  ['recommended-desc', [1001, 1002, 1003]],
  ['price-asc', [1022, 1021, 1017]],
  ['price-desc', [1019, 1012, 1024]],
  ['year-asc', [1015, 1024, 1010]],
  ['length-desc', [1020, 1019, 1024]],
  ['make-desc', [1017, 1021, 1001]],
  ['modified-desc', [1008, 1006, 1001]],
])('%s begins with %j', (sort, ids) => {
  expect(found({ sort }).slice(0, 3)).toEqual(ids);
});

// Descending order puts the farthest boat first, yet 1013 still ends the list, because a missing
// distance is not turned round with the direction.
test('sorts by distance, unknown places last', () => {
  const ids = found({ sort: 'proximity-desc', zip: '98101' });
  expect([ids[0], ids.at(-1)]).toEqual([1001, 1013]);
});

// 25 boats in pages of ten give 10, 10 and 5; a page past the end is empty but still reports the
// full count.
test('the default search has three pages', () => {
  const pages = ['1', '2', '3', '4'].map((page) => search({ page }).search);
  expect(pages.map(({ count, records }) => [count, records.length])).toEqual([
    [25, 10],
    [25, 10],
    [25, 5],
    [25, 0],
  ]);
});

test('promoted boats come only when asked for, and only beside results', () => {
  const query = { sponsoredSize: '3', useServerAds: 'true' };
  // The && keeps undefined, meaning that ads were not asked for, apart from an empty list, meaning
  // that none may be shown.
  const shown = (answer: ReturnType<typeof search>) => [
    idsOf(answer.sponsored.records),
    answer.serverAds && idsOf(answer.serverAds.records),
  ];
  expect(shown(search(query))).toEqual([[1101, 1102], [1103]]);
  // The zip matches no boat, so both promoted lists must be empty although the query asks for
  // them.
  expect(shown(search({ ...query, zip: '00000' }))).toEqual([[], []]);
  expect(shown(search())).toEqual([[], undefined]);
});
