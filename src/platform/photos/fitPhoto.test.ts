/*
 * Checks the centred crop at 4:3: a height of 900 allows a width of 1200, so a width of 2000 loses
 * 400 on either side.
 */
import { middle } from './fitPhoto';

test.each([
  ['a wide photo loses its sides', { width: 2000, height: 900 }, { x: 400, y: 0, width: 1200 }],
  [
    'a tall photo loses top and bottom',
    { width: 1200, height: 2000 },
    { x: 0, y: 550, height: 900 },
  ],
  [
    'a photo of the right shape stays whole',
    { width: 400, height: 300 },
    { x: 0, y: 0, width: 400 },
  ],
])('%s', (_name, photo, expected) => {
  expect(middle(photo, 4 / 3)).toMatchObject(expected);
});
