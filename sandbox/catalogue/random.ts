/**
 * Produces repeatable random numbers from a seed. The helpers share one 32-bit state that advances
 * with each draw, so results depend on the order of calls: one extra draw shifts everything that
 * follows.
 */
export type Random = {
  /** From 0 up to, but not including, 1. */
  next(): number;
  between(min: number, max: number): number;
  whole(min: number, max: number): number;
  chance(probability: number): boolean;
  pick<T>(items: readonly T[]): T;
  some<T>(items: readonly T[], share: number): T[];
};

/** The same seed gives the same numbers on every machine. */
export function createRandom(seed: number): Random {
  let state = seed;
  const next = () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
  const between = (min: number, max: number) => min + next() * (max - min);
  // The added 1 makes both ends possible: whole(1, 6) floors a number from 1 up to, but not
  // including, 7.
  const whole = (min: number, max: number) => Math.floor(between(min, max + 1));
  return {
    next,
    between,
    whole,
    chance: (probability) => next() < probability,
    pick: (items) => items[whole(0, items.length - 1)]!,
    some: (items, share) => items.filter(() => next() < share),
  };
}
