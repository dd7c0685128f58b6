/*
 * Supplies the parts that several boats share, from engines and seats to roofs, glass and
 * antennas. Most functions turn a few measurements into side outlines, give them a half width and
 * return SVG markup for the caller to place. roof() differs: it returns nothing and puts its
 * pieces on the stage itself, so it has to run before the caller asks for stage.standing(). Parts
 * that can be seen from one end alone return an empty string for the other view.
 */
import { mix } from '../colour.ts';
import { block, onSide, plate, roundedPlan } from '../solids.ts';
import type { Flat, Point, Stage } from '../stage.ts';

const METAL = '#e3e9ec';

/**
 * The outlines are drawn around the mounting point in units of one engine, then scaled by size and
 * moved to z. Everything lands behind x 0, which is the stern. The size must not be 0, since z is
 * divided by it.
 */
export function outboard(stage: Stage, y: number, z: number, colour: string, size = 1): string {
  // With size 0.9 and z 1.7, the cowl's top point [-0.6, 2.35] becomes x -0.64 and height 3.815.
  const at = (outline: Flat[]): Flat[] => outline.map(([x, up]) => [x * size - 0.1, z + up * size]);
  // The leg ends where the water begins.
  const low = -z / size;
  // The scaling undoes the division in low: z + (-z / size) * size is 0, so legs of every size end
  // at the same level.
  const leg = at([
    [-0.5, 0.4],
    [-1.6, 0.4],
    [-1.45, low],
    [-0.7, low],
  ]);
  const cowl = at([
    [-0.25, 0.15],
    [-0.1, 1.75],
    [-0.6, 2.35],
    [-1.8, 2.15],
    [-2.2, 1.1],
    [-1.8, 0.15],
  ]);
  // Lies inside the cowl's outline and is laid on its side with the same half width, so both must
  // change together.
  const flash = at([
    [-0.45, 1.25],
    [-0.5, 1.55],
    [-2, 1.35],
    [-2.05, 1.1],
  ]);
  // On the near-white engine a pale flash would vanish, so that colour gets a dark one.
  const accent = colour === '#fbfbfa' ? '#3b4a5a' : '#cfd8de';
  return (
    block(stage, { profile: leg, width: 0.24 * size, y, colour: mix(colour, '#4a545e', 0.35) }) +
    block(stage, { profile: cowl, width: 0.62 * size, y, colour, round: 0.42 * size }) +
    stage.face(onSide(flash, 0.62 * size, y), accent, { flat: true })
  );
}

/** As many engines as the stern carries, the farthest first. */
export function outboards(
  stage: Stage,
  count: number,
  z: number,
  colour: string,
  size = 1,
): string {
  const gap = 1.75 * size;
  // Engines are spread evenly around the middle: three of size 1 stand at -1.75, 0 and 1.75. An
  // engine is 1.24 wide at size 1, which leaves 0.51 between neighbours. A count of 0 gives an
  // empty string.
  return Array.from({ length: count }, (_, i) =>
    outboard(stage, (i - (count - 1) / 2) * gap, z, colour, size),
  ).join('');
}

/** A seat with its back at `x`, looking forward. */
export function seat(
  stage: Stage,
  x: number,
  y: number,
  z: number,
  half: number,
  colour: string,
  deep = 1.7,
): string {
  const base: Flat[] = [
    [x, z],
    [x + deep, z],
    [x + deep, z + 1.35],
    [x, z + 1.35],
  ];
  // Leans aft as it rises, and starts 0.25 below the top of the cushion so that the two overlap
  // without a gap.
  const back: Flat[] = [
    [x - 0.25, z + 1.1],
    [x + 0.4, z + 1.1],
    [x + 0.15, z + 2.7],
    [x - 0.4, z + 2.7],
  ];
  return (
    block(stage, { profile: back, width: half, y, colour, round: 0.2 }) +
    block(stage, {
      profile: base,
      width: half,
      y,
      colour,
      top: mix(colour, '#ffffff', 0.35),
      round: 0.2,
    })
  );
}

