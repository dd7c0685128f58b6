/*
 * Lets the photos of a grid be dragged into another order after a long press. One set of shared
 * values serves the whole grid, and each photo's gesture and style work on that same set. The held
 * photo is moved by the finger, in onUpdate, and by the page scrolling beneath it, in the frame
 * callback; both then call reorder. Dropping it hands the final order to onDrop on the RN thread.
 */
import { use, useEffect } from 'react';
import { usePanGesture } from 'react-native-gesture-handler';
import {
  measure,
  scrollTo,
  useAnimatedStyle,
  useFrameCallback,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { ScrollArea } from '../kit/ScrollArea';
import { getCell, getNearestSlot, moveItem, type Grid } from './slots';

/** A finger that only passes scrolls the page. */
const HOLD_MS = 200;
const EDGE = 80;
const SCROLL_STEP = 8;
const SETTLE = { duration: 180 };

type Place = { x: number; y: number };

export interface PhotoDrag {
  /** The ids in the order of their slots, also while a photo is held. */
  order: SharedValue<readonly string[]>;
  held: SharedValue<string | null>;
  /** Where the held photo lies. */
  place: SharedValue<Place>;
  /**
   * Where the held photo would lie without any finger movement: its cell at pick-up, plus what the
   * page has scrolled since. onUpdate adds the translation, which counts from the start of the
   * gesture.
   */
  grip: SharedValue<Place>;
  fingerY: SharedValue<number>;
}

/** The order of the photos while one is dragged, and the page that scrolls when it comes to an edge. */
export const usePhotoOrder = (ids: readonly string[], grid: Grid): PhotoDrag => {
  const order = useSharedValue(ids);
  const held = useSharedValue<string | null>(null);
  const place = useSharedValue<Place>({ x: 0, y: 0 });
  const grip = useSharedValue<Place>({ x: 0, y: 0 });
  const fingerY = useSharedValue(0);
  const page = use(ScrollArea);

  useEffect(() => {
    // Ids that arrive during a drag are not taken over, so the slots don't change under the
    // finger.
    if (held.get() === null) order.set(ids);
  }, [held, ids, order]);

  // A resting finger sends no updates, yet the page has to keep scrolling near an edge, so this
  // runs on each frame.
  useFrameCallback(() => {
    const id = held.get();
    if (id === null || !page) return;
    const area = measure(page.ref);
    if (!area) return;
    const above = fingerY.get() - area.pageY;
    // With the area at pageY 100 and 600 high, a finger at 150 is 50 below its top and scrolls up;
    // one at 650 is 550 below, past 520, and scrolls down.
    const step = above < EDGE ? -SCROLL_STEP : above > area.height - EDGE ? SCROLL_STEP : 0;
    if (step === 0) return;
    const before = page.offset.get();
    const after = Math.max(0, before + step);
    if (after === before) return;
    scrollTo(page.ref, 0, after, false);
    const { x, y } = place.get();
    // The photo lies in the scrolled content, so it moves by the distance really scrolled to stay
    // under the finger. From offset 5 a step of -8 ends at 0, and place and grip both move by -5.
    place.set({ x, y: y + after - before });
    grip.set({ x: grip.get().x, y: grip.get().y + after - before });
    reorder(order, id, place.get(), grid);
  });

  return { order, held, place, grip, fingerY };
};

const reorder = (order: PhotoDrag['order'], id: string, { x, y }: Place, grid: Grid) => {
  'worklet';
  const ids = order.get();
  const from = ids.indexOf(id);
  const to = getNearestSlot(x, y, ids.length, grid);
  if (to !== from) order.set(moveItem(ids, from, to));
};

/** One photo's gesture and place, both on the UI thread. */
export const usePhotoDrag = (
  id: string,
  drag: PhotoDrag,
  grid: Grid,
  onDrop: (ids: readonly string[]) => void,
) => {
  const { order, held, place, grip, fingerY } = drag;

  const gesture = usePanGesture({
    activateAfterLongPress: HOLD_MS,
    onActivate: ({ absoluteY }) => {
      'worklet';
      // Starting from the photo's own cell keeps it from jumping when held switches its style over
      // to place.
      const { x, y } = getCell(order.get().indexOf(id), grid);
      grip.set({ x, y });
      place.set({ x, y });
      fingerY.set(absoluteY);
      held.set(id);
    },
    onUpdate: ({ translationX, translationY, absoluteY }) => {
      'worklet';
      if (held.get() !== id) return;
      const { x, y } = grip.get();
      place.set({ x: x + translationX, y: y + translationY });
      fingerY.set(absoluteY);
      reorder(order, id, place.get(), grid);
    },
    onDeactivate: () => {
      'worklet';
      if (held.get() !== id) return;
      held.set(null);
      scheduleOnRN(onDrop, order.get());
    },
  });

  const style = useAnimatedStyle(() => {
    const isHeld = held.get() === id;
    const cell = getCell(order.get().indexOf(id), grid);
    const { x, y } = isHeld ? place.get() : cell;
    return {
      zIndex: isHeld ? 1 : 0,
      opacity: withTiming(isHeld ? 0.8 : 1, SETTLE),
      transform: [
        { translateX: isHeld ? x : withTiming(x, SETTLE) },
        { translateY: isHeld ? y : withTiming(y, SETTLE) },
        { scale: withTiming(isHeld ? 1.1 : 1, SETTLE) },
      ],
    };
  });

  return { gesture, style };
};
