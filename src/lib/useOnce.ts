import { useCallback, useRef } from 'react';

/** Runs only the first action passed to it, for example in a sheet pressed again as it closes. */
export const useOnce = () => {
  const isDone = useRef(false);
  return useCallback((action: () => void) => {
    if (isDone.current) return;
    isDone.current = true;
    action();
  }, []);
};
