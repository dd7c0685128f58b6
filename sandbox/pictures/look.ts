/*
 * Chooses a palette for a boat from its id alone, so no colours have to be stored with it.
 * `lookOf` seeds a random source with the id, takes hull, stripe and boot as one set and then
 * picks the other colours one by one.
 */
import type { Boat } from '../catalogue/types.ts';
import { seeded } from '../random.ts';

/** The colours of one boat, the same in all its pictures. */
export type Look = {
  hull: string;
  stripe: string;
  boot: string;
  deck: string;
  seat: string;
  canvas: string;
  engine: string;
  trim: string;
};

/** Hull, stripe and boot top that go together; white is the most frequent, as in any harbour. */
const PAINTS: readonly (readonly [hull: string, stripe: string, boot: string])[] = [
  ['#fdfdfb', '#1d3f6e', '#1d3f6e'],
  ['#fdfdfb', '#c8372d', '#28323d'],
  ['#fdfdfb', '#2a9db0', '#17647a'],
  ['#fdfdfb', '#4d5965', '#28323d'],
  ['#f6f1e4', '#b08a4c', '#7d2f2a'],
  ['#1e3d68', '#f4f6f7', '#b8322a'],
  ['#16293f', '#c9a45c', '#e9edef'],
  ['#a9d3df', '#ffffff', '#1d4d6b'],
  ['#7fc3bd', '#ffffff', '#1c5560'],
  ['#b92f2a', '#ffffff', '#262e37'],
  ['#2a3037', '#d2443a', '#d9dee1'],
  ['#6d7c89', '#ffffff', '#262e37'],
  ['#2d6f5d', '#efe3c4', '#7d2f2a'],
  ['#17616f', '#f1e7cf', '#20303c'],
  ['#2f74b5', '#ffffff', '#1b2c40'],
];
const SEATS = ['#f7f3ea', '#eadfca', '#d9c3a0', '#f2f4f5', '#c9d3d9', '#b98a62'];
const CANVASES = ['#1f3a5c', '#27313b', '#8f2f2b', '#f3f1ea', '#b59f7c', '#2c6a72', '#5a6672'];
const ENGINES = ['#fbfbfa', '#23282e', '#fbfbfa', '#3b4550', '#1f3a5c'];

export function lookOf(boat: Pick<Boat, 'id'>): Look {
  const random = seeded(boat.id, 12);
  // The first five paints hold the four white hulls, so the 0.18 chance of choosing among just
  // those makes white more frequent than its 4 places out of 15. New paints belong after them, or
  // the slice has to change.
  const [hull, stripe, boot] = random.pick(random.chance(0.18) ? PAINTS.slice(0, 5) : PAINTS);
  return {
    hull,
    stripe,
    boot,
    deck: random.pick(['#fbfaf6', '#f4f2ec', '#f8f8f6']),
    seat: random.pick(SEATS),
    canvas: random.pick(CANVASES),
    engine: random.pick(ENGINES),
    trim: random.pick(['#b98552', '#c79a66', '#a8764a']),
  };
}
