/** The light of one time of day: what the sky, the water and everything in between are painted with. */
export type Mood = {
  sky: [string, string, string];
  /** Where the sun stands in the picture, if it shows; its height counts from the horizon up. */
  sun?: { size: number; height: number; colour: string };
  cloud: { top: string; base: string; share: number };
  haze: string;
  sunlight: string;
  shade: string;
  /** What the light does to the water's own colours. */
  water: { tint: string; share: number; glint: string };
  night: boolean;
};

export const MOODS = {
  noon: {
    sky: ['#2f86cf', '#7dbde9', '#d8eef8'],
    cloud: { top: '#ffffff', base: '#d3e6f3', share: 0.95 },
    haze: '#b4d6ea',
    sunlight: '#fffaf0',
    shade: '#7f9dbd',
    water: { tint: '#2f86cf', share: 0.05, glint: '#ffffff' },
    night: false,
  },
  morning: {
    sky: ['#6fa9d6', '#b9d8e8', '#fdeedd'],
    sun: { size: 42, height: 150, colour: '#fffdf2' },
    cloud: { top: '#fffaf3', base: '#e8dfe0', share: 0.8 },
    haze: '#d5dfe6',
    sunlight: '#fff4e0',
    shade: '#8b9dbb',
    water: { tint: '#a9c8dc', share: 0.22, glint: '#fff6e6' },
    night: false,
  },
  golden: {
    sky: ['#5b7fae', '#f2b583', '#ffdf9e'],
    sun: { size: 52, height: 74, colour: '#fff6d2' },
    cloud: { top: '#ffe3bd', base: '#d9937b', share: 0.85 },
    haze: '#eeb597',
    sunlight: '#ffe6bd',
    shade: '#7d7da3',
    water: { tint: '#5a6a9c', share: 0.36, glint: '#ffe0b0' },
    night: false,
  },
  dusk: {
    sky: ['#2b3a6b', '#a4628f', '#f9a680'],
    sun: { size: 46, height: 22, colour: '#ffe0b0' },
    cloud: { top: '#e79a94', base: '#70527f', share: 0.75 },
    haze: '#c27f8e',
    sunlight: '#ffcfb0',
    shade: '#62639a',
    water: { tint: '#7a5487', share: 0.42, glint: '#ffc9a3' },
    night: true,
  },
  overcast: {
    sky: ['#8fa6b8', '#bccbd5', '#e6ecee'],
    cloud: { top: '#eef3f5', base: '#aebfcb', share: 0.8 },
    haze: '#c3d0d8',
    sunlight: '#f2f5f7',
    shade: '#93a5b5',
    water: { tint: '#93a8b5', share: 0.35, glint: '#eef4f6' },
    night: false,
  },
} satisfies Record<string, Mood>;

export type MoodName = keyof typeof MOODS;
