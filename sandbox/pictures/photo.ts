import type { Boat } from '../catalogue/types.ts';
import { drawAfloat } from './afloat.ts';
import { designOf } from './boats/index.ts';
import { lookOf } from './look.ts';
import { MOODS, type MoodName } from './moods.ts';
import { seeded } from './random.ts';
import { BACKDROPS, type BackdropName } from './scenery/backdrops.ts';
import { HEIGHT, WIDTH, drawSky } from './scenery/sky.ts';
import { type WaterName, drawWater, ripples, waterColour } from './scenery/water.ts';

type Setting = readonly [backdrop: BackdropName, water: WaterName];

const COAST: readonly Setting[] = [
  ['open', 'ocean'],
  ['islands', 'shallows'],
  ['palms', 'shallows'],
  ['skyline', 'harbour'],
  ['marina', 'harbour'],
  ['palms', 'ocean'],
];
const LIGHTS: readonly MoodName[] = ['noon', 'golden', 'noon', 'morning', 'dusk', 'noon', 'overcast'];

/** Photo `number` of a boat as SVG: each shows it from elsewhere, always in its own colours. */
export function drawBoatPhoto(boat: Boat, number: number): string {
  const random = seeded(boat.id, number, 7);
  const design = designOf(boat.boatClass);
  const mood = MOODS[LIGHTS[(boat.id + number * 3) % LIGHTS.length]!];
  const [backdrop, water] = random.pick(COAST);
  const horizon = Math.round(random.between(350, 400));
  const outboards = boat.engines.filter(({ category }) => category === 'outboard').length;
  const afloat = drawAfloat(design, { look: lookOf(boat), outboards, variant: boat.id }, mood, random, {
    turn: random.between(0.3, 0.55) * (number % 3 === 2 ? -1 : 1),
    mirrored: random.chance(0.5),
    fill: number % 2 ? 0.76 : 0.86,
    horizon,
    x: 600 + random.between(-30, 30),
    y: 590,
    underWay: design.moves !== 'rests' && random.chance(0.6),
    water: waterColour(mood, water, 0.6),
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}">${drawSky(mood, random, horizon)}${BACKDROPS[backdrop](mood, random, horizon)}${drawWater(mood, water, random, horizon)}${afloat}<path d="${ripples(random, horizon, 26, 0.5, 0.72)}" fill="${mood.water.glint}" fill-opacity=".22"/></svg>`;
}
