/** The sheet's snap points: `OPEN` shows only the header, `EXPANDED` nearly fills the screen. */
export enum BottomSheetState {
  OPEN = 0,
  EXPANDED = 1,
}

/** A drag longer than this moves the sheet to the other snap point. */
const CONTENT_OFFSET_Y = 20;
/** Content scrolled no further counts as scrolled to its top. */
const TOP_OF_CONTENT = 5;
/** How far ahead the sheet's position is projected from its velocity, in seconds. */
const LOOK_AHEAD = 0.15;

interface Drag {
  /** Downwards is positive. */
  translationY: number;
  velocityY: number;
  isFromHandle: boolean;
  /** How far the content is scrolled. */
  contentOffset: number;
  /** The sheet's distance below its expanded position; `lowest` is the maximum. */
  position: number;
  lowest: number;
}

/** Where the sheet goes when the finger lets go of it. */
export const getPlaceAfterDrag = (drag: Drag): BottomSheetState => {
  'worklet';
  const { translationY, velocityY, position, lowest } = drag;
  if (velocityY <= 0 && translationY < -CONTENT_OFFSET_Y) return BottomSheetState.EXPANDED;

  const isAtTop = drag.isFromHandle || drag.contentOffset <= TOP_OF_CONTENT;
  if (velocityY >= 0 && translationY > CONTENT_OFFSET_Y && isAtTop) return BottomSheetState.OPEN;

  const isNearTop = position === 0 || position + velocityY * LOOK_AHEAD < lowest / 2;
  return isNearTop ? BottomSheetState.EXPANDED : BottomSheetState.OPEN;
};
