import { mix } from './colour.ts';
import { type Point, type Stage, normalOf } from './stage.ts';

export type Hull = {
  length: number;
  beam: number;
  /** Height of the side above the water at the stern, amidships and at the bow. */
  freeboard: readonly [number, number, number];
  /** How far the bow leans out over the water. */
  rake: number;
  /** How far the stern leans out; mostly not at all. */
  counter?: number;
  /** Width at the stern as a share of the beam. */
  transom?: number;
  /** Where the sides begin to close towards the bow, as a share of the length. */
  fullUpTo?: number;
  /** How much narrower the bow is at the water than at the deck: 0 to 1. */
  flare?: number;
  /** Middle of the hull across the boat, for craft with two. */
  y?: number;
};

type HullColours = { side: string; stripe?: string; boot?: string; bottom?: string };

const STEPS = 28;

/** The skin: `t` from stern to bow, `h` from the water up to the deck edge, `sign` 1 on the near side. */
export function skin(hull: Hull, t: number, h: number, sign: 1 | -1 = 1): Point {
  const { length, rake, counter = 0, flare = 0.5, fullUpTo = 0.45, transom = 0.92 } = hull;
  const closing = Math.max(0, (t - fullUpTo) / (1 - fullUpTo));
  const opening = Math.min(1, t / 0.4);
  const stern = transom + (1 - transom) * Math.sin((opening * Math.PI) / 2);
  const atDeck = stern * (1 - closing ** 2.3);
  const atWater = stern * (1 - closing ** (2.3 - flare)) * (0.97 - 0.1 * flare);
  const half = (hull.beam / 2) * (atWater + (atDeck - atWater) * Math.max(0, h) ** 1.5);
  const under = Math.max(0, 1 - h) ** 1.15;
  const x = t * length - under * (rake * t ** 4 - counter * (1 - t) ** 4);
  return [x, (hull.y ?? 0) + sign * half, h * sheer(hull, t)];
}

/** Height of the deck edge. */
function sheer({ freeboard: [stern, middle, bow] }: Hull, t: number): number {
  return stern * (1 - t) * (1 - 2 * t) + 4 * middle * t * (1 - t) + bow * t * (2 * t - 1);
}

export function along(from: number, to: number, steps = STEPS): number[] {
  return Array.from({ length: steps + 1 }, (_, i) => from + ((to - from) * i) / steps);
}

/** The outside of the near side, with the stern if it shows. */
export function drawHull(stage: Stage, hull: Hull, colours: HullColours): string {
  const { side, stripe, boot = side, bottom = '#39424d' } = colours;
  const bands: [number, number, string][] = [
    [0, 1, side],
    [0, 0.13, boot],
  ];
  if (stripe) bands.push([0.78, 0.86, stripe]);
  const transom = stage.showsBow ? '' : drawTransom(stage, hull, colours);
  return (
    (stage.raised ? drawKeel(stage, hull, bottom) : '') +
    bands.map(([from, to, colour]) => band(stage, hull, 0, 1, from, to, colour)).join('') +
    tuck(stage, hull) +
    transom
  );
}

/** A strip of the near side, shaded along its length. */
export function band(
  stage: Stage,
  hull: Hull,
  t0: number,
  t1: number,
  low: number | ((t: number) => number),
  high: number | ((t: number) => number),
  colour: string,
): string {
  const level = (h: typeof low, t: number) => (typeof h === 'number' ? h : h(t));
  const steps = along(t0, t1);
  const points = [
    ...steps.map((t) => skin(hull, t, level(high, t))),
    ...steps.toReversed().map((t) => skin(hull, t, level(low, t))),
  ];
  const stops = along(t0, t1, 8).map((t) => {
    const [a, b] = [Math.max(0, t - 0.03), Math.min(1, t + 0.03)];
    const normal = normalOf([
      skin(hull, a, 0.35),
      skin(hull, b, 0.35),
      skin(hull, b, 0.9),
      skin(hull, a, 0.9),
    ]);
    const out: Point = normal[1] > 0 ? normal : [-normal[0], -normal[1], -normal[2]];
    return { x: stage.at(skin(hull, t, 0.6))[0], colour: stage.lit(colour, out) };
  });
  return `<path d="${stage.path(points)}" fill="${stage.across(stops)}"/>`;
}

/** The shadow low on the side, where it falls away from the light. */
function tuck(stage: Stage, hull: Hull): string {
  const steps = along(0, 1);
  const strip = (top: number) =>
    stage.path([
      ...steps.map((t) => skin(hull, t, top * (0.6 + 0.4 * t))),
      ...steps.toReversed().map((t) => skin(hull, t, 0)),
    ]);
  const dark = mix(stage.mood.shade, '#0b1c30', 0.6);
  return [0.62, 0.44, 0.26]
    .map((top) => `<path d="${strip(top)}" fill="${dark}" fill-opacity=".08"/>`)
    .join('');
}

