import { useCallback, useEffect, useRef } from 'react';

const DEFAULT_WAIT_MS = 300;

/** Gathers a burst of calls into one, made when calls have stopped for the wait. */
export const useDebouncedCallback = <Args extends unknown[]>(
  callback: (...args: Args) => void,
  wait = DEFAULT_WAIT_MS,
): ((...args: Args) => void) => {
  const latest = useRef(callback);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    latest.current = callback;
  });
  useEffect(() => () => clearTimeout(timer.current), []);

  return useCallback(
    (...args: Args) => {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => latest.current(...args), wait);
    },
    [wait],
  );
};
