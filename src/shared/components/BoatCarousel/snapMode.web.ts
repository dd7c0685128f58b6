/** The browser's gestures end without a speed, by which pages turn: the nearest boat it is. */
export const snapMode = 'nearest';
