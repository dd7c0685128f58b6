let current = 0;
let turn: Promise<unknown> = Promise.resolve();

/** Identifies the current session, so that work begun in an earlier one can be recognised. */
export const sessionNumber = () => current;
export const isCurrentSession = (number?: number) => number === current;
export const beginSession = () => {
  current += 1;
};

/** Queues sign-in, restore and sign-out, so that their steps never interleave. */
export const inTurn = (work: () => Promise<void>): Promise<void> => {
  const done = turn.then(work);
  turn = done.catch(() => {});
  return done;
};

/** Resolves once every queued sign-in, restore or sign-out has finished or failed. */
export const sessionSettled = (): Promise<void> => inTurn(async () => {});
