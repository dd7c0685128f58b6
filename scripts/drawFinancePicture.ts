/** Draws the picture above the finance page: node scripts/drawFinancePicture.ts */
import { join } from 'node:path';

import sharp from 'sharp';

import { drawAfloat } from '../sandbox/pictures/afloat.ts';
import { designOf } from '../sandbox/pictures/boats/index.ts';
import { lookOf } from '../sandbox/pictures/look.ts';
import { MOODS } from '../sandbox/pictures/moods.ts';
import { BACKDROPS } from '../sandbox/pictures/scenery/backdrops.ts';
import { drawSky } from '../sandbox/pictures/scenery/sky.ts';
import { drawWater, waterColour } from '../sandbox/pictures/scenery/water.ts';
import { seeded } from '../sandbox/random.ts';

const FILE = join(import.meta.dirname, '../src/containers/Finance/finance-banner.webp');
const PICTURE = { width: 1200, height: 560 };
/**
 * Sky, islands and sea all take this y, so they meet on one line.
 */
const HORIZON = 285;
/** The heading stands on the lower part, which turns into the page's own colour. */
const PAGE = '#f6f6f6';

const mood = MOODS.golden;
/**
 * Boat, sea, sky and islands get this one generator in that order of calls. Moving a call, or
 * adding one in between, can hand the later ones other numbers and so change the picture.
 */
const random = seeded(24, 1);
/**
 * Sky and water share this x, so both place the sun alike.
 */
const sunX = 850;

const afloat = drawAfloat(
  designOf('power-motoryacht'),
  { look: { ...lookOf({ id: 3 }), hull: '#fdfdfb', stripe: '#1d3f6e' }, outboards: 0, variant: 0 },
  mood,
  random,
  {
    turn: 0.35,
    mirrored: false,
    fill: 0.42,
    x: 585,
    y: 345,
    underWay: true,
    water: waterColour(mood, 'ocean', 0.3),
  },
);
const sea = drawWater({ mood, name: 'ocean', horizon: HORIZON, sunX }, random, '', 0);
/**
 * SVG paints in document order: sky, islands, sea, boat, then the fade over all of them. The fade
 * starts at y 330 and ends at 330 + 230 = 560, the picture's lower edge; at 45% of its height,
 * near y 434, it already covers 85%.
 */
const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${PICTURE.width}" height="${PICTURE.height}">
<defs><linearGradient id="fade" x2="0" y2="1"><stop stop-color="${PAGE}" stop-opacity="0"/><stop offset=".45" stop-color="${PAGE}" stop-opacity=".85"/><stop offset="1" stop-color="${PAGE}"/></linearGradient></defs>
${drawSky(mood, random, HORIZON, sunX)}${BACKDROPS.islands(mood, random, HORIZON)}${sea}${afloat.boat}
<rect y="330" width="${PICTURE.width}" height="230" fill="url(#fade)"/></svg>`;

await sharp(Buffer.from(svg)).webp({ quality: 82 }).toFile(FILE);
