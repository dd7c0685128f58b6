const ROUNDS = 7;

/** The median of some rounds, the first one left out: it only warms up. */
export const measure = async (work: () => unknown): Promise<number> => {
  const times: number[] = [];
  for (let round = 0; round <= ROUNDS; round += 1) {
    const start = performance.now();
    await work();
    times.push(performance.now() - start);
  }
  return times.slice(1).sort((a, b) => a - b)[Math.floor(ROUNDS / 2)] ?? 0;
};

export const report = (name: string, total: number, each: string, count: number) =>
  process.stdout.write(
    `${name.padEnd(28)}${total.toFixed(1).padStart(8)} ms   ${each}: ${((total / count) * 1000).toFixed(1)} µs\n`,
  );
