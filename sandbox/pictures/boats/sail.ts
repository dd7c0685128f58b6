/*
 * Draws a sailing yacht with one or two masts, the sails set and bulging to the near side. A sail
 * is described by two functions that give its fore and after edge for a height share from 0 to 1;
 * rig() and jib() supply such pairs, and sail() turns them into shaded cloth with seams. The parts
 * are summed from far to near without stage.put, so their order is the depth. Both rig() and
 * sail() are exported for use elsewhere.
 */
import { mix } from '../colour.ts';
import { along, band, deck, drawHull, edging, portholes, rail, well } from '../hull.ts';
import { block } from '../solids.ts';
import type { Flat, Point, Stage } from '../stage.ts';
import type { Design } from './design.ts';
import { windows } from './fittings.ts';

const hull = {
  length: 38,
  beam: 12,
  freeboard: [3.5, 3.5, 4.5],
  rake: 2.6,
  counter: 1.2,
  flare: 0.3,
  fullUpTo: 0.42,
  transom: 0.72,
} as const;
/**
 * Half width of the cabin: 3.5 up to x 20, then 0.14 less per unit, so 2.24 at x 29. Block and
 * windows share it, which keeps the panes on the wall.
 */
const trunk = (x: number) => 3.5 - Math.max(0, x - 20) * 0.14;
const SPAR = '#e7ecee';

/** A sailing yacht under sail: one mast, or a second, shorter one aft. */
export function sailboat({ masts }: { masts: 1 | 2 }): Design {
  return {
    hull,
    moves: 'cruises',
    helm: 'wheel',
    seats: 'saloon',
    tall: true,
    draw: (stage, { look, variant }) => {
      const coach: Flat[] = [
        [12, 3.5],
        [29, 4.1],
        [27, 4.9],
        [21, 5.5],
        [12, 5.7],
      ];
      // The first cloth is listed twice, so half of the variants get it. The variant must be a
      // whole number of 0 or more, or the lookup finds nothing.
      const cloth = ['#fdfbf4', '#fdfbf4', '#f6ecd6', '#fbfcfc'][variant % 4]!;
      // Every third variant carries a coloured strip on its sails; undefined leaves it out.
      const accent = variant % 3 === 0 ? look.stripe : undefined;
      // With two masts the main one moves forward and gets a shorter boom. Its sail then ends at
      // 23.5 - 0.3 - 12.5 = 10.7, clear of the after mast at 7.6.
      const main = masts === 1 ? 21.5 : 23.5;
      // The jib reaches aft to 20.2, past either main mast position, so it must come before the
      // rig for mast and mainsail to cover it. The sprayhood follows the cabin windows because it
      // stands on the cabin.
      return (
        deck(stage, hull, 0, 1, look.trim) +
        well(stage, hull, 0.06, 0.3, 2, { inside: look.deck, floor: look.trim }) +
        rail(stage, hull, -1, 0, 0.97, 1.9, { posts: 9, wide: 0.08 }) +
        stage.tube(ring(6.5, 0, 4.6, 1.5), 0.12, SPAR) +
        block(stage, { profile: coach, width: trunk, colour: look.deck, round: 0.6 }) +
        windows(
          stage,
          [
            [14.4, 4.6],
            [24.4, 4.6],
            [22, 5.1],
            [14.4, 5.2],
          ],
          trunk,
          [0.36, 0.7],
        ) +
        sprayhood(stage, look.canvas) +
        stage.tube(
          [
            [38, 0, 4.6],
            [main, 0, 46],
          ],
          0.07,
          SPAR,
        ) +
        jib(stage, main, cloth, accent) +
        rig(stage, {
          mast: main,
          foot: 5.4,
          head: 47,
          boom: masts === 1 ? 15.5 : 12.5,
          cloth,
          accent,
          cover: look.canvas,
        }) +
        (masts === 2
          ? rig(stage, {
              mast: 7.6,
              foot: 4,
              head: 31,
              boom: 8.5,
              cloth,
              accent,
              cover: look.canvas,
            })
          : '') +
        stage.tube(
          [
            [0, 0, 3.6],
            [main, 0, 47],
          ],
          0.06,
          SPAR,
        ) +
        drawHull(stage, hull, { side: look.hull, boot: look.boot }) +
        band(stage, hull, 0, 1, 0.84, 0.88, look.stripe) +
        portholes(stage, hull, [0.5, 0.6, 0.7], 0.62, 0.24) +
        edging(stage, hull, look.trim, 0.24) +
        rail(stage, hull, 1, 0, 0.97, 1.9, { posts: 9, wide: 0.08 })
      );
    },
  };
}

