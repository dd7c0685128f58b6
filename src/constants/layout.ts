/** Content below a header starts at the top safe-area inset plus this. */
export const HEADER_HEIGHT = 60;
