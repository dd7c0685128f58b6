/*
 * Draws a pontoon boat as two floats, a flat deck and a fence around it. The shared hull helpers
 * do not draw it; the hull record goes out with the design, while the shapes here use their own
 * numbers. Couches, console, seat and roof are put on the stage first, and stage.standing() then
 * sets them between the far and the near fence.
 */
import { mix } from '../colour.ts';
import { along } from '../hull.ts';
import { plate, roundedPlan } from '../solids.ts';
import type { Point, Stage } from '../stage.ts';
import type { Design } from './design.ts';
import { bench, outboards, roof, seat } from './fittings.ts';

const hull = {
  length: 24,
  beam: 8.5,
  freeboard: [1.5, 1.5, 1.5],
  rake: 1.6,
  flare: 0.1,
  fullUpTo: 0.86,
  transom: 1,
} as const;
/**
 * Top of the deck, from which furniture, fences and roof are measured.
 */
const FLOOR = 2.2;
/**
 * Distance of the fences from the middle, a little inside the deck's edge at 4.25.
 */
const HALF = 4.1;

/** A deck on two long floats, with fences, couches and a sun roof. */
export const pontoon: Design = {
  hull,
  moves: 'rests',
  helm: 'dashboard',
  seats: 'lounge',
  draw: (stage, { look, outboards: engines }) => {
    const motor = outboards(stage, Math.max(1, engines), 1.7, look.engine, 0.9);
    // With a near-white hull the panels take the stripe colour; fence() then has to find another
    // colour for the stripe.
    const panel = look.hull === '#fdfdfb' ? look.stripe : look.hull;
    // The couches leave x 9 to 15.5 free, which keeps the gate in the fence, from 11 to 13.8,
    // clear.
    for (const [x0, x1] of [
      [3, 9],
      [15.5, 21.6],
    ] as const) {
      // The thin back stands on the outer side of the cushion and starts 0.1 below its top, so no
      // gap shows. Both go in one placement to stay together.
      stage.put(
        [(x0 + x1) / 2, -3, 0],
        bench(stage, x0, x1, -3, 0.95, FLOOR, FLOOR + 1.5, look.seat) +
          bench(stage, x0, x1, -3.75, 0.22, FLOOR + 1.4, FLOOR + 2.9, look.seat),
      );
      stage.put(
        [(x0 + x1) / 2, 3, 0],
        bench(stage, x0, x1, 3, 0.95, FLOOR, FLOOR + 1.5, look.seat) +
          bench(stage, x0, x1, 3.75, 0.22, FLOOR + 1.4, FLOOR + 2.9, look.seat),
      );
    }
    stage.put([11.6, -2.4, 0], bench(stage, 11.8, 13.2, -2.4, 1, FLOOR, FLOOR + 3.3, look.deck));
    stage.put([9.6, -2.2, 0], seat(stage, 9.6, -2.2, FLOOR + 0.4, 0.85, look.seat, 1.4));
    // The wide slant sets the feet far apart: the legs meet the roof at about 5.65 and 11.43, but
    // stand at 3.85 and 13.23.
    roof(stage, {
      x0: 3.2,
      x1: 13,
      half: 4,
      z: FLOOR + 7,
      foot: FLOOR + 2.4,
      colour: look.canvas,
      legs: '#d9e0e4',
      slant: 1.8,
    });
    return (
      (stage.showsBow ? motor : '') +
      float(stage, -2.9) +
      float(stage, 2.9) +
      plate(stage, roundedPlan(0, 24, 4.25, 0.7), FLOOR, 0.4, '#c9c1b2') +
      fence(stage, -1, panel, look.stripe) +
      stage.standing() +
      fence(stage, 1, panel, look.stripe) +
      (stage.showsBow ? '' : motor)
    );
  },
};

function float(stage: Stage, y: number): string {
  const radius = 1.15;
  // Outline of the upper edge for 1 and the lower edge for -1. Up to 86% of the length nose is 0
  // and the edges lie at 2.0 and -0.3; from there the root closes them in an arc while the tip
  // rises, until both meet at 1.35.
  const edge = (sign: number) =>
    along(0, 1, 16).map((t): Point => {
      const nose = Math.max(0, (t - 0.86) / 0.14);
      return [
        t * 24.6,
        y + radius * 0.9,
        0.85 + sign * radius * Math.sqrt(1 - nose ** 2) + nose * 0.5,
      ];
    });
  // The lower edge is reversed so that the outline goes out along the top and back along the
  // bottom; unreversed, the shape would cross itself.
  return (
    `<path d="${stage.path([...edge(1), ...edge(-1).toReversed()])}" fill="${stage.gradient(stage.lit('#ffffff', [0, 0.7, 0.7]), stage.lit('#7d8a94', [0, 0.7, -0.7]))}"/>` +
    stage.tube(
      [
        [0.4, y + radius, 1.35],
        [21.6, y + radius, 1.35],
      ],
      0.22,
      '#ffffff',
    )
  );
}

function fence(stage: Stage, side: 1 | -1, panel: string, stripe: string): string {
  const y = side * HALF;
  const gate = [11, 13.8] as const;
  const low = FLOOR + 0.25;
  const top = FLOOR + 2.7;
  // Three panels: 1.6 to 11, the gate from 11.25 to 13.55, and 13.8 to 22.8. The 0.25 taken off
  // the gate leaves a gap at both posts.
  const pieces = [
    [1.6, gate[0]],
    [gate[0] + 0.25, gate[1] - 0.25],
    [gate[1], 22.8],
  ].map(([x0, x1], i) => {
    const sheet = (z0: number, z1: number): Point[] => [
      [x0!, y, z0],
      [x1!, y, z0],
      [x1!, y, z1],
      [x0!, y, z1],
    ];
    // The gate is paler to stand out. A stripe in the panel's own colour would not show, so it
    // turns white. The frame repeats its first point to close.
    return (
      stage.face(sheet(low, top - 0.1), i === 1 ? mix(panel, '#ffffff', 0.2) : panel) +
      stage.face(sheet(low + 1.35, low + 1.65), stripe === panel ? '#ffffff' : stripe, {
        flat: true,
      }) +
      stage.tube([...sheet(low, top), [x0!, y, low]], 0.15, '#e6ecef')
    );
  });
  // The cross panel stands at whichever end faces the viewer: 22.8 from ahead, 1.6 from astern.
  const front = stage.showsBow ? 22.8 : 1.6;
  const end: Point[] = [
    [front, -HALF, low],
    [front, HALF, low],
    [front, HALF, top],
    [front, -HALF, top],
  ];
  // The cross panel belongs to the near call alone, so it is drawn once and after the furniture it
  // partly hides.
  return (
    (side > 0 ? stage.face(end, panel) + stage.tube([...end, end[0]!], 0.15, '#e6ecef') : '') +
    pieces.join('')
  );
}