/** A cushion or a box on the floor. */
export function bench(
  stage: Stage,
  x0: number,
  x1: number,
  y: number,
  half: number,
  z0: number,
  z1: number,
  colour: string,
): string {
  // The x and z limits are absolute, while half counts both ways from y: 3.2 around y 0 makes a
  // bench 6.4 wide. The lighter top sets the upper face off from the sides.
  return block(stage, {
    profile: [
      [x0, z0],
      [x1, z0],
      [x1, z1],
      [x0, z1],
    ],
    width: half,
    y,
    colour,
    top: mix(colour, '#ffffff', 0.35),
    round: 0.15,
  });
}

/**
 * Measurements of the lower edge, from which the upper one is derived; front must lie ahead of
 * back.
 */
export type Screen = {
  /** Forward and after end of the lower edge. */
  front: number;
  back: number;
  /**
   * Half the width at the lower edge; the upper edge is drawn in to 86% of it.
   */
  half: number;
  z: number;
  /**
   * Height of the glass above z, not above the water.
   */
  high: number;
  /** How far the upper edge lies aft of the lower one. */
  rake: number;
};

/** A windshield around the cockpit: far side, front, near side. */
export function windshield(
  stage: Stage,
  { front, back, half, z, high, rake }: Screen,
): { far: string; near: string } {
  const low = (x: number, y: number): Point => [x, y, z];
  const top = (x: number, y: number): Point => [x - rake, y * 0.86, z + high];
  // The front curves over the first 28% of the length. With front 20.5 and back 11.5, the corner
  // is at 17.98.
  const corner = front - (front - back) * 0.28;
  // The after upper point reaches only 45% of the height, so the side pane slopes down towards the
  // stern.
  const side = (s: number) =>
    stage.clear([
      low(back, s * half),
      low(corner, s * half),
      top(corner, s * half),
      [back - rake * 0.1, s * half * 0.97, z + high * 0.45],
    ]);
  const pane = (from: number, to: number) => {
    // The lower edge is a parabola: front at y 0 and exactly corner at y = half either way, so the
    // outer panes meet the side panes.
    const x = (y: number) => front - (front - corner) * (Math.abs(y) / half) ** 2;
    return stage.clear([low(x(from), from), low(x(to), to), top(x(to), to), top(x(from), from)]);
  };
  const across = [-1, -0.35, 0.35, 1].map((share) => share * half);
  // Dropping the first share shifts the list by one, so across[i] is the edge just before to; four
  // edges give three panes.
  const panes = across
    .slice(1)
    .map((to, i) => pane(across[i]!, to))
    .join('');
  // Kept apart so that the caller can draw seats between the far glass and the near glass.
  return { far: side(-1), near: panes + side(1) };
}

/** A roof on four legs over a console or a cockpit. */
export function roof(
  stage: Stage,
  {
    x0,
    x1,
    half,
    z,
    foot,
    colour,
    legs = METAL,
    thick = 0.28,
    slant = 0.6,
  }: {
    x0: number;
    x1: number;
    half: number;
    z: number;
    foot: number;
    colour: string;
    legs?: string;
    thick?: number;
    slant?: number;
  },
): void {
  // The legs meet the roof at 25% and 84% of its length: for x0 7.3 and x1 15.8 that is 9.425 and
  // 14.44.
  const [a, b] = [x0 + (x1 - x0) * 0.25, x0 + (x1 - x0) * 0.84];
  for (const sign of [-1, 1]) {
    const y = sign * half * 0.72;
    // The feet stand further apart than the heads, by slant at either end. The third, thinner tube
    // starts at the exact middle of the after leg and rises to just under the head of the forward
    // one.
    const bars =
      stage.tube(
        [
          [a - slant, y, foot],
          [a, y, z],
        ],
        0.16,
        legs,
      ) +
      stage.tube(
        [
          [b + slant, y, foot],
          [b, y, z],
        ],
        0.16,
        legs,
      ) +
      stage.tube(
        [
          [a - slant * 0.5, y, foot + (z - foot) * 0.5],
          [b, y, z - 0.1],
        ],
        0.1,
        legs,
      );
    stage.put([(a + b) / 2, y * 1.1, 0], bars);
  }
  // The y of 50 ranks the roof beyond the things standing beneath it and is not a place on the
  // boat. The corner radius is 40% of half but at most 1.2, a limit reached from half 3 upwards.
  stage.put(
    [(x0 + x1) / 2, 50, 0],
    plate(stage, roundedPlan(x0, x1, half, Math.min(1.2, half * 0.4)), z + thick, thick, colour),
  );
}

