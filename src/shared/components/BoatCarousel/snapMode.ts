/** A fling moves on by one boat. */
export const snapMode = 'page';