/**
 * Measurements of one mast with its sail, in the boat's own coordinates.
 */
type Rig = {
  mast: number;
  /**
   * Height where the mast starts; the boom is hung 3.2 above it.
   */
  foot: number;
  /**
   * Height of the masthead; the sail stops 1 below it.
   */
  head: number;
  /**
   * Length of the sail's lower edge, measured aft from just behind the mast.
   */
  boom: number;
  cloth: string;
  /**
   * Colour of the strip low on the sail; without it there is none.
   */
  accent?: string;
  /**
   * Mixed into the boom's colour at 75%, as if the sail cover lay on it.
   */
  cover: string;
};

/** Mast, boom and the sail between them. */
export function rig(stage: Stage, { mast, foot, head, boom, cloth, accent, cover }: Rig): string {
  const low = foot + 3.2;
  // Distance of the after edge from the fore edge: the full boom at the foot and 0.6 at the head,
  // so the top is not a sharp point. The sine adds 16% at half height; a boom of 15.5 gives about
  // 10.5 there, where a straight edge would give 8.05.
  const reach = (up: number) =>
    boom * (1 - up) ** 0.82 * (1 + 0.16 * Math.sin(up * Math.PI)) + 0.6 * up;
  // The wind comes from the far side, so the sail hangs over to the near one.
  const leech = (up: number): Point => [
    mast - 0.3 - reach(up),
    0.16 * reach(up),
    low + up * (head - low - 1),
  ];
  const luff = (up: number): Point => [mast - 0.3, 0, low + up * (head - low - 1)];
  // Crossbars at 42% and 70% of the mast. The side wires bend at the tips of the lower one, so the
  // 0.42 below must match.
  const spreaders = [0.42, 0.7].map((up) => {
    const z = foot + up * (head - foot);
    return stage.tube(
      [
        [mast, -2, z],
        [mast, 2, z],
      ],
      0.12,
      SPAR,
    );
  });
  // The sail hangs to the near side, so the far wire goes before it and the near wire last. Mast
  // and boom follow the sail to cover its edges.
  return (
    spreaders.join('') +
    stage.tube(
      [
        [mast, -4, 4],
        [mast, -2, foot + 0.42 * (head - foot)],
        [mast, 0, head],
      ],
      0.05,
      SPAR,
    ) +
    sail(stage, luff, leech, cloth, accent) +
    stage.tube(
      [
        [mast, 0, foot],
        [mast, 0, head],
      ],
      0.4,
      SPAR,
    ) +
    stage.tube([[mast, 0, low], leech(0)], 0.42, mix(SPAR, cover, 0.75)) +
    stage.tube(
      [
        [mast, 5, 4],
        [mast, 2, foot + 0.42 * (head - foot)],
        [mast, 0, head],
      ],
      0.05,
      SPAR,
    )
  );
}

/**
 * The fore edge runs from near the bow to 1 ahead of the mast, and both edges meet at height 43
 * apart from a gap of 0.1.
 */
function jib(stage: Stage, mast: number, cloth: string, accent?: string): string {
  const luff = (up: number): Point => [36.8 - up * (36.8 - mast - 1), 0, 6 + up * 37];
  const leech = (up: number): Point => {
    // Unlike the mainsail, the after edge is hollow: the sine takes up to 2.2 off, so at half
    // height it is about 7.7 back instead of 8.25.
    const back = (1 - up) ** 0.9 * (16.5 - 2.2 * Math.sin(up * Math.PI));
    return [luff(up)[0] - back - 0.1, 0.2 * back, 7.4 * (1 - up) + up * 43];
  };
  return sail(stage, luff, leech, cloth, accent);
}

