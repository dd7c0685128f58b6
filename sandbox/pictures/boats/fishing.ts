/*
 * Builds one of two low fishing boats on a shared hull: a plain one with cross benches and fixed
 * dull colours, or a fitted one with console, seats, windshield and bow gear. The flag is fixed
 * when the design is made, and draw reads it at each choice. Benches and seats go through
 * stage.put; the bow gear is added by hand after stage.standing(), since it sits ahead of them.
 */
import { band, deck, drawHull, edging, well } from '../hull.ts';
import type { Design } from './design.ts';
import { bench, outboards, seat, windshield } from './fittings.ts';

const hull = {
  length: 19,
  beam: 7.8,
  freeboard: [2, 2.1, 2.7],
  rake: 2.6,
  flare: 0.5,
  fullUpTo: 0.5,
  transom: 0.95,
} as const;

/** Low boats for lakes and rivers, with casting decks fore and aft. */
export function fishing({ plain }: { plain: boolean }): Design {
  return {
    hull,
    moves: 'planes',
    helm: plain ? undefined : 'dashboard',
    draw: (stage, { look, outboards: engines }) => {
      // At least one engine is drawn, and the plain boat gets a smaller one. Its colour still
      // comes from the look, even though the plain hull ignores look.hull.
      const motor = outboards(stage, Math.max(1, engines), 1.2, look.engine, plain ? 0.7 : 0.9);
      const side = plain ? '#8d9a8b' : look.hull;
      const inside = plain ? '#b9c0b6' : '#d5d9da';
      if (plain) {
        // Three benches across the boat, 1.3 long and 6.2 wide in a hull with a beam of 7.8.
        for (const x of [3, 8, 13])
          stage.put([x, 0, 0], bench(stage, x, x + 1.3, 0, 3.1, 0.6, 1.7, '#a9b2a6'));
      } else {
        // The console stands on the far side, with its after face at 9.6; the seats end at 7 + 1.4
        // = 8.4, which leaves 1.2 for the legs.
        stage.put([10, -1.9, 0], bench(stage, 9.6, 10.8, -1.8, 1, 0.6, 2.9, '#39434d'));
        for (const y of [-1.8, 1.8])
          stage.put([7.4, y, 0], seat(stage, 7, y, 0.8, 0.85, look.seat, 1.4));
      }
      // Pedestal, glass and trolling are built for both boats, but the plain one leaves them out
      // of the sum below. The cushion starts at 2.8, under the tube's end at 2.9, so no gap shows.
      const pedestal =
        stage.tube(
          [
            [15.4, 0, 2.2],
            [15.4, 0, 2.9],
          ],
          0.2,
          '#5b6670',
        ) +
        bench(stage, 14.9, 16.2, 0, 0.65, 2.8, 3.1, look.seat) +
        bench(stage, 14.8, 15.1, 0, 0.6, 3.1, 4.1, look.seat);
      const glass = windshield(stage, {
        front: 11.8,
        back: 9.4,
        half: 2.9,
        z: 2.1,
        high: 1.4,
        rake: 0.9,
      });
      // A thin tube runs from the bow tip aft and towards the near side, and a short thick one
      // overlaps its after end; both lie nearly flat just above the foredeck.
      const trolling =
        stage.tube(
          [
            [18.9, 0, 2.9],
            [16.6, 1.2, 2.9],
          ],
          0.12,
          '#3b444d',
        ) +
        stage.tube(
          [
            [16.8, 1.1, 2.95],
            [16.2, 1.4, 2.95],
          ],
          0.36,
          '#3b444d',
        );
      // The fitted boat's stripe climbs and widens towards the bow: from 0.42 to 0.62 at the
      // stern, and from 0.61 to about 0.89 at 0.95 along the hull. The plain boat has two thin
      // lines instead.
      return (
        (stage.showsBow ? motor : '') +
        well(stage, hull, 0.05, 0.68, 0.6, { inside, floor: plain ? '#9fa99d' : '#7e8890' }) +
        deck(stage, hull, 0.68, 1, plain ? inside : '#8b959c', { drop: 0.15 }) +
        deck(stage, hull, 0, 0.2, plain ? inside : '#8b959c', { drop: 0.15 }) +
        (plain ? '' : glass.far) +
        stage.standing() +
        (plain ? '' : glass.near + pedestal + trolling) +
        drawHull(stage, hull, { side, boot: plain ? '#75816f' : '#39434d' }) +
        (plain
          ? [0.35, 0.62].map((h) => band(stage, hull, 0, 0.98, h, h + 0.035, '#c3cbbf')).join('')
          : band(
              stage,
              hull,
              0,
              0.95,
              (t) => 0.42 + 0.2 * t,
              (t) => 0.62 + 0.3 * t ** 2,
              look.stripe,
            )) +
        edging(stage, hull, plain ? '#d4dad2' : '#e9edef', 0.17) +
        (stage.showsBow ? '' : motor)
      );
    },
  };
}
