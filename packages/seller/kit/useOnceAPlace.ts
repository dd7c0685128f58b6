import { useRef } from 'react';

const DOUBLE_PRESS_MS = 300;

/**
 * For buttons that remove their row: by the second half of a double press, the next row's button
 * lies under the finger.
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
