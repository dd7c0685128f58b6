import { useCallback, useRef } from 'react';

/** Runs the first action that it is given: a sheet that slides away can still be pressed. */
export const useOnce = () => {
  const isDone = useRef(false);
  return useCallback((action: () => void) => {
    if (isDone.current) return;
    isDone.current = true;
    action();
  }, []);
};
