/*
 * Draws the smallest craft as picture markup: a rowing boat with oars or engines, an inflatable,
 * and a kayak or canoe. Each draw function joins its strings from the far side to the near one,
 * because later pieces cover earlier ones. In the first two boats the benches go to stage.put, and
 * those calls run before the joined string asks for stage.standing().
 */
import { mix } from '../colour.ts';
import { along, band, deck, drawHull, edging, skin, well } from '../hull.ts';
import type { Point } from '../stage.ts';
import type { Design } from './design.ts';
import { bench, outboards } from './fittings.ts';

const rowing = {
  length: 12,
  beam: 4.8,
  freeboard: [1.6, 1.45, 2.2],
  rake: 1.3,
  flare: 0.5,
  fullUpTo: 0.45,
  transom: 0.76,
} as const;
const tube = {
  length: 14,
  beam: 6.2,
  freeboard: [1.9, 1.9, 2.6],
  rake: 2.2,
  flare: 0.2,
  fullUpTo: 0.55,
  transom: 0.98,
} as const;
/**
 * Widest at a single station, t 0.4, where the stern curve stops opening and fullUpTo starts the
 * closing. With transom 0.04 the deck edge at the stern is only 1.25 * 0.04 = 0.05 from the
 * middle, and counter 0.9 starts the waterline 0.9 forward of it.
 */
const slim = {
  length: 14,
  beam: 2.5,
  freeboard: [1.25, 0.85, 1.35],
  rake: 0.9,
  counter: 0.9,
  flare: 0.2,
  fullUpTo: 0.4,
  transom: 0.04,
} as const;

/** A varnished rowing boat with its oars. */
export const dinghy: Design = {
  hull: rowing,
  moves: 'rests',
  draw: (stage, { look, outboards: engines }) => {
    const motor = engines ? outboards(stage, 1, 1.1, look.engine, 0.55) : '';
    for (const x of [0.7, 4.6, 8.2])
      stage.put([x, 0, 0], bench(stage, x, x + 0.9, 0, x > 8 ? 1.55 : 2.05, 0.95, 1.12, look.trim));
    // Shaft and blade share the point at x -1, so move it in both or they come apart. With engines
    // there are no oars, and the empty string adds nothing.
    const oar = (side: number) =>
      engines
        ? ''
        : stage.tube(
            [
              [5, side * 0.9, 1.55],
              [1.6, side * 2.9, 1.8],
              [-1, side * 3.9, 1.2],
            ],
            0.13,
            '#d9a868',
          ) +
          stage.tube(
            [
              [-1, side * 3.9, 1.2],
              [-2.2, side * 4.3, 0.9],
            ],
            0.34,
            '#f2ead8',
          );
    // The motor hangs at the stern, so it is farthest away and goes first when the bow shows;
    // otherwise it goes last.
    return (
      (stage.showsBow ? motor : '') +
      oar(-1) +
      well(stage, rowing, 0.02, 0.97, 0.35, {
        inside: mix(look.trim, '#ffffff', 0.25),
        floor: look.trim,
      }) +
      stage.standing() +
      drawHull(stage, rowing, { side: look.hull, boot: look.boot }) +
      [0.3, 0.5, 0.7]
        .map((h) => band(stage, rowing, 0, 1, h, h + 0.025, mix(look.hull, '#223444', 0.22)))
        .join('') +
      edging(stage, rowing, look.trim, 0.2) +
      oar(1) +
      (stage.showsBow ? '' : motor)
    );
  },
};