/** Cloth between two edges, darker where it curves away, with its seams. */
export function sail(
  stage: Stage,
  luff: (up: number) => Point,
  leech: (up: number) => Point,
  cloth: string,
  accent?: string,
): string {
  // A point on the cloth: across goes from 0 at the fore edge to 1 at the after edge. The bulge is
  // 9% of the width in the middle and 0 at both edges, so the seams end on the outline.
  const belly = (up: number, across: number): Point => {
    const [a, b] = [luff(up), leech(up)];
    const depth = 0.09 * Math.abs(b[0] - a[0]) * Math.sin(across * Math.PI);
    return [
      a[0] + (b[0] - a[0]) * across,
      a[1] + (b[1] - a[1]) * across + depth,
      a[2] + (b[2] - a[2]) * across,
    ];
  };
  // Up the fore edge and back down the after one, which curves and therefore gets more points.
  const edge = [...along(0, 1, 14).map(luff), ...along(0, 1, 20).toReversed().map(leech)];
  // The shading runs between the drawn positions of the two lower corners, so it turns with the
  // view. It is brightest at three quarters of the way and darker at both edges.
  const [from] = stage.at(luff(0));
  const [to] = stage.at(leech(0));
  const bright = stage.lit(cloth, [0.1, 0.85, 0.3]);
  const stops = [
    { x: from, colour: mix(bright, stage.mood.shade, 0.3) },
    { x: from + (to - from) * 0.35, colour: bright },
    { x: from + (to - from) * 0.75, colour: mix(bright, '#ffffff', 0.5) },
    { x: to, colour: mix(bright, stage.mood.shade, 0.14) },
  ];
  const seams = [0.14, 0.29, 0.44, 0.59, 0.74, 0.87].map((up) =>
    stage.path(
      along(0, 1, 6).map((across) => belly(up, across)),
      false,
    ),
  );
  // A strip between 3% and 15% of the height, bounded by the same curves as the seams; its second
  // edge is reversed to close the shape without crossing.
  const patch = accent
    ? `<path d="${stage.path([
        ...along(0, 1, 6).map((a) => belly(0.03, a)),
        ...along(0, 1, 6)
          .toReversed()
          .map((a) => belly(0.15, a)),
      ])}" fill="${stage.lit(accent, [0, 1, 0.2])}"/>`
    : '';
  // Cloth, then strip, then seams, so the seam lines stay visible across the strip.
  return `<path d="${stage.path(edge)}" fill="${stage.across(stops)}"/>${patch}<path d="${seams.join('')}" fill="none" stroke="${stage.mood.shade}" stroke-opacity=".45" stroke-width=".9"/>`;
}

function sprayhood(stage: Stage, colour: string): string {
  // The lower edge at 5.4 sinks below the cabin top, which is 5.7 at x 12, so no gap opens under
  // the hood.
  return block(stage, {
    profile: [
      [10.4, 5.4],
      [15.6, 5.4],
      [13.6, 7.4],
      [10.6, 7.7],
    ],
    // Half width 3 up to x 12, narrowing to about 2.57 at the front edge, x 15.6.
    width: (x) => 3 - Math.max(0, x - 12) * 0.12,
    colour,
    round: 0.5,
  });
}

function ring(x: number, y: number, z: number, radius: number): Point[] {
  // A circle standing across the boat at a fixed x. The angle covers a full turn, so the ends
  // meet; with height 4.6 and radius 1.5 it spans 3.1 to 6.1.
  return along(0, 2 * Math.PI, 18).map((turn) => [
    x,
    y + Math.cos(turn) * radius,
    z + Math.sin(turn) * radius,
  ]);
}
