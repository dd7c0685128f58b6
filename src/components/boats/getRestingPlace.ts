const FULL_FLING = 400;

/**
 * Where a released row comes to rest. Places are counted in cards, the speed in points a second.
 * The nearest card wins, and a fling counts for up to half a card.
 */
export const getRestingPlace = (place: number, speed: number): number => {
  'worklet';
  const push = Math.min(Math.max(speed / FULL_FLING, -1), 1) / 2;
  return Math.round(place + push);
};
