/*
 * Draws two places to sit, an open cockpit and a cabin, as strings of SVG shapes placed in feet
 * through the helpers of `room.ts`. Each scene starts with the `sea` it is given, puts its walls
 * over that and ends with the shared `drawSeating`. Nothing sorts the shapes, so the order of the
 * strings has to run from what is behind to what is in front.
 */
import type { Random } from '../../random.ts';
import { mix } from '../colour.ts';
import type { Look } from '../look.ts';
import type { Mood } from '../moods.ts';
import { type Box, box, outline, planks, sheet, shown, spot } from './room.ts';

/**
 * Depth at which the seats end. Walls, floor and pole are placed from this and `SIDE`, so both
 * scenes move along when it changes.
 */
const BACK = 9;
/**
 * Half the width between the cockpit walls, measured from the middle.
 */
const SIDE = 4.3;

/** Couches on three sides around a table. */
function drawSeating(look: Look, mood: Mood, random: Random): string {
  // Pillows take the hull colour unless the hull is exactly this white from `PAINTS`; then they
  // take the stripe. If that white is edited there, it has to be edited here too.
  const accent = look.hull === '#fdfdfb' ? look.stripe : look.hull;
  const base = mix(look.seat, '#6f6a64', 0.38);
  const pad = (part: Box, colour = look.seat) => box(part, colour, mood, 6);
  const across = [-4.1, -1.4, 1.4, 4.1];
  // Four borders make three seats: `slice(1)` gives the right border while `across[i]` is the left
  // one. Taking 0.1 off each end leaves a gap of 0.2, so the first seat runs from -4.0 to -1.5.
  // The backrest comes before the cushion that stands in front of it.
  const backRow = across.slice(1).map((x1, i) => {
    const x: [number, number] = [across[i]! + 0.1, x1 - 0.1];
    return (
      pad({ x, y: [1.9, 3.1], z: [BACK - 0.5, BACK] }) +
      pad({ x, y: [1.3, 1.75], z: [BACK - 2, BACK - 0.5] })
    );
  });
  // Listed from far to near so that nearer cushions cover those behind.
  const deep = [6.7, 4.4, 2.1];
  const sides = deep.flatMap((z0) =>
    [-1, 1].map((side) => {
      // Mirrors a range for the left side and swaps its ends to keep the smaller first, as `box`
      // needs. `across(3.8, 4.3)` becomes [-4.3, -3.8] there, and `box` then shows the face at
      // -3.8.
      const across = (from: number, to: number): [number, number] =>
        side < 0 ? [-to, -from] : [from, to];
      const z: [number, number] = [z0 + 0.1, z0 + 2.1];
      return (
        pad({ x: across(SIDE - 0.5, SIDE), y: [1.9, 3.1], z }) +
        pad({ x: across(SIDE - 1.9, SIDE - 0.5), y: [1.3, 1.75], z })
      );
    }),
  );
  return (
    planks(SIDE, -1.5, BACK, look.trim, mood) +
    box({ x: [-4.2, 4.2], y: [0, 1.3], z: [BACK - 2, BACK] }, base, mood) +
    backRow.join('') +
    pillow(-2.9, accent, mood) +
    pillow(2.8, mix(accent, '#ffffff', 0.45), mood) +
    pillow(2.1, accent, mood) +
    box({ x: [-SIDE, -SIDE + 1.9], y: [0, 1.3], z: [2.1, BACK - 2] }, base, mood) +
    box({ x: [SIDE - 1.9, SIDE], y: [0, 1.3], z: [2.1, BACK - 2] }, base, mood) +
    sides.join('') +
    table(look, mood, random)
  );
}

function pillow(x: number, colour: string, mood: Mood): string {
  // Only the centre is projected; the pillow itself has a fixed size in picture units. At x = 2.8
  // the scale is 900 / 12 = 75, which puts it at 810 476.
  const [cx, cy] = spot([x, 2.35, BACK - 1]);
  const fill = shown(colour, mood, 0.08);
  return `<g transform="translate(${cx.toFixed(0)} ${cy.toFixed(0)}) rotate(${x > 2.5 ? 12 : -9})"><path d="M-34 -32q34 7 68 0q-6 32 0 64q-34 -6 -68 0q6 -32 0 -64z" fill="${fill}"/><path d="M-22 -26v50M0 -28v55M22 -26v50" stroke="#ffffff" stroke-opacity=".35" stroke-width="5"/></g>`;
}

