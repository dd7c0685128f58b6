/*
 * Draws a long-range motor boat with a saloon aft, a raised pilot house ahead of it, and a mast
 * and a small boat on the roofs. The pieces are joined from the far rail to the near one, so the
 * near side of the hull covers whatever lies behind it. Profiles are side views in x and height,
 * and one width function turns both into solid blocks.
 */
import { band, deck, drawHull, edging, portholes, rail } from '../hull.ts';
import { block, plate, roundedPlan } from '../solids.ts';
import type { Flat } from '../stage.ts';
import type { Design } from './design.ts';
import { aftDoors, antenna, frontPanes, radar, windows } from './fittings.ts';

const hull = {
  length: 44,
  beam: 15,
  freeboard: [5, 4.9, 9],
  rake: 3.2,
  flare: 0.6,
  fullUpTo: 0.5,
  transom: 0.86,
} as const;
/**
 * Serves saloon and pilot house alike, so their walls line up where they overlap, from 21 to 28.
 * Half the width is 5.3 up to x 26 and about 4.39 at 33.6.
 */
const width = (x: number) => 5.3 - Math.max(0, x - 26) * 0.12;

/** Slow, high-bowed boats for long passages. */
export const trawler: Design = {
  hull,
  moves: 'cruises',
  helm: 'dashboard',
  seats: 'saloon',
  draw: (stage, { look }) => {
    const saloon: Flat[] = [
      [8, 4.6],
      [28, 4.6],
      [28, 11.4],
      [8, 11.4],
    ];
    const pilot: Flat[] = [
      [21, 5],
      [33.4, 6],
      [32.6, 10.4],
      [33.6, 14.6],
      [21, 14.6],
    ];
    const cabin = '#f9f5ea';
    // Each roof plate is set its own thickness above the walls: 11.4 + 0.5 = 11.9 and 14.6 + 0.5 =
    // 15.1. The small boat follows the saloon roof it rests on and precedes the pilot house.
    return (
      deck(stage, hull, 0, 1, look.trim, { drop: 0.9 }) +
      rail(stage, hull, -1, 0.02, 0.97, 1.9, { posts: 10, wide: 0.13 }) +
      block(stage, { profile: saloon, width, colour: cabin, round: 0.3 }) +
      aftDoors(stage, 8, 5.2, 10.6, 4) +
      windows(
        stage,
        [
          [10, 7.6],
          [20, 7.6],
          [20, 10.4],
          [10, 10.4],
        ],
        width,
        [0.33, 0.66],
      ) +
      plate(stage, roundedPlan(3, 22.5, 6.4, 1), 11.9, 0.5, look.deck) +
      stage.tube(
        [
          [4, 5.9, 5],
          [4, 5.9, 11.6],
        ],
        0.22,
        cabin,
      ) +
      dinghy(stage, look.hull) +
      block(stage, { profile: pilot, width, colour: cabin, round: 0.35 }) +
      windows(
        stage,
        [
          [22.3, 10.8],
          [32, 10.8],
          [32.6, 13.6],
          [22.3, 13.6],
        ],
        width,
        [0.36, 0.68],
      ) +
      frontPanes(stage, [32.7, 10.6], [33.4, 14], width) +
      plate(stage, roundedPlan(19.8, 35.2, 5.7, 1.1), 15.1, 0.5, look.deck) +
      stage.tube(
        [
          [22, 0, 15],
          [20, 0, 25],
        ],
        0.42,
        cabin,
      ) +
      stage.tube(
        [
          [20.6, -2.2, 21.6],
          [20.6, 2.2, 21.6],
        ],
        0.24,
        cabin,
      ) +
      stage.tube(
        [
          [21.6, 0, 17.4],
          [7, 0, 20.5],
          [20.2, 0, 24],
        ],
        0.14,
        cabin,
      ) +
      radar(stage, 27, 15, 1.2) +
      antenna(stage, 25, 3, 15, 7, -0.1) +
      drawHull(stage, hull, {
        side: look.hull === '#fdfdfb' ? '#27496d' : look.hull,
        boot: '#8d2f2a',
      }) +
      band(stage, hull, 0, 1, 0.7, 0.73, '#f3e9d2') +
      portholes(stage, hull, [0.56, 0.65, 0.74], 0.52, 0.42) +
      edging(stage, hull, look.trim, 0.36) +
      rail(stage, hull, 1, 0.02, 0.97, 1.9, { posts: 10, wide: 0.13 })
    );
  },
};

function dinghy(stage: Parameters<typeof block>[0], colour: string): string {
  // These heights are absolute, so a change to the saloon roof at 11.9 has to be carried over here
  // by hand.
  return block(stage, {
    profile: [
      [8, 12.4],
      [16, 12.4],
      [18.4, 14.4],
      [7.6, 14.2],
    ],
    // Stays 1.7 up to x 13, then narrows to 0.62 at the tip, x 18.4.
    width: (x) => 1.7 - Math.max(0, x - 13) * 0.2,
    colour,
    top: '#eae4d6',
    round: 0.4,
  });
}
