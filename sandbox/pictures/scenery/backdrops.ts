/*
 * Draws the land and buildings along the horizon as SVG text. drawScene looks up a backdrop by
 * name and calls it between the sky and the water. The entries build on shared helpers, of which
 * some return bare path data and others whole elements. Later text covers earlier text, so distant
 * land comes first and takes more haze than the land in front. Each random draw moves the stream
 * on, so an extra one here also changes the water that follows.
 */
import type { Random } from '../../random.ts';
import { mix } from '../colour.ts';
import type { Mood } from '../moods.ts';
import { WIDTH } from './sky.ts';

type Backdrop = (mood: Mood, random: Random, horizon: number) => string;

/** What stands on the horizon. */
export const BACKDROPS = {
  open: (mood, random, horizon) => {
    const x = random.between(120, 1080);
    const sail = `<path d="M${x} ${horizon - 1}v-26l-13 24zM${x + 2} ${horizon - 2}v-21l9 20zM${x - 14} ${horizon - 1}h26l-4 3h-18z" fill="${mix('#ffffff', mood.haze, 0.35)}"/>`;
    // The place is drawn before this choice, so an empty horizon uses up as many numbers as one
    // with a sail.
    return random.chance(0.6) ? sail : '';
  },
  // From far to near: the haze falls from 0.75 to 0.28 while the height grows from 45 to 61. The
  // base one unit below the horizon leaves no gap above the water.
  islands: (mood, random, horizon) =>
    [0.75, 0.5, 0.28]
      .map((far, i) => {
        const x = random.between(-150, 900);
        const width = random.between(380, 620);
        return `<path d="${hills(random, horizon + 1, 45 + i * 8, x, x + width)}" fill="${mix('#3c6b57', mood.haze, far)}"/>`;
      })
      .join(''),
  mountains: (mood, random, horizon) =>
    peaks(mood, random, horizon) +
    `<path d="${hills(random, horizon + 1, 44)}" fill="${mix('#4a6f76', mood.haze, 0.5)}"/>` +
    `<path d="${pines(random, horizon + 2, 26)}" fill="${mix('#23493f', mood.haze, 0.22)}"/>`,
  pines: (mood, random, horizon) =>
    `<path d="${hills(random, horizon + 1, 92)}" fill="${mix('#57808a', mood.haze, 0.6)}"/>` +
    `<path d="${hills(random, horizon + 1, 58)}" fill="${mix('#41705f', mood.haze, 0.38)}"/>` +
    `<path d="${pines(random, horizon + 2, 46)}" fill="${mix('#20483b', mood.haze, 0.16)}"/>`,
  palms: (mood, random, horizon) => {
    const land = mix('#4c7f5c', mood.haze, 0.35);
    // The shore lies to the left or to the right, which keeps part of the horizon open.
    const x = random.chance(0.5) ? random.between(-120, 60) : random.between(560, 760);
    // Offsets from 40 to 520 keep the trunks on the land, which is 580 wide.
    const trees = Array.from({ length: 11 }, () =>
      palm(random, x + random.between(40, 520), horizon - 4),
    );
    return (
      `<path d="${hills(random, horizon + 1, 30)}" fill="${mix(land, mood.haze, 0.5)}"/>` +
      `<path d="${hills(random, horizon, 26, x, x + 580)}" fill="${land}"/>` +
      `<path d="M${x - 30} ${horizon + 3}q320 -16 640 0z" fill="${mix('#f6e3bd', mood.haze, 0.25)}"/>` +
      `<g fill="${mix('#2f5f45', mood.haze, 0.2)}" stroke="${mix('#6b5844', mood.haze, 0.25)}">${trees.join('')}</g>`
    );
  },
  marina: (mood, random, horizon) => {
    const masts = Array.from({ length: 26 }, () => {
      const [x, high] = [random.between(0, WIDTH), random.between(70, 165)];
      const boom = random.between(16, 26);
      // Mast, crossbar and boom in one go. The bar sits 32% below the top: a mast of 100 has it 68
      // above the horizon.
      return `M${x.toFixed(0)} ${horizon}v${(-high).toFixed(0)}m-7 ${(high * 0.32).toFixed(0)}h14M${x.toFixed(0)} ${horizon - 12}h${(-boom).toFixed(0)}`;
    });
    // Twenty hulls, 64 apart, put the last near 19 * 64 = 1216, so the row reaches the right edge.
    const hulls = Array.from({ length: 20 }, (_, i) => {
      const x = i * 64 + random.between(-14, 14);
      return `M${x.toFixed(0)} ${horizon - 9}h52l6 -2l-9 13h-45z`;
    });
    return (
      `<path d="${hills(random, horizon, 56)}" fill="${mix('#4f7a6c', mood.haze, 0.55)}"/>` +
      houses(mood, random, horizon) +
      `<path d="${masts.join('')}" fill="none" stroke="${mix('#f4f6f7', mood.shade, 0.25)}" stroke-width="2"/>` +
      `<path d="${hulls.join('')}" fill="${mix('#ffffff', mood.haze, 0.22)}"/>` +
      `<rect y="${horizon + 1}" width="${WIDTH}" height="4" fill="${mix('#6b6257', mood.haze, 0.25)}"/>`
    );
  },
  // The row behind is taller and paler, so it shows above the row in front. The low strip of hills
  // covers the feet of both.
  skyline: (mood, random, horizon) =>
    towers(mood, random, horizon, 0.68, 190) +
    towers(mood, random, horizon, 0.42, 120) +
    `<path d="${hills(random, horizon + 1, 13)}" fill="${mix('#355c4b', mood.haze, 0.3)}"/>`,
} satisfies Record<string, Backdrop>;

