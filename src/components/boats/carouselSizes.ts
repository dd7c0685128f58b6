export const BOAT_CARD_WIDTH = 120;
/** One step of the carousel: a card and its gap. */
export const CAROUSEL_ITEM_WIDTH = 128;
export const CAROUSEL_HEIGHT = 175;
/** Puts the first card under the section's title; the last one runs out at the edge. */
export const CAROUSEL_HORIZONTAL_PADDING = 12;
export const GAP = CAROUSEL_ITEM_WIDTH - BOAT_CARD_WIDTH;
