/*
 * Places a drawn boat on the water and adds what the water does around it. The design draws itself
 * on a stage first; the stage's extents then give the scale and position, and wake, spray or
 * lapping foam are laid along the hull. The result is two SVG strings, the boat and its
 * reflection. The reflection only refers to the boat by its id, so both must end up in the same
 * SVG document.
 */
import type { Random } from '../random.ts';
import type { Design, Facts } from './boats/design.ts';
import { mix } from './colour.ts';
import { type Hull, along, skin } from './hull.ts';
import type { Mood } from './moods.ts';
import { type Point, Stage } from './stage.ts';

type Placing = {
  /** Rotation in radians: positive shows the bow, negative the stern. */
  turn: number;
  /** Bow to the left. */
  mirrored: boolean;
  /** Share of the picture's width that the boat may take. */
  fill: number;
  /** Where the boat's middle (or its stern, in a close view of that) lies on the picture. */
  x: number;
  y: number;
  underWay: boolean;
  /** Close to the stern, at this many times the size. */
  sternZoom?: number;
  water: string;
};

/**
 * Share of the space above the waterline that the boat may take at most.
 */
const MOST_HEIGHT = 0.9;

type Afloat = {
  /** The boat upside down, to lie under the water's surface. */
  mirrored: string;
  /** Wake, boat and the foam along its side. */
  boat: string;
};

export function drawAfloat(
  design: Design,
  facts: Facts,
  mood: Mood,
  random: Random,
  placing: Placing,
): Afloat {
  const { hull, moves } = design;
  // Planing needs both motion and a hull made for it; it tilts the boat and makes wake and spray
  // stronger.
  const planing = placing.underWay && moves === 'planes';
  const stage = new Stage(hull.length, mood, {
    turn: placing.turn,
    lift: 0.15,
    pitch: planing ? 0.05 : 0,
  });
  // Must run before the box and the defs are read, since both are taken from this stage.
  const body = design.draw(stage, facts);
  const { left, right, top, bottom } = stage.box;
  // The tighter of two limits wins. With fill 0.5 and a drawing 600 wide, the width allows 600 /
  // 600 = 1. With y at 500 and a top of -300, the height allows 450 / 300 = 1.5, so the scale is
  // 1. `top` is negative because the drawing rises from a waterline near zero.
  const whole = Math.min((1200 * placing.fill) / (right - left), (placing.y * MOST_HEIGHT) / -top);
  const scale = whole * (placing.sternZoom ?? 1);
  // A close view is centred on the stern, where x is 0 on the hull, instead of on the middle of
  // the drawing.
  const middle = placing.sternZoom ? stage.at([0, 0, 0])[0] : (left + right) / 2;
  const flip = placing.mirrored ? -1 : 1;
  // SVG applies these from right to left: centre the boat on zero, scale and perhaps flip it, then
  // move it to its place. Flipping before centring would shift it sideways.
  const place = `translate(${placing.x.toFixed(1)} ${placing.y}) scale(${(scale * flip).toFixed(4)} ${scale.toFixed(4)}) translate(${(-middle).toFixed(1)} 0)`;
  // Twin hulls are listed far side first, so the last is the near one. Each gets a wake, but only
  // the near one gets spray or lapping foam.
  const hulls: Hull[] = design.apart
    ? [
        { ...hull, y: -design.apart },
        { ...hull, y: design.apart },
      ]
    : [hull];
  const near = hulls.at(-1)!;
  const foam = mix('#ffffff', mood.shade, mood.night ? 0.3 : 0.1);
  const water = { stage, foam, planing, random };
  const wake = placing.underWay ? hulls.map((one) => drawWake(one, water)).join('') : '';
  const spray = placing.underWay
    ? drawSpray(near, water)
    : drawLapping(stage, near, foam, placing.water);
  return {
    mirrored: `<g transform="${place}"><use href="#boat" transform="${mirror(stage, near)}"/></g>`,
    boat: `<g transform="${place}"><defs>${stage.defs}</defs>${drawShadow(stage, near, placing, bottom, random)}${wake}<g id="boat">${body}</g>${spray}</g>`,
  };
}

/** Turns a drawing upside down about the near waterline, which slants across the picture. */
function mirror(stage: Stage, hull: Hull): string {
  const [x0, y0] = stage.onWater(...skin(hull, 0, 0));
  const [x1, y1] = stage.onWater(...skin(hull, 0.8, 0));
  // Each point is reflected vertically about the line through the two points: new y = 2 · (slope ·
  // x + offset) − y. With slope 0.1 and offset 10 the line is at 20 for x = 100, so a point at
  // height 0 there goes to 40.
  const slope = (y1 - y0) / (x1 - x0);
  return `matrix(1 ${(2 * slope).toFixed(4)} 0 -1 0 ${(2 * (y0 - slope * x0)).toFixed(1)})`;
}

