/*
 * Draws the sky with sun, clouds and gulls as SVG text, and holds the size of the picture that the
 * other scenery measures by. drawSky paints from back to front: gradient, sun, clouds, gulls. The
 * caller chooses the sun's place, because the water needs it too. Gradient ids are fixed, so a
 * document should hold this drawing once.
 */
import type { Random } from '../../random.ts';
import { mix } from '../colour.ts';
import type { Mood } from '../moods.ts';

export const WIDTH = 1200;
export const HEIGHT = 800;

/** Sky, sun and clouds down to the horizon. */
export function drawSky(mood: Mood, random: Random, horizon: number, sunX: number): string {
  const [top, middle, low] = mood.sky;
  return `<defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="${top}"/><stop offset=".58" stop-color="${middle}"/><stop offset="1" stop-color="${low}"/></linearGradient>
<linearGradient id="cloud" x2="0" y2="1"><stop stop-color="${mood.cloud.top}"/><stop offset="1" stop-color="${mood.cloud.base}" stop-opacity=".35"/></linearGradient></defs>
<rect width="${WIDTH}" height="${horizon + 2}" fill="url(#sky)"/>${drawSun(mood, sunX, horizon)}${drawClouds(mood, random, horizon)}${drawGulls(mood, random, horizon)}`;
}

function drawGulls(mood: Mood, random: Random, horizon: number): string {
  // One place for the whole flock; each bird strays from it by up to 150 across and 60 down. The
  // horizon has to lie below 220 for the range to run upwards.
  const [x, y] = [random.between(60, 1000), random.between(90, horizon - 130)];
  // Rounding down gives 0 to 4 birds; with none the path is simply empty.
  const birds = Array.from({ length: Math.floor(random.between(0, 5)) }, () => {
    const wing = random.between(9, 17);
    const w = wing.toFixed(1);
    return `M${(x + random.between(0, 150)).toFixed(0)} ${(y + random.between(0, 60)).toFixed(0)}q${(wing * 0.6).toFixed(1)} ${(-wing * 0.6).toFixed(1)} ${w} 0q${(wing * 0.4).toFixed(1)} ${(-wing * 0.6).toFixed(1)} ${w} ${(-wing * 0.1).toFixed(1)}`;
  });
  return `<path d="${birds.join('')}" fill="none" stroke="${mix(mood.shade, '#2a3b4d', 0.5)}" stroke-width="2.4" stroke-linecap="round"/>`;
}

function drawSun(mood: Mood, x: number, horizon: number): string {
  if (!mood.sun) return '';
  const { size, height, colour } = mood.sun;
  const y = horizon - height;
  return `<defs><radialGradient id="glow"><stop stop-color="${colour}" stop-opacity=".85"/><stop offset=".35" stop-color="${colour}" stop-opacity=".28"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient></defs>
<circle cx="${x}" cy="${y}" r="${size * 6}" fill="url(#glow)"/><circle cx="${x}" cy="${y}" r="${size}" fill="${colour}"/>`;
}

function drawClouds(mood: Mood, random: Random, horizon: number): string {
  const count = Math.round(random.between(3, 6));
  const banks = Array.from({ length: count }, (_, i) => {
    // Later clouds sit lower and are narrower, as if further off. With 4 clouds and the horizon at
    // 375 the heights start from 70, 126, 183 and 239.
    const far = i / count;
    const width = random.between(240, 430) * (1 - far * 0.45);
    const x = random.between(-80, WIDTH - 120);
    const y = 70 + far * (horizon - 150) + random.between(-15, 25);
    return `<path d="${cloud(random, x, y, width)}"/>`;
  });
  const streaks = Array.from({ length: 4 }, () => {
    const [x, y, w] = [
      random.between(-100, 1000),
      random.between(40, horizon - 60),
      random.between(200, 520),
    ];
    return `M${x} ${y}q${w / 2} -7 ${w} 0q${-w / 2} 5 ${-w} 0`;
  });
  return `<path d="${streaks.join('')}" fill="${mix(mood.cloud.top, mood.sky[1], 0.25)}" fill-opacity=".5"/><g fill="url(#cloud)" fill-opacity="${mood.cloud.share}">${banks.join('')}</g>`;
}

/** Round heaps of many sizes on a flat base, highest near the middle. */
function cloud(random: Random, x: number, y: number, width: number): string {
  const peak = random.between(0.3, 0.7);
  const heaps = Array.from({ length: 9 }, (_, i) => {
    // One heap in each ninth of the width, so chance leaves no long gap.
    const t = (i + random.between(0.1, 0.9)) / 9;
    // 1 at the peak, 0 at the end further from it. Dividing by the longer side keeps the power
    // between 0 and 1.
    const near = Math.max(0, 1 - (Math.abs(t - peak) / Math.max(peak, 1 - peak)) ** 1.5);
    const radius = width * (0.035 + 0.1 * near * random.between(0.6, 1.15));
    // Moves the centre in by a radius at either end, so that no heap leaves the cloud's width.
    const cx = x + radius + t * (width - 2 * radius);
    const up = radius * random.between(0, 0.5) * near;
    const r = radius.toFixed(1);
    return `M${(cx - radius).toFixed(1)} ${y.toFixed(1)}v${(-up).toFixed(1)}a${r} ${r} 0 0 1 ${(2 * radius).toFixed(1)} 0v${up.toFixed(1)}z`;
  });
  return heaps.join('');
}
