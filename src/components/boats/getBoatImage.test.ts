/*
 * Checks which address wins when a listing has several pictures, and that a listing without any
 * gives `null`.
 */
import { getBoatImage } from './getBoatImage';

const IMG = 'https://pictures.example/img.jpg';
const OWN = 'https://pictures.example/own.jpg';

// `media` takes a different shape from case to case: an object, a list, a plain string or nothing.
test.each([
  ['the one picture before the list image', { media: { uri: OWN }, img: IMG }, OWN],
  ['the list image before a list of pictures', { media: [{ url: OWN }], img: IMG }, IMG],
  ['the first of a list', { media: [{ url: OWN }, { url: IMG }] }, OWN],
  ['an address alone', { media: OWN }, OWN],
  ['nothing for an empty list', { media: [] }, null],
  ['nothing without pictures', {}, null],
])('a card shows %s', (_what, boat, address) => {
  expect(getBoatImage(boat)).toBe(address);
});
