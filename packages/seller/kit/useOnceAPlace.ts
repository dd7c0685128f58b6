import { useRef } from 'react';

const DOUBLE_PRESS_MS = 300;

/**
 * Ignores a quick second press at the same list position. For buttons that remove their row: the
 * second tap of a double tap would hit the next row's button.
 */
export const useOnceAPlace = () => {
  const last = useRef({ place: -1, time: 0 });

  return (place: number, act: () => void) => {
    const time = Date.now();
    if (place === last.current.place && time - last.current.time < DOUBLE_PRESS_MS) return;
    last.current = { place, time };
    act();
  };
};
