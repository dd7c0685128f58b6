/** Draws the app's icons and the splash picture into `assets/`: node scripts/drawIcons.ts */
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';

const NAVY = '#0B2E4A';
const TEAL = '#5CC2C4';
const WHITE = '#FFFFFF';

interface Look {
  size: number;
  /** The part of the picture that the mark fills. */
  share: number;
  background?: string;
  colours?: { main: string; jib: string; hull: string };
}

const PICTURES: Record<string, Look> = {
  icon: { size: 1024, share: 0.72, background: NAVY },
  // The system cuts the foreground to a shape of its own choice.
  'adaptive-icon': { size: 1024, share: 0.5 },
  splash: { size: 1024, share: 0.9 },
  'notification-icon': {
    size: 96,
    share: 0.9,
    colours: { main: WHITE, jib: WHITE, hull: WHITE },
  },
  favicon: { size: 64, share: 0.8, background: NAVY },
};

const draw = ({ size, share, background = 'none', colours }: Look) => {
  const { main, jib, hull } = colours ?? { main: WHITE, jib: TEAL, hull: WHITE };
  const margin = (100 * (1 - share)) / 2;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="0 0 100 100">
    <rect width="100" height="100" fill="${background}"/>
    <g transform="translate(${margin} ${margin}) scale(${share})">
      <path fill="${main}" d="M52 6 C70 20 82 42 84 66 L52 66 Z"/>
      <path fill="${jib}" d="M46 18 C42 38 32 54 14 66 L46 66 Z"/>
      <path fill="${hull}" d="M6 72 L94 72 C91 83 83 90 71 90 L29 90 C17 90 9 83 6 72 Z"/>
    </g>
  </svg>`;
};

for (const [name, look] of Object.entries(PICTURES)) {
  const file = fileURLToPath(new URL(`../assets/${name}.png`, import.meta.url));
  await sharp(Buffer.from(draw(look)))
    .png({ compressionLevel: 9 })
    .toFile(file);
}
