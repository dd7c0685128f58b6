/*
 * Draws a cruising catamaran by joining its parts strictly from far to near: far hull, bridge
 * deck, saloon, roof, then rig or flybridge, and the near hull last. Nothing is sorted by the
 * stage here, so the order of the joined strings alone decides what covers what. One flag chooses
 * between the sailing and the motor version, which share everything up to the roof.
 */
import { band, deck, drawHull, edging, hullWindow, rail } from '../hull.ts';
import { block, plate, roundedPlan } from '../solids.ts';
import type { Flat } from '../stage.ts';
import type { Design } from './design.ts';
import { aftDoors, antenna, frontPanes, radar, seat, windows } from './fittings.ts';
import { rig, sail } from './sail.ts';

/**
 * The measures of a single hull; the two copies differ only in their sideways offset.
 */
const hull = {
  length: 44,
  beam: 6,
  freeboard: [5.4, 5.8, 6.6],
  rake: 0.8,
  flare: 0.3,
  fullUpTo: 0.4,
  transom: 0.8,
} as const;
/**
 * Distance from the centre line to the middle of each hull. With a beam of 6 this leaves 16 − 6 =
 * 10 between the hulls at their widest.
 */
const APART = 8;
/**
 * Half the saloon's width at a given x, used for walls and panes alike so that the glass lies on
 * the walls. It stays 8.2 up to x = 20 and then narrows: at 30 it is 8.2 − 3 = 5.2.
 */
const width = (x: number) => 8.2 - Math.max(0, x - 20) * 0.3;

/** Two slim hulls with a wide saloon between them, with or without a mast. */
export function catamaran({ rigged }: { rigged: boolean }): Design {
  // `apart` has to match the offsets used in `draw`, because the wake and the foam are laid along
  // hulls rebuilt from it.
  return {
    hull,
    apart: APART,
    moves: 'cruises',
    helm: rigged ? 'wheel' : 'dashboard',
    seats: 'saloon',
    tall: rigged,
    draw: (stage, { look }) => {
      const [far, near] = [
        { ...hull, y: -APART },
        { ...hull, y: APART },
      ];
      // Side view of the saloon as pairs of length and height: along the bottom, up the sloping
      // front and back over the roof. The side windows must stay within this outline.
      const house: Flat[] = [
        [9, 6.2],
        [31, 6.4],
        [29.5, 7.4],
        [24, 11.2],
        [9, 11.6],
      ];
      const colours = { side: look.hull, boot: look.boot };
      // The mast's place along the boat, shared by the rig and the wire from the bow at 40. The
      // headsail's two edges meet at the top: at its foot they are at x 40 and 27.5, at its head
      // both are at 27 and height 51.
      const mast = 26;
      // The near hull must follow the saloon to hide the lower edge of the bridge deck; its
      // stripe, window, edging and rail come after it because they lie on it.
      return (
        drawHull(stage, far, colours) +
        deck(stage, far, 0, 1, look.deck) +
        rail(stage, far, -1, 0.1, 0.97, 2, { posts: 8, wide: 0.1 }) +
        plate(stage, roundedPlan(3.5, 31, 7.6, 0.6), 6.2, 1.9, look.deck) +
        stage.face(
          [
            [31, -6, 5.7],
            [40, -6.6, 5.8],
            [40, 6.6, 5.8],
            [31, 6, 5.7],
          ],
          '#ccd5da',
          { opacity: 0.75 },
        ) +
        stage.tube(
          [
            [40, -7.4, 6.2],
            [40, 7.4, 6.2],
          ],
          0.45,
          '#e7ecee',
        ) +
        deck(stage, near, 0, 1, look.deck) +
        seat(stage, 5, 0, 6.2, 4.5, look.seat, 2) +
        block(stage, { profile: house, width, colour: look.deck, round: 0.9 }) +
        windows(
          stage,
          [
            [11, 8],
            [28, 8],
            [24.4, 10.6],
            [11, 10.7],
          ],
          width,
          [0.3, 0.58],
        ) +
        aftDoors(stage, 9, 6.6, 11, 7) +
        frontPanes(stage, [29.4, 7.5], [24.4, 11], width, 4) +
        plate(stage, roundedPlan(2.5, 25, 7.6, 1.6), 12.3, 0.55, look.deck) +
        [-6.6, 6.6]
          .map((y) =>
            stage.tube(
              [
                [4, y, 6],
                [4, y, 12],
              ],
              0.25,
              '#e7ecee',
            ),
          )
          .join('') +
        (rigged
          ? sail(
              stage,
              (up) => [40 - up * 13, 0, 8 + up * 43],
              (up) => [40 - up * 13 - (1 - up) ** 0.9 * 12.5, 2.4 * (1 - up), 9 + up * 42],
              '#fdfbf4',
            ) +
            stage.tube(
              [
                [40, 0, 6.3],
                [mast, 0, 56],
              ],
              0.07,
              '#e7ecee',
            ) +
            rig(stage, {
              mast,
              foot: 11.6,
              head: 57,
              boom: 18,
              cloth: '#fdfbf4',
              accent: look.stripe,
              cover: look.canvas,
            })
          : seat(stage, 13, 0, 12.3, 3, look.seat, 2) +
            stage.clear([
              [20, 5, 12.3],
              [12, 5, 12.3],
              [12, 5, 13.6],
              [18.6, 4.8, 14.6],
            ]) +
            [-4.6, 4.6]
              .map((y) =>
                stage.tube(
                  [
                    [9, y, 12.3],
                    [10, y, 19],
                  ],
                  0.35,
                  look.deck,
                ),
              )
              .join('') +
            plate(stage, roundedPlan(8, 20, 5.4, 1.4), 19.4, 0.45, look.deck) +
            radar(stage, 12, 19.4, 1.2) +
            antenna(stage, 10, 3, 19.4, 8)) +
        drawHull(stage, near, colours) +
        band(stage, near, 0, 1, 0.86, 0.9, look.stripe) +
        hullWindow(stage, near, 0.32, 0.68, 0.56, 0.74) +
        edging(stage, near, look.deck, 0.26) +
        rail(stage, near, 1, 0.1, 0.97, 2, { posts: 8, wide: 0.1 })
      );
    },
  };
}
