/*
 * Checks the order in which `getIsFsboSeller` decides: the server's flag, then an active listing,
 * then false when there is no answer.
 */
import { getIsFsboSeller, type UserListingsResponse } from './ownListings';

const answer = (status: string, isSeller?: boolean | null): UserListingsResponse => ({
  listings: [{ id: '1', status }],
  packages: {},
  isSeller,
});

test.each([
  ['the server knows better', answer('active', false), false],
  ['no verdict, one boat for sale', answer('active', null), true],
  ['no verdict, none for sale', answer('inactive'), false],
  ['no answer yet', undefined, false],
])('%s', (_case, listings, isSeller) => {
  expect(getIsFsboSeller(listings)).toBe(isSeller);
});
