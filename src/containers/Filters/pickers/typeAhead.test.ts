/*
 * Checks how search text is folded and how the type-ahead hook ranks, filters and remembers its
 * lists. The cases go through the rendered hook, so they cover the list search beneath it as well.
 */
import { renderHook } from '@testing-library/react-native';

import { normalizeSearchText } from '@/utils/search/normalizeSearchText';
import { TYPEAHEAD_SEARCH_MODE } from '@/utils/search/searchList';

import { useTypeAhead } from './useTypeAhead';

/**
 * Mixes beginnings, a later match, lower case and a blank entry, so that order, case and the
 * handling of blanks all show in the results.
 */
const BAYS = ['Bay Cruiser', 'Alpha Bay', 'Baylor', '', 'bay runner'];

const typeAheadOver = async <Item>(items: readonly Item[]) =>
  (await renderHook(() => useTypeAhead(items))).result.current;

// An accented é keeps its base letter, while ø, ß and punctuation are dropped; the spaces around a
// dropped "&" both stay.
test.each([
  ['Élan S-4', 'elan s-4'],
  ['Bay & Sea Co.', 'bay  sea co'],
  ['Bjørn ß', 'bjrn '],
  [undefined, ''],
])('%s folds to "%s"', (text, search) => {
  expect(normalizeSearchText(text)).toEqual({ display: text ?? '', search });
});

// Blanks alone trim to an empty query and return the list untouched, blank entry included. "&"
// survives the trim but folds to nothing, so the non-blank entries come back, sorted.
test.each([
  [' BAY ', ['Bay Cruiser', 'Baylor', 'bay runner', 'Alpha Bay']],
  ['  ', BAYS],
  ['&', ['Alpha Bay', 'Bay Cruiser', 'Baylor', 'bay runner']],
  ['boat', []],
])('"%s" finds beginnings before the rest', async (typeAheadString, found) => {
  const { typeAheadSearch } = await typeAheadOver(BAYS);
  expect(typeAheadSearch({ typeAheadString })).toEqual(found);
});

test('the mode "start" leaves out what only contains the text', async () => {
  const { typeAheadSearch, setSearchType } = await typeAheadOver(BAYS);
  setSearchType(TYPEAHEAD_SEARCH_MODE.START);
  expect(typeAheadSearch({ typeAheadString: 'bay' })).not.toContain('Alpha Bay');
});

test('records keep their order, and an empty list leaves the one before', async () => {
  const { typeAheadSearch } = await typeAheadOver<{ name?: string }>([]);
  const boats = [{ name: 'Sloop' }, {}, { name: 'Sail Cat' }, { name: 'Day Sailer' }];
  const query = { typeAheadString: 's', searchFieldName: 'name' };
  expect(typeAheadSearch({ ...query, searchableArray: boats })).toEqual([
    boats[0],
    boats[2],
    boats[3],
  ]);
  // An empty array does not replace the data set, so the three earlier matches are found again.
  expect(typeAheadSearch({ ...query, searchableArray: [] })).toHaveLength(3);
});

test('several lists are searched apart', async () => {
  const { result } = await renderHook(() => useTypeAhead([['Sloop'], ['Ketch', 'Sloop']]));
  expect(result.current.typeAheadSearch({ typeAheadString: 'k' })).toEqual([[], ['Ketch']]);
});
