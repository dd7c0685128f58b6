/*
 * Turns points measured in feet into SVG paths with simple perspective, coloured for the light of
 * a mood. `spot` projects one point, `outline` joins projected points, and `sheet`, `box` and
 * `planks` fill the result. Nothing is sorted by depth, so callers have to paint far things before
 * near ones.
 */
import { mix } from '../colour.ts';
import type { Mood } from '../moods.ts';

/**
 * Height in the picture where anything at eye level lands, whatever its distance.
 */
export const HORIZON = 300;
const EYE = 4.7;
const ZOOM = 900;

type Place = readonly [x: number, y: number, z: number];

/** Feet to the picture: right of the middle, up from the floor, away from the viewer. */
export function spot([x, y, z]: Place): [number, number] {
  // The viewer stands at z = -4, so z has to stay above that: at -4 the scale is infinite. The
  // point 4.3, 0, 9 has scale 900 / 13 = 69.2 and lands at about 898 625.
  const scale = ZOOM / (z + 4);
  return [600 + x * scale, HORIZON + (EYE - y) * scale];
}

export function outline(points: readonly Place[]): string {
  return `M${points
    .map((point) =>
      spot(point)
        .map((n) => n.toFixed(1))
        .join(' '),
    )
    .join('L')}Z`;
}

export function sheet(points: readonly Place[], colour: string): string {
  return `<path d="${outline(points)}" fill="${colour}"/>`;
}

/** A colour as this light shows it; `dark` from 0 (full light) to 1. */
export function shown(colour: string, mood: Mood, dark = 0): string {
  // Even `dark` = 1 at night gives a share of 0.87, so some of the colour itself remains.
  return mix(
    mix(colour, mood.sunlight, 0.12),
    mix(mood.shade, '#1c2733', 0.35),
    dark * 0.75 + (mood.night ? 0.12 : 0),
  );
}

export type Box = {
  x: readonly [number, number];
  y: readonly [number, number];
  z: readonly [number, number];
};

/** A box with soft edges. Thick strokes with round corners make it look padded. */
export function box(
  { x: [x0, x1], y: [y0, y1], z: [z0, z1] }: Box,
  colour: string,
  mood: Mood,
  soft = 0,
): string {
  const face = (points: Place[], dark: number) => {
    const fill = shown(colour, mood, dark);
    return `<path d="${outline(points)}" fill="${fill}"${soft ? ` stroke="${fill}" stroke-width="${soft}" stroke-linejoin="round"` : ''}/>`;
  };
  // Only the side facing the middle can be seen: x1 for a box on the left, x0 on the right,
  // neither for one across the middle. This needs x0 < x1.
  const inner = x1 <= 0 ? x1 : x0 >= 0 ? x0 : undefined;
  const side =
    inner === undefined
      ? ''
      : face(
          [
            [inner, y0, z0],
            [inner, y0, z1],
            [inner, y1, z1],
            [inner, y1, z0],
          ],
          0.3,
        );
  const top =
    y1 < EYE
      ? face(
          [
            [x0, y1, z0],
            [x1, y1, z0],
            [x1, y1, z1],
            [x0, y1, z1],
          ],
          0,
        )
      : '';
  return (
    side +
    face(
      [
        [x0, y0, z0],
        [x1, y0, z0],
        [x1, y1, z0],
        [x0, y1, z0],
      ],
      0.2,
    ) +
    top
  );
}

/** Boards that run away from the viewer. */
export function planks(half: number, z0: number, z1: number, colour: string, mood: Mood): string {
  const seams = Array.from({ length: Math.floor(half * 4) + 1 }, (_, i) => {
    const x = -half + i * 0.5;
    // Cutting off the closing `Z` leaves each seam an open line.
    return outline([
      [x, 0, z0],
      [x, 0, z1],
    ]).slice(0, -1);
  });
  return (
    sheet(
      [
        [-half, 0, z0],
        [half, 0, z0],
        [half, 0, z1],
        [-half, 0, z1],
      ],
      shown(colour, mood, 0.1),
    ) +
    `<path d="${seams.join('')}" stroke="${mix(shown(colour, mood, 0.1), '#2a1c10', 0.4)}" stroke-width="2" fill="none"/>`
  );
}
