/*
 * Turns touches on a photo into a scale and a shift, and decides whether a drag belongs to the
 * photo, the pager or the closing swipe. The live values are shared values written on the UI
 * thread, and the saved ones hold where a gesture began. The zoom state exists twice: as a shared
 * flag for the gesture callbacks, and as React state that enables the pan and, through the
 * callback, the pager's scrolling. setZoomed keeps the two together, so zoom changes have to go
 * through it.
 */
import { useState } from 'react';
import {
  usePanGesture,
  usePinchGesture,
  useSimultaneousGestures,
  useTapGesture,
} from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import {
  closesGallery,
  DEFAULT_SCALE,
  getPinchedScale,
  holdShift,
  isAtRest,
  snapsBack,
  ZOOMED_SCALE,
} from './photoRules';

const SWIPE_UP_ANIMATION_CONFIG = { duration: 300 };
const PINCH_SPRING_CONFIG = { stiffness: 100, damping: 10, mass: 1 };
const DOUBLE_TAP_SPRING_CONFIG = { stiffness: 150, damping: 24, mass: 1 };
const TIMING_ANIMATION_CONFIG = { duration: 250 };

export interface PhotoGestureOptions {
  width: number;
  handleOnClose: () => void;
  /** Told whether a sideways drag turns the page: it moves a zoomed photo instead. */
  onScrollEnabledChange: (isEnabled: boolean) => void;
}