/**
 * `satisfies` checks the entries but keeps their exact keys, so this is a union of the names and a
 * misspelt one fails to compile.
 */
export type BackdropName = keyof typeof BACKDROPS;

function hills(random: Random, base: number, high: number, from = -40, to = WIDTH + 40): string {
  const steps = 48;
  const [a, b, c] = [random.between(0, 6), random.between(0, 6), random.between(0, 6)];
  // The default range is 1280 wide and counts as whole; a shorter piece of land has to run out at
  // both ends.
  const whole = to - from > WIDTH;
  const points = Array.from({ length: steps + 1 }, (_, i) => {
    const t = i / steps;
    const x = from + (to - from) * t;
    // The three waves add up to at most 0.42 around 0.58, so the shape stays between 0.16 and 1
    // and the ridge never rises above `high`.
    const shape =
      0.58 +
      0.26 * Math.sin(x / 150 + a) +
      0.12 * Math.sin(x / 61 + b) +
      0.04 * Math.sin(x / 23 + c);
    // Zero at both ends and 1 in the middle. The sine is not negative for t from 0 to 1, which the
    // broken power needs: a negative base would give NaN.
    const ends = whole ? 1 : Math.sin(Math.PI * t) ** 0.7;
    return `${x.toFixed(0)} ${(base - high * shape * ends).toFixed(1)}`;
  });
  return `M${from} ${base}L${points.join('L')}L${to} ${base}Z`;
}

function peaks(mood: Mood, random: Random, horizon: number): string {
  const rock = mix('#5b7796', mood.haze, 0.52);
  const snow = mix('#ffffff', mood.haze, 0.22);
  return Array.from({ length: 6 }, (_, i) => {
    const x = i * 230 + random.between(-50, 50);
    const high = random.between(95, 190);
    const wide = high * random.between(1.15, 1.5);
    const top = horizon - high;
    const s = high * 0.36;
    // Half the mountain's width at the depth `s`, so that the snow ends exactly on the slopes.
    // With `high` 100 and `wide` 130, `s` is 36 and `w` 46.8.
    const w = (wide * s) / high;
    // Rock, then the shaded right flank, then snow. The jagged lower edge of the snow moves left
    // by 2 `w` in total and ends level, on the opposite slope.
    return (
      `<path d="M${x - wide} ${horizon}L${x} ${top}L${x + wide} ${horizon}Z" fill="${rock}"/>` +
      `<path d="M${x} ${top}L${x + wide} ${horizon}H${x + wide * 0.15}L${x - w * 0.1} ${top + s}Z" fill="${mix(rock, mood.shade, 0.3)}"/>` +
      `<path d="M${x} ${top}l${w} ${s}l${-w * 0.45} ${-s * 0.22}l${-w * 0.4} ${s * 0.35}l${-w * 0.42} ${-s * 0.3}l${-w * 0.73} ${s * 0.17}z" fill="${snow}"/>`
    );
  }).join('');
}

function pines(random: Random, base: number, high: number): string {
  // A solid band of 42% of the height closes the gaps between the trees.
  const trees: string[] = [`M0 ${base}V${base - high * 0.42}H${WIDTH}V${base}Z`];
  for (let x = -10; x < WIDTH + 10; x += random.between(7, 17)) {
    // The sine lets the treetops rise and fall slowly along the shore, on top of the chance in
    // each tree.
    const h = high * random.between(0.6, 1.15) * (0.8 + 0.25 * Math.sin(x / 130));
    const w = h * 0.21;
    trees.push(
      `M${x.toFixed(0)} ${(base - h).toFixed(0)}l${w.toFixed(1)} ${(h * 0.5).toFixed(1)}h${(-w * 0.4).toFixed(1)}l${(w * 0.7).toFixed(1)} ${(h * 0.5).toFixed(1)}h${(-w * 2.6).toFixed(1)}l${(w * 0.7).toFixed(1)} ${(-h * 0.5).toFixed(1)}h${(-w * 0.4).toFixed(1)}z`,
    );
  }
  return trees.join('');
}

