/*
 * Draws a motor yacht with a swimming-level platform at the stern, a saloon, and a bridge under a
 * hardtop. Parts are prepared first as strings or profiles and then joined from far to near, with
 * the seat and screens between the two hardtop posts. The width functions place walls, windows and
 * stripe on the same surface.
 */
import { band, deck, drawHull, edging, hullWindow, rail } from '../hull.ts';
import { block, plate, roundedPlan } from '../solids.ts';
import type { Flat } from '../stage.ts';
import type { Design } from './design.ts';
import { aftDoors, antenna, frontPanes, radar, seat, windows } from './fittings.ts';

const hull = {
  length: 62,
  beam: 16.5,
  freeboard: [5.2, 6.6, 9],
  rake: 8,
  flare: 0.7,
  fullUpTo: 0.42,
  transom: 0.93,
} as const;

const saloonWidth = (x: number) => 6.9 - Math.max(0, x - 30) * 0.13;
/**
 * Half the width: 5.9 up to x 26, then down to 4.54 at the front foot, 34.5.
 */
const bridgeWidth = (x: number) => 5.9 - Math.max(0, x - 26) * 0.16;

/** Motor yachts with a saloon and an open bridge above it. */
export const yacht: Design = {
  hull,
  moves: 'planes',
  helm: 'dashboard',
  seats: 'saloon',
  draw: (stage, { look, variant }) => {
    const platform = plate(stage, roundedPlan(-4.6, 0.4, 7, 1.2), 1.7, 0.6, look.trim);
    const saloon: Flat[] = [
      [13, 5.8],
      [48, 7.6],
      [45, 8.8],
      [38.5, 11.4],
      [34, 13.2],
      [13, 13.2],
    ];
    // Rests on the saloon top at 13.2 and reaches aft to x 9, four units beyond the saloon wall.
    const bridge: Flat[] = [
      [9, 13.2],
      [34.5, 13.2],
      [31.6, 15.8],
      [30, 16.2],
      [18, 15.6],
      [9, 14.6],
    ];
    // Supplies only the x values of the front pane. The heights 15.6 and 17.6, and the side pane's
    // 31.7 and 29.6, are written out again below and have to be kept equal.
    const screen: Flat[] = [
      [31.7, 15.6],
      [29.6, 17.6],
    ];
    // The height is a curve: 21.2 at x 20, falling to about 20.85 at the front edge, 29.5.
    const hardtop = plate(
      stage,
      roundedPlan(13, 29.5, 5.1, 2),
      (x) => 21.2 - ((x - 20) / 16) ** 2,
      0.6,
      look.deck,
    );
    // The tops at 20.8 and 20.9 run up into the hardtop, which is joined after both posts and
    // covers their ends.
    const post = (side: number) =>
      block(stage, {
        profile: [
          [14.5, 14.6],
          [18.5, 14.6],
          [17.5, 20.8],
          [15.5, 20.8],
        ],
        width: 0.25,
        y: side * 4.9,
        colour: look.deck,
      }) +
      stage.tube(
        [
          [29, side * 4.6, 16],
          [26, side * 4.6, 20.9],
        ],
        0.3,
        look.deck,
      );
    // The platform lies behind the stern, so it goes first when the bow shows and last otherwise.
    // A variant divisible by 3 leaves 0 and gets the '#fdfdfb' hull; 4 leaves 1 and keeps
    // look.hull.
    return (
      (stage.showsBow ? platform : '') +
      deck(stage, hull, 0, 0.24, look.trim) +
      deck(stage, hull, 0.24, 1, look.deck) +
      rail(stage, hull, -1, 0.3, 0.98, 2.6, { posts: 10, wide: 0.14 }) +
      seat(stage, 4, 0, 5.2, 5, look.seat, 3) +
      block(stage, { profile: saloon, width: saloonWidth, colour: look.deck, round: 1 }) +
      windows(
        stage,
        [
          [16, 9.2],
          [43, 9.5],
          [38, 11.4],
          [35.4, 12.3],
          [16, 12.3],
        ],
        saloonWidth,
        [0.26, 0.52, 0.76],
      ) +
      aftDoors(stage, 13, 6.2, 12, 5.6) +
      frontPanes(stage, [44.6, 8.9], [35, 12.8], saloonWidth) +
      block(stage, { profile: bridge, width: bridgeWidth, colour: look.deck, round: 0.7 }) +
      stage.face(
        [
          [10, bridgeWidth(10) + 0.05, 13.5],
          [33, bridgeWidth(33) + 0.05, 13.5],
          [32.4, bridgeWidth(32) + 0.05, 14],
          [10, bridgeWidth(10) + 0.05, 14],
        ],
        look.stripe,
        { flat: true },
      ) +
      post(-1) +
      seat(stage, 21, 0, 15, 2.6, look.seat, 2.4) +
      stage.clear([
        [screen[0]![0], -4.6, 15.6],
        [screen[0]![0], 4.6, 15.6],
        [screen[1]![0], 4.4, 17.6],
        [screen[1]![0], -4.4, 17.6],
      ]) +
      stage.clear([
        [31.7, 4.8, 15.6],
        [24, 5.4, 15.9],
        [23.4, 5.2, 16.8],
        [29.6, 4.6, 17.6],
      ]) +
      post(1) +
      hardtop +
      radar(stage, 18, 21.1, 1.4) +
      antenna(stage, 16, -3, 21, 9, -0.3) +
      antenna(stage, 16, 3, 21, 9, -0.3) +
      drawHull(stage, hull, { side: variant % 3 ? look.hull : '#fdfdfb', boot: look.boot }) +
      band(stage, hull, 0, 0.985, 0.88, 0.92, look.stripe) +
      hullWindow(stage, hull, 0.3, 0.52, 0.46, 0.68) +
      hullWindow(stage, hull, 0.58, 0.8, 0.5, 0.7) +
      edging(stage, hull, look.deck, 0.4) +
      rail(stage, hull, 1, 0.3, 0.98, 2.6, { posts: 10, wide: 0.14 }) +
      (stage.showsBow ? '' : platform)
    );
  },
};
