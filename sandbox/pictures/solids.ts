import { type Flat, type Point, type Stage, normalOf } from './stage.ts';

type Width = number | ((x: number, z: number) => number);

type Block = {
  /** The outline from the side. It should bulge outwards everywhere. */
  profile: readonly Flat[];
  /** Half the width, constant or by place. */
  width: Width;
  /** Where the middle lies across the boat. */
  y?: number;
  colour: string;
  top?: string;
  /** How far the corners are cut round, in feet. */
  round?: number;
};

/** A body with a given outline from the side: consoles, cabins, seats, cowlings. */
export function block(
  stage: Stage,
  { profile, width, y = 0, colour, top, round = 0 }: Block,
): string {
  const outline = round ? rounded(profile, round) : profile;
  const half = typeof width === 'number' ? () => width : width;
  const side = (sign: number) => outline.map(([x, z]): Point => [x, y + sign * half(x, z), z]);
  const [near, far] = [side(1), side(-1)];
  const middle: Flat = [mean(outline.map(([x]) => x)), mean(outline.map(([, z]) => z))];
  const pieces = outline.map((_, i) => {
    const next = (i + 1) % outline.length;
    const points = [near[i]!, near[next]!, far[next]!, far[i]!];
    const normal = normalOf(points);
    const [x, z] = [(near[i]![0] + near[next]![0]) / 2, (near[i]![2] + near[next]![2]) / 2];
    const outwards = (x - middle[0]) * normal[0] + (z - middle[1]) * normal[2] > 0 ? 1 : -1;
    const out: Point = [normal[0] * outwards, normal[1] * outwards, normal[2] * outwards];
    if (!stage.faces(out)) return '';
    return stage.face(points, top && out[2] > 0.7 ? top : colour, { flat: true });
  });
  return pieces.join('') + stage.face(near, colour);
}

/** A piece of the near side of a block, for windows and stripes. */
export function onSide(outline: readonly Flat[], width: Width, y = 0): Point[] {
  const half = typeof width === 'number' ? () => width : width;
  return outline.map(([x, z]) => [x, y + half(x, z) + 0.02, z]);
}

/** A flat roof or shelf seen from a little above. */
export function plate(
  stage: Stage,
  plan: readonly Flat[],
  z: number | ((x: number) => number),
  thick: number,
  colour: string,
): string {
  const height = typeof z === 'number' ? () => z : z;
  const ring = (drop: number) => plan.map(([x, y]): Point => [x, y, height(x) - drop]);
  const [upper, lower] = [ring(0), ring(thick)];
  const rims = plan.map((_, i) => {
    const next = (i + 1) % plan.length;
    return stage.face([upper[i]!, upper[next]!, lower[next]!, lower[i]!], colour, { flat: true });
  });
  const order = plan
    .map(([x, y], i) => ({ i, near: y + (stage.showsBow ? x * 0.3 : -x * 0.3) }))
    .sort((a, b) => a.near - b.near);
  return order.map(({ i }) => rims[i]).join('') + stage.face(upper, colour);
}

/** A rectangle with round corners, seen from above. */
export function roundedPlan(x0: number, x1: number, half: number, round: number): Flat[] {
  return rounded(
    [
      [x0, -half],
      [x1, -half],
      [x1, half],
      [x0, half],
    ],
    round,
  );
}

export function rounded(outline: readonly Flat[], radius: number): Flat[] {
  return outline.flatMap((corner, i): Flat[] => {
    const before = outline[(i + outline.length - 1) % outline.length]!;
    const after = outline[(i + 1) % outline.length]!;
    const from = towards(corner, before, radius);
    const to = towards(corner, after, radius);
    return [0, 0.25, 0.5, 0.75, 1].map(
      (t) =>
        [0, 1].map(
          (axis) =>
            from[axis]! * (1 - t) ** 2 + corner[axis]! * 2 * t * (1 - t) + to[axis]! * t ** 2,
        ) as [number, number],
    );
  });
}

function towards(from: Flat, to: Flat, distance: number): Flat {
  const length = Math.hypot(to[0] - from[0], to[1] - from[1]) || 1;
  const share = Math.min(distance / length, 0.45);
  return [from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share];
}

function mean(values: number[]): number {
  return values.reduce((sum, value) => sum + value, 0) / values.length;
}
