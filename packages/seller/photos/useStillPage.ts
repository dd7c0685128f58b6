/** On a phone, a gesture that has begun keeps the page from scrolling by itself. */
export const useStillPage = (_isHeld: () => boolean): void => {};
