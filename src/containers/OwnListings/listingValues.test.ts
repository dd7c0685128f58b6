/*
 * Checks how a server listing becomes form values, and that an untouched form sends back no more
 * than it should. Most cases build a partial listing with valuesOf and compare only the fields
 * they are about. One feeds the result on into transformFormDataToPayload, which ties the reading
 * and the writing side together: a change to how either treats empty values can break it.
 */
import type { ValidListing } from '@packages/seller';
import type { AxiosResponse } from 'axios';

import type { ListingDetailsResponse, UserListing } from '@/queries/ownListings';
import { readAnswer } from '@/utils/http/answers';

import { transformFormDataToPayload } from './listingPayload';
import { toFormValues } from './listingValues';

/**
 * The spread comes last, so a case may replace the default id and status. The casts let a case
 * give only the parts it needs.
 */
const valuesOf = (listing: object, bought?: object) =>
  toFormValues({
    listing: { id: '1', status: 'active', ...listing } as UserListing,
    package: bought as ListingDetailsResponse['package'],
  });

test('an empty answer gives a form that can be filled in', () => {
  expect(valuesOf({})).toMatchObject({
    title: '',
    activeUntil: '',
    price: null,
    description: '',
    images: [],
    engines: [],
    fuelCapacity: undefined,
    loa: undefined,
  });
});

// readAnswer has to run before toFormValues here: the defaults used for reading a listing apply to
// undefined, not to null.
test('what the backend writes as null is left out', () => {
  const data = {
    listing: {
      id: '1',
      status: 'active',
      location: { city: null, postalCode: null },
      price: { amount: 5, currency: null },
      boat: {
        specifications: {
          dimensions: { length: { nominal: { value: 32, unit: null } } },
          engines: [{ make: null, fuelType: null, power: { value: null } }],
        },
        mainDescriptions: [{ title: 'Accommodations', description: null }],
      },
    },
    package: null,
  };
  const answer = readAnswer({ data, config: {} } as AxiosResponse);
  // Price and length are filled in above because toFormValues itself writes null for those two
  // when they are missing.
  expect(JSON.stringify(toFormValues(answer.data))).not.toContain('null');
});

// The third case pairs an empty text with the number 0, because a measurement of 0 is read as not
// given.
test.each([
  ['missing', undefined, undefined],
  ['empty', '', ''],
  ['0', '', 0],
])(
  'what is %s on the server is not sent by a form that nobody has touched',
  (_case, text, value) => {
    const measure = { value, unit: 'ft' };
    const tanks = [{ capacity: measure }];
    // The only medium is a link, so the form has no photos; with no engines either, both lists are
    // left out of the body.
    const values = valuesOf({
      media: [{ mediaType: 'external', url: text }],
      boat: {
        hin: text,
        name: text,
        designerName: text,
        hull: { material: 'steel' },
        performance: { maxHullSpeed: measure, cruisingSpeed: measure },
        specifications: {
          dimensions: { length: { overall: measure }, beam: measure, maxBridgeClearance: measure },
          tanks: { fuel: tanks, holding: tanks, freshWater: tanks },
          engines: [],
        },
      },
    });
    const { listing } = transformFormDataToPayload(values as ValidListing);
    // The round trip through JSON shows what would travel: undefined fields vanish, while null and
    // empty texts remain. The required fields are therefore still listed here, but hin, boatName,
    // the measurements and the video are not.
    expect(JSON.parse(JSON.stringify(listing))).toEqual({
      description: '',
      price: null,
      length: null,
      city: '',
      countrySubDivisionCode: '',
      postalCode: '',
      countryCode: '',
      hullMaterial: 'Steel',
    });
  },
);

// Guards against number fields that hold text and text fields that hold numbers, in both
// directions: the amount '98500' has to become 98500, and the postal code 33101 has to become
// '33101'.
test('numbers that come as texts, and texts that come as numbers, can be saved', () => {
  const engine = { model: 150, hours: '120', configuration: 1, fuelType: 2 };
  const listing = {
    price: { amount: '98500', currency: 840 },
    location: { postalCode: 33101 },
    media: [{ mediaType: 'image', externalUrl: 'https://photos.test/1.jpg', width: '1200' }],
    boat: { name: 42, specifications: { engines: [engine] } },
  };
  const values = valuesOf(listing, { localName: 7 });
  expect(values).toMatchObject({
    price: 98500,
    priceCurrency: '840',
    packageName: '7',
    zip: '33101',
    images: [{ width: 1200 }],
    boatName: '42',
    engines: [{ engineModel: '150', engineHours: 120, engineType: '1', fuelType: '2' }],
  });
});

test('tanks are added up, in the unit of the first', () => {
  const tank = (value: number | string | undefined, unit: string) => ({
    capacity: { value, unit },
  });
  // The third tank has no value, so it adds nothing and its differing unit does not matter: 100 +
  // 50 = 150 gal.
  const fuel = [tank(100, 'gal'), tank('50', 'gal'), tank(undefined, 'l')];
  // Plain addition gives 30.299999999999997; the expected 30.3 depends on the rounding.
  const holding = [tank(10.1, 'gal'), tank(20.2, 'gal')];
  const values = valuesOf({ boat: { specifications: { tanks: { fuel, holding } } } });
  expect(values).toMatchObject({
    fuelCapacity: 150,
    fuelCapacityUnit: 'gal',
    holdingTankCapacity: 30.3,
  });
});

test('of a text in several languages the English one is edited', () => {
  const title = 'Accommodations';
  const french = { title, language: 'fr', description: 'Quatre couchettes' };
  const english = { title, language: 'en', description: 'Sleeps four' };
  const read = (mainDescriptions: object[]) =>
    valuesOf({ boat: { mainDescriptions } }).accommodations;
  // French comes first in the list, so this fails if the order decides instead of the language.
  expect(read([french, english])).toBe('Sleeps four');
  expect(read([french])).toBe('Quatre couchettes');
});

test('the first photo is the cover, and the first link the video', () => {
  const photo = (url: string) => ({ mediaType: 'image', externalUrl: url, original: { url } });
  const video = (url: string) => ({ mediaType: 'external', url });
  // A video and a PDF lie among the photos on purpose: the cover is the first photo, not the first
  // medium.
  const media = [
    video('v1'),
    photo('p1'),
    { mediaType: 'pdf', url: 'x' },
    photo('p2'),
    video('v2'),
  ];
  const { images, youtubeUrl } = valuesOf({ media });
  expect(images.map(({ uri, isCover }) => [uri, isCover])).toEqual([
    ['p1', true],
    ['p2', false],
  ]);
  expect(youtubeUrl).toBe('v1');
});

test('a photo does not take over the id of the one that lay in its place before', () => {
  const idsOf = (...urls: string[]) =>
    valuesOf({
      media: urls.map((externalUrl) => ({ mediaType: 'image', externalUrl })),
    }).images.map(({ id }) => id);
  const before = idsOf('p1', 'p2', 'p3');
  // Before, p2 lay second and had the id p2-1; once p1 is gone it is p2-0, which no earlier photo
  // had. An id made of the index alone would repeat.
  expect(before).not.toContain(idsOf('p2', 'p3')[0]);
  // The same address twice gives p1-0 and p1-1, so the address alone would not do either.
  expect(new Set(idsOf('p1', 'p1')).size).toBe(2);
});
