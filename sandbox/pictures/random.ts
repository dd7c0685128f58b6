/**
 * Turns number seeds into a repeatable stream: each helper call takes one step of a shared state,
 * so the order of calls decides who gets which number.
 */
export type Random = {
  /** From `low` up to `high`. */
  between: (low: number, high: number) => number;
  pick: <T>(list: readonly T[]) => T;
  chance: (share: number) => boolean;
};

/** The same numbers for the same seed, at every start. */
export function seeded(...seed: number[]): Random {
  let state = seed.reduce((mixed, part) => scramble(mixed ^ scramble(part + 0x9e3779b9)), 17);
  const next = () => {
    state = (state + 0x6d2b79f5) | 0;
    // `>>> 0` drops the sign, so the result stays below 1 and `pick` inside its list.
    return (scramble(state) >>> 0) / 2 ** 32;
  };
  return {
    between: (low, high) => low + next() * (high - low),
    pick: (list) => list[Math.floor(next() * list.length)]!,
    chance: (share) => next() < share,
  };
}

function scramble(value: number): number {
  let mixed = Math.imul(value ^ (value >>> 16), 0x45d9f3b);
  mixed = Math.imul(mixed ^ (mixed >>> 16), 0x45d9f3b);
  return mixed ^ (mixed >>> 16);
}
