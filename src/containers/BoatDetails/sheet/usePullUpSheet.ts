/*
 * Moves a sheet between two heights and passes a single drag from the sheet to its content and
 * back. `position` runs from 0, expanded, to `lowest`, collapsed; gestures and animations work on
 * shared values, while `place` and the two state flags belong to the React side. A drag goes
 * through `onBegin`, `onActivate`, `onUpdate` and `onDeactivate`; then `settle` starts a spring,
 * and its end calls `handleSettled`, which sets whether the content scrolls natively and tells the
 * owner. Scroll offset, footer and moving flag are shared with the rest of the screen through
 * `usePullableContent`.
 */
import { useEffect, useRef, useState } from 'react';
import { useNativeGesture, usePanGesture } from 'react-native-gesture-handler';
import {
  cancelAnimation,
  scrollTo,
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
  withDecay,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { BottomSheetState, getPlaceAfterDrag } from './dragRules';
import { usePullableContent } from './PullableContentProvider';

export const HANDLE_HEIGHT = 24;

/**
 * `overshootClamping` stops the spring at its target, so the sheet doesn't swing past either end.
 */
const SETTLE = { mass: 1, stiffness: 280, damping: 34, overshootClamping: true };
const GLIDE = { duration: 200 };

interface Options {
  expandedHeight: number;
  collapsedHeight: number;
  isEnabled: boolean;
  /** Called when the sheet has come to rest in the other place. */
  onSettle: (place: BottomSheetState) => void;
}

/**
 * One drag first moves the sheet, then scrolls its content. During such a drag this hook scrolls
 * the content; once the sheet rests expanded, the scroll view scrolls natively.
 */
export const usePullUpSheet = ({
  expandedHeight,
  collapsedHeight,
  isEnabled,
  onSettle,
}: Options) => {
  const {
    isMovingHandle,
    displayFooter,
    bodyRef: contentRef,
    scrollViewRefContentY: contentOffset,
    scrollViewHeight,
  } = usePullableContent();
  // The sheet's whole way: 680 expanded and 250 collapsed give 430.
  const lowest = expandedHeight - collapsedHeight;
  // The last place of rest. It changes only when a spring has finished, whereas `aim` changes as
  // soon as one starts.
  const place = useRef(BottomSheetState.OPEN);
  const [isScrollable, setIsScrollable] = useState(false);
  const [isContentAtTop, setIsContentAtTop] = useState(true);

  /** How far the sheet stands below its upper place. */
  const position = useSharedValue(expandedHeight);
  /** Where the sheet was last sent. */
  const aim = useSharedValue(BottomSheetState.OPEN);
  /** The gesture's `translationY` at which the sheet is fully expanded. */
  const grip = useSharedValue(0);
  // True while the drag moves the sheet, false while the finger scrolls the content natively.
  const isHeld = useSharedValue(false);
  const isFromHandle = useSharedValue(false);
  /** Scroll offset for the momentum after a drag in which this hook scrolled the content. */
  const glide = useSharedValue(0);

  // Scrolling is set even if the sheet came back to its old place, because `onUpdate` may have
  // turned it off during the drag. `onSettle` is skipped in that case.
  const handleSettled = (reached: BottomSheetState) => {
    isMovingHandle.set(false);
    setIsScrollable(reached === BottomSheetState.EXPANDED);
    if (place.current === reached) return;
    place.current = reached;
    onSettle(reached);
  };

  const settle = (target: BottomSheetState, velocity = 0) => {
    'worklet';
    const isCollapsing = target === BottomSheetState.OPEN;
    aim.set(target);
    // Collapsing also takes the content back to its top. The first `set` puts `glide` at the
    // present offset, so that the timing runs from there, say from 300 to 0, and not from an old
    // value.
    if (isCollapsing && contentOffset.get() > 0) {
      glide.set(contentOffset.get());
      glide.set(withTiming(0, GLIDE));
    }
    position.set(
      withSpring(isCollapsing ? lowest : 0, { ...SETTLE, velocity }, (isFinished) => {
        // A spring cut short by a new drag or a newer spring ends unfinished and reports nothing.
        // The handler changes React state and a ref, so it has to run on the React Native thread.
        if (isFinished) scheduleOnRN(handleSettled, target);
      }),
    );
  };

  // The header's height is known only once it is drawn, and changes with what it tells.
  useEffect(() => {
    // While the sheet is opening, `place` still says OPEN, so `aim` is asked too; otherwise a new
    // header height would pull the sheet down again. On mount this effect brings the sheet up from
    // fully below the edge to `lowest`.
    const isOnItsWayUp = aim.get() === BottomSheetState.EXPANDED;
    if (place.current === BottomSheetState.OPEN && !isOnItsWayUp) {
      position.set(withSpring(lowest, SETTLE));
    }
  }, [lowest, position, aim]);

  useAnimatedReaction(
    () => glide.get(),
    (offset, former) => {
      // The first run has no former value and must not scroll the content.
      if (former !== null && offset !== former) scrollTo(contentRef, 0, offset, false);
    },
  );
  useAnimatedReaction(
    () => contentOffset.get() <= 0,
    (isAtTop, former) => {
      // Reaches React only when the top is left or regained, not on each scroll event.
      if (former !== null && isAtTop !== former) scheduleOnRN(setIsContentAtTop, isAtTop);
    },
  );

  const scrolling = useNativeGesture({
    disallowInterruption: true,
    shouldCancelWhenOutside: false,
  });

  const drag = usePanGesture({
    testID: 'boat_details_sheet_pan',
    enabled: isEnabled,
    activeOffsetY: [-10, 10],
    failOffsetX: [-20, 20],
    simultaneousWith: scrolling,
    onBegin: ({ y }) => {
      'worklet';
      // `y` counts from the sheet's upper edge. Cancelling `glide` lets a new touch stop content
      // that is still gliding.
      isFromHandle.set(y < HANDLE_HEIGHT);
      cancelAnimation(glide);
    },
    onActivate: ({ translationY }) => {
      'worklet';
      isMovingHandle.set(true);
      // A sheet that is not fully up follows the finger wherever it is touched. When it is fully
      // up only the handle moves it at once; a drag on the content starts as native scrolling.
      isHeld.set(isFromHandle.get() || position.get() > 0);
      // With the sheet at 430 and activation at -10, the grip is -440: at that translation the
      // sheet is just fully expanded.
      grip.set(translationY - position.get());
    },
    onUpdate: ({ translationY }) => {
      'worklet';
      const wanted = translationY - grip.get();
      if (!isHeld.get()) {
        // As long as the content is scrolled or the finger goes up, native scrolling keeps the
        // drag. Taking the grip along makes the sheet start from 0 under the finger, without a
        // jump, once the content has reached its top.
        if (contentOffset.get() > 0 || wanted <= 0) {
          grip.set(translationY);
          return;
        }
        isHeld.set(true);
        // Otherwise the scroll view could move the content while the sheet moves too.
        // `handleSettled` turns scrolling on again if the sheet ends up expanded.
        scheduleOnRN(setIsScrollable, false);
      }
      // With a grip of -440, a translation of -500 makes `wanted` -60: the sheet stops at 0 and
      // the next line scrolls the content to 60. A drag on the handle leaves the content where it
      // is.
      position.set(Math.min(Math.max(wanted, 0), lowest));
      if (!isFromHandle.get()) scrollTo(contentRef, 0, Math.max(-wanted, 0), false);
    },
    onDeactivate: ({ translationY, velocityY }) => {
      'worklet';
      isMovingHandle.set(false);
      // How far the finger went beyond the fully expanded point, which is the offset `onUpdate`
      // last scrolled to.
      const scrolled = grip.get() - translationY;
      const target = getPlaceAfterDrag({
        translationY,
        velocityY,
        isFromHandle: isFromHandle.get(),
        contentOffset: contentOffset.get(),
        position: position.get(),
        lowest,
      });
      if (isHeld.get() && !isFromHandle.get() && scrolled > 0) {
        glide.set(scrolled);
        // Content moves against the finger, hence the minus sign: letting go at -800 glides on at
        // 800. The clamp keeps the offset from falling below 0.
        glide.set(withDecay({ velocity: -velocityY, clamp: [0, Number.MAX_SAFE_INTEGER] }));
      }
      // Has to follow the glide: if the sheet collapses with its content scrolled, `settle`
      // replaces the momentum with the way back to the top.
      settle(target, velocityY);
    },
  });

  const handleScroll = useAnimatedScrollHandler(({ contentOffset: { y }, layoutMeasurement }) => {
    contentOffset.set(y);
    scrollViewHeight.set(layoutMeasurement.height);
  });

  const toggle = () => {
    const isExpanded = place.current === BottomSheetState.EXPANDED;
    settle(isExpanded ? BottomSheetState.OPEN : BottomSheetState.EXPANDED);
    // Stays set until `handleSettled` clears it at the end of the spring.
    isMovingHandle.set(true);
    displayFooter.set(true);
  };

  const sheetStyle = useAnimatedStyle(() => ({ transform: [{ translateY: position.get() }] }));

  return {
    drag,
    scrolling,
    contentRef,
    handleScroll,
    isScrollable,
    isContentAtTop,
    sheetStyle,
    toggle,
  };
};