/** Pinch, double tap, moving a zoomed photo, and the swipe that closes the gallery. */
export const usePhotoGestures = ({
  width,
  handleOnClose,
  onScrollEnabledChange,
}: PhotoGestureOptions) => {
  const [isPanEnabled, setIsPanEnabled] = useState(false);
  const isZoomed = useSharedValue(false);
  // True while a small pinch springs back to normal size; the pan leaves the photo alone during
  // that time.
  const isReturning = useSharedValue(false);
  const scale = useSharedValue(DEFAULT_SCALE);
  const translationX = useSharedValue(0);
  const translationY = useSharedValue(0);
  const savedScale = useSharedValue(DEFAULT_SCALE);
  const savedTranslationX = useSharedValue(0);
  const savedTranslationY = useSharedValue(0);

  const switchDrag = (toPhoto: boolean) => {
    setIsPanEnabled(toPhoto);
    onScrollEnabledChange(!toPhoto);
  };
  const setZoomed = (zoomed: boolean) => {
    'worklet';
    // Pinch updates arrive many times a second. Leaving early when nothing changed avoids a trip
    // to the JavaScript thread and a render for each of them.
    if (isZoomed.get() === zoomed) return;
    isZoomed.set(zoomed);
    scheduleOnRN(switchDrag, zoomed);
  };

  const pinch = usePinchGesture({
    testID: 'pinchGestureHandler',
    onActivate: () => {
      'worklet';
      isReturning.set(false);
      // The event's scale starts from 1 with every pinch, so it has to be multiplied by the scale
      // the photo had at the start.
      savedScale.set(scale.get());
    },
    onUpdate: (event) => {
      'worklet';
      const pinched = getPinchedScale(savedScale.get(), event.scale);
      scale.set(pinched);
      // A smaller photo has less room to move. At width 400, a shift of 400 allowed at scale 3 is
      // pulled in to 200 at scale 2.
      translationX.set(holdShift(translationX.get(), pinched, width));
      translationY.set(holdShift(translationY.get(), pinched, width));
      // Any size above normal gives drags to the photo at once. Clearly below normal neither
      // branch applies, and the state stays as it was until the spring ends.
      if (pinched > DEFAULT_SCALE) setZoomed(true);
      else if (isAtRest(pinched)) setZoomed(false);
    },
    onDeactivate: () => {
      'worklet';
      // A pinch released at 1.6 stays there; one released at 1.5 or less returns to 1 and the
      // centre.
      if (!snapsBack(scale.get())) return;
      isReturning.set(true);
      translationX.set(withSpring(0, PINCH_SPRING_CONFIG));
      translationY.set(withSpring(0, PINCH_SPRING_CONFIG));
      scale.set(
        withSpring(DEFAULT_SCALE, PINCH_SPRING_CONFIG, (isFinished) => {
          // Interrupted by another gesture, which sets the zoom state itself.
          if (!isFinished) return;
          // Only now is the photo at rest, so only now does a sideways drag turn pages again.
          isReturning.set(false);
          setZoomed(false);
        }),
      );
    },
  });

  const pan = usePanGesture({
    enabled: isPanEnabled,
    averageTouches: true,
    onActivate: () => {
      'worklet';
      // The event counts its movement from the start of the drag, so the earlier shift is kept and
      // added to it.
      savedTranslationX.set(translationX.get());
      savedTranslationY.set(translationY.get());
    },
    onUpdate: (event) => {
      'worklet';
      // Writing a shift here would cancel the spring that is bringing the photo back to the
      // centre.
      if (isReturning.get()) return;
      const x = savedTranslationX.get() + event.translationX;
      const y = savedTranslationY.get() + event.translationY;
      translationX.set(holdShift(x, scale.get(), width));
      translationY.set(holdShift(y, scale.get(), width));
    },
  });

  // Takes one finger moving mostly up or down: it starts after 10 points vertically and gives up
  // after 25 sideways, which leaves page turns to the list.
  const swipe = usePanGesture({
    testID: 'swipeGestureHandler',
    maxPointers: 1,
    activeOffsetY: [-10, 10],
    failOffsetX: [-25, 25],
    onActivate: () => {
      'worklet';
      savedTranslationY.set(translationY.get());
    },
    onUpdate: (event) => {
      'worklet';
      const isUpright = Math.abs(event.translationY) > Math.abs(event.translationX);
      // A zoomed photo is moved by the pan, so the swipe acts only at normal size.
      if (!isUpright || !isAtRest(scale.get())) return;
      translationY.set(savedTranslationY.get() + event.translationY);
    },
    onDeactivate: (event) => {
      'worklet';
      if (!isAtRest(scale.get())) return;
      // Dragging down or less than the threshold slides the photo back. A cancelled swipe does the
      // same, however far it went.
      if (!event.canceled && closesGallery(event.translationY)) scheduleOnRN(handleOnClose);
      else translationY.set(withTiming(0, SWIPE_UP_ANIMATION_CONFIG));
    },
  });

  const doubleTapSettings = {
    testID: 'doubleTapGestureHandler',
    numberOfTaps: 2,
    // Browser only. Set here because the detector's `touchAction` is lost when gestures update.
    touchAction: isPanEnabled ? 'none' : 'pan-x',
    onActivate: () => {
      'worklet';
      // Decided once, before the scale changes. From any other size than normal, such as 2, a
      // double tap zooms out.
      const isZoomingIn = isAtRest(scale.get());
      isReturning.set(false);
      setZoomed(isZoomingIn);
      // Replaces a spring still running from a pinch; that spring's callback then sees it was not
      // finished and leaves the zoom state alone.
      scale.set(withSpring(isZoomingIn ? ZOOMED_SCALE : DEFAULT_SCALE, DOUBLE_TAP_SPRING_CONFIG));
      translationX.set(withTiming(0, TIMING_ANIMATION_CONFIG));
      translationY.set(withTiming(0, TIMING_ANIMATION_CONFIG));
    },
  };
  const doubleTap = useTapGesture(doubleTapSettings);

  // The shifts come before the scale, so they are in window points and not multiplied by the zoom,
  // as holdShift assumes.
  const photoStyle = useAnimatedStyle(() => ({
    transform: [
      { translateX: translationX.get() },
      { translateY: translationY.get() },
      { scale: scale.get() },
    ],
  }));

  return {
    gesture: useSimultaneousGestures(doubleTap, pinch, swipe, pan),
    photoStyle,
  };
};