/** A tender with air tubes around a hard floor. */
export const inflatable: Design = {
  hull: tube,
  moves: 'planes',
  draw: (stage, { look }) => {
    // Only this exact spelling of the colour is swapped for grey; it then gives '#a6b1b9'.
    const rubber = mix(look.hull === '#fdfdfb' ? '#aab5bd' : look.hull, '#9aa5ad', 0.25);
    const motor = outboards(stage, 1, 1.3, look.engine, 0.75);
    const ring = (side: 1 | -1) =>
      along(0.04, 0.99, 24).map((t): Point => {
        // The height from skin is dropped: the tube runs at 1.35 at the stern, 1.44 halfway and
        // about 2.08 at the bow.
        const [x, y] = skin(tube, t, 1, side);
        return [x, y * 0.86, 1.35 + 0.75 * t ** 3];
      });
    stage.put([5, 0, 0], bench(stage, 4.4, 5.8, 0, 0.9, 0.6, 2.2, look.seat));
    stage.put(
      [7.2, 0, 0],
      bench(stage, 7.2, 8.3, 0, 0.7, 0.6, 3.3, '#f5f7f7') +
        stage.clear([
          [8.3, -0.6, 3.2],
          [8.3, 0.6, 3.2],
          [7.7, 0.55, 4.1],
          [7.7, -0.55, 4.1],
        ]),
    );
    const pipe = (side: 1 | -1) =>
      stage.tube(ring(side), 1.35, rubber) +
      stage.tube(
        ring(side).map(([x, y, z]): Point => [x, y + 0.6, z]),
        0.1,
        '#39434d',
      );
    // The deck's drop of 1 meets the edge of the lowered hull: 1.9 - 1 = 0.9 at the stern and 2.6
    // - 1 = 1.6 at the bow. The spread makes a copy, so the rings keep the wider shape of tube.
    return (
      (stage.showsBow ? motor : '') +
      deck(stage, tube, 0.03, 0.9, '#8f9aa2', { drop: 1, inset: 0.5 }) +
      pipe(-1) +
      stage.standing() +
      drawHull(
        stage,
        { ...tube, freeboard: [0.9, 0.9, 1.6], beam: 5.6 },
        { side: '#eef1f2', boot: '#c5ced3' },
      ) +
      pipe(1) +
      (stage.showsBow ? '' : motor)
    );
  },
};

/** Kayaks and canoes: slim, pointed at both ends. */
export function paddled({ open }: { open: boolean }): Design {
  return {
    hull: slim,
    moves: 'rests',
    draw: (stage, { look }) => {
      const paint = look.hull === '#fdfdfb' ? '#e2572f' : look.hull;
      const seatAt = (x: number) =>
        bench(stage, x, x + 1, 0, 0.62, 0.35, 0.8, '#2b333b') +
        bench(stage, x - 0.15, x + 0.05, 0, 0.55, 0.7, 1.6, '#2b333b');
      const paddle =
        stage.tube(
          [
            [3.4, -1.9, 1.35],
            [9.4, 2, 1.4],
          ],
          0.11,
          '#2b333b',
        ) +
        stage.tube(
          [
            [8.9, 1.7, 1.4],
            [10, 2.4, 1.42],
          ],
          0.42,
          '#f4c23d',
        ) +
        stage.tube(
          [
            [3.9, -1.6, 1.35],
            [2.8, -2.3, 1.33],
          ],
          0.42,
          '#f4c23d',
        );
      // The closed deck runs the full length, so the cockpit and the seat have to come after it.
      // That cockpit spans 5.04 to 8.4 on a length of 14, which leaves room for the seat at 5.6.
      const inside = open
        ? well(stage, slim, 0.04, 0.96, 0.3, {
            inside: mix(look.trim, '#ffffff', 0.3),
            floor: look.trim,
          }) +
          [3.6, 9.4].map((x) => bench(stage, x, x + 0.8, 0, 0.95, 0.75, 0.88, look.trim)).join('')
        : deck(stage, slim, 0, 1, mix(paint, '#ffffff', 0.18)) +
          well(stage, slim, 0.36, 0.6, 0.3, { inside: '#39434d', floor: '#20272e' }) +
          seatAt(5.6);
      return (
        inside +
        drawHull(stage, slim, { side: paint }) +
        band(stage, slim, 0.02, 0.98, 0.5, 0.62, open ? look.trim : '#ffffff') +
        edging(stage, slim, open ? look.trim : '#2b333b', 0.1) +
        paddle
      );
    },
  };
}