function palm(random: Random, x: number, base: number): string {
  const high = random.between(42, 78);
  const lean = random.between(-12, 12);
  const leaf = high * 0.4;
  const leaves = [-1.35, -0.95, -0.4, 0.4, 0.95, 1.35].map((angle) => {
    const [dx, dy] = [Math.sin(angle) * leaf, -Math.cos(angle) * leaf * 0.55];
    const end = `${dx.toFixed(1)} ${(dy + leaf * 0.42).toFixed(1)}`;
    // The second curve undoes the first, `dx` and `dy + leaf * 0.42`, so each leaf closes at the
    // crown.
    return `M${(x + lean).toFixed(1)} ${(base - high).toFixed(1)}q${(dx * 0.5).toFixed(1)} ${(dy - leaf * 0.2).toFixed(1)} ${end}q${(-dx * 0.42).toFixed(1)} ${(-leaf * 0.34).toFixed(1)} ${(-dx).toFixed(1)} ${(-dy - leaf * 0.42).toFixed(1)}`;
  });
  // The trunk takes its stroke and the leaves their fill from the group around them in `palms`;
  // each switches the other off.
  return `<path d="M${x} ${base}q${lean * 0.2} ${-high * 0.6} ${lean} ${-high}" fill="none" stroke-width="2.6"/><path d="${leaves.join('')}" stroke="none"/>`;
}

function houses(mood: Mood, random: Random, horizon: number): string {
  const pieces: string[] = [];
  for (let x = -20; x < WIDTH; x += random.between(70, 150)) {
    const [w, h] = [random.between(48, 86), random.between(24, 42)];
    const wall = mix(
      random.pick(['#f3ede2', '#e9d3b4', '#d9e4e6', '#e7b9a0', '#ffffff']),
      mood.haze,
      0.34,
    );
    const roof = mix(random.pick(['#a9563f', '#5b6b78', '#8a4a3c']), mood.haze, 0.38);
    const glow = mood.night ? '#ffdf9a' : mix('#41586a', mood.haze, 0.4);
    // A house 48 wide gets 3 panes, at 7, 22 and 37; the last ends at 43, inside the wall.
    const panes = Array.from(
      { length: Math.floor(w / 16) },
      (_, i) => `M${x + 7 + i * 15} ${horizon - h + 9}h6v8h-6z`,
    );
    pieces.push(
      `<path d="M${x} ${horizon}v${-h}h${w}v${h}z" fill="${wall}"/><path d="M${x - 4} ${horizon - h}l${w * 0.2} -15h${w * 0.6}l${w * 0.2 + 8} 15z" fill="${roof}"/><path d="${panes.join('')}" fill="${glow}"/>`,
    );
  }
  return pieces.join('');
}

function towers(mood: Mood, random: Random, horizon: number, far: number, high: number): string {
  const pieces: string[] = [];
  const panes: string[] = [];
  // The step comes at the end of the body because it depends on the tower's width. It is at least
  // 26 - 4 = 22, so the loop ends.
  for (let x = -10; x < WIDTH;) {
    const w = random.between(26, 58);
    // The skyline peaks at x = 620 with 1 and sinks towards 0.35 on both sides; at x = 0 it is
    // about 0.4.
    const bell = 0.35 + 0.65 * Math.exp(-(((x - 620) / 380) ** 2));
    const h = high * random.between(0.4, 1) * bell + 14;
    const wall = mix(random.pick(['#7f97ad', '#93a9b9', '#6b869f', '#a7b3bd']), mood.haze, far);
    const crown = random.chance(0.25) ? `M${x + w / 2 - 1} ${horizon - h}v-16h2v16z` : '';
    pieces.push(
      `<path d="M${x} ${horizon}v${-h}h${w}v${h}z${crown}" fill="${wall}"/><path d="M${x + w * 0.62} ${horizon}v${-h}h${w * 0.38}v${h}z" fill="${mix(wall, mood.shade, 0.28)}"/>`,
    );
    for (let y = horizon - h + 7; y < horizon - 12; y += 9) {
      // Every possible pane costs one draw, lit or not, so a change in the grid shifts all later
      // numbers.
      for (let px = x + 4; px < x + w - 5; px += 7)
        if (random.chance(0.4)) panes.push(`M${px.toFixed(0)} ${y.toFixed(0)}h3v4h-3z`);
    }
    x += w + random.between(-4, 12);
  }
  const glow = mood.night ? '#ffd894' : mix('#eef6fa', mood.haze, 0.4);
  return `${pieces.join('')}<path d="${panes.join('')}" fill="${glow}" fill-opacity=".75"/>`;
}
