import { useRef } from 'react';

/** The same action, deaf to further calls until the one under way has ended. */
export const useOneAtATime = <Args extends unknown[]>(
  action: (...args: Args) => Promise<void>,
): ((...args: Args) => Promise<void>) => {
  const isUnderWay = useRef(false);

  return async (...args) => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    try {
      await action(...args);
    } finally {
      isUnderWay.current = false;
    }
  };
};
