/*
 * Draws a houseboat from the inside out: deck and far rail, the house with its windows, the roof
 * terrace with its furniture and canopy, and last the near hull side and rail. Nothing goes
 * through stage.put, so the place of a part in the sum is its only depth. Doors and front panes
 * can both stay in the sum because either one comes back empty for the view that hides it.
 */
import { deck, drawHull, edging, rail } from '../hull.ts';
import { block, plate, roundedPlan } from '../solids.ts';
import type { Design } from './design.ts';
import { aftDoors, bench, frontPanes, windows } from './fittings.ts';

const hull = {
  length: 50,
  beam: 15,
  freeboard: [2.6, 2.6, 3.2],
  rake: 3,
  flare: 0.2,
  fullUpTo: 0.78,
  transom: 1,
} as const;

/** A house with a roof terrace on a long flat hull. */
export const houseboat: Design = {
  hull,
  moves: 'rests',
  helm: 'dashboard',
  seats: 'saloon',
  draw: (stage, { look }) => {
    const walls = '#faf6ec';
    // The coloured strip lies on near-white walls, so a near-white hull colour would be lost there
    // and the stripe colour replaces it.
    const accent = look.hull === '#fdfdfb' ? look.stripe : look.hull;
    // Reuses rail() for the terrace by passing a copy of the hull with the roof's size and a level
    // height of 11.9, just above the roof at 11.8. The overrides must follow the spread, or the
    // real hull's values would win.
    const fence = (side: 1 | -1) =>
      rail(
        stage,
        { ...hull, length: 46, beam: 14, freeboard: [11.9, 11.9, 11.9], rake: 0 },
        side,
        0.06,
        0.86,
        2.8,
        { posts: 12, wide: 0.16 },
      );
    // The house block is 6 to either side, and the windows repeat that 6 to lie on its wall; the
    // coloured strip sits at 6.05, just outside. Widening the house means changing them together.
    // The far fence comes before the benches and the near one after the canopy, so the terrace
    // shows between them.
    return (
      deck(stage, hull, 0, 1, look.trim) +
      rail(stage, hull, -1, 0.02, 0.96, 2.6, { posts: 10, wide: 0.14 }) +
      block(stage, {
        profile: [
          [6, 2.6],
          [40, 2.6],
          [40, 11],
          [6, 11],
        ],
        width: 6,
        colour: walls,
        round: 0.2,
      }) +
      stage.face(
        [
          [6.2, 6.05, 3],
          [39.8, 6.05, 3],
          [39.8, 6.05, 4.6],
          [6.2, 6.05, 4.6],
        ],
        accent,
      ) +
      windows(
        stage,
        [
          [8, 5.6],
          [17, 5.6],
          [17, 9.6],
          [8, 9.6],
        ],
        6,
        [0.5],
      ) +
      windows(
        stage,
        [
          [19.5, 5.6],
          [26.5, 5.6],
          [26.5, 9.6],
          [19.5, 9.6],
        ],
        6,
        [0.5],
      ) +
      windows(
        stage,
        [
          [29.5, 3.2],
          [38.4, 3.2],
          [38.4, 9.6],
          [29.5, 9.6],
        ],
        6,
        [0.33, 0.67],
      ) +
      aftDoors(stage, 6, 3.2, 10, 4.5) +
      frontPanes(stage, [40, 3], [40, 10.4], () => 6, 4) +
      plate(stage, roundedPlan(2, 46, 7, 0.8), 11.8, 0.7, look.deck) +
      fence(-1) +
      bench(stage, 8, 15, -3, 2, 11.8, 13.4, look.seat) +
      bench(stage, 30, 35, 0, 3, 11.8, 13.4, look.seat) +
      [
        [17, -4.6],
        [29, -4.6],
        [17, 4.6],
        [29, 4.6],
      ]
        .map(([x, y]) =>
          stage.tube(
            [
              [x!, y!, 11.8],
              [x!, y!, 19],
            ],
            0.2,
            '#e6ecef',
          ),
        )
        .join('') +
      plate(stage, roundedPlan(16, 30, 5.4, 0.8), 19.3, 0.35, look.canvas) +
      fence(1) +
      drawHull(stage, hull, { side: accent, boot: look.boot }) +
      edging(stage, hull, look.deck, 0.34) +
      [44.5, 3]
        .map((x) =>
          stage.tube(
            [
              [x, 6.3, 2.8],
              [x, 6.3, 11.2],
            ],
            0.22,
            '#e6ecef',
          ),
        )
        .join('') +
      rail(stage, hull, 1, 0.02, 0.96, 2.6, { posts: 10, wide: 0.14 })
    );
  },
};
