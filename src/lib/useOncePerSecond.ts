import { useOneAtATime } from './useOneAtATime';

/** The same action, deaf to a second tap within a second. */
export const useOncePerSecond = <Args extends unknown[]>(action: (...args: Args) => void) =>
  useOneAtATime(async (...args: Args) => {
    action(...args);
    await new Promise((resolve) => setTimeout(resolve, 1000));
  });
