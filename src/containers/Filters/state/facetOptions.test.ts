/*
 * Checks how facet answers reshape the chosen hull values, the picker lists and the counted query.
 * The table runs both hull hooks on one real state, so each expected value is what remains after
 * their effects have settled. The last two tests call the remaining hooks directly.
 */
import { renderHook } from '@testing-library/react-native';
import { useState } from 'react';
import type { SearchFacets } from '@/queries/facets';
import type { FilterState } from './types';
import {
  useDropDownOptions,
  useHullMaterialCleanup,
  useHullShapeSlugMapping,
  useSearchFilterQueryParams,
} from './facetOptions';

/**
 * Builds facet entries with a slug as value: "Deep V" becomes { heading: "Deep V", value: "deep-v"
 * }.
 */
const hull = (...headings: string[]) =>
  headings.map((heading) => ({ heading, value: heading.toLowerCase().replace(/\W+/g, '-') }));

const useHullValues = (start: FilterState, facets: SearchFacets | undefined) => {
  const [currentQueryParams, setCurrentQueryParams] = useState(start);
  const editing = { currentQueryParams, setCurrentQueryParams };
  // Both hooks edit the same state, so one's update must not undo the other's.
  useHullShapeSlugMapping({ ...editing, facetsLookup: facets });
  useHullMaterialCleanup({ ...editing, facets });
  return currentQueryParams;
};

/**
 * Kept outside the hook so that the entries stay the same objects between renders and do not
 * restart the effects.
 */
const FACETS = {
  hullShape: hull('Deep V', 'Flat Bottom'),
  hullMaterial: hull('Fiberglass', 'Aluminum'),
};

// Each row holds a title, the starting state, the facets and the state expected at the end.
// "twin-keel" is not among the facets but still becomes words, and "Wood" goes because only
// Fiberglass and Aluminum are offered.
test.each<[string, FilterState, SearchFacets | undefined, FilterState]>([
  [
    'slugs of shapes become headings',
    { hullShape: 'deep-v,twin-keel' },
    FACETS,
    { hullShape: 'Deep V,Twin Keel' },
  ],
  ['headings stay', { hullShape: 'Deep V' }, FACETS, { hullShape: 'Deep V' }],
  [
    'a shape rules out materials',
    { hullShape: 'Deep V', hullMaterial: 'fiberglass, Wood' },
    FACETS,
    { hullShape: 'Deep V', hullMaterial: 'Fiberglass' },
  ],
  [
    'materials that are offered stay as written',
    { hullShape: 'Deep V', hullMaterial: 'fiberglass' },
    FACETS,
    { hullShape: 'Deep V', hullMaterial: 'fiberglass' },
  ],
  [
    'without a shape every material stays',
    { hullMaterial: 'Wood' },
    FACETS,
    { hullMaterial: 'Wood' },
  ],
  [
    'nothing changes before an answer',
    { hullShape: 'deep-v', hullMaterial: 'Wood' },
    undefined,
    { hullShape: 'deep-v', hullMaterial: 'Wood' },
  ],
])('%s', async (_, start, facets, state) => {
  const { result } = await renderHook(() => useHullValues(start, facets));
  expect(result.current).toEqual(state);
});

test('the pickers offer what the answer holds, "Other" last', async () => {
  // Models stay grouped under their make and reach the picker as the same records.
  const makeModel = [{ value: 'Scout', model: [{ value: '195' }] }];
  const facets = {
    make: [{ value: 'Scout' }],
    makeModel,
    hullMaterial: hull('Wood', 'Other', 'Aluminum'),
  };
  const { result } = await renderHook(() => useDropDownOptions(facets));
  // There is no hullShape facet here, so its list is empty rather than undefined.
  expect(result.current.filterOptions).toEqual({
    makeOptions: ['Scout'],
    modelOptions: makeModel,
    hullOptions: ['Aluminum', 'Wood', 'Other'],
    hullShapeOptions: [],
  });
});

test('hull values are counted as slugs', async () => {
  const searchParams = { hullShape: 'Deep V', hullMaterial: 'Fiberglass/Composite' };
  const { result } = await renderHook(() => useSearchFilterQueryParams({ searchParams }));
  // Matches only the named fields, since the defaults add others. The distance is not in
  // searchParams, so "200" comes from those defaults.
  expect(result.current).toMatchObject({
    hullShape: 'deep-v',
    hullMaterial: 'fiberglass-composite',
    distance: '200',
  });
});
