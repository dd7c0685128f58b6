/*
 * Runs listing records through the card conversion, singly and as a list. One full listing serves
 * as the base, and the cases take away or hide parts of it to show the fallbacks. The list cases
 * also cover the loan figures and a record that cannot be read.
 */
import { crashReports } from '@/platform/crashReports';

import { normalizeResult, normalizeResultsAsync } from './cards';
import type { ListingApiRecord } from './types';

const photo = 'https://img.test/1.jpg';
const resized = `${photo}?w=800&exact=&ratio=default&format=webp`;

/**
 * The external medium comes first on purpose: the picture has to skip it, and then prefer the
 * original's address to the smaller uri.
 */
const listing: ListingApiRecord = {
  id: 1002,
  make: 'Cobalt',
  specifications: { dimensions: { lengths: { nominal: { ft: 32, m: 9.75 } } } },
  media: [
    { mediaType: 'external', uri: 'https://video.test' },
    { mediaType: 'image', original: { url: photo }, uri: 'https://img.test/small.jpg' },
  ],
  price: { type: { amount: { USD: 98500 } } },
  location: { address: { city: 'Stuart', state: 'FL' } },
  owner: { id: 601, name: 'Harbor Sample Sales' },
  contact: { phone: '555' },
};

test('a listing becomes the record of a card', async () => {
  // The unit 'm' selects 9.75 from the nominal lengths, and $98,500 is above the 50,000 limit,
  // hence 240 months.
  expect(await normalizeResultsAsync([listing], { length: 'm', rate: '7.49' })).toEqual([
    expect.objectContaining({
      id: 1002,
      length: '9.75 m',
      img: resized,
      price: '$98,500',
      location: 'Stuart, FL',
      broker: 'Harbor Sample Sales',
      ownerId: 601,
      phone: '555',
      attributes: [],
      priceAsNumber: { value: 98_500_000, multiplier: 1000, currency: 'USD', symbol: '$' },
      monthlyPayment: '$793',
      monthlyPaymentConditions: { termInMonths: 240, rateInPercentage: 7.49 },
    }),
  ]);
});

test('what a listing lacks takes its fallback', () => {
  const { length, img, price, location, broker } = normalizeResult({ length: 'ft' })({ id: 1 });
  // toEqual ignores keys that are undefined, so img, location and broker pass here by being unset.
  expect({ length, img, price, location, broker }).toEqual({
    length: '',
    price: 'Request a Price',
  });
});

// A photo with an unusable address gives an empty text, while a listing without a photo gives
// undefined.
test.each([
  [[{ mediaType: 'image', uri: photo }], resized],
  [[{ mediaType: 'image', uri: '/1.jpg' }], ''],
  [[{ mediaType: 'external', uri: photo }], undefined],
])('card picture of %j', (media, img) => {
  expect(normalizeResult({ length: 'ft' })({ id: 1, media }).img).toBe(img);
});

test('a hidden price gives no figures; without a rate there is no payment', async () => {
  const hidden = { ...listing, price: { ...listing.price, hidden: true } };
  const [first, second] = await normalizeResultsAsync([hidden, listing], {
    length: 'ft',
    rate: '',
  });
  expect(first?.price).toBe('Request a Price');
  expect(first?.priceAsNumber).toBeUndefined();
  expect(second?.priceAsNumber?.value).toBe(98_500_000);
  // An empty rate parses to NaN, so the listing comes back with its numeric price but no payment.
  expect(second?.monthlyPayment).toBeUndefined();
});

test('one unreadable record is reported and does not cost the others', async () => {
  const report = jest.spyOn(crashReports, 'recordError').mockResolvedValue();
  // Reading a field of null throws, whereas { id: 1 } is complete enough because the other fields
  // are optional.
  const records = [{ id: 1 }, null, listing] as ListingApiRecord[];
  const boats = await normalizeResultsAsync(records, { length: 'ft', rate: '7' });
  expect(boats.map(({ id }) => id)).toEqual([1, 1002]);
  expect(report).toHaveBeenCalledTimes(1);
});
