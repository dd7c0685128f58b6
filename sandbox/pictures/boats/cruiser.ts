/*
 * Draws a cabin cruiser from stern to bow as one layered SVG string. The seats go through
 * stage.put, while the cabin, windshield and arch are placed by hand in the returned sum.
 * Windshield and arch are each split into a far and a near half, so that the seats from
 * stage.standing() end up between the halves. The variant chooses between a full hardtop and a
 * narrow arch top.
 */
import { band, deck, drawHull, edging, hullWindow, rail, well } from '../hull.ts';
import { block, plate, roundedPlan } from '../solids.ts';
import type { Flat } from '../stage.ts';
import type { Design } from './design.ts';
import { antenna, bench, outboards, radar, seat, windshield } from './fittings.ts';

const hull = {
  length: 34,
  beam: 11,
  freeboard: [3.7, 4.3, 5.3],
  rake: 5,
  flare: 0.6,
  fullUpTo: 0.4,
  transom: 0.94,
} as const;

/** Day cruisers with a cabin under the foredeck, some with a hardtop. */
export const cruiser: Design = {
  hull,
  moves: 'planes',
  helm: 'dashboard',
  seats: 'saloon',
  draw: (stage, { look, outboards: engines, variant }) => {
    const platform = plate(stage, roundedPlan(-3, 0.3, 4.6, 0.8), 1.2, 0.35, look.trim);
    // Unlike the other outboard boats, 0 engines here means none are drawn and the platform takes
    // the stern; 1 is raised to 2, so outboards come at least in pairs.
    const stern = engines
      ? outboards(stage, Math.max(2, engines), 2.6, look.engine, 1.1)
      : platform;
    // Half width of the cabin: 3.7 up to x 18, then 0.2 less per unit, so 2.5 at x 24. Block and
    // window both use it, which keeps the glass on the tapering wall, 0.03 outside it.
    const trunk = (x: number) => 3.7 - Math.max(0, x - 18) * 0.2;
    const coach: Flat[] = [
      [16, 4.3],
      [29, 5],
      [27.5, 5.5],
      [22, 6.1],
      [16, 6.3],
    ];
    const glass = windshield(stage, {
      front: 20.5,
      back: 11.5,
      half: 4.3,
      z: 5.1,
      high: 2.6,
      rake: 3,
    });
    for (const side of [-1, 1])
      stage.put([12, side * 2, 0], seat(stage, 11.6, side * 2, 3.4, 1.1, look.seat, 1.9));
    stage.put([3, 0, 0], seat(stage, 2, 0, 2.4, 4, look.seat, 2.2));
    stage.put([7, -3, 0], bench(stage, 4.8, 9.5, -3.4, 0.9, 2.2, 4, look.seat));
    // Variants 0, 3, 6 and so on get the narrow top; the other two in three get the hardtop.
    const hardtop = variant % 3 !== 0;
    // Holds just the near leg and what rests on the arch; the far leg is drawn earlier. The
    // hardtop is highest at x 10 with 9.7 and falls off as a square, to about 9.37 at its front
    // edge, x 18.
    const top = hardtop
      ? leg(stage, 1, look.deck) +
        plate(
          stage,
          roundedPlan(6, 18, 4.1, 1.8),
          (x) => 9.7 - ((x - 10) / 14) ** 2,
          0.4,
          look.deck,
        ) +
        radar(stage, 9.5, 9.7, 0.75) +
        antenna(stage, 8.5, 2.6, 9.7, 6, -0.35)
      : leg(stage, 1, look.deck) +
        plate(stage, roundedPlan(8, 11, 4.1, 0.8), 9.4, 0.4, look.deck) +
        antenna(stage, 9, 2.6, 9.4, 6, -0.35);
    // The cabin precedes glass.far and the far leg, and glass.near and top follow the hull side,
    // so the cockpit appears enclosed by them.
    return (
      (stage.showsBow ? stern : '') +
      well(stage, hull, 0.04, 0.6, 2, { inside: look.deck, floor: look.trim }) +
      deck(stage, hull, 0.5, 1, look.deck) +
      rail(stage, hull, -1, 0.5, 0.97, 2, { posts: 6 }) +
      block(stage, { profile: coach, width: trunk, colour: look.deck, round: 0.8 }) +
      stage.glass([
        [18.6, trunk(18.6) + 0.03, 5],
        [24, trunk(24) + 0.03, 5.15],
        [22.5, trunk(22.5) + 0.03, 5.65],
        [18.6, trunk(18.6) + 0.03, 5.8],
      ]) +
      glass.far +
      leg(stage, -1, look.deck) +
      stage.standing() +
      drawHull(stage, hull, { side: look.hull, boot: look.boot }) +
      band(stage, hull, 0, 0.97, 0.84, 0.9, look.stripe) +
      hullWindow(stage, hull, 0.46, 0.78, 0.52, 0.74) +
      edging(stage, hull, look.deck, 0.28) +
      glass.near +
      top +
      rail(stage, hull, 1, 0.5, 0.97, 2, { posts: 6 }) +
      (stage.showsBow ? '' : stern)
    );
  },
};

/** The arch's foot on one side. */
function leg(stage: Parameters<typeof block>[0], side: 1 | -1, colour: string): string {
  // The foot spans x 3.6 to 7 and the head 8.2 to 10.6, so the arch leans forward. Its head at 9.1
  // ends a little below the 9.4 or 9.7 given to the tops.
  return block(stage, {
    profile: [
      [3.6, 3.6],
      [7, 3.9],
      [10.6, 9.1],
      [8.2, 9.1],
    ],
    width: 0.2,
    y: side * 4.1,
    colour,
    round: 0.4,
  });
}
