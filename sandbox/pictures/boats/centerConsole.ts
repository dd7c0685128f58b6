/*
 * Draws an open boat with a console amidships as one SVG string, with x running from stern to bow,
 * positive y on the near side and z up from the water. Loose pieces are handed to stage.put first,
 * and stage.standing() then brings them into the string between the far rail and the near hull
 * side. Later markup paints over earlier, so the order of the returned parts decides what hides
 * what.
 */
import { deck, drawHull, edging, rail, well } from '../hull.ts';
import { block } from '../solids.ts';
import type { Flat } from '../stage.ts';
import type { Design } from './design.ts';
import { antenna, bench, outboards, roof, seat } from './fittings.ts';

const hull = {
  length: 27,
  beam: 9,
  freeboard: [2.7, 2.9, 4.7],
  rake: 3.6,
  flare: 0.8,
  fullUpTo: 0.42,
} as const;
/**
 * Console, seats and roof are measured from this height, so changing it lifts them together; the
 * engines keep their own height.
 */
const FLOOR = 1.2;

export const centerConsole: Design = {
  hull,
  moves: 'planes',
  helm: 'dashboard',
  seats: 'lounge',
  draw: (stage, { look, outboards: engines, variant }) => {
    // A count of 0 still gives one engine, because this design has no other drive to show.
    const motors = outboards(stage, Math.max(1, engines), 2, look.engine);
    const console: Flat[] = [
      [11.4, FLOOR],
      [14.8, FLOOR],
      [14.3, FLOOR + 2.7],
      [13.3, FLOOR + 3.9],
      [11.6, FLOOR + 3.5],
    ];
    // Side view of the side pane; below it is moved out to y 1.45, just inside the console's half
    // width of 1.5.
    const screen: Flat[] = [
      [14.1, FLOOR + 3],
      [13.3, FLOOR + 3.8],
      [12.4, FLOOR + 5.6],
      [12.7, FLOOR + 5.5],
    ];
    // Console and glass share one placement so that nothing can be sorted in between them, and the
    // glass comes after the block to lie on top.
    stage.put(
      [13, 0, 0],
      block(stage, { profile: console, width: 1.5, colour: look.deck, round: 0.3 }) +
        stage.glass(
          [
            [13.9, -1.2, FLOOR + 3.2],
            [13.9, 1.2, FLOOR + 3.2],
            [12.6, 1.15, FLOOR + 5.5],
            [12.6, -1.15, FLOOR + 5.5],
          ],
          0.72,
        ) +
        stage.clear(screen.map(([x, z]) => [x, 1.45, z])),
    );
    stage.put([15.6, 0, 0], seat(stage, 14.9, 0, FLOOR, 1.2, look.seat, 1.5));
    stage.put([8.6, 0, 0], seat(stage, 8.2, 0, FLOOR + 0.5, 1.7, look.seat, 1.6));
    for (const side of [-1, 1])
      stage.put(
        [20, side * 2, 0],
        bench(stage, 18, 22.6, side * 2.2, 0.75, FLOOR, FLOOR + 1.5, look.seat),
      );
    stage.put([1.4, 0, 0], bench(stage, 0.6, 2.2, 0, 3.2, FLOOR, FLOOR + 1.4, look.seat));
    const top = FLOOR + 7;
    roof(stage, {
      x0: 7.3,
      x1: 15.8,
      half: 3,
      z: top,
      foot: FLOOR + 0.5,
      colour: variant % 2 ? look.hull : look.deck,
    });
    const rods = [-2.2, -1.1, 0, 1.1, 2.2].map((y) =>
      stage.tube(
        [
          [7.5, y, top],
          [6.8, y, top + 1.5],
        ],
        0.12,
        '#e3e9ec',
      ),
    );
    // The y of 60 is a sorting position far outside the 9 wide hull; it exceeds the 50 that roof()
    // gives its plate, so rods and antennas rank beyond the roof they stand on.
    stage.put(
      [7, 60, 0],
      rods.join('') + antenna(stage, 9, -2, top, 7) + antenna(stage, 9, 2, top, 6),
    );
    // Seen from ahead, the engines are behind the boat and go first; seen from astern, they go
    // last and cover the hull.
    return (
      (stage.showsBow ? motors : '') +
      well(stage, hull, 0.03, 0.87, FLOOR, { inside: look.deck, floor: '#e9e6dd' }) +
      deck(stage, hull, 0.87, 1, look.deck) +
      rail(stage, hull, -1, 0.6, 0.97, 0.7, { posts: 4 }) +
      stage.standing() +
      drawHull(stage, hull, { side: look.hull, stripe: look.stripe, boot: look.boot }) +
      edging(stage, hull, look.deck, 0.2) +
      rail(stage, hull, 1, 0.6, 0.97, 0.7, { posts: 4 }) +
      (stage.showsBow ? '' : motors)
    );
  },
};