/** Window panes in a row on a block's near side, with posts between. */
export function windows(
  stage: Stage,
  outline: readonly Flat[],
  width: number | ((x: number, z: number) => number),
  posts: readonly number[] = [],
): string {
  const xs = outline.map(([x]) => x);
  const zs = outline.map(([, z]) => z);
  // An empty outline would make these limits infinite, so at least one point is needed, and real
  // panes need three.
  const [low, high] = [Math.min(...zs), Math.max(...zs)];
  // Posts are shares of the outline's length: 0.5 on a window from 8 to 17 stands at 12.5. They
  // run the full height of the outline, even where its upper edge slopes, and their thickness
  // grows with it.
  const bars = posts.map((share) => {
    const x = Math.min(...xs) + share * (Math.max(...xs) - Math.min(...xs));
    return stage.tube(
      onSide(
        [
          [x, low + 0.05],
          [x, high - 0.05],
        ],
        width,
      ),
      (high - low) * 0.07,
      '#e6eaec',
    );
  });
  return stage.glass(onSide(outline, width)) + bars.join('');
}

/** The panes of a slanting front, seen only from ahead. */
export function frontPanes(
  stage: Stage,
  foot: Flat,
  head: Flat,
  width: (x: number, z: number) => number,
  panes = 3,
): string {
  if (!stage.showsBow) return '';
  // Across runs from -1 to 1 over the width at that height, and up from 0 at the foot to 1 at the
  // head. The small offsets lift the glass off the wall.
  const spot = (across: number, up: number): Point => {
    const x = foot[0] + (head[0] - foot[0]) * up;
    const z = foot[1] + (head[1] - foot[1]) * up;
    return [x + 0.04, width(x, z) * across, z + 0.02];
  };
  return Array.from({ length: panes }, (_, i) => {
    // The panes share the span from -0.92 to 0.92 and lose 0.03 at both edges for the posts. With
    // four panes, the first runs from -0.89 to -0.49.
    const [from, to] = [-0.92 + (i * 1.84) / panes + 0.03, -0.92 + ((i + 1) * 1.84) / panes - 0.03];
    return stage.glass([spot(from, 0.1), spot(to, 0.1), spot(to, 0.9), spot(from, 0.9)]);
  }).join('');
}

/** Glass doors in an upright after wall, seen only from astern. */
export function aftDoors(stage: Stage, x: number, low: number, high: number, half: number): string {
  if (stage.showsBow) return '';
  const pane = (from: number, to: number) =>
    stage.glass([
      [x - 0.05, from * half, low],
      [x - 0.05, to * half, low],
      [x - 0.05, to * half, high],
      [x - 0.05, from * half, high],
    ]);
  // Shares of half: a wide pane on either side and one in the middle, with gaps of 0.03 as frames.
  return pane(-0.96, -0.34) + pane(-0.31, 0.31) + pane(0.34, 0.96);
}

/**
 * The lean is a share of the height, and negative values tilt it aft: 6 high with -0.35 ends 2.1
 * behind its foot.
 */
export function antenna(
  stage: Stage,
  x: number,
  y: number,
  z: number,
  high: number,
  lean = -0.18,
): string {
  return stage.tube(
    [
      [x, y, z],
      [x + high * lean, y, z + high],
    ],
    0.06,
    '#f5f7f8',
  );
}

/**
 * A tapering foot carries a wider box that begins exactly where the foot ends, at 0.7 times size
 * above z.
 */
export function radar(stage: Stage, x: number, z: number, size = 1): string {
  return (
    block(stage, {
      profile: [
        [x - 0.3 * size, z],
        [x + 0.3 * size, z],
        [x + 0.2 * size, z + 0.7 * size],
        [x - 0.2 * size, z + 0.7 * size],
      ],
      width: 0.25 * size,
      colour: '#f1f4f5',
    }) +
    block(stage, {
      profile: [
        [x - 0.95 * size, z + 0.7 * size],
        [x + 0.95 * size, z + 0.7 * size],
        [x + 0.95 * size, z + 1.25 * size],
        [x - 0.95 * size, z + 1.25 * size],
      ],
      width: 0.95 * size,
      colour: '#fbfcfc',
      round: 0.25 * size,
    })
  );
}
