/*
 * Makes three kinds of standalone SVG image: the word mark, a dealer's logo and a portrait. The
 * word mark is the same on each call, while the other two depend only on a numeric id, so nothing
 * has to be saved to draw them again. Logos find their parts by arithmetic on the id; portraits
 * mix that with picks from a source seeded by it.
 */
import { seeded } from '../random.ts';
import { mix } from './colour.ts';

const NAVY = '#123c63';

/** Letters of "Quaymart" as strokes of one width: no font has to be there. */
const LETTERS: readonly (readonly [path: string, advance: number])[] = [
  ['M92 -46A46 46 0 1 1 0 -46A46 46 0 1 1 92 -46M62 -24L94 6', 116],
  ['M0 -64V-28A28 28 0 0 0 56 -28V-64M56 -64V0', 80],
  ['M60 -32A30 32 0 1 1 0 -32A30 32 0 1 1 60 -32M60 -64V0', 80],
  ['M0 -64L29 -2M58 -64L22 24Q18 32 6 31', 80],
  ['M0 0V-64M0 -38A24 26 0 0 1 48 -38V0M48 -38A24 26 0 0 1 96 -38V0', 120],
  ['M60 -32A30 32 0 1 1 0 -32A30 32 0 1 1 60 -32M60 -64V0', 84],
  ['M0 0V-64M0 -34Q4 -64 34 -63', 50],
  ['M14 -92V-20Q14 0 34 0H40M0 -64H38', 40],
];