/** What a raised bow shows below the usual waterline. */
function drawKeel(stage: Stage, hull: Hull, colour: string): string {
  const steps = along(0, 1);
  const depth = hull.length * 0.035;
  const points: Point[] = [
    ...steps.map((t) => skin(hull, t, 0)),
    ...steps.toReversed().map((t): Point => {
      const [x, y] = skin(hull, t, 0);
      return [x - t ** 4 * depth, y * 0.25, -depth * (1 - t ** 6)];
    }),
  ];
  return stage.face(points, colour);
}

function drawTransom(stage: Stage, hull: Hull, { side, stripe, boot }: HullColours): string {
  const piece = (low: number, high: number, colour: string) => {
    const edge = (sign: 1 | -1) => along(low, high, 6).map((h) => skin(hull, 0, h, sign));
    return stage.face([...edge(1), ...edge(-1).toReversed()], colour);
  };
  const rim = [skin(hull, 0, 1, 1), skin(hull, 0, 1, -1)];
  return (
    piece(0, 1, side) +
    piece(0, 0.13, boot ?? side) +
    (stripe ? piece(0.78, 0.86, stripe) : '') +
    stage.tube(rim, hull.beam * 0.022, '#f4f5f3')
  );
}

/** The closed deck between two stations, `drop` feet below the edge and `inset` inside it. */
export function deck(
  stage: Stage,
  hull: Hull,
  t0: number,
  t1: number,
  colour: string,
  { drop = 0, inset = 0 } = {},
): string {
  const edge = (sign: 1 | -1) =>
    along(t0, t1).map((t): Point => {
      const [x, y, z] = skin(hull, t, 1, sign);
      const middle = hull.y ?? 0;
      const half = Math.max(0, Math.abs(y - middle) - inset);
      return [x, middle + sign * half, z - drop];
    });
  return stage.face([...edge(1), ...edge(-1).toReversed()], colour);
}

/** An open cockpit: the inside of the far side, the wall at its forward end and the floor. */
export function well(
  stage: Stage,
  hull: Hull,
  t0: number,
  t1: number,
  floor: number,
  colours: { inside: string; floor: string },
): string {
  const steps = along(t0, t1);
  const inset = Math.min(0.5, hull.beam * 0.05);
  const inner = (t: number, sign: 1 | -1, z?: number): Point => {
    const top = sheer(hull, t);
    const [x, y] = skin(hull, t, z === undefined ? 1 : z / top, sign);
    return [x, Math.sign(y || sign) * Math.max(0, Math.abs(y) - inset), z ?? top];
  };
  const bottom = (sign: 1 | -1) => steps.map((t) => inner(t, sign, floor));
  const wall = (t: number) =>
    stage.face(
      [inner(t, 1), inner(t, -1), inner(t, -1, floor), inner(t, 1, floor)],
      colours.inside,
    );
  return (
    stage.face([...bottom(1), ...bottom(-1).toReversed()], colours.floor) +
    stage.face([...steps.map((t) => inner(t, -1)), ...bottom(-1).toReversed()], colours.inside) +
    wall(stage.showsBow ? t0 : t1)
  );
}

/** The strip that finishes the edge of the deck all around. */
export function edging(stage: Stage, hull: Hull, colour: string, wide = 0.09): string {
  return stage.tube(
    along(0, 1).map((t) => skin(hull, t, 1)),
    wide,
    colour,
  );
}

/** A handrail on posts along one side. */
export function rail(
  stage: Stage,
  hull: Hull,
  sign: 1 | -1,
  t0: number,
  t1: number,
  high: number,
  { posts = 6, colour = '#dfe6ea', inset = 0.25, wide = 0.09 } = {},
): string {
  const foot = (t: number, up: number): Point => {
    const [x, y, z] = skin(hull, t, 1, sign);
    const middle = hull.y ?? 0;
    return [x - inset * t, middle + sign * Math.max(0.05, Math.abs(y - middle) - inset), z + up];
  };
  const top = along(t0, t1, 20).map((t) => foot(t, high * Math.min(1, (t - t0) * 12)));
  const stands = along(t0, t1, posts).slice(1);
  return (
    stands.map((t) => stage.tube([foot(t, 0), foot(t, high)], wide * 0.8, colour)).join('') +
    stage.tube(top, wide, colour)
  );
}

/** A dark window let into the near side. */
export function hullWindow(
  stage: Stage,
  hull: Hull,
  t0: number,
  t1: number,
  low: number,
  high: number,
): string {
  const lean = (t1 - t0) * 0.08;
  return stage.glass([
    ...along(t0 + lean, t1, 6).map((t) => skin(hull, t, high)),
    ...along(t0, t1 - lean, 6)
      .toReversed()
      .map((t) => skin(hull, t, low)),
  ]);
}

/** Small round windows in a row on the near side. */
export function portholes(
  stage: Stage,
  hull: Hull,
  stations: readonly number[],
  h: number,
  size: number,
): string {
  return stations
    .map((t) => {
      const ring = along(0, 1, 12).map((turn) => {
        const [x, y, z] = skin(hull, t, h);
        return [
          x + Math.cos(turn * 2 * Math.PI) * size * 1.5,
          y,
          z + Math.sin(turn * 2 * Math.PI) * size,
        ] as const;
      });
      return stage.glass(ring) + stage.tube(ring, size * 0.22, '#e3e9ec');
    })
    .join('');
}
