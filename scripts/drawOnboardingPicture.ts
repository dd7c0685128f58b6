/** Draws the picture behind the questions to new users: node scripts/drawOnboardingPicture.ts */
import { join } from 'node:path';

import sharp from 'sharp';

const FILE = join(import.meta.dirname, '../src/containers/Onboarding/onboarding-bg.png');
const WIDTH = 540;
const HEIGHT = 1080;

/** From the back to the front: where the wave lies, how high it is, how often it rises, its colour. */
const WAVES = [
  [790, 26, 1.1, '#dcebf7'],
  [860, 20, 1.6, '#c6def1'],
  [930, 16, 2.1, '#aecfea'],
  [1000, 12, 2.7, '#94bee1'],
] as const;

const waves = WAVES.map(([y, height, count, colour], index) => {
  const points = Array.from({ length: WIDTH / 10 + 1 }, (_, step) => {
    const x = step * 10;
    const angle = (x / WIDTH) * count * 2 * Math.PI + index * 1.7;
    return `${x} ${(y + height * Math.sin(angle)).toFixed(1)}`;
  });
  return `<path d="M0 ${HEIGHT}L${points.join('L')}L${WIDTH} ${HEIGHT}Z" fill="${colour}"/>`;
});
const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}">
<defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="#ffffff"/><stop offset="1" stop-color="#eaf4fb"/></linearGradient></defs>
<rect width="100%" height="100%" fill="url(#sky)"/>${waves.join('')}</svg>`;

await sharp(Buffer.from(svg)).png({ palette: true }).toFile(FILE);
