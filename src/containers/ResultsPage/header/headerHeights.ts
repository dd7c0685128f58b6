/** The part of the header that leaves: search bar and chips. */
export const SEARCH_HEADER_ANIMATED_HEIGHT = 90;
/** The part that stays: count, "Save Search", "Sort". */
export const SEARCH_HEADER_STICKY_HEIGHT = 45;
export const searchHeaderFullHeight = SEARCH_HEADER_ANIMATED_HEIGHT + SEARCH_HEADER_STICKY_HEIGHT;

/** The two values of `scrollY`. */
export const HEADER_SHOWN = 0;
export const HEADER_HIDDEN = searchHeaderFullHeight + 20;