function table(look: Look, mood: Mood, random: Random): string {
  // The shadow lies 0.01 above the floor. The opacity is spliced in at the `/>` that ends the
  // markup of `sheet`, so a change to that ending would turn the shadow solid.
  const shade = sheet(
    [
      [-1.4, 0.01, 3.2],
      [1.6, 0.01, 3.2],
      [1.5, 0.01, 6],
      [-1.2, 0.01, 6],
    ],
    '#1a2028',
  ).replace('/>', ' fill-opacity=".25"/>');
  // The height 2.2 is the top of the table below, so the bowl stands on it; only its place from
  // left to right is random.
  const [x, y] = spot([random.between(-0.7, 0.7), 2.2, 4.6]);
  const fruit = ['#f2b632', '#e2622f', '#8fb54a'].map(
    (colour, i) =>
      `<circle cx="${x - 24 + i * 24}" cy="${y - 34 - (i % 2) * 9}" r="17" fill="${shown(colour, mood)}"/>`,
  );
  // The fruit comes first so that the bowl covers its lower part.
  const bowl = `${fruit.join('')}<path d="M${x - 52} ${y - 32}h104q-8 38 -40 40h-24q-32 -2 -40 -40z" fill="${shown('#f8f8f5', mood, 0.08)}"/>`;
  return (
    shade +
    box({ x: [-0.16, 0.16], y: [0, 2.1], z: [4.4, 4.7] }, '#cfd6da', mood) +
    box(
      { x: [-1.35, 1.35], y: [2.05, 2.2], z: [3.5, 5.6] },
      mix(look.trim, '#6d4323', 0.25),
      mood,
      6,
    ) +
    bowl
  );
}

/** The open cockpit, with the sea behind the seats. */
export function drawLounge(look: Look, mood: Mood, random: Random, sea: string): string {
  const foam = mix('#ffffff', mood.shade, 0.12);
  // Two trails lie over each other, 468 and 270 wide at the bottom, so the middle looks denser.
  // Both narrow to 8 at the far end.
  const wake = [2.6, 1.5].map(
    (wide) =>
      `<path d="M${600 - wide * 90} 470Q585 360 596 ${HORIZON_EDGE}H604Q615 360 ${600 + wide * 90} 470Z" fill="${foam}" fill-opacity=".45"/>`,
  );
  const wall = (side: number) =>
    box(
      { x: side < 0 ? [-SIDE - 0.5, -SIDE] : [SIDE, SIDE + 0.5], y: [0, 3.2], z: [-2, BACK + 0.5] },
      look.hull,
      mood,
    );
  // This strip lies 0.05 above the 3.2 high wall to cap it, and is painted after it.
  const rim = (side: number) =>
    sheet(
      [
        [side * SIDE, 3.25, -2],
        [side * (SIDE + 0.5), 3.25, -2],
        [side * (SIDE + 0.5), 3.25, BACK + 0.5],
        [side * SIDE, 3.25, BACK + 0.5],
      ],
      shown(look.deck, mood),
    );
  const pole = spot([SIDE, 3.2, BACK]);
  // A pure white stripe would give a white flag, so red takes its place; other pale stripes stay
  // as they are.
  const flag = `<path d="M${pole[0]} ${pole[1]}l14 -150" stroke="${shown('#e8edef', mood)}" stroke-width="6" stroke-linecap="round"/><path d="M${pole[0] + 14} ${pole[1] - 148}q40 -14 74 4t56 0l-8 56q-30 12 -62 -3t-66 2z" fill="${shown(look.stripe === '#ffffff' ? '#c8372d' : look.stripe, mood)}"/>`;
  return (
    sea +
    wake.join('') +
    flag +
    box({ x: [-SIDE - 0.5, SIDE + 0.5], y: [0, 3.2], z: [BACK, BACK + 0.5] }, look.deck, mood) +
    wall(-1) +
    wall(1) +
    rim(-1) +
    rim(1) +
    drawSeating(look, mood, random)
  );
}

