/*
 * Checks in a single query which values a saved search keeps, drops or rewrites.
 */
import { toSavedSearchOptions } from './savedSearchOptions';

// Three entries must disappear: the currency, the blank zip code and the nested `bodyParams`,
// which is an object and not a plain value.
test('a search is saved as it was sent, with names as people write them', () => {
  const query = {
    price: '-500000',
    draft: '0-2',
    city: 'Miami',
    lat: '25.7',
    distance: '200mi',
    multiFacetedMakeModel: '["smith %26 sons"]',
    dealerName: 'Bay Boats',
    currency: 'USD',
    zip: '',
    bodyParams: { safety: {} },
  };
  expect(toSavedSearchOptions(query)).toEqual({
    price: '-500000',
    draft: '0-2',
    city: 'Miami',
    lat: '25.7',
    distance: '200mi',
    multiFacetedMakeModel: '["smith & sons"]',
    dealerName: 'Bay Boats',
  });
});
