/** Nothing to do on a phone: an active gesture already stops the page from scrolling. */
export const useStillPage = (_isHeld: () => boolean): void => {};
