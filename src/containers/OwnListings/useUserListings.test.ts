/** @jest-environment ./jest/sandboxEnvironment.js */
import { renderHook, waitFor } from '@testing-library/react-native';

import { testDoor } from '@/platform/testDoor';
import type { UserListing } from '@/queries/ownListings';

import { AppState, queryClient } from '../../../jest/AppState';
import { sandbox, signInAs } from '../../../jest/sandbox';
import { toListingCard, useUserListings } from './useUserListings';

/**
 * A complete listing that the tests spread and override. Its expiry has a time but no zone, which
 * JavaScript reads as local time, so the expected day holds in whatever zone the tests run.
 */
const LISTING: UserListing = {
  id: '1001',
  status: 'active',
  price: { amount: 100_000, currency: 'USD' },
  date: { expiry: '2027-03-05T12:00:00' },
  location: { city: 'Miami', countrySubDivisionCode: 'FL' },
  owner: { displayName: 'Sam' },
  media: [{ mediaType: 'image', externalUrl: 'https://photos.test/1.jpg' }],
  boat: { year: 2019, make: 'Sea Ray', model: 'Sundancer 320' },
};

test('a listing reads like its boat', () => {
  // The capital in 'Active' proves that the card's status is put in lower case.
  expect(toListingCard({ ...LISTING, status: 'Active' }, 'Premium')).toMatchObject({
    status: 'active',
    title: '2019 Sea Ray Sundancer 320',
    price: '$100,000',
    expiresAt: 'Mar 5, 2027',
    location: 'Miami, FL',
    image: 'https://photos.test/1.jpg',
    tier: 'Premium',
  });
});

// Each row replaces the whole price. '5,000' must lose its comma before it is parsed, and '??' is
// no well-formed currency code, so Intl throws and the fallback joins code and number without
// grouping.
test.each([
  ['hidden', { amount: 5, currency: 'USD', hide: true }, 'Request price'],
  ['sent as a text', { amount: '5,000', currency: 'USD' }, '$5,000'],
  ['never named', { currency: 'USD' }, 'Request price'],
  ['in a currency that nobody knows', { amount: 5000, currency: '??' }, '?? 5000'],
])('a price that is %s', (_case, price, text) => {
  expect(toListingCard({ ...LISTING, price }).price).toBe(text);
});

test('a listing with hardly anything still has a card', () => {
  expect(toListingCard({ id: '1', status: 'draft' })).toMatchObject({
    title: '',
    location: '',
    image: undefined,
    expiresAt: undefined,
  });
});

// The columns are the account, its count of active listings, the text sent as user property, and
// the views by card. The first account has three cards but one active listing; undefined marks a
// card without views.
test.each([
  ['sam.seller@test.example', 1, 'true', [987, 42, undefined]],
  ['nora.new@test.example', 0, 'false', []],
])('%s has %i active listings, a seller: %s', async (email, active, isSeller, views) => {
  // Server data, cached queries and recorded calls are emptied before signing in, so that no row
  // sees what another left.
  await sandbox.reset();
  queryClient.clear();
  testDoor.reset();
  await signInAs(email);
  const { result } = await renderHook(useUserListings, { wrapper: AppState });
  await waitFor(() =>
    expect(testDoor.calls('firebase.setUserProperty').map(({ args }) => args)).toEqual([
      ['fsbo_seller', isSeller],
    ]),
  );
  expect(result.current.activeListingLength).toBe(active);
  // A second wait, because the figures come from queries of their own that start only once the
  // listings are there.
  await waitFor(() =>
    expect(result.current.listingData.map(({ analytics }) => analytics?.views)).toEqual(views),
  );
});
