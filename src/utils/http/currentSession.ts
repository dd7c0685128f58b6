let current = 0;
let turn: Promise<unknown> = Promise.resolve();

/** Tells the work of an ended session from that of the present one. */
export const sessionNumber = () => current;
export const isCurrentSession = (number?: number) => number === current;
export const beginSession = () => {
  current += 1;
};

/** Sign-in, restore and sign-out follow one another: their steps never mix. */
export const inTurn = (work: () => Promise<void>): Promise<void> => {
  const done = turn.then(work);
  turn = done.catch(() => {});
  return done;
};

/** Resolves once the session has taken over, or failed to. */
export const sessionSettled = (): Promise<void> => inTurn(async () => {});
