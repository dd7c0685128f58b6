/** Draws the picture behind the landing page: node scripts/drawLandingPicture.ts */
import { join } from 'node:path';

import sharp from 'sharp';

import { drawAfloat } from '../sandbox/pictures/afloat.ts';
import { designOf } from '../sandbox/pictures/boats/index.ts';
import { lookOf } from '../sandbox/pictures/look.ts';
import { MOODS } from '../sandbox/pictures/moods.ts';
import { BACKDROPS } from '../sandbox/pictures/scenery/backdrops.ts';
import { drawSky, HEIGHT, WIDTH } from '../sandbox/pictures/scenery/sky.ts';
import { drawWater, waterColour } from '../sandbox/pictures/scenery/water.ts';
import { seeded } from '../sandbox/random.ts';

const FILE = join(import.meta.dirname, '../src/containers/Landing/quaymart-landing.webp');
const PICTURE = { width: 1200, height: 2600 };
/** Where sky and sea meet; the login panel covers the lower half of most of the sea. */
const HORIZON = 1100;
/** The scenery's own sea is flatter than a tall screen. */
const SEA = { horizon: 400, stretch: (PICTURE.height - HORIZON) / (HEIGHT - 400) };

const mood = MOODS.golden;
/** This seed leaves the area behind the logo empty. */
const random = seeded(1242, 1);
const sunX = 905;

const afloat = drawAfloat(
  designOf('sail-sloop'),
  { look: { ...lookOf({ id: 3 }), hull: '#fdfdfb', stripe: '#1d3f6e' }, outboards: 0, variant: 2 },
  mood,
  random,
  {
    turn: 0.42,
    mirrored: false,
    fill: 0.47,
    x: 500,
    y: 1200,
    underWay: true,
    water: waterColour(mood, 'ocean', 0.3),
  },
);
const sea = drawWater({ mood, name: 'ocean', horizon: SEA.horizon, sunX }, random, '', 0);
const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${PICTURE.width}" height="${PICTURE.height}" viewBox="0 0 ${WIDTH} ${PICTURE.height}">
${drawSky(mood, random, HORIZON, sunX)}${BACKDROPS.islands(mood, random, HORIZON)}
<g transform="translate(0 ${HORIZON - SEA.horizon * SEA.stretch}) scale(1 ${SEA.stretch})">${sea}</g>
${afloat.boat}</svg>`;

await sharp(Buffer.from(svg)).webp({ quality: 82 }).toFile(FILE);
