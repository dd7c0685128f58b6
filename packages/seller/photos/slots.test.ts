/*
 * Checks the arithmetic of the photo grid without rendering: finding the nearest slot, holding a
 * dragged photo inside the grid and moving an item in a list.
 */
import { getCell, getNearestSlot, keepInGrid, moveItem } from './slots';

const GRID = { width: 324, gap: 8 };

test('a photo takes the slot that it lies nearest to', () => {
  const count = 5;
  for (let slot = 0; slot < count; slot += 1) {
    const { x, y, width, height } = getCell(slot, GRID);
    expect(getNearestSlot({ x, y }, count, GRID)).toBe(slot);
    // A shift of 40% of a cell is less than halfway to a neighbour, so the slot must not change.
    expect(getNearestSlot({ x: x + width * 0.4, y: y - height * 0.4 }, count, GRID)).toBe(slot);
  }
});

test.each([
  ['above the grid', 0, -500, 0],
  ['beside the last column', 900, 0, 1],
  ['below the last photo', 200, 2000, 4],
])('a photo dragged %s stays in it, over a slot', (_case, x, y, slot) => {
  // At x 200 and y 2000 the answer is 4, the last of five photos, as no slot follows it.
  const place = keepInGrid({ x, y }, 5, GRID);
  expect(getNearestSlot(place, 5, GRID)).toBe(slot);
  expect(place.y).toBe(getCell(slot, GRID).y);
});

test('the photos between move on by one', () => {
  // The target is the index after removal: without A the list is B, C, D, and A goes in at 2.
  expect(moveItem(['A', 'B', 'C', 'D'], 0, 2)).toEqual(['B', 'C', 'A', 'D']);
  expect(moveItem(['A', 'B', 'C', 'D'], 3, 0)).toEqual(['D', 'A', 'B', 'C']);
});
