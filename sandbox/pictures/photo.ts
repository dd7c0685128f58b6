import type { Boat } from '../catalogue/types.ts';
import { drawAfloat } from './afloat.ts';
import { designOf } from './boats/index.ts';
import { lookOf } from './look.ts';
import { MOODS, type MoodName } from './moods.ts';
import { type Random, seeded } from './random.ts';
import { BACKDROPS, type BackdropName } from './scenery/backdrops.ts';
import { HEIGHT, WIDTH, drawSky } from './scenery/sky.ts';
import { type WaterName, drawWater, ripples, waterColour } from './scenery/water.ts';

export type PhotoBoat = Pick<Boat, 'id' | 'boatClass' | 'engines'>;

type Setting = readonly [backdrop: BackdropName, water: WaterName];

const COAST: readonly Setting[] = [
  ['palms', 'shallows'],
  ['open', 'ocean'],
  ['islands', 'shallows'],
  ['skyline', 'harbour'],
  ['marina', 'harbour'],
  ['palms', 'ocean'],
  ['mountains', 'ocean'],
  ['islands', 'ocean'],
];
const LAKES: readonly Setting[] = [
  ['pines', 'lake'],
  ['mountains', 'lake'],
  ['marina', 'harbour'],
  ['pines', 'ocean'],
  ['islands', 'lake'],
];
const LAKE_BOATS = /pontoon|bass|alumin|jon|bowrider|deck|ski|house|kayak|canoe|dinghy|skiff|jet/;
const LIGHTS: readonly MoodName[] = ['noon', 'golden', 'morning', 'noon', 'dusk', 'noon', 'golden', 'overcast'];

/** Photo `number` of a boat as SVG: each shows it from elsewhere, always in its own colours. */
export function drawBoatPhoto(boat: PhotoBoat, number: number): string {
  const random = seeded(boat.id, number, 7);
  return drawAtSea(boat, random, number);
}

function drawAtSea(boat: PhotoBoat, random: Random, number: number): string {
  const design = designOf(boat.boatClass);
  const mood = MOODS[LIGHTS[(boat.id * 3 + number) % (number === 1 ? 4 : LIGHTS.length)]!];
  const settings = LAKE_BOATS.test(boat.boatClass) ? LAKES : COAST;
  const [backdrop, name] = settings[(boat.id + number * 3) % settings.length]!;
  const water = waterColour(mood, name, 0.6);
  const underWay = design.moves !== 'rests' && random.chance(0.6);
  const horizon = Math.round(random.between(350, 400));
  const sunX = random.between(120, 1080);
  const afloat = drawAfloat(design, factsOf(boat), mood, random, {
    turn: random.between(0.3, 0.55) * (number % 3 === 2 ? -1 : 1),
    mirrored: random.chance(0.5),
    fill: number % 2 ? 0.8 : 0.88,
    x: WIDTH / 2 + random.between(-30, 30),
    y: design.tall ? 690 : 600,
    underWay,
    water,
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}">${drawSky(mood, random, horizon, sunX)}${BACKDROPS[backdrop](mood, random, horizon)}${drawWater({ mood, name, horizon, sunX }, random, afloat.mirrored, underWay ? 0.15 : 0.36)}${afloat.boat}<path d="${ripples(random, horizon, 26, 0.5, 0.72)}" fill="${mood.water.glint}" fill-opacity=".22"/></svg>`;
}

function factsOf(boat: PhotoBoat) {
  const outboards = boat.engines.filter(({ category }) => category === 'outboard').length;
  return { look: lookOf(boat), outboards, variant: boat.id };
}
