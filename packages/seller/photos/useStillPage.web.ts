import { useEffect } from 'react';

/** Stops the browser's own touch scrolling while an item is being dragged. */
export const useStillPage = (isHeld: () => boolean): void => {
  useEffect(() => {
    const keepStill = (event: TouchEvent) => {
      if (isHeld() && event.cancelable) event.preventDefault();
    };
    document.addEventListener('touchmove', keepStill, { passive: false });
    return () => document.removeEventListener('touchmove', keepStill);
  }, [isHeld]);
};
