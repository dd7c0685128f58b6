/*
 * Estimates a boat's secondary figures from its length, class, engines, draft and cabins, and
 * keeps no state. Length cubed times a class factor gives the weight, power against weight gives
 * the speed, and speed with the tank gives the range, so changing one factor moves the figures
 * after it.
 */
import type { Boat } from '../types.ts';

/** Weight in pounds per length in feet cubed; the first prefix that matches the class wins. */
const WEIGHTS: [beginning: string, factor: number][] = [
  ['small-kayak', 0.045],
  ['small-', 0.12],
  ['power-pwc', 0.59],
  ['power-pontoon', 0.235],
  ['sail-', 0.27],
  ['', 0.34],
];

/** Figures that no seller writes down, estimated from the ones that they do. */
export function estimateSpecifications({ boatClass, lengthFt, engines, draftFt, cabins }: Boat) {
  const volume = lengthFt ** 3;
  const isSail = boatClass.startsWith('sail-');
  const weight = volume * (WEIGHTS.find(([start]) => boatClass.startsWith(start))?.[1] ?? 0.34);
  const power = engines.reduce((sum, engine) => sum + engine.power, 0);
  // A 20 ft power-pontoon weighs 8000 * 0.235 = 1880, so a power of 100 gives 180 / sqrt(18.8),
  // about 41.5. Without the check, zero power would give a speed of 0 instead of undefined.
  const maxSpeed = power > 0 ? 180 / Math.sqrt(weight / power) : undefined;
  const cruisingSpeed = maxSpeed && maxSpeed * 0.68;
  const burnsFuel = power > 0 && engines[0]?.fuel !== 'electric';
  const fuelTank = burnsFuel ? volume * (isSail ? 0.001 : 0.0065) : undefined;
  return {
    lengthOverall: lengthFt * 1.04,
    waterline: isSail ? lengthFt * 0.9 : undefined,
    minDraft: draftFt * 0.8,
    clearance: isSail ? lengthFt * 1.4 : cabins > 0 ? lengthFt * 0.3 : undefined,
    headroom: cabins > 0 ? Math.min(6.8, 4.4 + lengthFt * 0.06) : undefined,
    weight,
    ballast: boatClass !== 'sail-catamaran' && isSail ? weight * 0.36 : undefined,
    maxSpeed,
    cruisingSpeed,
    fuelTank,
    waterTank: cabins > 0 ? 12 + cabins * 22 : undefined,
    range: fuelTank && cruisingSpeed && (fuelTank * 0.9 * cruisingSpeed) / (power * 0.05),
  };
}
