/*
 * Composes one photo of a boat as SVG text. The boat's id and the photo number fix the light, the
 * setting and the seed, so these repeat on the next call. Photo 3 shows a dashboard or wheel and
 * photo 5 a lounge or saloon where the design has one; in other cases drawAtSea shows the boat on
 * the water. A single random stream runs through scene and boat, so the order of the calls is part
 * of the result.
 */
import type { Boat } from '../catalogue/types.ts';
import { type Random, seeded } from '../random.ts';
import { drawAfloat } from './afloat.ts';
import { designOf } from './boats/index.ts';
import { drawDashboard, drawSailHelm } from './inside/helm.ts';
import { HORIZON as ON_BOARD_HORIZON } from './inside/room.ts';
import { drawLounge, drawSaloon } from './inside/seating.ts';
import { lookOf } from './look.ts';
import { MOODS, type Mood, type MoodName } from './moods.ts';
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
/**
 * Matches anywhere in the class name, in lower case only. A class without any of these pieces,
 * such as 'power-center', gets the coast.
 */
const LAKE_BOATS = /pontoon|bass|alumin|jon|bowrider|deck|ski|house|kayak|canoe|dinghy|skiff|jet/;
const LIGHTS: readonly MoodName[] = [
  'noon',
  'golden',
  'morning',
  'noon',
  'dusk',
  'noon',
  'golden',
  'overcast',
];

/** Photo `number` of a boat as SVG: each shows it from elsewhere, always in its own colours. */
export function drawBoatPhoto(boat: PhotoBoat, number: number): string {
  const random = seeded(boat.id, number, 7);
  const { helm, seats } = designOf(boat.boatClass);
  // Photo 1 chooses among noon, golden, morning and noon, so it never gets dusk or an overcast
  // sky. For boat 2 that is (2 * 3 + 1) % 4 = 3, the second noon.
  const lights = number === 1 ? LIGHTS.slice(0, 4) : LIGHTS;
  const mood = MOODS[lights[(boat.id * 3 + number) % lights.length]!];
  const settings = LAKE_BOATS.test(boat.boatClass) ? LAKES : COAST;
  // Photo 2 of boat 2 on the coast: (2 + 2 * 3) % 8 = 0, palms over shallows.
  const setting = settings[(boat.id + number * 3) % settings.length]!;
  const look = lookOf(boat);
  // A function, because drawing the view uses up random numbers: a photo at sea must reach
  // drawAtSea with the stream untouched.
  const view = () => drawScene(mood, setting, random, ON_BOARD_HORIZON).join('');
  if (number === 3 && helm === 'dashboard') return page(drawDashboard(look, mood, random, view()));
  if (number === 3 && helm === 'wheel') return page(drawSailHelm(look, mood, random, view()));
  if (number === 5 && seats === 'lounge') return page(drawLounge(look, mood, random, view()));
  if (number === 5 && seats === 'saloon') return page(drawSaloon(look, mood, random, view()));
  return page(drawAtSea(boat, mood, setting, random, number));
}

function page(drawing: string): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}">${drawing}</svg>`;
}

/** Everything behind the boat, and the water with its mirror image. */
function drawScene(
  mood: Mood,
  [backdrop, name]: Setting,
  random: Random,
  horizon: number,
  mirrored = '',
  clearness = 0,
): string[] {
  // Drawn once and given to both sky and water, so that the glitter lies below the sun.
  const sunX = random.between(120, 1080);
  return [
    drawSky(mood, random, horizon, sunX),
    BACKDROPS[backdrop](mood, random, horizon),
    drawWater({ mood, name, horizon, sunX }, random, mirrored, clearness),
  ];
}

function drawAtSea(
  boat: PhotoBoat,
  mood: Mood,
  setting: Setting,
  random: Random,
  number: number,
): string {
  const design = designOf(boat.boatClass);
  const facts = factsOf(boat);
  const stern = number === 4 && Boolean(design.helm || facts.outboards);
  const mirrored = random.chance(0.5);
  // Close to the stern the boat runs out of the picture; its end stands off the middle.
  const aside = (design.tall ? 210 : 90) * (mirrored ? 1 : -1);
  // The stern view and boats that rest skip the draw altogether, which shifts the random numbers
  // for everything after it.
  const underWay = !stern && design.moves !== 'rests' && random.chance(0.6);
  const horizon = Math.round(random.between(350, 400));
  // The boat comes before the scene although it is painted over it, since the water needs its
  // mirror image. A turn above 0 shows the bow; photos 2, 5 and so on turn the other way.
  const afloat = drawAfloat(design, facts, mood, random, {
    turn: stern ? -0.85 : random.between(0.3, 0.55) * (number % 3 === 2 ? -1 : 1),
    mirrored,
    fill: number % 2 ? 0.8 : 0.88,
    x: stern ? WIDTH / 2 + aside : WIDTH / 2 + random.between(-30, 30),
    y: design.tall ? 690 : 600,
    underWay,
    sternZoom: stern ? 1.7 : undefined,
    water: waterColour(mood, setting[1], 0.6),
  });
  const scene = drawScene(mood, setting, random, horizon, afloat.mirrored, underWay ? 0.15 : 0.36);
  // Ripples over the foot of the hull seat it in the water. With the horizon at 375 they begin at
  // 375 + 4 + 0.72 * 425 = 685.
  const front = `<path d="${ripples(random, horizon, 26, 0.5, 0.72)}" fill="${mood.water.glint}" fill-opacity=".22"/>`;
  return scene.join('') + afloat.boat + front;
}

function factsOf(boat: PhotoBoat) {
  const outboards = boat.engines.filter(({ category }) => category === 'outboard').length;
  return { look: lookOf(boat), outboards, variant: boat.id };
}
