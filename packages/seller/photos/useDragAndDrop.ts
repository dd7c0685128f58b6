import { use, useCallback, useEffect } from 'react';
import { usePanGesture, type PanGestureConfig } from 'react-native-gesture-handler';
import {
  measure,
  scrollTo,
  useAnimatedReaction,
  useAnimatedStyle,
  useFrameCallback,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { ScrollArea } from '../kit/ScrollArea';
import { getCell, getNearestSlot, keepInGrid, moveItem, type Grid } from './slots';
import { useStillPage } from './useStillPage';

/** As long as the system's long press, so that a slow tap on a photo's button starts no drag. */
const HOLD_MS = 500;
/** Dragging within EDGE points of the page's edge scrolls it by SCROLL_SPEED points per ms. */
const EDGE = 80;
const SCROLL_SPEED = 0.5;
const LONGEST_FRAME_MS = 32;
const SETTLE = { duration: 180 };

/** The photos' order while one of them is dragged: it follows the finger, the others make room. */
export const useDragAndDrop = (
  ids: readonly string[],
  grid: Grid,
  onReorder: (ids: readonly string[]) => void,
) => {
  const page = use(ScrollArea);
  /** The ids by their slots, also while a photo is held. */
  const order = useSharedValue(ids);
  const held = useSharedValue<string | null>(null);
  /** The photo held last stays above the others until it lies in its slot. */
  const raised = useSharedValue<string | null>(null);
  const place = useSharedValue({ x: 0, y: 0 });
  const start = useSharedValue({ x: 0, y: 0, offset: 0 });
  const finger = useSharedValue({ x: 0, y: 0, absoluteY: 0 });

  useEffect(() => {
    if (held.get() === null) order.set(ids);
  }, [held, ids, order]);

  /** The photo's position under the finger, and that position clamped to the grid. */
  const reach = () => {
    'worklet';
    const { x, y, offset } = start.get();
    const scrolled = (page?.offset.get() ?? 0) - offset;
    const wanted = { x: x + finger.get().x, y: y + finger.get().y + scrolled };
    return { wanted, next: keepInGrid(wanted, order.get().length, grid) };
  };

  useStillPage(useCallback(() => held.get() !== null, [held]));

  const follow = () => {
    'worklet';
    const id = held.get();
    if (id === null) return;
    const { next } = reach();
    place.set(next);
    const from = order.get().indexOf(id);
    const to = getNearestSlot(next, order.get().length, grid);
    if (to !== from) order.set(moveItem(order.get(), from, to));
  };

  useAnimatedReaction(() => page?.offset.get(), follow);

  const { setActive } = useFrameCallback(({ timeSincePreviousFrame }) => {
    const area = page && measure(page.ref);
    if (!area) return;
    const below = finger.get().absoluteY - area.pageY;
    const direction = below < EDGE ? -1 : below > area.height - EDGE ? 1 : 0;
    const { wanted, next } = reach();
    // Scrolls a little past the grid's end, so that the first and last rows are fully visible.
    if (direction === 0 || Math.abs(wanted.y - next.y) > EDGE) return;
    const time = Math.min(timeSincePreviousFrame ?? 0, LONGEST_FRAME_MS);
    scrollTo(page.ref, 0, page.offset.get() + direction * SCROLL_SPEED * time, false);
  }, false);

  return {
    order,
    held,
    raised,
    place,
    pickUp: (id: string, absoluteY: number) => {
      'worklet';
      const { x, y } = getCell(order.get().indexOf(id), grid);
      start.set({ x, y, offset: page?.offset.get() ?? 0 });
      finger.set({ x: 0, y: 0, absoluteY });
      place.set({ x, y });
      raised.set(id);
      held.set(id);
      scheduleOnRN(setActive, true);
    },
    move: (x: number, y: number, absoluteY: number) => {
      'worklet';
      finger.set({ x, y, absoluteY });
      follow();
    },
    drop: () => {
      'worklet';
      held.set(null);
      scheduleOnRN(setActive, false);
      scheduleOnRN(onReorder, order.get());
    },
  };
};

export type DragAndDrop = ReturnType<typeof useDragAndDrop>;

/** One photo's gesture and place, both on the UI thread. */
export const useDraggable = (id: string, index: number, drag: DragAndDrop, grid: Grid) => {
  const { order, held, raised, place, pickUp, move, drop } = drag;

  const config: PanGestureConfig & { touchAction: 'pan-y' } = {
    activateAfterLongPress: HOLD_MS,
    // Lets a swipe without a long press scroll the page in a browser, too.
    touchAction: 'pan-y',
    onActivate: ({ absoluteY }) => {
      'worklet';
      if (held.get() === null) pickUp(id, absoluteY);
    },
    onUpdate: ({ translationX, translationY, absoluteY }) => {
      'worklet';
      if (held.get() === id) move(translationX, translationY, absoluteY);
    },
    onDeactivate: () => {
      'worklet';
      if (held.get() === id) drop();
    },
  };
  const gesture = usePanGesture(config);

  const style = useAnimatedStyle(() => {
    const isHeld = held.get() === id;
    // A photo that was just added is not in the order yet.
    const slot = order.get().indexOf(id);
    const { x, y } = isHeld ? place.get() : getCell(slot === -1 ? index : slot, grid);
    return {
      zIndex: raised.get() === id ? 1 : 0,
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