/** The dark water beside the boat, and the ripples that break up its mirror image. */
function drawShadow(
  stage: Stage,
  hull: Hull,
  placing: Placing,
  bottom: number,
  random: Random,
): string {
  const size = hull.length * 10;
  // Goes along the near side and back along the other, so the points form one closed outline.
  const shadow = stage.waterPath([
    ...along(0, 1, 12).map((t): Point => {
      const [x, y] = skin(hull, t, 0.4);
      return [x, y + hull.beam * 0.35, 0];
    }),
    ...along(0, 1, 12)
      .toReversed()
      .map((t): Point => {
        const [x, y] = skin(hull, t, 0.4, -1);
        return [x, y, 0];
      }),
  ]);
  const bars = Array.from({ length: 26 }, (_, i) => {
    // The power above 1 crowds the ripples near the boat and spreads them further down, up to
    // almost half of `size` below it.
    const y = bottom + (i / 26) ** 1.3 * size * 0.5 + size * 0.012;
    const wide = size * random.between(0.15, 0.5);
    const x = random.between(-size * 0.65, size * 0.5);
    const high = size * (0.004 + 0.008 * (i / 26));
    // Two curves, out and back, form a thin lens.
    return `M${x.toFixed(0)} ${y.toFixed(1)}q${(wide / 2).toFixed(1)} ${(-high).toFixed(1)} ${wide.toFixed(1)} 0q${(-wide / 2).toFixed(1)} ${high.toFixed(1)} ${(-wide).toFixed(1)} 0`;
  });
  return `<path d="${shadow}" fill="#06233a" fill-opacity=".3"/><path d="${bars.join('')}" fill="${placing.water}" fill-opacity=".75"/>`;
}

/**
 * What wake and spray share, so that both match in colour and strength.
 */
interface Foaming {
  stage: Stage;
  foam: string;
  planing: boolean;
  random: Random;
}

/** The white wake behind a moving boat. */
function drawWake(hull: Hull, { stage, foam, planing, random }: Foaming): string {
  const half = hull.beam / 2;
  // Starts 0.35 of the length ahead of the stern and runs back by `reach` lengths: a reach of 2.6
  // ends 2.25 lengths behind it. The second edge is reversed to close the outline.
  const strip = (spread: number, reach: number, rough: number) => {
    const edge = (sign: number) =>
      along(0, 1, 22).map((t): Point => [
        hull.length * 0.35 - t * hull.length * reach,
        (hull.y ?? 0) + sign * half * (0.9 + spread * t + random.between(-rough, rough)),
        0,
      ]);
    return stage.waterPath([...edge(1), ...edge(-1).toReversed()]);
  };
  // The three strips go from wide and faint to narrow and dense, so the foam looks thickest in the
  // middle.
  const power = planing ? 1 : 0.6;
  return (
    `<path d="${strip(2.1 * power, 2.6, 0.12)}" fill="${foam}" fill-opacity="${0.25 * power}"/>` +
    `<path d="${strip(1.1 * power, 2.2, 0.2)}" fill="${foam}" fill-opacity="${0.45 * power}"/>` +
    `<path d="${strip(0.1, 1.5, 0.15)}" fill="${foam}" fill-opacity="${0.75 * power}"/>`
  );
}

/** Foam thrown up along the near side. */
function drawSpray(hull: Hull, { stage, foam, planing, random }: Foaming): string {
  // A planing hull lifts its bow, so its spray starts further aft, and higher.
  const start = planing ? 0.74 : 0.99;
  const high = planing ? hull.length * 0.034 : hull.length * 0.016;
  const sheet = (out: number, up: number, rough: number) => {
    // Runs past the stern, which is at 0, to let the spray trail off behind the boat.
    const steps = along(start, -0.12, 26);
    const shape = (t: number) => {
      // Goes from 0 where the spray starts to 1 where it ends. The sheet begins low, is highest
      // about midway and thins out after that.
      const gone = (start - t) / (start + 0.12);
      return Math.sin(Math.PI * Math.min(1, gone * 1.5 + 0.08) * 0.62) * (1 - gone * 0.45);
    };
    // The hull has no skin behind the stern, so the position is held at 0 and the callers add the
    // distance behind it: at -0.12 a hull of 23 gets 2.76.
    const base = (t: number): Point => skin(hull, Math.max(0, t), 0);
    return stage.waterPath([
      ...steps.map((t): Point => {
        const [x, y] = base(t);
        return [
          x + Math.min(0, t) * hull.length,
          y + 0.05,
          up * shape(t) * random.between(1 - rough, 1 + rough),
        ];
      }),
      ...steps.toReversed().map((t): Point => {
        const [x, y] = base(t);
        return [
          x + Math.min(0, t) * hull.length,
          y + out * shape(t) * random.between(1 - rough, 1 + rough),
          0,
        ];
      }),
    ]);
  };
  const wide = hull.beam * (planing ? 0.75 : 0.3);
  return (
    `<path d="${sheet(wide, high * 0.8, 0.25)}" fill="${foam}" fill-opacity=".5"/>` +
    `<path d="${sheet(wide * 0.55, high, 0.3)}" fill="${foam}" fill-opacity=".85"/>`
  );
}

/** A thin bright line where still water touches the side. */
function drawLapping(stage: Stage, hull: Hull, foam: string, water: string): string {
  const line = (out: number) =>
    along(0, 1).map((t): Point => {
      const [x, y] = skin(hull, t, 0);
      return [x, y + out, 0];
    });
  const strip = (from: number, to: number) =>
    stage.waterPath([...line(from), ...line(to).toReversed()]);
  const size = hull.beam;
  // A dark strip lies against the hull and the bright line just outside it; they meet at 0.035 of
  // the beam.
  return `<path d="${strip(-0.05, size * 0.035)}" fill="${mix(water, '#08263c', 0.5)}" fill-opacity=".7"/><path d="${strip(size * 0.035, size * 0.055)}" fill="${foam}" fill-opacity=".55"/>`;
}
