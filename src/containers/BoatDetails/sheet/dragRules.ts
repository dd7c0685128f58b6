/** The places of the pull-up sheet: as high as the header, or nearly the whole screen. */
export enum BottomSheetState {
  OPEN = 0,
  EXPANDED = 1,
}

/** A longer drag asks for the other place. */
const CONTENT_OFFSET_Y = 20;
/** Content scrolled no further counts as scrolled to its top. */
const TOP_OF_CONTENT = 5;
/** How far ahead a moving sheet is looked for, in seconds. */
const LOOK_AHEAD = 0.15;

interface Drag {
  /** Downwards is positive. */
  translationY: number;
  velocityY: number;
  isFromHandle: boolean;
  /** How far the content is scrolled. */
  contentOffset: number;
  /** How far the sheet stands below its upper place, and how far that is at most. */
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
