/*
 * Checks which listings the schema accepts and which message it gives for the others. Every case
 * changes one or two fields of a listing that passes, so any message comes from that change.
 */
import { editListingSchema } from './schema';

const VALID = {
  price: 0,
  length: 32,
  hullMaterial: 'fiberglass',
  country: 'US',
  city: 'Miami',
  state: 'FL',
  zip: '33101',
  description: '<p>Clean boat.</p>',
  images: [{ id: '1', uri: 'https://photos.test/1.jpg' }],
};

/**
 * A listing that passes has no `error`, which gives an empty list.
 */
const messagesFor = (change: object) =>
  editListingSchema
    .safeParse({ ...VALID, ...change })
    .error?.issues.map(({ message }) => message) ?? [];

// The long description has 6,000 letters of text but several times that in markup, so it passes
// only if tags are not counted.
test.each([
  [{}],
  [{ zip: '12345-6789' }],
  [{ zip: '123 45' }],
  [{ description: `<p>${'<b>a</b>'.repeat(6000)}</p>` }],
  [{ youtubeUrl: '  https://www.youtube.com/watch?v=abc_123&t=5 ' }],
  [{ youtubeUrl: 'HTTPS://youtu.be/abc' }],
  [{ youtubeUrl: '   ' }],
  [{ maxSpeed: null, engines: [{}] }],
])('%j can be saved', (change) => {
  expect(messagesFor(change)).toEqual([]);
});

// Comparing with a one-item list also proves that no second rule complains: "1234a" has an allowed
// length and fails on its letter alone.
test.each([
  [{ price: null }, 'Price is required'],
  [{ length: -1 }, 'Length must be greater than or equal to 0'],
  [{ city: ' ' }, 'City is required'],
  [{ state: undefined }, 'State is required'],
  [{ zip: '12' }, 'Zip code must be between 3 and 10 digits'],
  [{ zip: '1234a' }, 'Zip code must contain only numbers, spaces, and hyphens'],
  [{ images: [] }, 'At least one image is required'],
  [{ description: `<p>${'a'.repeat(6001)}</p>` }, 'Description cannot exceed 6,000 characters'],
  [{ galleyEquipment: 'a'.repeat(6001) }, 'Galley Equipment cannot exceed 6,000 characters'],
  [{ youtubeUrl: 'https://www.youtube.com/watch?v=' }, expect.stringContaining("isn't valid")],
  [{ youtubeUrl: 'https://www.youtube.com/feed' }, expect.stringContaining("isn't valid")],
])('%j is refused', (change, message) => {
  expect(messagesFor(change)).toEqual([message]);
});
