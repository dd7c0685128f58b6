/*
 * Draws a fishing yacht as one string of picture pieces, far side first: cockpit and deck, far
 * rail, house, bridge and tower, then the near side of the hull with its outrigger and rail. The
 * width functions give half the width of house and bridge at any x, so walls, windows and stripe
 * agree. Paired parts are drawn by one helper, called with -1 for the far side and 1 for the near
 * one.
 */
import { band, deck, drawHull, edging, rail, well } from '../hull.ts';
import { block, plate, roundedPlan } from '../solids.ts';
import type { Flat, Point, Stage } from '../stage.ts';
import type { Design } from './design.ts';
import { aftDoors, antenna, bench, frontPanes, seat, windows } from './fittings.ts';

const hull = {
  length: 56,
  beam: 17,
  freeboard: [3.8, 5.2, 10],
  rake: 8.5,
  flare: 1,
  fullUpTo: 0.38,
  transom: 0.9,
} as const;
/**
 * Constant up to x 27, then 0.16 less per unit, which makes 4.56 at the foot of the front, x 41.
 * Math.max stops it from widening aft of 27.
 */
const houseWidth = (x: number) => 6.8 - Math.max(0, x - 27) * 0.16;
const bridgeWidth = (x: number) => 5.4 - Math.max(0, x - 25) * 0.14;

/** Offshore fishing yachts: low cockpit, high bow, a bridge and a tower above it. */
export const sportfish: Design = {
  hull,
  moves: 'planes',
  helm: 'dashboard',
  seats: 'saloon',
  draw: (stage, { look }) => {
    const house: Flat[] = [
      [16, 4.6],
      [41, 7.4],
      [37.5, 9.3],
      [30.5, 12.2],
      [15, 12.2],
    ];
    const bridge: Flat[] = [
      [14, 12.2],
      [31, 12.2],
      [28.4, 15.4],
      [16, 15.2],
    ];
    // Shared by the tower, the clear screen, the roof plate and the nest, so a change here moves
    // their upper parts together.
    const top = 21.2;
    // The 0.05 added to bridgeWidth holds the stripe just outside the wall: 4.7 + 0.05 = 4.75 at x
    // 30. The seat and screen stand between the two tower calls, so the near legs cover them.
    return (
      well(stage, hull, 0.03, 0.28, 1.8, { inside: look.deck, floor: look.trim }) +
      deck(stage, hull, 0.28, 1, look.deck) +
      seat(stage, 6.5, 0, 2, 1.1, look.seat, 2) +
      bench(stage, 13, 15.4, 0, 4.4, 1.8, 5, look.deck) +
      rail(stage, hull, -1, 0.62, 0.98, 2.4, { posts: 6, wide: 0.14 }) +
      block(stage, { profile: house, width: houseWidth, colour: look.deck, round: 0.9 }) +
      windows(
        stage,
        [
          [18, 8.8],
          [36, 9.3],
          [30.6, 11.4],
          [18, 11.4],
        ],
        houseWidth,
        [0.42],
      ) +
      aftDoors(stage, 15.2, 6, 11, 4.8) +
      frontPanes(stage, [37.3, 9.3], [31, 12], houseWidth) +
      outrigger(stage, -1) +
      block(stage, { profile: bridge, width: bridgeWidth, colour: look.deck, round: 0.7 }) +
      stage.face(
        [
          [14.6, bridgeWidth(14) + 0.05, 12.5],
          [30, bridgeWidth(30) + 0.05, 12.5],
          [29.6, bridgeWidth(30) + 0.05, 13],
          [14.6, bridgeWidth(14) + 0.05, 13],
        ],
        look.stripe,
        { flat: true },
      ) +
      tower(stage, -1, top) +
      seat(stage, 19, 0, 14.4, 2.4, look.seat, 2) +
      stage.clear([
        [28, 4.6, 15.4],
        [18, 5.2, 15.2],
        [18, 4.8, top],
        [26.6, 4.2, top],
      ]) +
      tower(stage, 1, top) +
      plate(stage, roundedPlan(15.5, 28.5, 4.9, 1.4), top + 0.4, 0.4, look.deck) +
      crowsNest(stage, top, look.canvas) +
      antenna(stage, 17, -3, top, 8) +
      drawHull(stage, hull, { side: look.hull, boot: look.boot }) +
      band(stage, hull, 0, 0.985, 0.86, 0.89, look.stripe) +
      edging(stage, hull, look.deck, 0.4) +
      outrigger(stage, 1) +
      rail(stage, hull, 1, 0.62, 0.98, 2.4, { posts: 6, wide: 0.14 })
    );
  },
};

function tower(stage: Stage, side: 1 | -1, top: number): string {
  const y = side * 4.4;
  const pipe = (...points: Point[]) => stage.tube(points, 0.24, '#eef2f4');
  // The rungs sit where the legs pass: 2.4 of the 7 units above the roof puts the aft leg at 17.6
  // + 0.34 * 2.8, about 18.6. Move a leg and its rungs need new numbers.
  return (
    pipe([17, side * 5.2, 13.4], [17.6, y, top], [20.4, side * 1.7, top + 7]) +
    pipe([28, side * 4.9, 13.4], [26.6, y, top], [23.4, side * 1.7, top + 7]) +
    pipe([18.6, side * 3.5, top + 2.4], [25.6, side * 3.5, top + 2.4]) +
    pipe([19.5, side * 2.6, top + 4.8], [24.5, side * 2.6, top + 4.8])
  );
}

function crowsNest(stage: Stage, top: number, canvas: string): string {
  // The first corner comes again at the end so that the rail closes into a loop.
  const ring = (z: number): Point[] => [
    [19.6, 2, z],
    [24.4, 2, z],
    [24.4, -2, z],
    [19.6, -2, z],
    [19.6, 2, z],
  ];
  // Built from the bottom up. With the roof at 21.2 the floor is at 28.2, the rail at 30.8 and the
  // canopy at 33.6; the canopy comes last and covers the post tops at 33.4.
  return (
    plate(stage, roundedPlan(19.6, 24.4, 2, 0.6), top + 7, 0.3, '#f4f6f7') +
    stage.tube(ring(top + 9.6), 0.2, '#eef2f4') +
    [
      [19.8, 1.9],
      [24.2, 1.9],
      [24.2, -1.9],
      [19.8, -1.9],
    ]
      .map(([x, y]) =>
        stage.tube(
          [
            [x!, y!, top + 7],
            [x!, y!, top + 12.2],
          ],
          0.16,
          '#eef2f4',
        ),
      )
      .join('') +
    plate(stage, roundedPlan(19, 25, 2.5, 0.8), top + 12.4, 0.25, canvas)
  );
}

/** The long rods that spread the fishing lines, folded up. */
function outrigger(stage: Stage, side: 1 | -1): string {
  const y = side * 7;
  // Only y depends on the side, so both rods keep the same lean aft and the same heights.
  return (
    stage.tube(
      [
        [29, y, 9],
        [8, side * 9.5, 29],
      ],
      0.16,
      '#f3f6f7',
    ) +
    stage.tube(
      [
        [26, y, 12.4],
        [20, side * 8, 12.6],
        [20.8, side * 8, 18.3],
      ],
      0.08,
      '#f3f6f7',
    )
  );
}
