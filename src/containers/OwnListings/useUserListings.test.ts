import type { UserListing } from '@/queries/ownListings';

import { toListingCard } from './useUserListings';

const LISTING: UserListing = {
  id: '1001',
  status: 'active',
  price: { amount: 100_000, currency: 'USD' },
  date: { expiry: '2027-03-05T12:00:00Z' },
  location: { city: 'Miami', countrySubDivisionCode: 'FL' },
  owner: { displayName: 'Sam' },
  media: [{ mediaType: 'image', externalUrl: 'https://photos.test/1.jpg' }],
  boat: { year: 2019, make: 'Sea Ray', model: 'Sundancer 320' },
};

test('a listing reads like its boat', () => {
  expect(toListingCard(LISTING, 'Premium')).toMatchObject({
    title: '2019 Sea Ray Sundancer 320',
    price: '$100,000',
    expiresAt: 'Mar 5, 2027',
    location: 'Miami, FL',
    image: 'https://photos.test/1.jpg',
    tier: 'Premium',
  });
});

test.each([
  ['hidden', { amount: 5, currency: 'USD', hide: true }, 'Request price'],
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
