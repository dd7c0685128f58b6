/*
 * Builds five sample accounts: a buyer with likes and searches, a seller, one not yet confirmed,
 * one that signs in through a provider, and one with nothing filled in. Times are counted back
 * from the given moment, so likes and searches have the same age whenever the sandbox starts.
 */
import { type Account, type SavedSearch, emptyAccount } from './account.ts';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;
const PASSWORD = 'Passw0rd1';

export function sampleAccounts(now: Date): Account[] {
  // Boat 1002 was liked one day ago and 1010 four days ago, which puts the newest first, as the
  // like routes expect.
  const likes = [1002, 1006, 1007, 1010].map((boatId, index) => ({
    boatId,
    time: now.getTime() - (index + 1) * DAY,
  }));
  // The number is both the contact id and the last three digits of the sub, so it must have three
  // digits to keep the form of a UUID. The values come last and override the defaults, even with
  // undefined: that is how the Google account ends up without a password.
  const person = (number: number, email: string, values: Partial<Account>): Account => ({
    ...emptyAccount(`00000000-0000-4000-8000-000000000${number}`, email, number),
    password: PASSWORD,
    confirmed: true,
    ...values,
  });
  return [
    person(501, 'bella.buyer@test.example', {
      firstname: 'Bella',
      lastname: 'Testbuyer',
      phone: '5550101111',
      address: { street: '2 Sample Street', street2: '', city: 'Miami', state: 'FL', zip: '33101' },
      likes,
      searches: sampleSearches(now),
    }),
    person(502, 'sam.seller@test.example', {
      firstname: 'Sam',
      lastname: 'Testseller',
      phone: '5550101234',
      address: { street: '5 Sample Pier', street2: '', city: 'Miami', state: 'FL', zip: '33101' },
    }),
    person(503, 'una.pending@test.example', { confirmed: false }),
    person(504, 'gil.google@test.example', {
      firstname: 'Gil',
      lastname: 'Testgoogle',
      provider: 'Google',
      password: undefined,
      address: undefined,
    }),
    person(505, 'nora.new@test.example', {}),
  ];
}

function sampleSearches(now: Date): SavedSearch[] {
  // The rows differ in form on purpose of coverage: filters in a body, coordinates, and lists of
  // makes and classes joined by a bar.
  const rows: { name: string; fields: Record<string, string>; bodyParams?: unknown }[] = [
    {
      name: 'Bay boats',
      fields: { condition: 'used', distance: '200', sort: 'price-asc', zip: '33101' },
      bodyParams: { safety: { seatingCapacity: { gt: 4 } } },
    },
    {
      name: 'Near me',
      fields: { distance: '100', lat: '27.2', lon: '-80.25', sort: 'proximity-asc' },
    },
    {
      name: 'Old form',
      fields: { condition: 'used' },
      bodyParams: { specifications: { beam: { value: { gt: 8 }, unit: 'ft' } } },
    },
    {
      name: 'Makes',
      fields: {
        multiFacetedBoatTypeClass:
          '["power",["power-center"]]|["power",["power-cruiser"]]|["sail"]',
        multiFacetedMakeModel: '["sea-ray"]|["boston-whaler"]|["cobalt"]',
      },
    },
  ];
  // Ids run from 7 to 10 and dates from 40 down to 10 days ago, so the oldest comes first.
  // Encoding the values keeps "&" and "=" as separators only. A row without bodyParams gets no
  // such key at all.
  return rows.map(({ name, fields, bodyParams }, index) => ({
    id: `${index + 7}`,
    type: 'boats',
    name,
    savedDate: new Date(now.getTime() - (40 - index * 10) * DAY).toISOString(),
    search: {
      path: Object.entries(fields)
        .map(([key, value]) => `${key}=${encodeURIComponent(value)}`)
        .join('&'),
      ...(bodyParams !== undefined && { bodyParams }),
    },
  }));
}
