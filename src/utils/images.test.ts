/*
 * Checks the image helpers with small tables of input and expected result, covering address
 * rewriting, the choice of photos, the https test and the start index.
 */
import {
  getImageSourceObjects,
  getSafeInitialIndex,
  IMAGE_SIZES,
  isSecuredMediaUrl,
  normalizeBoatImageUrl,
} from './images';

const { GALLERY_THUMB, LIST_ITEM } = IMAGE_SIZES;
/**
 * The query that `LIST_ITEM` leads to, in the order in which the parameters are appended.
 */
const asked = 'w=800&exact=&ratio=default&format=webp';

// In the third row both `w` values and the old `format` go, while `v=2` stays in front of the new
// size.
test.each([
  ['https://img.test/1.jpg', `https://img.test/1.jpg?${asked}`],
  [' https://img.test/1.jpg ', `https://img.test/1.jpg?${asked}`],
  ['https://img.test/1.jpg?w=300&v=2&format=jpg&w=9', `https://img.test/1.jpg?v=2&${asked}`],
  ['/img/1.jpg', ''],
  ['no address', ''],
  ['  ', ''],
  [undefined, ''],
])('%j on a list card: %s', (address, expected) => {
  expect(normalizeBoatImageUrl(address, LIST_ITEM)).toBe(expected);
});

// Three entries go in and one comes out: `external` is no photo and the last has no address.
// `IMAGE` matches in capitals, and the height `abc` becomes 0.
test('a gallery holds the photos that have an address', () => {
  const uri = 'https://img.test/1.jpg';
  const media = [
    { mediaType: 'IMAGE', uri, width: '1200', height: 'abc' },
    { mediaType: 'external', uri },
    { mediaType: 'image' },
  ];
  expect(getImageSourceObjects(media, GALLERY_THUMB)).toEqual([
    {
      mediaType: 'image',
      uri,
      width: 1200,
      height: 0,
      source: { uri: `${uri}?w=800&exact=&ratio=3%3A2&format=webp` },
    },
  ]);
  expect(getImageSourceObjects(undefined, GALLERY_THUMB)).toEqual([]);
});

test('only encrypted addresses are secured media', () => {
  expect(['https://a.test', 'http://a.test', 'HTTPS://a.test'].map(isSecuredMediaUrl)).toEqual([
    true,
    false,
    false,
  ]);
});

// Index 7 of 3 pictures is cut to the last one, 2; NaN and an empty list both give 0.
it.each([
  [7, 3, 2],
  [1, 3, 1],
  [NaN, 3, 0],
  [2, 0, 0],
])('opens at %s of %s pictures: %s', (index, length, start) => {
  expect(getSafeInitialIndex(index, Array.from({ length }))).toBe(start);
});
