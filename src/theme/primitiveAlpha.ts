/*
 * Builds, for each colour ramp, a table of rgba texts keyed by opacity in per cent, from one base
 * colour and a shared list of steps.
 */
import type { ColorRamp } from './primitiveColors';

const ALPHA_STEPS = [
  1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 15, 20, 25, 30, 35, 40, 45, 50, 55, 60, 65, 70, 75, 80, 85, 90, 95,
] as const;

/**
 * The keys come from the list, so a step added there is in the type as well.
 */
type AlphaRamp = Record<(typeof ALPHA_STEPS)[number], string>;

const createRGBA = (red: number, green: number, blue: number, percent: number): string =>
  `rgba(${red}, ${green}, ${blue}, ${percent / 100})`;

/**
 * For brand, step 15 gives 'rgba(37, 102, 176, 0.15)'. Object.fromEntries loses the exact keys,
 * hence the cast.
 */
const createAlphaRamp = (red: number, green: number, blue: number): AlphaRamp =>
  Object.fromEntries(
    ALPHA_STEPS.map((step) => [step, createRGBA(red, green, blue, step)]),
  ) as AlphaRamp;

/** Translucent versions of each ramp's base colour, by opacity in per cent. */
export const primitiveAlpha: Record<ColorRamp, AlphaRamp> = {
  brand: createAlphaRamp(37, 102, 176),
  accent: createAlphaRamp(19, 154, 243),
  neutral: createAlphaRamp(10, 10, 10),
  positive: createAlphaRamp(17, 137, 49),
  negative: createAlphaRamp(176, 0, 32),
  warning: createAlphaRamp(182, 160, 0),
  attention: createAlphaRamp(105, 17, 137),
};
