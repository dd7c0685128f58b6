/*
 * Draws a small jet craft in a single sum of parts: deck, saddle, handlebar, nose and finally the
 * hull side with its coloured band. With so few parts nothing is put on the stage, and the order
 * is fixed for both views. Engine count and variant are not read; boats differ by the paint taken
 * from the look.
 */
import { mix } from '../colour.ts';
import { band, deck, drawHull, edging } from '../hull.ts';
import { block, onSide } from '../solids.ts';
import type { Flat } from '../stage.ts';
import type { Design } from './design.ts';

const hull = {
  length: 11,
  beam: 3.9,
  freeboard: [1, 1.15, 1.75],
  rake: 1.8,
  flare: 0.5,
  fullUpTo: 0.3,
  transom: 0.86,
} as const;
const DARK = '#262d35';
/**
 * Half width of the nose: 1.05 up to x 5.6, then 0.17 less per unit, so about 0.4 at x 9.4. The
 * flash uses the same function and therefore follows the tapering side.
 */
const hood = (x: number) => 1.05 - Math.max(0, x - 5.6) * 0.17;

/** Personal watercraft: a saddle, a handlebar and a jet. */
export const pwc: Design = {
  hull,
  moves: 'planes',
  draw: (stage, { look }) => {
    // The hull side is fixed to near white, so the look's hull colour goes to the nose and bands
    // instead. Three very pale or dark ones are swapped for red, to keep the bands visible beside
    // the white hull and dark saddle.
    const paint = ['#fdfdfb', '#2a3037', '#16293f'].includes(look.hull) ? '#d8432f' : look.hull;
    // Raised at both ends with a dip to 2.1 at x 3.5, where the rider sits.
    const saddle: Flat[] = [
      [1.9, 1],
      [5.8, 1],
      [5.9, 2.45],
      [4.6, 2.15],
      [3.5, 2.1],
      [3, 2.35],
      [1.9, 2.4],
    ];
    const nose: Flat[] = [
      [4.9, 1.1],
      [10.1, 1.65],
      [9.6, 1.95],
      [7.9, 2.5],
      [6.5, 2.95],
      [5.8, 2.8],
    ];
    const flash: Flat[] = [
      [5.3, 1.5],
      [9.4, 1.8],
      [7.4, 2],
      [5.5, 1.85],
    ];
    // The handlebar comes before the nose, which may cover its middle, and the near grip is drawn
    // again afterwards to stay in front. The band's lower edge climbs from 0.45 at the stern to
    // about 0.65 near the bow, while its upper edge stays at 0.9.
    return (
      deck(stage, hull, 0, 1, '#e4e9eb') +
      deck(stage, hull, 0.02, 0.55, mix(DARK, '#8b959d', 0.45), { inset: 0.25, drop: -0.02 }) +
      block(stage, { profile: saddle, width: 0.55, colour: DARK, top: '#47515b', round: 0.3 }) +
      stage.face(
        onSide(
          [
            [2.2, 1.65],
            [5, 1.4],
            [5, 1.6],
            [2.2, 1.95],
          ],
          0.55,
        ),
        paint,
        { flat: true },
      ) +
      stage.tube(
        [
          [5.9, -1.15, 3.55],
          [6.2, -0.5, 3.35],
          [6.2, 0.5, 3.35],
          [5.9, 1.15, 3.55],
        ],
        0.14,
        DARK,
      ) +
      block(stage, { profile: nose, width: hood, colour: paint, round: 0.4 }) +
      stage.face(onSide(flash, hood), '#fbfcfc', { flat: true }) +
      stage.glass([
        [7.3, -0.55, 2.8],
        [7.3, 0.55, 2.8],
        [6.5, 0.45, 3.4],
        [6.5, -0.45, 3.4],
      ]) +
      stage.tube(
        [
          [6, 0.75, 3.48],
          [5.85, 1.2, 3.58],
        ],
        0.2,
        '#11161b',
      ) +
      drawHull(stage, hull, { side: '#f6f8f8', boot: DARK }) +
      band(stage, hull, 0, 0.98, (t) => 0.45 + 0.2 * t, 0.9, paint) +
      edging(stage, hull, DARK, 0.15)
    );
  },
};
