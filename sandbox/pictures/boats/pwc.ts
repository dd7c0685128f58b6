import { band, deck, drawHull, edging } from '../hull.ts';
import { mix } from '../colour.ts';
import { block } from '../solids.ts';
import type { Flat } from '../stage.ts';
import type { Design } from './design.ts';

const hull = { length: 11, beam: 3.9, freeboard: [1.25, 1.3, 1.9], rake: 1.9, flare: 0.6, fullUpTo: 0.34, transom: 0.84 } as const;

/** Personal watercraft: a saddle, a handlebar and a jet. */
export const pwc: Design = {
  hull,
  moves: 'planes',
  draw: (stage, { look }) => {
    const paint = look.hull === '#fdfdfb' ? look.stripe : look.hull;
    const dark = '#262d35';
    const hood: Flat[] = [[4.9, 1.2], [9.9, 1.75], [9.2, 2.35], [7.1, 3.05], [5.9, 3.2], [5, 2.6]];
    const saddle: Flat[] = [[0.9, 1.2], [5.6, 1.2], [5.6, 2.75], [4.4, 2.55], [3.1, 2.5], [2.5, 2.85], [1, 2.8]];
    const width = (x: number) => 0.98 - Math.max(0, x - 6) * 0.15;
    return (
      deck(stage, hull, 0, 1, '#e9edef') +
      deck(stage, hull, 0.02, 0.52, mix(dark, '#7d8891', 0.4), { inset: 0.25, drop: -0.02 }) +
      block(stage, { profile: saddle, width: 0.62, colour: dark, top: '#3b444e', round: 0.25 }) +
      stage.face([[1.2, 0.64, 2.2], [5.4, 0.64, 2.1], [5.4, 0.64, 2.3], [1.2, 0.64, 2.45]], paint, { flat: true }) +
      stage.tube([[6, -1.15, 3.75], [6.35, -0.5, 3.6], [6.35, 0.5, 3.6], [6, 1.15, 3.75]], 0.15, dark) +
      block(stage, { profile: hood, width, colour: paint, round: 0.35 }) +
      stage.face([[5.4, width(5) + 0.02, 2.1], [9, width(9) + 0.02, 2], [7, width(7) + 0.02, 2.6], [5.6, width(5) + 0.02, 2.7]], '#fbfcfc', { flat: true }) +
      stage.clear([[7.2, -0.6, 3], [7.2, 0.6, 3], [6.6, 0.5, 3.75], [6.6, -0.5, 3.75]]) +
      stage.tube([[6.1, 0.7, 3.7], [6, 1.2, 3.75]], 0.2, '#11161b') +
      stage.tube([[6.8, 1.05, 3.1], [6.9, 1.3, 3.25]], 0.32, dark) +
      drawHull(stage, hull, { side: '#f6f8f8', boot: dark }) +
      band(stage, hull, 0, 0.98, (t) => 0.36 + 0.25 * t, 0.92, paint) +
      band(stage, hull, 0.1, 0.8, (t) => 0.5 + 0.2 * t, (t) => 0.6 + 0.2 * t, '#ffffff') +
      edging(stage, hull, dark, 0.16)
    );
  },
};
