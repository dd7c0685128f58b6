/*
 * Paints the water from the horizon to the lower edge. Throughout, `near` runs from 0 at the
 * horizon to 1 in front and sets colour, place and size together, which gives the depth. drawWater
 * lays the mirror image between two coats of the same gradient and then adds swells, ripples and
 * glitter. The ripples are shared with drawAtSea, which puts some in front of the boat.
 */
import type { Random } from '../../random.ts';
import { mix } from '../colour.ts';
import type { Mood } from '../moods.ts';
import { HEIGHT, WIDTH } from './sky.ts';

const WATERS = {
  ocean: { far: '#3a86b4', near: '#0e4a78', waves: 1 },
  shallows: { far: '#2fa3bf', near: '#39c4c4', waves: 0.6 },
  lake: { far: '#6a9fb5', near: '#1f5a75', waves: 0.5 },
  harbour: { far: '#5f96aa', near: '#1c5168', waves: 0.4 },
};

export type WaterName = keyof typeof WATERS;

/** The colour of the water at the horizon (0) and at the lower edge (1). */
export function waterColour(mood: Mood, name: WaterName, near: number): string {
  const { far, near: close } = WATERS[name];
  // The mood's tint comes last, so it colours the far and the near water alike.
  return mix(mix(far, close, near), mood.water.tint, mood.water.share);
}

type Sea = {
  mood: Mood;
  name: WaterName;
  horizon: number;
  /** Below the sun the water glitters. */
  sunX: number;
};

/** The sea with what mirrors in it: `mirrored` lies under a clear coat of water. */
export function drawWater(sea: Sea, random: Random, mirrored: string, clearness: number): string {
  const { mood, name, horizon } = sea;
  const at = (near: number) => waterColour(mood, name, near);
  const { waves } = WATERS[name];
  const light = mix(at(0.4), mood.water.glint, 0.55);
  const dark = mix(at(1), '#06243c', 0.4);
  const coat = (opacity: number) =>
    `<rect y="${horizon}" width="${WIDTH}" height="${HEIGHT - horizon}" fill="url(#water)" fill-opacity="${opacity}"/>`;
  // The first coat is opaque. The second hides the mirror image in part: a clearness of 0.36
  // leaves a coat of 0.64, and 0 hides it completely.
  return `<defs><linearGradient id="water" x2="0" y2="1"><stop stop-color="${mix(at(0), mood.haze, 0.42)}"/><stop offset=".12" stop-color="${at(0)}"/><stop offset="1" stop-color="${at(1)}"/></linearGradient></defs>
${coat(1)}${mirrored}${coat(1 - clearness)}
<path d="${swells(random, horizon, waves)}" fill="${dark}" fill-opacity=".13"/>
<path d="${ripples(random, horizon, 150, waves)}" fill="${dark}" fill-opacity=".24"/>
<path d="${ripples(random, horizon, 170, waves)}" fill="${light}" fill-opacity=".34"/>${drawGlitter(sea, random)}`;
}

/** Long backs of waves. */
function swells(random: Random, horizon: number, waves: number): string {
  return Array.from({ length: 16 }, (_, i) => {
    // The index moves the swells from back to front, so nearer ones are drawn later. The power
    // crowds them towards the horizon.
    const near = ((i + random.between(0, 0.8)) / 16) ** 1.3;
    const y = horizon + 12 + near * (HEIGHT - horizon);
    const width = (160 + near * 700) * random.between(0.7, 1.3);
    const height = (3 + near * 34) * waves;
    const x = random.between(-300, WIDTH - 100);
    return `M${x.toFixed(0)} ${y.toFixed(0)}c${(width * 0.3).toFixed(0)} ${(-height).toFixed(0)} ${(width * 0.5).toFixed(0)} ${(-height).toFixed(0)} ${width.toFixed(0)} 0c${(-width * 0.35).toFixed(0)} ${(-height * 0.35).toFixed(0)} ${(-width * 0.6).toFixed(0)} ${(-height * 0.3).toFixed(0)} ${(-width).toFixed(0)} 0`;
  }).join('');
}

function drawGlitter({ mood, horizon, sunX }: Sea, random: Random): string {
  // Without a sun there are no sparks and no draws from the stream.
  if (!mood.sun) return '';
  const sparks = Array.from({ length: 70 }, () => {
    const near = random.between(0, 1) ** 1.4;
    const y = horizon + 3 + near * (HEIGHT - horizon);
    const width = (16 + near * 70) * random.between(0.4, 1.3);
    // The band widens towards the viewer, from 26 on each side of the sun to 111. Taking off half
    // the width centres the spark.
    const x = sunX + random.between(-1, 1) * (26 + near * 85) - width / 2;
    const height = 1 + near * 4;
    return `M${x.toFixed(0)} ${y.toFixed(1)}q${(width / 2).toFixed(0)} ${(-height).toFixed(1)} ${width.toFixed(0)} 0q${(-width / 2).toFixed(0)} ${height.toFixed(1)} ${(-width).toFixed(0)} 0`;
  });
  return `<path d="${sparks.join('')}" fill="${mood.sun.colour}" fill-opacity=".6"/>`;
}

/** Flat lenses of light, small at the horizon and wide in front. */
export function ripples(
  random: Random,
  horizon: number,
  count: number,
  waves = 0.6,
  from = 0,
): string {
  return Array.from({ length: count }, () => {
    // `from` cuts off the far water: 0.72 leaves 0.72 to 1. The power makes ripples denser towards
    // the far end of that range.
    const near = from + (1 - from) * random.between(0, 1) ** 1.25;
    const y = horizon + 4 + near * (HEIGHT - horizon);
    const width = (14 + near * 130) * random.between(0.5, 1.4);
    // Calm water flattens the ripples, but the 0.8 does not depend on `waves`, so they never
    // vanish.
    const height = (0.8 + near * 7 * waves) * random.between(0.6, 1.3);
    const x = random.between(-60, WIDTH);
    return `M${x.toFixed(0)} ${y.toFixed(1)}q${(width * 0.4).toFixed(1)} ${(-height).toFixed(1)} ${width.toFixed(1)} 0q${(-width * 0.55).toFixed(1)} ${(height * 0.5).toFixed(1)} ${(-width).toFixed(1)} 0`;
  }).join('');
}
