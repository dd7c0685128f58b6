/*
 * Draws an open runabout in layers from back to front, since later SVG shapes cover earlier ones.
 * Seats and benches are handed to the stage with a position and come out together through
 * `standing`, between the deck and the near side of the hull. The windshield and the tower are
 * split into far and near halves, so that the seats appear between them.
 */
import { band, deck, drawHull, edging, well } from '../hull.ts';
import { mix } from '../colour.ts';
import { plate, roundedPlan } from '../solids.ts';
import type { Point, Stage } from '../stage.ts';
import type { Design } from './design.ts';
import { bench, outboards, seat, windshield } from './fittings.ts';

const hull = {
  length: 23,
  beam: 8.5,
  freeboard: [2.7, 2.95, 3.5],
  rake: 3.4,
  flare: 0.6,
  fullUpTo: 0.4,
  transom: 0.9,
} as const;
const FLOOR = 1;

/** Runabouts with a seat in the bow; with a tower they pull wakeboards. */
export function bowrider({ tower }: { tower: boolean }): Design {
  return {
    hull,
    moves: 'planes',
    helm: 'dashboard',
    seats: 'lounge',
    draw: (stage, { look, outboards: engines }) => {
      const platform = plate(stage, roundedPlan(-2.2, 0.2, 3.4, 0.6), 0.75, 0.25, look.trim);
      // Outboard engines take the place of the swim platform.
      const stern = engines ? outboards(stage, engines, 1.7, look.engine, 0.95) : platform;
      const glass = windshield(stage, {
        front: 14.6,
        back: 9.2,
        half: 3.5,
        z: 3,
        high: 1.75,
        rake: 1.6,
      });
      // Everything has to be put on the stage before `standing` is called below, or it would be
      // missing from the picture.
      for (const side of [-1, 1]) {
        stage.put([9, side * 1.9, 0], seat(stage, 8.6, side * 1.9, FLOOR + 0.3, 0.95, look.seat));
        stage.put(
          [16, side * 2, 0],
          bench(stage, 14.8, 19, side * 1.9, 0.7, FLOOR, FLOOR + 1.6, look.seat),
        );
      }
      stage.put([2.4, 0, 0], seat(stage, 2, 0, FLOOR + 0.2, 3.3, look.seat, 1.9));
      stage.put([1, 0, 0], bench(stage, 0.1, 1.9, 0, 3.3, FLOOR, 3, look.seat));
      // When the bow shows, the stern is the far end and is painted first; otherwise it is nearest
      // and is painted last.
      return (
        (stage.showsBow ? stern : '') +
        well(stage, hull, 0.07, 0.56, FLOOR, {
          inside: look.deck,
          floor: mix(look.trim, '#d8cdbb', 0.6),
        }) +
        well(stage, hull, 0.64, 0.9, FLOOR + 0.3, { inside: look.deck, floor: '#e2ddd2' }) +
        deck(stage, hull, 0.88, 1, look.deck) +
        glass.far +
        (tower ? hoop(stage, -1, look.engine) : '') +
        stage.standing() +
        drawHull(stage, hull, { side: look.hull, boot: look.boot }) +
        swoosh(stage, look.stripe) +
        edging(stage, hull, look.deck, 0.2) +
        glass.near +
        (tower ? hoop(stage, 1, look.engine) : '') +
        (stage.showsBow ? '' : stern)
      );
    },
  };
}

function swoosh(stage: Stage, colour: string): string {
  // The stripe tapers towards the bow: it covers 0.5 to 0.72 of the side at the stern, but about
  // 0.79 to 0.87 at its front end.
  return band(
    stage,
    hull,
    0,
    0.93,
    (t) => 0.5 + 0.32 * t ** 1.5,
    (t) => 0.72 - 0.1 * t + 0.28 * t ** 2,
    colour,
  );
}

/** One half of the tower: the near legs with the bridge between the sides, or the far legs. */
function hoop(stage: Stage, side: 1 | -1, colour: string): string {
  const y = side * 3.7;
  const top: Point = [8.2, side * 2.7, 8.1];
  const legs =
    stage.tube([[11.6, y, 3], [9.3, side * 3, 7.6], top], 0.26, colour) +
    stage.tube([[7.2, y, 2.9], [7.2, side * 3, 7.4], top], 0.22, colour);
  // The bridge and the boards wait for the near half. Drawn with the far legs, they would be
  // covered by the seats and the hull.
  if (side < 0) return legs;
  const bridge = plate(stage, roundedPlan(6.6, 9.8, 2.8, 0.5), 8.3, 0.22, colour);
  const boards = stage.tube(
    [
      [5.4, 3.5, 5.6],
      [9.6, 3.5, 6.1],
    ],
    0.5,
    '#e8b23c',
  );
  return bridge + legs + boards;
}
