import { useEffect } from 'react';

/** A browser would take the finger for its own scrolling, although something is held. */
export const useStillPage = (isHeld: () => boolean): void => {
  useEffect(() => {
    const keepStill = (event: TouchEvent) => {
      if (isHeld() && event.cancelable) event.preventDefault();
    };
    document.addEventListener('touchmove', keepStill, { passive: false });
    return () => document.removeEventListener('touchmove', keepStill);
  }, [isHeld]);
};
