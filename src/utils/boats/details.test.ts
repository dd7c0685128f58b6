/*
 * Checks how the parts of a details record become display text: engines, measured dimensions,
 * engine figures, address and the fields for the header. Most cases are about gaps, that is, which
 * missing or zero values vanish, which stay and which get a fallback.
 */
import { Systems } from '@/constants/units';

import {
  formatBoatDetails,
  formatBoatEngines,
  formatBoatLocation,
  formatBoatRatings,
  normalizeBoatDetails,
} from './details';

test('an engine block has a line for each value that is set', () => {
  // Zero hours and a false flag count as not set and get no line, while an empty engine still
  // keeps its numbered header.
  const engine = { make: 'Yamaha', power: 350, hours: 0, foldingPropeller: false };
  expect(formatBoatEngines([engine, {}], Systems.Imperial)).toEqual([
    { header: 'Engine 1', data: ['Engine Make: Yamaha', 'Total Power: 350 hp'] },
    { header: 'Engine 2', data: [] },
  ]);
  expect(formatBoatEngines(undefined, Systems.Imperial)).toBeUndefined();
});

test('measures carry the unit of their kind, other items stay as they are', () => {
  const material = { title: 'Hull Material', value: 'Steel', icon: 'hull' };
  const data = [
    { title: 'Beam', value: 2.6 },
    { title: 'Dry Weight', value: 900 },
    { title: 'Max Speed', value: 60 },
    { title: 'Range', value: 300 },
    material,
  ];
  // The titles decide the unit, one for each kind: length, weight, speed and range. Hull Material
  // belongs to none, so that item must come back with its icon.
  const sections = [{ section: 'Dimensions', subSections: [{ header: 'Hull', data }] }];
  const [section] = formatBoatDetails(sections, Systems.Metric);

  expect(section?.section).toBe('Dimensions');
  expect(section?.subSections?.[0]?.data).toEqual([
    { title: 'Beam', value: '2.6 m' },
    { title: 'Dry Weight', value: '900 kg' },
    { title: 'Max Speed', value: '60 kmh' },
    { title: 'Range', value: '300 km' },
    material,
  ]);
});

// An empty record gives no figures at all, but one with just an id counts zero engines. The hours
// come from the first engine alone, so the 5 hours of a second engine do not show.
test.each([
  [undefined, {}],
  [{}, {}],
  [{ id: 1 }, { engines: 0, engineHours: 'N/A' }],
  [{ engines: [{ power: 300 }, { hours: 5 }] }, { engines: 2, engineHours: 'N/A' }],
  [{ engines: [{ hours: 120 }] }, { engines: 1, engineHours: 120 }],
])('engine figures of %j', (boat, expected) => {
  expect(formatBoatRatings(boat)).toEqual(expected);
});

test('the address leaves out what is missing', () => {
  const address = { city: 'Stuart', zip: '34994', country: 'US' };
  expect(formatBoatLocation({ location: { address } })).toEqual({
    address: 'Stuart, 34994',
    country: 'US',
  });
  // Without a location both texts are empty and not undefined.
  expect(formatBoatLocation({})).toEqual({ address: '', country: '' });
});

// A price of 0 stays the number 0 instead of becoming a text, a monthly rate of 0 becomes '0', and
// the picture is the first medium even if that is a video.
test.each([
  [{}, { length: '', img: '', price: undefined, monthlyPayment: undefined, owner: undefined }],
  [
    { lengths: { nominal: 32, unit: 'ft' }, price: 98500 },
    { length: '32 ft', price: '$98,500' },
  ],
  [
    { lengths: { nominal: 32 }, price: 0 },
    { length: '32 ', price: 0 },
  ],
  [{ monthlyRate: { price: 0 } }, { monthlyPayment: '0' }],
  [
    { media: [{ mediaType: 'video', uri: 'https://img.test/1.jpg' }] },
    { img: 'https://img.test/1.jpg' },
  ],
])('details of %j', (boat, expected) => {
  expect(normalizeBoatDetails({ id: 1, ...boat })).toMatchObject(expected);
});

test('only the known fields of the owner are handed on', () => {
  const owner = { name: 'Dora', taxNumber: '1' };
  // The fields that the owner lacks are present as undefined, which toEqual overlooks; taxNumber
  // would make it fail.
  expect(normalizeBoatDetails({ id: 1, owner }).owner).toEqual({ name: 'Dora' });
});
