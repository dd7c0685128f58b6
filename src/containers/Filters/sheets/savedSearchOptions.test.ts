import {
  convertProcessedQueryToSelectedOptions,
  convertSearchParamsToSelectedOptions,
} from './savedSearchOptions';

test.each([
  [{ yearMin: '2005', yearMax: '2015' }, { year: '2005-2015' }],
  [{ yearMin: '2005', yearMax: '' }, { year: '2005' }],
  [{ yearMin: '', yearMax: '2015' }, { year: '-2015' }],
  [
    { hullMaterial: 'Fiberglass/Composite', hullShape: '' },
    { hullMaterial: 'fiberglass-composite' },
  ],
  [
    { page: 1, zip: '', condition: undefined, useMultiFacetedFacets: true },
    { page: 1, useMultiFacetedFacets: true },
  ],
])('from the filters %j', (params, options) =>
  expect(convertSearchParamsToSelectedOptions(params)).toEqual(options),
);

test('from a search that was sent: what is known, with names as people write them', () => {
  const query = {
    price: '-500000',
    city: 'Miami',
    lat: '25.7',
    distance: '200mi',
    multiFacetedMakeModel: '["smith %26 sons"]',
    currency: 'USD',
    country: 'US',
    zip: '',
    bodyParams: { safety: {} },
  };
  expect(convertProcessedQueryToSelectedOptions(query)).toEqual({
    price: '-500000',
    city: 'Miami',
    lat: '25.7',
    distance: '200mi',
    multiFacetedMakeModel: '["smith & sons"]',
  });
});