export function drawWordMark(): string {
  let x = 0;
  // Each letter starts where the advances before it end, so the callback changes `x` and has to
  // run in order. The first letters land at 0, 116 and 196, and the last at 610. All advances add
  // up to 650, which after the shift of 262 ends at 912, inside the width of 960.
  const letters = LETTERS.map(([path, advance]) => {
    const letter = `<path d="${path}" transform="translate(${x} 0)"/>`;
    x += advance;
    return letter;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 960 240"><defs><linearGradient id="sea" x2="0" y2="1"><stop stop-color="#2f86cf"/><stop offset="1" stop-color="${NAVY}"/></linearGradient></defs>
<circle cx="122" cy="120" r="98" fill="url(#sea)"/><path d="M128 38Q178 88 182 146H128ZM116 58V146H70Q78 96 116 58Z" fill="#ffffff"/><path d="M56 158H190Q178 186 152 190H92Q66 186 56 158Z" fill="#f2a541"/>
<g transform="translate(262 156)" fill="none" stroke="${NAVY}" stroke-width="16" stroke-linecap="round" stroke-linejoin="round">${letters.join('')}</g></svg>`;
}

/** Drawn in a field of 200 by 200 around 0, with `INK` as the colour. */
const EMBLEMS = [
  '<g fill="none" stroke="INK" stroke-width="13" stroke-linecap="round"><circle cy="-58" r="15"/><path d="M0 -43V62M-30 -22H30M-62 18Q-54 62 0 64Q54 62 62 18M-74 32L-62 14L-46 28M74 32L62 14L46 28"/></g>',
  '<path d="M6 -78Q58 -22 62 34H6ZM-6 -54V34H-52Q-44 -14 -6 -54ZM-66 46H68Q56 72 32 74H-34Q-58 70 -66 46Z" fill="INK"/>',
  '<path d="M-18 -40H18L30 66H-30ZM-24 -50H24V-42H-24ZM-15 -72H15V-52H-15ZM0 -88L20 -74H-20Z" fill="INK"/><path d="M-22 -8L23 4L25 24L-25 10Z" fill="#ffffff"/><path d="M28 -68L84 -84V-46L28 -58ZM-28 -68L-84 -84V-46L-28 -58Z" fill="INK" fill-opacity=".4"/>',
  '<g fill="none" stroke="INK" stroke-width="15" stroke-linecap="round"><path d="M-70 -26Q-46 -54 -22 -26T26 -26T72 -26M-70 12Q-46 -16 -22 12T26 12T72 12M-70 50Q-46 22 -22 50T26 50T72 50"/></g>',
  '<g fill="none" stroke="INK" stroke-width="11" stroke-linecap="round"><circle r="46"/><circle r="13"/><path d="M0 -76V-13M0 76V13M-76 0H-13M76 0H13M-54 -54L-10 -10M54 54L10 10M54 -54L10 -10M-54 54L-10 10"/></g>',
  '<path d="M0 -82L16 -16L82 0L16 16L0 82L-16 16L-82 0L-16 -16Z" fill="INK"/><path d="M0 -82L16 -16L0 0ZM82 0L16 16L0 0ZM0 82L-16 16L0 0ZM-82 0L-16 -16L0 0Z" fill="#ffffff" fill-opacity=".55"/>',
];
/**
 * `drawDealerLogo` divides by 6 because there are six inks; another number of inks needs another
 * divisor there.
 */
const INKS = [NAVY, '#0f6d7c', '#a63a2c', '#2b5f4c', '#3b4654', '#8a5a25'];

export function drawDealerLogo(id: number): string {
  // Ids have to be whole numbers from 0 up. A negative one can give an index below 0, and the `!`
  // only quiets the type check.
  const ink = INKS[id % INKS.length]!;
  // Adding `Math.floor(id / 6)` moves the emblems on by one after each round of inks, so that an
  // ink doesn't keep the same emblem. Id 0 gets ink 0 with emblem 0, id 6 gets ink 0 with emblem
  // 1. The 36 pairs are used up before id 36 starts again at the first. `INK` can occur several
  // times in an emblem, hence `replaceAll`.
  const emblem = EMBLEMS[(id + Math.floor(id / 6)) % EMBLEMS.length]!.replaceAll('INK', ink);
  const soft = mix(ink, '#ffffff', 0.88);
  // The three circles are stacked: the ink shows as a ring 12 wide, then white as a ring of 8, and
  // the pale disc carries the emblem. The group is moved to the middle because emblems are drawn
  // around 0.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 480 320"><rect width="480" height="320" fill="#ffffff"/>
<g transform="translate(240 160)"><circle r="136" fill="${ink}"/><circle r="124" fill="#ffffff"/><circle r="116" fill="${soft}"/>${emblem}</g></svg>`;
}

const SKINS = ['#f3cfb3', '#e8b994', '#cf9a73', '#a97150', '#7d4f38', '#f0c4a0'];
const HAIRS = ['#2c211d', '#5b3a26', '#8c5a34', '#c99a54', '#9a9a9c', '#3b2a2a', '#a34a28'];
const SHIRTS = ['#1f4e7d', '#ffffff', '#2b7a78', '#b8473a', '#39475a', '#e0a93f'];
const BACKS = ['#bfe0ee', '#f4dcc0', '#cfe6dc', '#d9dff0'];

/** Behind the head and over the forehead; long hair and short hair take turns. */
const HAIRCUTS = [
  {
    back: 'M96 186Q84 62 200 60Q316 62 304 186Q304 262 320 296Q266 316 200 300Q134 316 80 296Q96 262 96 186Z',
    front: 'M122 178Q116 84 204 82Q288 86 278 178Q262 146 232 122Q188 152 122 178Z',
  },
  {
    back: 'M118 172Q108 70 200 66Q292 70 282 172Z',
    front: 'M122 176Q110 82 196 74Q298 72 278 176Q272 138 254 126Q196 140 150 120Q130 138 122 176Z',
  },
  {
    back: 'M104 190Q96 66 200 62Q304 66 296 190Q298 240 268 252H132Q102 240 104 190Z',
    front: 'M120 184Q116 86 200 80Q284 86 280 184Q272 138 248 130Q200 120 152 130Q128 138 120 184Z',
  },
  {
    back: 'M122 160Q122 84 200 80Q278 84 278 160Z',
    front: 'M122 164Q120 92 200 86Q280 92 278 164Q268 124 200 120Q132 124 122 164Z',
  },
];

export function drawPortrait(id: number): string {
  // The picks below share this one source and are made in a fixed order, with the glasses last.
  const random = seeded(id, 5);
  const skin = random.pick(SKINS);
  const hair = random.pick(HAIRS);
  const shirt = random.pick(SHIRTS);
  const back = random.pick(BACKS);
  // The haircut goes by the id and not by chance: ids 1 to 4 get the four cuts and 5 starts again.
  // Ids have to start at 1, since 0 gives index -1 and reading `cut.back` then throws.
  const cut = HAIRCUTS[(id - 1) % HAIRCUTS.length]!;
  // Skin taken towards reddish brown, used for neck, ears, nose and the shaded side of the face,
  // so these follow whichever skin was picked.
  const shade = mix(skin, '#8a3f2a', 0.24);
  // The lenses are centred at x = 164 and 236, y = 191, to sit over the eyes at 165 and 235.
  // Without glasses the empty string adds nothing to the picture.
  const glasses = random.chance(0.25)
    ? '<g fill="#ffffff" fill-opacity=".2" stroke="#2b333c" stroke-width="5"><rect x="139" y="172" width="50" height="38" rx="15"/><rect x="211" y="172" width="50" height="38" rx="15"/><path d="M189 186q11 -6 22 0" fill="none"/></g>'
    : '';
  // The hair is split in two because the head goes between: `cut.back` is painted before shirt,
  // neck and face, `cut.front` after the face so that it falls over the forehead. Brows and eyes
  // follow the front hair and stay visible, and the glasses come after the eyes.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 400"><rect width="400" height="400" fill="${back}"/><path d="M0 292Q100 276 200 292T400 292V400H0Z" fill="${mix(back, '#2f86b4', 0.45)}"/>
<path d="${cut.back}" fill="${mix(hair, '#000000', 0.18)}"/>
<path d="M34 410Q40 330 126 314L168 300H232L274 314Q360 330 366 410Z" fill="${shirt}"/><path d="M232 300L274 314Q360 330 366 410H250Q262 350 232 300Z" fill="#0d2036" fill-opacity=".12"/>
<path d="M166 240H234V304Q200 346 166 304Z" fill="${shade}"/><path d="M158 296L200 346L176 366L140 310ZM242 296L200 346L224 366L260 310Z" fill="${mix(shirt, '#ffffff', 0.35)}" stroke="${mix(shirt, '#0d2036', 0.25)}" stroke-width="2"/>
<ellipse cx="121" cy="194" rx="14" ry="21" fill="${shade}"/><ellipse cx="279" cy="194" rx="14" ry="21" fill="${shade}"/>
<path d="M122 168Q122 100 200 98Q278 100 278 168Q280 232 244 262Q200 292 156 262Q120 232 122 168Z" fill="${skin}"/><path d="M278 168Q280 232 244 262Q222 277 200 277Q258 236 250 116Q278 132 278 168Z" fill="${shade}" fill-opacity=".4"/>
<path d="${cut.front}" fill="${hair}"/>
<path d="M146 168q18 -11 36 -2M218 166q18 -9 36 2" fill="none" stroke="${mix(hair, '#2c211d', 0.4)}" stroke-width="6" stroke-linecap="round"/>
<circle cx="165" cy="191" r="7.5" fill="#27201d"/><circle cx="235" cy="191" r="7.5" fill="#27201d"/><circle cx="168" cy="188" r="2.4" fill="#ffffff"/><circle cx="238" cy="188" r="2.4" fill="#ffffff"/>${glasses}
<path d="M202 196Q212 216 206 220Q200 223 193 219" fill="none" stroke="${shade}" stroke-width="5" stroke-linecap="round"/>
<circle cx="150" cy="220" r="15" fill="#e8705a" fill-opacity=".18"/><circle cx="250" cy="220" r="15" fill="#e8705a" fill-opacity=".18"/>
<path d="M168 233Q200 243 232 233Q224 261 200 261T168 233Z" fill="#ffffff" stroke="#a4473c" stroke-width="4" stroke-linejoin="round"/></svg>`;
}