/**
 * Just under `HORIZON`, so the wake ends on the water. `drawLounge` stands above this constant and
 * may only run once the module has loaded.
 */
const HORIZON_EDGE = 303;

/** The cabin, with windows on three sides. */
export function drawSaloon(look: Look, mood: Mood, random: Random, sea: string): string {
  // The cabin is slightly wider and deeper than the seats, which keeps the walls behind them.
  const [wide, high, far] = [SIDE + 0.15, 6.6, BACK + 0.1];
  const wood = mix(look.trim, '#7a4c2a', 0.3);
  // Panes are outlines put into the same path as the wall. With the `evenodd` rule they become
  // holes that show the sea. They reach from 3.7 to 5.8 feet, around the eye level of 4.7, so the
  // horizon falls inside the windows.
  const pane = (x0: number, x1: number) =>
    outline([
      [x0, 3.7, far],
      [x1, 3.7, far],
      [x1, 5.8, far],
      [x0, 5.8, far],
    ]);
  const sidePane = (side: number, z0: number, z1: number) =>
    outline([
      [side * wide, 3.7, z0],
      [side * wide, 3.7, z1],
      [side * wide, 5.8, z1],
      [side * wide, 5.8, z0],
    ]);
  const back = outline([
    [-wide, 0, far],
    [wide, 0, far],
    [wide, high, far],
    [-wide, high, far],
  ]);
  const wall = (side: number) => {
    const all = outline([
      [side * wide, 0, -2.6],
      [side * wide, 0, far],
      [side * wide, high, far],
      [side * wide, high, -2.6],
    ]);
    return `<path fill-rule="evenodd" d="${all}${sidePane(side, 0.6, 4)}${sidePane(side, 4.4, 8.4)}" fill="${shown('#efe6d7', mood, 0.16)}"/>`;
  };
  const lamps = [-2, 2].flatMap((x) =>
    [3, 6, 8.4].map((z) => {
      const [cx, cy] = spot([x, high, z]);
      // The lamps shrink with distance by the same z + 4 as in `spot`: at z = 3 the radius is
      // 15.7, at 8.4 only 8.9.
      const r = 110 / (z + 4);
      return `<ellipse cx="${cx.toFixed(0)}" cy="${cy.toFixed(0)}" rx="${(r * 1.7).toFixed(1)}" ry="${(r * 0.5).toFixed(1)}" fill="#fffbe8"/>`;
    }),
  );
  return (
    sea +
    `<path fill-rule="evenodd" d="${back}${pane(-3.9, -1.45)}${pane(-1.25, 1.25)}${pane(1.45, 3.9)}" fill="${shown('#f5eee1', mood, 0.06)}"/>` +
    wall(-1) +
    wall(1) +
    sheet(
      [
        [-wide, high, -2.6],
        [wide, high, -2.6],
        [wide, high, far],
        [-wide, high, far],
      ],
      shown('#fbf7ee', mood, 0.05),
    ) +
    sheet(
      [
        [-0.7, high, -2.6],
        [0.7, high, -2.6],
        [0.7, high, far],
        [-0.7, high, far],
      ],
      shown(wood, mood, 0.1),
    ) +
    lamps.join('') +
    box({ x: [-wide, wide], y: [3.25, 3.5], z: [far - 0.1, far] }, wood, mood) +
    [-1, 1]
      .map((side) =>
        sheet(
          [
            [side * wide, 3.2, -2.6],
            [side * wide, 3.2, far],
            [side * wide, 3.5, far],
            [side * wide, 3.5, -2.6],
          ],
          shown(wood, mood, 0.15),
        ),
      )
      .join('') +
    drawSeating({ ...look, trim: wood }, mood, random)
  );
}
